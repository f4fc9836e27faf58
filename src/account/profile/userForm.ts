import { toDateTime } from '../../core/clock';
import { fromJalali, toJalali } from '../../rules/dates';
import { isChangedName } from '../forms/rules';
import type { User } from '../types';
import { ProfileDictionary } from './dictionary';
import type { UserChanges } from './requests';

/** The user's data as it is shown in the fields, with the birth date as a Jalali text. */
type UserForm = Omit<UserChanges, 'date_of_birth'> & { date_of_birth: string };

/** What the user has typed since the screen opened; every other field shows what is stored. */
export type Edits = Partial<UserForm>;

export const formOf = ({ first_name, surname, gender, date_of_birth }: User): UserForm => ({
  first_name,
  surname,
  gender,
  date_of_birth: toJalali(date_of_birth, 'yyyy/MM/dd'),
});

/** A stored name that was not edited only needs more than one letter. */
const isName = (name: string | null, edited: string | undefined) =>
  (name ?? '').trim().length > 1 && (edited === undefined || isChangedName(edited));

/** Returns the message about an invalid field, or the data that the user has changed. */
export function readForm(user: User, edits: Edits): { complaint: string } | { changes: Partial<UserChanges> } {
  const { first_name, surname, gender, date_of_birth } = { ...formOf(user), ...edits };
  if (!isName(first_name, edits.first_name) || !isName(surname, edits.surname)) {
    return { complaint: ProfileDictionary.invalid_characters };
  }
  const birth = fromJalali(date_of_birth);
  // A Gregorian year, typed by mistake, would be a Jalali year in the future.
  const isPast = birth !== null && birth <= toDateTime(new Date());
  if (date_of_birth && !isPast) return { complaint: ProfileDictionary.invalid_date_of_birth };
  const read = { first_name: first_name.trim(), surname: surname.trim(), gender, date_of_birth: birth };
  return { changes: Object.fromEntries(Object.entries(read).filter(([field]) => field in edits)) };
}
