/*
 * Checks the path from a stored agent to the form's values, through the complaint about them, to
 * the body of the request. The write helper lays edits over the values of an agent and adds a
 * region, so that a complaint can only concern the edited field.
 */
import { expect, it } from 'vitest';
import { defaultRegion } from '../../reference/places/region';
import type { OwnAgent } from '../types';
import { type AgentForm, bodyOf, complaintAbout, formOf } from './agentForm';
import { AgentFormDictionary as texts } from './dictionary';

const landline = { phone_number: '2122741900', type: 'OFFICE' };
const second = { phone_number: '09351110006', type: 'OTHER' };
const stored = { is_visible: false, start_work_date: '2017-09-21', phone_numbers: [landline, second] } as OwnAgent;

const write = (edits: Partial<AgentForm>, agent: OwnAgent | null = null) => ({
  ...formOf(agent),
  regions: [defaultRegion],
  ...edits,
});
const complain = (edits: Partial<AgentForm>) => complaintAbout(write(edits, stored), stored);

it('asks a new agent for nothing but a region', () => {
  expect(complaintAbout(formOf(null), null)).toBe(texts.no_regions);
  expect(complaintAbout(write({}), null)).toBeUndefined();
  expect(bodyOf(write({}), null)).toStrictEqual({
    biography: null,
    start_work_date: null,
    region_ids: [812],
    is_visible: true,
    expertise: { advertisement_types: [], applications: [] },
    language_ids: [],
  });
});

it('sends the fields that an agent has not changed back as they were', () => {
  expect(formOf(stored).start_work_date).toBe('1396/06/30');
  // The stored first number equals the one in the form, so the rule for typed numbers isn't
  // applied to it.
  expect(complain({})).toBeUndefined();
  expect(bodyOf(write({}, stored), stored)).toMatchObject(stored);
});

it.each([
  ['09123456789', [{ phone_number: '09123456789', type: 'OTHER' }, second]],
  ['', [second]],
])('keeps the other numbers when the first becomes "%s"', (phone_number, phone_numbers) => {
  expect(complain({ phone_number })).toBeUndefined();
  expect(bodyOf(write({ phone_number }, stored), stored)).toMatchObject({ phone_numbers });
});

it.each(['19123456789', '9123456789', '02122741901', '91234567890'])('refuses the typed number %s', (phone_number) => {
  expect(complain({ phone_number })).toBe(texts.invalid_phone_number);
});

// The first date lacks its day, and the seventh Jalali month has only 30 days. The third is a
// Gregorian date: read as Jalali, the year 2017 lies in the future.
it.each(['1396/06', '1396/07/31', '2017/09/21'])('refuses the start date %s', (start_work_date) => {
  expect(complain({ start_work_date })).toBe(texts.invalid_date_of_birth);
});
