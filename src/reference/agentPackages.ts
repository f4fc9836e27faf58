import type { DictionaryEntry } from './catalogue';

// An agent's title for each tier of the package. Agents without a package have the first.
export const AgentPackageTitles: DictionaryEntry[] = [
  { key: 'Basic', fa: 'مشاور', en: 'Basic' },
  { key: 'Pro', fa: 'مشاور ویژه', en: 'Pro' },
  { key: 'Gold', fa: 'مشاور طلایی', en: 'Golden' },
];
