import type { FlatCatalogueEntry } from './exploreData';

const languages = {
  ar: 'عربی',
  zh: 'چینی',
  nl: 'هلندی',
  en: 'انگلیسی',
  de: 'آلمانی',
  hi: 'هندی',
  it: 'ایتالیایی',
  ja: 'ژاپنی',
  la: 'لاتین',
  fa: 'فارسی',
  pt: 'پرتغالی',
  ru: 'روسی',
  es: 'اسپانیولی',
  tr: 'ترکی',
  fr: 'فرانسوی',
};

/** The languages that agents may speak. */
export const AgentLanguageTable: FlatCatalogueEntry[] = Object.entries(languages).map(([title, fa], index) => ({
  id: index + 1,
  title,
  fa,
}));

/** The same, in the shape that the fields of the stack screens read. */
export const LanguageCatalogue = AgentLanguageTable.map(({ id, title, fa }) => ({
  id,
  title,
  dictionary: { key: title, fa },
}));
