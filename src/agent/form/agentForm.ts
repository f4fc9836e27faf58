import { isOnlyPhoneNumber } from '../../account/forms/rules';
import { toDateTime } from '../../core/clock';
import { idsOf } from '../../core/ids';
import { storedPicture } from '../../kit/pictureChoice/formPicture';
import { fromJalali, toJalali } from '../../rules/dates';
import { withFirstNumber } from '../phoneNumbers';
import type { Agent, OwnAgent } from '../types';
import { AgentFormDictionary as texts } from './dictionary';

/** The full record of an agent, or the user's own one, which also has the pictures of the papers. */
type StoredAgent = Omit<Agent, 'user'> & Partial<OwnAgent>;

/** The fields' values for a stored agent. The date is a Jalali text, and only the first phone number is shown. */
export const formOf = (agent: StoredAgent | null | undefined) => ({
  start_work_date: toJalali(agent?.start_work_date, 'yyyy/MM/dd'),
  regions: agent?.regions ?? [],
  id_card: storedPicture(agent?.id_card_path),
  agent_id_card: storedPicture(agent?.agent_license_card_path),
  expertise_advertisement_types: idsOf(agent?.expertise_advertisement_types),
  expertise_applications: idsOf(agent?.expertise_applications),
  language_ids: idsOf(agent?.languages),
  phone_number: agent?.phone_numbers?.[0]?.phone_number ?? '',
  bio: agent?.biography ?? null,
});

export type AgentForm = ReturnType<typeof formOf>;

/** The message about the first missing or wrong field, if there is one. */
export function complaintAbout(form: AgentForm, agent: StoredAgent | null | undefined): string | undefined {
  const start = fromJalali(form.start_work_date);
  // A date in the future usually means that a Gregorian date was typed.
  const isPast = start !== null && start <= toDateTime(new Date());
  if (form.start_work_date && !isPast) return texts.invalid_date_of_birth;
  if (!form.regions.length) return texts.no_regions;
  const isNewNumber = !!form.phone_number && form.phone_number !== agent?.phone_numbers?.[0]?.phone_number;
  if (isNewNumber && !isOnlyPhoneNumber(form.phone_number)) return texts.invalid_phone_number;
}

/** The body of the request. The parts that the form doesn't show are sent back unchanged. */
export function bodyOf(form: AgentForm, agent: StoredAgent | null) {
  const phone_numbers = withFirstNumber(form.phone_number, agent?.phone_numbers ?? []);
  return {
    biography: form.bio,
    start_work_date: fromJalali(form.start_work_date),
    region_ids: idsOf(form.regions),
    is_visible: agent?.is_visible ?? true,
    expertise: { advertisement_types: form.expertise_advertisement_types, applications: form.expertise_applications },
    language_ids: form.language_ids,
    ...(phone_numbers.length > 0 && { phone_numbers }),
  };
}
