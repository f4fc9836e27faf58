import { isOnlyPhoneNumber } from '../../account/forms/rules';
import { toDateTime } from '../../core/clock';
import { idsOf } from '../../core/ids';
import { type FormPicture, storedPicture } from '../../kit/pictureChoice/formPicture';
import type { Region } from '../../reference/places/region';
import type { Day, Str } from '../../reference/values';
import { fromJalali, toJalali } from '../../rules/dates';
import { withFirstNumber } from '../phoneNumbers';
import type { OwnAgent, PhoneNumber } from '../types';
import { AgentFormDictionary as texts } from './dictionary';

export interface AgentPayload {
  biography: Str;
  start_work_date: Day | null;
  region_ids: number[];
  is_visible: boolean;
  expertise: { advertisement_types: number[]; applications: number[] };
  language_ids: number[];
  phone_numbers?: PhoneNumber[];
  id_card?: FormPicture;
  agent_id_card?: FormPicture;
}

/** The fields' values when the form opens. The date is a Jalali text, and only the first phone number is shown. */
export const formOf = (agent: OwnAgent | null | undefined) => ({
  start_work_date: toJalali(agent?.start_work_date, 'yyyy/MM/dd'),
  id_card: storedPicture(agent?.id_card_path),
  agent_id_card: storedPicture(agent?.agent_license_card_path),
  expertise_advertisement_types: idsOf(agent?.expertise_advertisement_types),
  expertise_applications: idsOf(agent?.expertise_applications),
  language_ids: idsOf(agent?.languages),
  phone_number: agent?.phone_numbers?.[0]?.phone_number ?? '',
  bio: agent?.biography ?? null,
});

export type AgentForm = ReturnType<typeof formOf>;

/** The stored numbers with the typed one in the place of the first; null when that is no mobile number. */
function phoneNumbersOf(typed: string, stored: PhoneNumber[]): PhoneNumber[] | null {
  const isNew = !!typed && typed !== stored[0]?.phone_number;
  return isNew && !isOnlyPhoneNumber(typed) ? null : withFirstNumber(typed, stored);
}

/** What is wrong with the form, or what to send. */
export function readForm(
  form: AgentForm,
  regions: Region[],
  agent: OwnAgent | null | undefined,
): { complaint: string } | { payload: AgentPayload } {
  const start = fromJalali(form.start_work_date);
  // A date in the future usually means that a Gregorian date was typed.
  const isPast = start !== null && start <= toDateTime(new Date());
  if (form.start_work_date && !isPast) return { complaint: texts.invalid_date_of_birth };
  if (!regions.length) return { complaint: texts.no_regions };
  const phone_numbers = phoneNumbersOf(form.phone_number, agent?.phone_numbers ?? []);
  if (!phone_numbers) return { complaint: texts.invalid_phone_number };
  return {
    payload: {
      biography: form.bio,
      start_work_date: start,
      region_ids: idsOf(regions),
      is_visible: agent?.is_visible ?? true,
      expertise: { advertisement_types: form.expertise_advertisement_types, applications: form.expertise_applications },
      language_ids: form.language_ids,
      ...(phone_numbers.length > 0 && { phone_numbers }),
      ...(form.id_card && { id_card: form.id_card }),
      ...(form.agent_id_card && { agent_id_card: form.agent_id_card }),
    },
  };
}
