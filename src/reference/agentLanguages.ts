import { catalogue } from './catalogue';
import type { FlatCatalogueEntry } from './exploreData';

/** The languages that agents may speak. */
export const LanguageCatalogue = catalogue([
  [1, 'ar', 'عربی', 'Arabic'],
  [2, 'zh', 'چینی', 'Chinese'],
  [3, 'nl', 'هلندی', 'Dutch'],
  [4, 'en', 'انگلیسی', 'English'],
  [5, 'de', 'آلمانی', 'German'],
  [6, 'hi', 'هندی', 'Hindi'],
  [7, 'it', 'ایتالیایی', 'Italian'],
  [8, 'ja', 'ژاپنی', 'Japanese'],
  [9, 'la', 'لاتین', 'Latin'],
  [10, 'fa', 'فارسی', 'Persian'],
  [11, 'pt', 'پرتغالی', 'Portuguese'],
  [12, 'ru', 'روسی', 'Russian'],
  [13, 'es', 'اسپانیولی', 'Spanish; Castilian'],
  [14, 'tr', 'ترکی', 'Turkish'],
  [15, 'fr', 'فرانسوی', 'French'],
]);

/** The same, in the shape that the filters read. */
export const AgentLanguageTable: FlatCatalogueEntry[] = LanguageCatalogue.map(({ id, title, dictionary: { fa } }) => ({
  id,
  title,
  fa,
}));
