/*
 * Puts the advertisements of the demo accounts into the state, and marks some live homes as liked
 * or seen by a buyer. Each is a generated advertisement with chosen fields laid over it, so
 * whatever a call leaves out comes from makeAdvertisement. addLikes reads the advertisements that
 * are in the state when it runs, so homes added later get no marks.
 */
import { drawnBanner } from '../advertisements/banners';
import { freeAdvertisements } from '../advertisements/quota';
import type { Chance } from '../chance';
import { after, days, toDateTime } from '../dates';
import type { Account, State, StoredAdvertisement } from '../state';
import { makeAdvertisement } from './advertisements';

/** A record each: visits are counted in it. */
const unpublished = () => ({
  published_at: null,
  laddered_at: null,
  expires_at: null,
  visited_count: 0,
  earlier_likes: 0,
  visits: { visited_today: 0, visited_this_week: 0, searched_count: 0 },
});
const paid = { package_title: 'Gold', is_special: true, number_of_pictures: 40 } as const;
const free = { package_title: 'Basic', is_special: false, number_of_pictures: 25, update_credits: 0 } as const;

export function addDemoAdvertisements(
  state: State,
  { owner, busyOwner, manager }: Record<'owner' | 'busyOwner' | 'manager', Account>,
  chance: Chance,
) {
  // Raised before use, so the first one here gets 501. fill numbers its own from 1001, and the two
  // ranges must not meet.
  let id = 500;
  const add = ({ id: owner_id }: Account, known: Partial<StoredAdvertisement>) => {
    id += 1;
    state.advertisements.set(id, {
      ...makeAdvertisement(state, id, chance),
      owner_id,
      shows_owner: true,
      ...known,
    });
  };
  const ago = (count: number) => toDateTime(after(state.now, -days(count)));
  add(owner, { ...paid, update_credits: 6, banner: drawnBanner(2) });
  add(owner, { ...paid, update_credits: 0 });
  add(owner, { ...free });
  // The owner's list begins with the newest: those that are not on the market stand behind the others.
  add(owner, { ...free, ...unpublished(), status: 'REVIEW', created_at: ago(18) });
  add(owner, {
    ...free,
    ...unpublished(),
    status: 'DISAPPROVE',
    created_at: ago(20),
    admin_message: 'تصاویر آگهی با نوع ملک مطابقت ندارد. لطفا تصاویر واقعی ملک را بارگذاری کنید.',
  });
  // This one has been on the market, so it is not spread with unpublished() and keeps the counts
  // that makeAdvertisement gave it. It ran for 30 days, from 33 days ago to 3 days ago.
  add(owner, {
    ...free,
    status: 'EXPIRED',
    created_at: ago(34),
    published_at: ago(33),
    laddered_at: null,
    expires_at: ago(3),
  });
  add(owner, { ...free, ...unpublished(), status: 'DRAFT', created_at: ago(40) });
  for (let count = 0; count < freeAdvertisements.owner; count++) add(busyOwner, free);
  add(manager, { ...paid, update_credits: 3 });
}

/** More than a page of homes that the buyer likes, and some that they have only seen. */
export function addLikes(state: State, buyer: Account) {
  const live = [...state.advertisements.values()].filter(({ status }) => status === 'LIVE');
  for (const [index, advertisement] of live.entries()) {
    // Multiples of 70 are multiples of 35 too, so a liked home is also a seen one: 0, 70 and 140
    // are liked, while 35 and 105 are only seen.
    if (index % 70 === 0) advertisement.liked_by.add(buyer.id);
    if (index % 35 === 0) advertisement.seen_by.add(buyer.id);
  }
}
