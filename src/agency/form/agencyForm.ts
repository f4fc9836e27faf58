import { withFirstNumber } from '../../agent/phoneNumbers';
import { convertMapPointFormatToGeoJSON } from '../../reference/places/geometry';
import type { Str } from '../../reference/values';
import { fromJalali, toJalali } from '../../rules/dates';
import type { AgencyPayload, StoredAgency } from './types';

export const NO_ADDRESS = 'لطفا آدرس آژانس املاک خود را وارد کنید.';

const FIRST_YEAR = 1300;

export const yearOf = (day: Date | Str): Str => toJalali(day, 'yyyy') || null;

/** Null for a text of nothing but blanks. */
export const filled = (text: Str) => (text?.trim() ? text : null);

const isPastYear = (year: number) => year >= FIRST_YEAR && year <= Number(yearOf(new Date()));

/** The first thing that keeps the form from being sent. */
export function complaintAbout({ name, location, address, established_at }: AgencyPayload): string | undefined {
  if (!filled(name)) return 'نام آژانس را وارد کنید';
  if (!location) return 'لطفا موقعیت آژانس را انتخاب کنید';
  if (!filled(address)) return NO_ADDRESS;
  if (established_at && !isPastYear(Number(established_at))) return 'سال شروع فعالیت صحیح نمی باشد';
}

/** What is sent for the form. It shows only a year and one number: what it doesn't show goes back as it came. */
export function bodyOf(form: AgencyPayload, stored: StoredAgency) {
  const year = form.established_at;
  const phone_numbers = withFirstNumber(filled(form.phone_number), stored.phone_numbers);
  return {
    name: form.name,
    website: filled(form.website),
    established_at: year === yearOf(stored.established_at) ? stored.established_at : fromJalali(`${year}/01/01`),
    location: form.location && convertMapPointFormatToGeoJSON(form.location),
    description: filled(form.description),
    address: form.address,
    ...(phone_numbers.length ? { phone_numbers } : { phone_number: null }),
    agent: { is_visible: form.is_active },
  };
}
