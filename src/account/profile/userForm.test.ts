/*
 * Tests how the form's texts become the changes to send, or a complaint, and how the stored user
 * becomes texts. Each case lays a few edits over the same stored user.
 */
import { expect, it } from 'vitest';
import type { User } from '../types';
import { ProfileDictionary } from './dictionary';
import { formOf, readForm } from './userForm';

/**
 * The birth date is the first day of the Jalali year 1370, so a mistake of one day would show up
 * as another year.
 */
const user = { first_name: 'سارا', surname: 'رضایی', gender: null, date_of_birth: '1991-03-21' } as User;

// Only edited fields may come back, with names trimmed and dates turned into Gregorian ones. An
// emptied date becomes null, which clears it.
it.each([
  ['nothing', {}, {}],
  ['a name with a zero-width non-joiner', { first_name: 'علی\u200cرضا ' }, { first_name: 'علی\u200cرضا' }],
  ['a name with a hyphen', { first_name: 'Ali-Reza' }, { first_name: 'Ali-Reza' }],
  ['the last day of a Jalali leap year', { date_of_birth: '1370/12/30' }, { date_of_birth: '1992-03-20' }],
  ['no birth date', { date_of_birth: '' }, { date_of_birth: null }],
])('sends %s', (_, edits, changes) => {
  expect(readForm(user, edits)).toEqual({ changes });
});

// 1370 has a 30th of Esfand and 1371 has not. The year 1981, read as Jalali, lies around 2602 and
// is refused as a future date.
it.each([
  ['a single letter', { first_name: 'س' }, 'invalid_characters'],
  ['a digit', { surname: 'رضایی۲' }, 'invalid_characters'],
  ['a dot', { surname: 'م. رضایی' }, 'invalid_characters'],
  ['no surname', { surname: '' }, 'invalid_characters'],
  ['a day that the year lacks', { date_of_birth: '1371/12/30' }, 'invalid_date_of_birth'],
  ['a Gregorian birth date', { date_of_birth: '1981/03/21' }, 'invalid_date_of_birth'],
  ['half a date', { date_of_birth: '1371/12' }, 'invalid_date_of_birth'],
] as const)('refuses %s', (_, edits, complaint) => {
  expect(readForm(user, edits)).toEqual({ complaint: ProfileDictionary[complaint] });
});

// The stored surname contains a digit, which would be refused as an edit. Untouched, it must not
// block the saving of other fields.
it('shows the birth date of the Jalali calendar, and takes stored names as they are', () => {
  expect(formOf(user).date_of_birth).toBe('1370/01/01');
  expect(readForm({ ...user, surname: 'رضایی ۲' }, {})).toEqual({ changes: {} });
});
