/*
 * Turns a stored advertisement into what a caller may see, as a short item for lists or in full.
 * Both forms depend on whether the caller is the owner: others get the public location, and in the
 * full form the address, owner and pending cooperations are held back under their own conditions.
 * The full form builds on the short one and replaces its estate. Nothing here changes the state.
 */
import type { Advertisement, AdvertisementItem } from '../../src/advertisement/types';
import { contact } from '../accounts/people';
import { agentItem } from '../agents/item';
import type { Account, State, StoredAdvertisement } from '../state';
import { publicAddress } from './publicPlace';

/**
 * Without a caller the right side is undefined, which equals no owner's id, so a visitor without
 * an account counts as a stranger.
 */
export const isOwn = (advertisement: StoredAdvertisement, caller: Account | null) =>
  advertisement.owner_id === caller?.id;

/**
 * Likes from before are a plain number, the rest are account ids. With 12 earlier likes and 3
 * accounts in the set the result is 15.
 */
const likes = ({ earlier_likes, liked_by }: StoredAdvertisement) => earlier_likes + liked_by.size;

const placeFor = (advertisement: StoredAdvertisement, caller: Account | null) =>
  isOwn(advertisement, caller) ? advertisement.estate.location : advertisement.public_location;

/**
 * The estate is copied field by field on purpose: spreading it would send the real address and
 * location along to everyone.
 */
export function advertisementItem(advertisement: StoredAdvertisement, caller: Account | null): AdvertisementItem {
  const { estate } = advertisement;
  return {
    id: advertisement.id,
    status: advertisement.status,
    advertisement_type: advertisement.advertisement_type,
    sale: advertisement.sale,
    rent: advertisement.rent,
    presale: advertisement.presale,
    estate: {
      id: estate.id,
      estate_type: estate.estate_type,
      applications: estate.applications,
      region: estate.region,
      location: placeFor(advertisement, caller),
      area: estate.area,
      building_age: estate.building_age,
      elevation: estate.elevation,
      main_picture: estate.main_picture,
      main_picture_id: estate.main_picture_id,
      residential: estate.residential,
    },
    package_title: advertisement.package_title,
    is_special: advertisement.is_special,
    is_liked: caller !== null && advertisement.liked_by.has(caller.id),
    is_seen: caller !== null && advertisement.seen_by.has(caller.id),
    liked_count: likes(advertisement),
    visited_count: advertisement.visited_count,
    created_at: advertisement.created_at,
    published_at: advertisement.published_at,
    laddered_at: advertisement.laddered_at,
  };
}

/**
 * Counts requests, not matches: a request that lists this advertisement twice still adds one. It
 * walks through all requests, so it is used for the full view and not for list items.
 */
const matchesOf = (state: State, advertisement: StoredAdvertisement) =>
  [...state.requests.values()].filter((request) =>
    request.matches.some((match) => match.advertisement_id === advertisement.id),
  ).length;

export function fullAdvertisement(
  state: State,
  advertisement: StoredAdvertisement,
  caller: Account | null,
): Advertisement {
  const own = isOwn(advertisement, caller);
  const matched_count = matchesOf(state, advertisement);
  // Order matters in this object. The full estate must come after the spread item to replace its
  // shorter one, and inside it location and address must follow the spread estate, or the stored
  // values would reach strangers.
  return {
    ...advertisementItem(advertisement, caller),
    estate: {
      ...advertisement.estate,
      location: placeFor(advertisement, caller),
      address: own ? advertisement.estate.address : publicAddress(advertisement),
    },
    owner: own || advertisement.shows_owner ? contact(state.accounts.get(advertisement.owner_id)!) : null,
    agents: advertisement.cooperations
      .filter((held) => own || (held.is_accepted_by_agent && held.is_accepted_by_owner))
      .map(({ agent_id, ...pivot }) => {
        // Strangers get here only with cooperations that both sides accepted, while the owner also
        // sees those still waiting. The lookup relies on the agent of every cooperation being in
        // the state; agent_id itself is left out of pivot.
        const agent = state.agents.get(agent_id)!;
        return {
          ...agentItem(state, agent, caller),
          user: contact(state.accounts.get(agent.account_id)!),
          pivot,
        };
      }),
    description: advertisement.description,
    banner: advertisement.banner,
    is_location_visible: advertisement.is_location_visible,
    is_empty: advertisement.is_empty,
    evacuation_date: advertisement.evacuation_date,
    allowed_pets: advertisement.allowed_pets,
    number_of_pictures: advertisement.number_of_pictures,
    matched_request_count: matched_count,
    expires_at: advertisement.expires_at,
    update_credits: advertisement.update_credits,
    admin_message: own ? advertisement.admin_message : null,
    statistics: own
      ? {
          ...advertisement.visits,
          visited_total: advertisement.visited_count,
          liked_count: likes(advertisement),
          matched_count,
        }
      : null,
  };
}
