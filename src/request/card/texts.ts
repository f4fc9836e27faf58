/*
 * Builds the short Persian texts for what a request asks for. Missing values become an empty text
 * for names, and a phrase for "any" for counts and areas.
 */
import { ApplicationCatalogue } from '../../reference/estates/applications';
import { EstateTypeCatalogue } from '../../reference/estates/estateTypes';
import type { Num, Str } from '../../reference/values';
import { readFromObjectDictionary } from '../../rules/dictionary';
import { isolateSign } from '../../rules/digits';

type Kinds = { title: string }[] | undefined;

export const estateTypeNames = (types: Kinds, separator = '، ') =>
  (types ?? []).map(({ title }) => readFromObjectDictionary(title, EstateTypeCatalogue)).join(separator);

export const applicationNames = (applications: Kinds) =>
  (applications ?? []).map(({ title }) => readFromObjectDictionary(title, ApplicationCatalogue)).join('، ');

/** A range from the first count of the set to the last. */
export function bedroomsText(set: Str): string {
  if (!set) return 'با هر تعداد اتاق';
  // Expects the counts in rising order, since only the ends are shown: "1,2,3" becomes "1 - 3",
  // and "2" stays as it is.
  const counts = set.split(',');
  return `${counts.length > 1 ? `${counts[0]} - ${counts.at(-1)}` : set} خوابه `;
}

export function areaText(max: Num, min: Num): string {
  // Max comes first as a parameter but last in the text: (120, 80) gives "80 - 120". A bound of 0
  // is kept.
  const bounds = [min, max].filter((bound) => bound != null);
  return bounds.length ? `${bounds.join(' - ')} متری` : 'با هر متراژ';
}

export const floorsText = (set: Str) =>
  `${set ? `${set.split(',').map(isolateSign).join(' ،')} طبقه ` : 'با هر تعداد طبقه'}\u200c\u200c`;
