import type { DictionaryEntry } from './catalogue';

// What an agent is called by the tier of the package; the first is for those without one.
export const AgentPackageTitles: DictionaryEntry[] = [
  { key: 'Basic', fa: 'مشاور', en: 'Basic' },
  { key: 'Pro', fa: 'مشاور ویژه', en: 'Pro' },
  { key: 'Gold', fa: 'مشاور طلایی', en: 'Golden' },
];
