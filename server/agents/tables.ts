/*
 * Holds the fixed tables of languages and of services an agent can provide, with lookups by id.
 * Records and forms refer to rows by these ids, so a row must keep its id.
 */
import type { Titled } from '../../src/reference/values';

const languages = [
  { id: 1, name: 'Arabic', native_name: 'العربية' },
  { id: 2, name: 'Chinese', native_name: '中文' },
  { id: 3, name: 'Dutch', native_name: 'Nederlands' },
  { id: 4, name: 'English', native_name: 'English' },
  { id: 5, name: 'German', native_name: 'Deutsch' },
  { id: 6, name: 'Hindi', native_name: 'हिन्दी' },
  { id: 7, name: 'Italian', native_name: 'Italiano' },
  { id: 8, name: 'Japanese', native_name: '日本語' },
  { id: 9, name: 'Latin', native_name: 'Latina' },
  { id: 10, name: 'Persian', native_name: 'فارسی' },
  { id: 11, name: 'Portuguese', native_name: 'Português' },
  { id: 12, name: 'Russian', native_name: 'Русский' },
  { id: 13, name: 'Spanish', native_name: 'Español' },
  { id: 14, name: 'Turkish', native_name: 'Türkçe' },
  { id: 15, name: 'French', native_name: 'Français' },
];

/**
 * The result follows the table, not the request: ids 10, 4, 4 and 99 give English and then
 * Persian, with the repeat and the unknown id gone.
 */
export const languagesOf = (ids: number[]) => languages.filter(({ id }) => ids.includes(id));

/**
 * Ids come from the position, so `buy` is 1 and `rent` is 4. A new service belongs at the end; put
 * anywhere else, it would shift the ids after it.
 */
const services = [
  'buy',
  'sale',
  'lease',
  'rent',
  'presale',
  'prebuy',
  'construction_contribution',
  'investment_consultancy',
].map((name, index): Titled => ({ id: index + 1, title: `agent_provided_service_${name}` }));

/**
 * Null equals no id, so a missing service gives undefined just as an unknown one does.
 */
export const serviceOf = (id: number | null) => services.find((service) => service.id === id);
