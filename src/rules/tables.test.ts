/*
 * Checks the lookup and rule helpers against the real catalogues, not against samples, so several
 * expectations rest on the order and ids of the catalogue rows. Moving a row can fail a test here
 * although no rule has changed. Most cases pair an ordinary input with a missing, null or unknown
 * one, to fix what callers get as a fallback.
 */
import { expect, test } from 'vitest';
import { getStatusColor, getStatusText, isFurnished } from '../advertisement/status';
import {
  canCreateAgency,
  getActiveManagingAgency,
  getAdvertisementAgentCooperationStatusText as statusOf,
} from '../agency/cooperation';
import { getColorByAdvertisementType } from '../kit/theme/colors';
import { InterfaceDictionary } from '../reference/dictionary';
import { EstateTypeCatalogue } from '../reference/estates/estateTypes';
import { PropertyCatalogue } from '../reference/estates/properties';
import { readFromDictionary, readFromObjectDictionary, removeWordFromDictionary, translate } from './dictionary';
import { getPropertiesWithEstateTypeIds } from './estateTypeProperties';
import { getPropertiesByCategory } from './properties';
import { checkSlidersData, clean, getRequestStatisticValue } from './records';

test('texts are found by their key, and a missing one has a placeholder', () => {
  expect(translate('connection_error', InterfaceDictionary)).toBe('خطا در اتصال به سرور');
  expect(translate('nothing', InterfaceDictionary)).toBe('-');
  // The same key has a text in the default language, so here it is the language that finds
  // nothing. The fourth argument then replaces the usual '-'.
  expect(translate('connection_error', InterfaceDictionary, 'en', '?')).toBe('?');
  expect(readFromObjectDictionary('vila', EstateTypeCatalogue)).toBe('ویلا');
  expect(readFromObjectDictionary('castle', EstateTypeCatalogue)).toBe('...');
  expect(readFromDictionary('castle', [])).toBe('...');
});

test('a word is taken out of copies, not out of the table', () => {
  // As a plain replacement string, '$&' would put the matched word back and leave the text
  // unchanged. Getting it literally shows that replacements are not read as patterns.
  const [row] = removeWordFromDictionary(EstateTypeCatalogue, 'آپارتمان', '$&');
  expect(row.dictionary.fa).toBe('$&');
  expect(EstateTypeCatalogue[0].dictionary.fa).toBe('آپارتمان');
});

test('features are chosen by title, each once, over all estate types of a request', () => {
  const cabinets = getPropertiesWithEstateTypeIds([1, 2], 'CABINET_TYPE', true);
  // The chosen rows carry their title as `id`. Asking for two estate types still gives the four
  // rows at indexes 93 to 96 once.
  expect(cabinets.map(({ id }) => id)).toEqual(PropertyCatalogue.slice(93, 97).map(({ title }) => title));
  expect(getPropertiesWithEstateTypeIds([], 'CABINET_TYPE')).toEqual([]);
  expect(getPropertiesByCategory('CABINET_TYPE')[0].id).toBe(PropertyCatalogue[93].title);
  // The catalogue row keeps its numeric id, so the title was put on a copy.
  expect(PropertyCatalogue[93].id).toBe(94);
});

test('an agent may found an agency unless the first he manages is active', () => {
  // The order matters: founding looks at the inactive first agency and is allowed, while the
  // search for an active one goes on to the second.
  const agencies = [{ is_active: false }, { is_active: true }];
  expect(canCreateAgency({ manage_agencies: agencies })).toBe(true);
  expect(canCreateAgency({ manage_agencies: [{ is_active: true }] })).toBe(false);
  expect(canCreateAgency({ manage_agencies: null })).toBe(true);
  expect(getActiveManagingAgency(agencies)).toBe(agencies[1]);
  expect(getActiveManagingAgency([])).toBeNull();
});

test('the text of a cooperation says whose consent is missing', () => {
  // The flags may be 1 and 0 or booleans. The text addresses the owner: "your" consent is the
  // owner's, the other is the agent's.
  expect(statusOf({ is_accepted_by_agent: 1, is_accepted_by_owner: 0 }).text).toBe('در انتظار تائید شما');
  expect(statusOf({ is_accepted_by_agent: false, is_accepted_by_owner: true }).text).toBe('در انتظار تائید مشاور');
});

test('records lose their empty fields, sliders at their ends have no bounds, and statistics have a fallback', () => {
  // 0, false and '' are values that a user can mean, so they stay.
  expect(clean({ a: 0, b: false, c: '', d: null, e: undefined })).toEqual({ a: 0, b: false, c: '' });
  // The start equals the minimum 0, so it sets no bound; the end 20 is below 30 and stays.
  expect(checkSlidersData({ startValue: 0, endValue: 20 }, { min: 0, max: 30 })).toEqual({ min: null, max: 20 });
  const statistics = [{ type: 'TYPE_SYNONYMS', count: 3 }];
  expect(getRequestStatisticValue(statistics, 'TYPE_SYNONYMS', 'count', 0)).toBe(3);
  // The fallback comes back as it was given, here a string and not a number.
  expect(getRequestStatisticValue(statistics, 'TYPE_OTHER_REGIONS', 'count', '0')).toBe('0');
});

test('both spellings of the contribution are red, and an unknown type has no colour', () => {
  expect(getColorByAdvertisementType({ title: 'construction_contribution' })).toBe('#FF3366');
  expect(getColorByAdvertisementType({ title: 'construction-contribution' })).toBe('#FF3366');
  expect(getColorByAdvertisementType({ title: 'investment_advice' })).toBe('transparent');
});

test('an advertisement says its status, and whether any of its terms is furnished', () => {
  expect([getStatusText('LIVE'), getStatusColor('LIVE')]).toEqual(['تائید شده', '#19B933']);
  expect([getStatusText('SOLD'), getStatusColor('SOLD')]).toEqual([undefined, null]);
  expect(isFurnished({ rent: null, sale: { is_furnished: true } as never, presale: null })).toBe(true);
  expect(isFurnished({ rent: null, sale: null, presale: null })).toBe(false);
});
