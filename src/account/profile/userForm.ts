import { toDateTime } from '../../core/clock';
import { fromJalali, toJalali } from '../../rules/dates';
import { isChangedName } from '../forms/rules';
import type { User } from '../types';
import { ProfileDictionary } from './dictionary';
import type { UserChanges } from './requests';

/** The user's data as it stands in the fields: the birth date is a Jalali text. */
type UserForm = Omit<UserChanges, 'date_of_birth'> & { date_of_birth: string };

/** What the user has typed since the screen opened; every other field shows what is stored. */
export type Edits = Partial<UserForm>;

export const formOf = ({ first_name, surname, gender, date_of_birth }: User): UserForm => ({
  first_name,
  surname,
  gender,
  date_of_birth: toJalali(date_of_birth, 'yyyy/MM/dd'),
});

/** A stored name is taken as it is, as long as it is more than a letter. */
const isName = (name: string | null, edited: string | undefined) =>
  (name ?? '').trim().length > 1 && (edited === undefined || isChangedName(edited));

/** What is wrong with the form, or what to send. */
export function readForm(user: User, edits: Edits): { complaint: string } | { changes: UserChanges } {
  const { first_name, surname, gender, date_of_birth } = { ...formOf(user), ...edits };
  if (!isName(first_name, edits.first_name) || !isName(surname, edits.surname)) {
    return { complaint: ProfileDictionary.invalid_characters };
  }
  const birth = fromJalali(date_of_birth);
  // A year of the Gregorian calendar, typed by mistake, lies in the future.
  const isPast = birth !== null && birth <= toDateTime(new Date());
  if (date_of_birth && !isPast) return { complaint: ProfileDictionary.invalid_date_of_birth };
  return { changes: { first_name: first_name.trim(), surname: surname.trim(), gender, date_of_birth: birth } };
}
