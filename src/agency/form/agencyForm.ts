import { withFirstNumber } from '../../agent/phoneNumbers';
import { convertMapPointFormatToGeoJSON } from '../../reference/places/geometry';
import type { Str } from '../../reference/values';
import { fromJalali, toJalali } from '../../rules/dates';
import type { AgencyPayload, StoredAgency } from './types';

export const NO_ADDRESS = 'لطفا آدرس آژانس املاک خود را وارد کنید.';

const FIRST_YEAR = 1300;

export const yearOf = (day: Date | Str): Str => toJalali(day, 'yyyy') || null;

/** Null for a text that is empty or has only spaces. */
export const filled = (text: Str) => (text?.trim() ? text : null);

const isPastYear = (year: number) => year >= FIRST_YEAR && year <= Number(yearOf(new Date()));

/** The message about the first missing or wrong field, if there is one. */
export function complaintAbout({ name, location, address, established_at }: AgencyPayload): string | undefined {
  if (!filled(name)) return 'نام آژانس را وارد کنید';
  if (!location) return 'لطفا موقعیت آژانس را انتخاب کنید';
  if (!filled(address)) return NO_ADDRESS;
  if (established_at && !isPastYear(Number(established_at))) return 'سال شروع فعالیت صحیح نمی باشد';
}

/** The body of the request. The form shows only a year and one phone number: the rest is sent back unchanged. */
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
