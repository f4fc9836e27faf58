import { expect, it } from 'vitest';
import { defaultRegion } from '../../reference/places/region';
import type { OwnAgent } from '../types';
import { type AgentForm, formOf, readForm } from './agentForm';
import { AgentFormDictionary as texts } from './dictionary';

const landline = { phone_number: '2122741900', type: 'OFFICE' };
const second = { phone_number: '09351110006', type: 'OTHER' };
const stored = { is_visible: false, start_work_date: '2017-09-21', phone_numbers: [landline, second] } as OwnAgent;

const read = (edits: Partial<AgentForm>, agent: OwnAgent | null = null) =>
  readForm({ ...formOf(agent), ...edits }, [defaultRegion], agent);

it('asks a new agent for nothing but a region', () => {
  expect(readForm(formOf(null), [], null)).toEqual({ complaint: texts.no_regions });
  expect(read({})).toStrictEqual({
    payload: {
      biography: null,
      start_work_date: null,
      region_ids: [812],
      is_visible: true,
      expertise: { advertisement_types: [], applications: [] },
      language_ids: [],
    },
  });
});

it('sends the fields that an agent has not changed back as they were', () => {
  expect(formOf(stored).start_work_date).toBe('1396/06/30');
  expect(read({}, stored)).toMatchObject({ payload: stored });
});

it.each([
  ['09123456789', [{ phone_number: '09123456789', type: 'OTHER' }, second]],
  ['', [second]],
])('keeps the other numbers when the first becomes "%s"', (phone_number, phone_numbers) => {
  expect(read({ phone_number }, stored)).toMatchObject({ payload: { phone_numbers } });
});

it.each(['19123456789', '9123456789', '02122741901', '91234567890'])('refuses the typed number %s', (phone_number) => {
  expect(read({ phone_number }, stored)).toEqual({ complaint: texts.invalid_phone_number });
});

it.each(['1396/06', '1396/07/31', '2017/09/21'])('refuses the start date %s', (start_work_date) => {
  expect(read({ start_work_date })).toEqual({ complaint: texts.invalid_date_of_birth });
});
