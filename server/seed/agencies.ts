/*
 * Creates agencies with drawn details and records which agents work with them. addAgency stores
 * the agency and, when there is a manager, links the two through cooperate, which can also be
 * called alone for further agents.
 */
import type { Chance } from '../chance';
import { after, days, toDateTime, toDay } from '../dates';
import { findRegion } from '../places/regions';
import type { State, StoredAgency, StoredAgent } from '../state';
import { agencyNames, streets } from './names';
import { someNeighbourhood, somePlace } from './places';

const descriptions = [
  'مجموعه ای از مشاوران با تجربه، همراه شما در خرید، فروش و اجاره ملک در منطقه.',
  'بیش از پانزده سال فعالیت مستمر، با بانک اطلاعاتی به روز از املاک محله.',
  'دفتر ما هر روز از ساعت 9 تا 21 آماده پاسخگویی و هماهنگی بازدید است.',
];

/**
 * Both sides count as having accepted unless told otherwise; pass one false for a cooperation that
 * still waits on that side. Existing rows aren't checked, so a second call for the same pair adds
 * a second row.
 */
export function cooperate(
  state: State,
  agency: StoredAgency,
  agent: StoredAgent,
  accepted: { by_agent: boolean; by_agency: boolean } = { by_agent: true, by_agency: true },
) {
  state.agencyCooperations.push({
    agency_id: agency.id,
    agent_id: agent.id,
    is_accepted_by_agent: accepted.by_agent,
    is_accepted_by_agency: accepted.by_agency,
  });
}

/** An agency near the region that its manager serves; the manager works for it too. */
export function addAgency(
  state: State,
  id: number,
  manager: StoredAgent | null,
  chance: Chance,
  known: Partial<StoredAgency> = {},
): StoredAgency {
  // Falls back to a drawn neighbourhood without a manager, for a manager without regions, or when
  // the first region isn't found. Only the fallback draws from chance.
  const home = (manager?.regions[0] && findRegion(manager.regions[0].id)) ?? someNeighbourhood(chance);
  // Values in known win over the drawn ones, but the draws happen anyway. It should not carry
  // another id, since the agency is stored under the id argument. The regions array is the
  // manager's own, so replace it instead of changing it in place.
  const agency: StoredAgency = {
    id,
    manager_id: manager?.id ?? null,
    name: chance.pick(agencyNames),
    address: chance.is(0.92) ? `${home.name}، خیابان ${chance.pick(streets)}، پلاک ${chance.whole(1, 240)}` : null,
    location: { type: 'Point', coordinates: somePlace(home, chance) },
    logo_path: chance.is(0.85) ? `drawn/logo/${id % 60}.png` : null,
    cover_photo_path: chance.is(0.8) ? `drawn/office/${id % 30}.png` : null,
    license_path: `drawn/card/${id % 20}.png`,
    affiliate_card_path: null,
    is_active: true,
    is_verified: chance.is(0.75),
    package_title: chance.weighted([
      ['Basic', 6],
      ['Pro', 3],
      ['Gold', 1],
    ] as const),
    created_at: toDateTime(after(state.now, -days(chance.whole(10, 1200)))),
    regions: manager?.regions ?? [home],
    phone_numbers: chance.is(0.9) ? [{ phone_number: `021${chance.whole(22000000, 88999999)}`, type: 'OTHER' }] : [],
    description: chance.is(0.85) ? chance.pick(descriptions) : null,
    established_at: chance.is(0.85) ? toDay(after(state.now, -days(chance.whole(300, 9000)))) : null,
    website: chance.is(0.4) ? `agency${id}.example` : null,
    suggested_by: new Set(),
    earlier_suggestions: Math.round(chance.next() ** 2 * 60),
    ...known,
  };
  state.agencies.set(id, agency);
  if (manager) cooperate(state, agency, manager);
  return agency;
}
