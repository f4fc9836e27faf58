/*
 * Tests the checks on the form and the request body built from it. Both tables start from one
 * valid form and override a few fields in each row, so a row shows just what it is about.
 */
import { expect, it } from 'vitest';
import { bodyOf, complaintAbout, NO_ADDRESS, yearOf } from './agencyForm';
import { defaultState } from './reducer';
import type { AgencyPayload } from './types';

const form = { ...defaultState, name: 'یاس', address: 'کوچه یاس', location: { latitude: 35.7, longitude: 51.4 } };
/**
 * Worked out from today's date, so the rows about the latest allowed year hold in later years too.
 */
const thisYear = Number(yearOf(new Date()));
const WRONG_YEAR = 'سال شروع فعالیت صحیح نمی باشد';

// The row without location and address expects the message about the location, which fixes the
// order of the checks. The years 1300 and the current one are both still accepted.
it.each<[Partial<AgencyPayload>, string | undefined]>([
  [defaultState, 'نام آژانس را وارد کنید'],
  [{ name: ' ' }, 'نام آژانس را وارد کنید'],
  [{ location: null, address: null }, 'لطفا موقعیت آژانس را انتخاب کنید'],
  [{ address: null }, NO_ADDRESS],
  [{}, undefined],
  [{ established_at: '1300' }, undefined],
  [{ established_at: `${thisYear}` }, undefined],
  [{ established_at: '1299' }, WRONG_YEAR],
  [{ established_at: '14' }, WRONG_YEAR],
  [{ established_at: `${thisYear + 1}` }, WRONG_YEAR],
])('checks %j', (changes, complaint) => {
  expect(complaintAbout({ ...form, ...changes })).toBe(complaint);
});

it('sends nulls for what is empty', () => {
  // GeoJSON puts the longitude first, hence 51.4 before 35.7.
  expect(bodyOf(form)).toEqual({
    name: 'یاس',
    website: null,
    established_at: null,
    location: { type: 'Point', coordinates: [51.4, 35.7] },
    description: null,
    address: 'کوچه یاس',
    phone_number: null,
    agent: { is_visible: true },
  });
});

/**
 * Neither has the type 'OTHER', so a kept entry can be told from one rebuilt from the form.
 */
const [first, second] = ['0211', '0212'].map((phone_number) => ({ phone_number, type: 'FAX' }));

// 2017-05-10 lies in 1396, so that year keeps the exact date, while 1397 becomes its first day,
// 2018-03-21. An emptied phone number drops the first entry and leaves the second.
it.each<[Partial<AgencyPayload>, object]>([
  [
    { phone_number: '0211', established_at: '1396' },
    { phone_numbers: [first, second], established_at: '2017-05-10' },
  ],
  [
    { phone_number: '0213', established_at: '1397' },
    { phone_numbers: [{ phone_number: '0213', type: 'OTHER' }, second], established_at: '2018-03-21' },
  ],
  [{}, { phone_numbers: [second], established_at: null }],
])('keeps what the form does not show of %j', (changes, sent) => {
  const stored = { phone_numbers: [first, second], established_at: '2017-05-10' };
  expect(bodyOf({ ...form, ...changes }, stored)).toMatchObject(sent);
});
