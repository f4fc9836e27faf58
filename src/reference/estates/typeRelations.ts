/*
 * Works out, once on loading, which estate types go with which advertisement types and
 * applications. The rules are keyed by title, and each exported table copies the rows of one
 * catalogue and adds the matching rows of another. Both application tables read the same lists, so
 * they cannot disagree.
 */
import { withLabels } from '../catalogue';
import { AdvertisementTypeList } from './advertisementTypes';
import { ApplicationCatalogue } from './applications';
import { EstateTypeCatalogue } from './estateTypes';

// The estate types with the labels of the wizards.
export const estateTypeChoices = withLabels(EstateTypeCatalogue, { garden: 'باغ، باغچه', hall: 'سالن، تالار' });

/**
 * Presale leaves these three out and construction_contribution takes nothing else, so together
 * they cover each of the sixteen types once.
 */
const groundTypes = ['land', 'old', 'garden'];

// An advertisement of any other type may have every estate type.
const estateTypesOfAdvertisements: Record<string, (title: string) => boolean> = {
  presale: (title) => !groundTypes.includes(title),
  construction_contribution: (title) => groundTypes.includes(title),
};

// The ids of the applications of each estate type.
const applicationsOfEstateTypes: Record<string, number[]> = {
  apartment: [1, 2, 3, 4, 5, 8, 9, 11, 12],
  vila: [1, 2, 3, 4, 5, 8, 9, 11, 12],
  garden_vila: [1, 2, 3, 4, 5, 8, 9, 11, 12],
  store: [4, 6, 8],
  penthouse: [1, 2, 3, 4],
  land: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12],
  old: [1, 2, 3, 4, 6, 8, 9, 11, 12],
  garden: [1, 5, 7],
  whole_sale: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12],
  factory: [6, 8],
  suite: [1, 2, 3, 4, 5, 8, 9, 11, 12],
  livestock: [10],
  warehouse: [8],
  industrial_shed: [4, 6, 7, 8, 9, 12],
  studio: [1, 2, 3, 4, 5, 8, 9, 11, 12],
  hall: [4, 6, 8, 9, 11, 12],
};

/**
 * A type without a rule yields undefined, which ?? turns into true; a false from a rule is kept.
 */
export const AdvertisementTypeEstateTypes = AdvertisementTypeList.map((type) => ({
  ...type,
  estate_types: estateTypeChoices.filter(({ title }) => estateTypesOfAdvertisements[type.title]?.(title) ?? true),
}));

/**
 * There is no fallback here: an estate type without a list of applications would throw on loading.
 */
export const EstateTypeApplications = estateTypeChoices.map((estateType) => ({
  ...estateType,
  applications: ApplicationCatalogue.filter(({ id }) => applicationsOfEstateTypes[estateType.title].includes(id)),
}));

/**
 * The same lists read backwards: application 10 gets land, whole_sale and livestock.
 */
export const ApplicationEstateTypes = ApplicationCatalogue.map((application) => ({
  ...application,
  estate_types: estateTypeChoices.filter(({ title }) => applicationsOfEstateTypes[title].includes(application.id)),
}));
