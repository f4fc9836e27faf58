// One interface text. It has a `key` in rows and lists; in a dictionary it is stored under its key.
export interface DictionaryEntry {
  key?: string;
  fa: string;
  en?: string;
}

export interface CatalogueEntry<Id = number> {
  id: Id;
  title: string;
  is_visible?: 0 | 1;
  description?: null;
  dictionary: Required<DictionaryEntry>;
}

type Row = [id: number, title: string, fa: string, en?: string];

// The English names leave out the `prefix` that all titles share.
export const catalogue = (rows: Row[], prefix = ''): CatalogueEntry[] =>
  rows.map(([id, title, fa, en = asEnglish(title, prefix)]) => ({
    id,
    title,
    description: null,
    dictionary: { key: title, en, fa },
  }));

// "garden_vila" reads "Garden vila".
export function asEnglish(title: string, prefix = '') {
  const words = title.slice(prefix.length).replaceAll('_', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
}

// Copies of the rows, where the titles in `labels` have another Persian label.
export const withLabels = <Row extends Pick<CatalogueEntry, 'title' | 'dictionary'>>(
  rows: Row[],
  labels: Record<string, string>,
): Row[] =>
  rows.map((row) => ({ ...row, dictionary: { ...row.dictionary, fa: labels[row.title] ?? row.dictionary.fa } }));
