/*
 * Gathers the tables of the search tab into one object, in a flatter shape than the catalogues
 * have: labels lie beside the id and title instead of in a dictionary. The catalogues themselves
 * are copied, not changed.
 */
import type { CatalogueEntry } from './catalogue';
import { AdvertisementTypeCatalogue } from './estates/advertisementTypes';
import { ApplicationCatalogue } from './estates/applications';
import { EstateTypeCatalogue } from './estates/estateTypes';
import { PropertyCatalogue, propertiesCategories } from './estates/properties';
import { sliderData } from './slides';

export interface FlatCatalogueEntry {
  id: number;
  title: string;
  fa: string;
}

/**
 * The Persian label is kept; the key and the English label are dropped.
 */
const flat = ({ id, title, dictionary }: CatalogueEntry): FlatCatalogueEntry => ({ id, title, fa: dictionary.fa });

/**
 * The filter compares the underscore spelling, so it has to run before the titles are rewritten. A
 * string pattern replaces the first underscore alone, enough for construction_contribution.
 */
const advertisementTypes = AdvertisementTypeCatalogue.filter(({ title }) => title !== 'investment_advice')
  .map(flat)
  .map((type) => ({ ...type, title: type.title.replace('_', '-') })); // colours are found by this spelling

/**
 * Presale stays in the data but is no choice in the filters.
 */
export const data = {
  advertisementTypes: {
    data: advertisementTypes,
    filters: advertisementTypes.filter(({ title }) => title !== 'presale'),
  },
  estateTypes: EstateTypeCatalogue.map(flat),
  applications: ApplicationCatalogue.map(flat),
  numberOfBedrooms: [0, 1, 2, 3, 4, 5].map((id) => ({ id, title: String(id), fa: id === 5 ? '+5' : String(id) })),
  properties: PropertyCatalogue.map(({ description, dictionary: { en, fa }, ...property }) => ({
    ...property,
    en,
    fa,
  })),
  propertiesCategories,
  sliderData,
};
