/*
 * Turns lists of ids into titled rows from the reference catalogues. One `chooser` makes all the
 * lookups, so unknown ids are dropped, repeats count once and only `id` and `title` are copied.
 */
import { ApplicationCatalogue } from '../src/reference/estates/applications';
import { DocumentTypeCatalogue } from '../src/reference/estates/documentTypes';
import { EstateTypeCatalogue } from '../src/reference/estates/estateTypes';
import { petsDataType } from '../src/reference/estates/pets';
import type { Titled } from '../src/reference/values';

const advertisementTypes: Titled[] = [
  { id: 1, title: 'sale' },
  { id: 2, title: 'rent' },
  { id: 3, title: 'presale' },
  { id: 4, title: 'construction_contribution' },
  { id: 5, title: 'investment_advice' },
];

/** Finds the rows with these ids, in the order of the table, as records carry them. */
const chooser = (catalogue: Titled[]) => (ids: number[]) =>
  catalogue.filter((row) => ids.includes(row.id)).map(({ id, title }): Titled => ({ id, title }));

/**
 * Ids 3, 1 and 9 give `sale` and then `presale`, in table order, without the unknown 9.
 */
export const advertisementTypesOf = chooser(advertisementTypes);
export const estateTypesOf = chooser(EstateTypeCatalogue);
export const applicationsOf = chooser(ApplicationCatalogue);
export const documentTypesOf = chooser(DocumentTypeCatalogue);
export const petsOf = chooser(petsDataType);
