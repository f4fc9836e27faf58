import { withFirstNumber } from '../../agent/phoneNumbers';
import { storedPicture } from '../../kit/pictureChoice/formPicture';
import { convertMapPointFormatFromGeoJSON, convertMapPointFormatToGeoJSON } from '../../reference/places/geometry';
import type { Str } from '../../reference/values';
import { fromJalali, toJalali } from '../../rules/dates';
import type { Agency } from '../types';
import type { AgencyPayload } from './types';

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

/** The form's values for a stored agency. The form shows only the year of its start and one phone number. */
export const formOf = (agency: Agency): AgencyPayload => ({
  id: agency.id,
  name: agency.name,
  location: agency.location && convertMapPointFormatFromGeoJSON(agency.location.coordinates),
  address: agency.address,
  phone_number: agency.phone_numbers?.[0]?.phone_number ?? null,
  phone_number_type: 'OTHER',
  established_at: yearOf(agency.established_at),
  website: agency.website,
  description: agency.description,
  is_active: agency.manager?.is_visible ?? true,
  logo: storedPicture(agency.logo_path),
  cover_photo: storedPicture(agency.cover_photo_path),
  license: storedPicture(agency.license_path),
  affiliate_card: storedPicture(agency.affiliate_card_path),
});

type NotShown = Pick<Agency, 'phone_numbers' | 'established_at'>;

/** The body of the request. The parts that the form doesn't show are sent back unchanged. */
export function bodyOf(form: AgencyPayload, stored: NotShown = { phone_numbers: [], established_at: null }) {
  const year = form.established_at;
  const phone_numbers = withFirstNumber(filled(form.phone_number), stored.phone_numbers ?? []);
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
