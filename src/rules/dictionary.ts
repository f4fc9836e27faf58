import type { CatalogueEntry, DictionaryEntry } from '../reference/catalogue';

type Language = 'fa' | 'en';

/** The text of a key of `InterfaceDictionary` or `ButtonDictionary`. */
export function translate(
  key: string,
  dictionary: Record<string, DictionaryEntry>,
  language: Language = 'fa',
  fallback = '-',
): string {
  return dictionary[key]?.[language] ?? fallback;
}

/** The text of a key in a list of texts, such as the labels of categories. */
export function readFromDictionary(key: string, entries: DictionaryEntry[], language: Language = 'fa') {
  const entry = entries.find((candidate) => candidate.key === key);
  return entry ? entry[language] : '...';
}

type Row = Pick<CatalogueEntry, 'dictionary'>;

/** The label of the catalogue row with this title. */
export function readFromObjectDictionary(title: string, rows: Row[], language: Language = 'fa'): string {
  return rows.find(({ dictionary }) => dictionary.key === title)?.dictionary[language] ?? '...';
}

/** Copies of the rows, each without the first occurrence of a word in its Persian label. */
export function removeWordFromDictionary<R extends Row>(rows: R[], word = '', replacement = ''): R[] {
  return rows.map((row) => ({
    ...row,
    dictionary: { ...row.dictionary, fa: row.dictionary.fa.replace(word, () => replacement) },
  }));
}
