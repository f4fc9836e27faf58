/*
 * Draws one complete, believable advertisement. The type comes first and narrows the kind of
 * estate; makeEstate then settles place, age and comfort and returns a value beside the estate,
 * from which the sale, rent or presale terms are priced. The same chance passes through all these
 * steps, so their order is part of the result. The state only supplies the current time, and
 * storing the advertisement is left to the caller.
 */
import type { Estate, PresaleTerms, RentTerms, SaleTerms } from '../../src/advertisement/types';
import { drawnBanner } from '../advertisements/banners';
import { publicPlace } from '../advertisements/publicPlace';
import type { Chance } from '../chance';
import { after, days, minutes, toDateTime, toDay } from '../dates';
import { advertisementTypesOf, applicationsOf, documentTypesOf, estateTypesOf, petsOf } from '../kinds';
import type { State, StoredAdvertisement } from '../state';
import { type EstateKind, estateKinds } from './estateKinds';
import { chooseFeatures } from './features';
import { streets } from './names';
import { regionOf, someNeighbourhood, somePlace } from './places';
import { pricePerMetre, round } from './prices';
import { describe } from './texts';

// All homes are drawn from one `chance`, in turn, so one more draw would change every home after it. A new field takes
// its value from a `chanceOf` of its own.

const drawingsOfAKind = 24;

/**
 * The weights add up to 100, so each reads as a percentage.
 */
const typeShares = [
  ['sale', 54],
  ['rent', 38],
  ['presale', 4],
  ['construction_contribution', 4],
] as const;
const typeIds = { sale: 1, rent: 2, presale: 3, construction_contribution: 4 };
const buildable = [6, 7, 8];

function chooseKind(type: keyof typeof typeIds, chance: Chance): EstateKind {
  // Construction contributions take only the buildable kinds and presales only the others, while
  // sales and rents may use any kind. The shares of the kinds that remain are weighed against each
  // other and need not add up to a fixed sum.
  const kinds = estateKinds.filter(({ id }) => {
    if (type === 'construction_contribution') return buildable.includes(id);
    return type === 'presale' ? !buildable.includes(id) : true;
  });
  return chance.weighted(kinds.map((kind) => [kind, kind.share] as const));
}

/** People leave some things out. */
const mostly = <Value>(chance: Chance, value: Value, probability = 0.9): Value | null =>
  chance.is(probability) ? value : null;

function rooms({ id }: EstateKind, area: number, chance: Chance): Estate['residential'] {
  // Kinds 2 and 3 stay low and get no floor number below. Kind 5 may rise to 24 floors, has one
  // unit on each and sits on the top one.
  const floors = [2, 3].includes(id) ? chance.whole(1, 3) : chance.whole(3, id === 5 ? 24 : 12);
  // About one bedroom for every 52 of area, held between 1 and 6: 120 gives 2, 20 still gives 1
  // and 400 stops at 6. Kinds 11 and 15 ignore the area.
  const bedrooms = [11, 15].includes(id) ? chance.whole(0, 1) : Math.min(6, Math.max(1, Math.round(area / 52)));
  return {
    number_of_bedrooms: bedrooms,
    number_of_beds: id === 11 ? chance.whole(1, 3) : null,
    number_of_floors: floors,
    number_of_units_per_floor: mostly(chance, id === 5 ? 1 : chance.whole(1, 4)),
    floor_number: [2, 3].includes(id) ? null : id === 5 ? floors : chance.whole(chance.is(0.03) ? -1 : 0, floors),
    property_type: chance.is(0.85) ? 'FLAT' : chance.pick(['DUPLEX', 'TRIPLEX', null] as const),
  };
}

const pictures = ({ pictures }: EstateKind, id: number, chance: Chance) => {
  if (chance.is(0.06)) return [];
  // Now and then the first two pictures trade places, so that homes of one kind don't all open
  // with the same sort. The first one is then always kept, while each of the others may drop out.
  const [first, ...others] = chance.is(0.3) ? [pictures[1], pictures[0], ...pictures.slice(2)] : pictures;
  const chosen = others.filter(() => chance.is(0.75));
  // Picture ids come from the home's id, 700 and 701 for home 7, and stay unique while a home has
  // at most 100 pictures.
  return [first, ...chosen].map((kind, index) => ({
    id: id * 100 + index,
    path: `drawn/${kind}/${chance.whole(1, drawingsOfAKind)}.png`,
  }));
};

function makeEstate(id: number, kind: EstateKind, isNew: boolean, chance: Chance) {
  const neighbourhood = someNeighbourhood(chance);
  const place = somePlace(neighbourhood, chance);
  const [least, most] = kind.area;
  // The power above 1 favours small homes: a draw of 0.5 becomes about 0.31, so a range of 50 to
  // 150 gives 81 and not 100.
  const area = Math.round(least + (most - least) * chance.next() ** 1.7);
  // Land has no age. An advertisement passed in as new gets 0 without the 18 percent draw.
  const building_age = kind.features === 'land' ? null : isNew || chance.is(0.18) ? 0 : chance.whole(1, 32);
  // Runs from 1 for a new building down to about 0.06 at 32 years; 17 years gives 0.5. Land, which
  // has no age, is treated as 10 years old.
  const newness = 1 - (building_age ?? 10) / 34;
  const metre = pricePerMetre(neighbourhood.parent_id!, place);
  // Newer homes and dearer places are more comfortable. With newness 1 and a metre price of 150
  // million this is 0.5 + 0.3 = 0.8 before the random part, and the result is held between 0 and
  // 1.
  const comfort = Math.min(1, Math.max(0, newness * 0.5 + (metre / 300e6) * 0.6 + chance.spread() * 0.12));
  const isFurnished = kind.features === 'home' && chance.is(kind.id === 11 ? 0.5 : 0.07);
  const files = pictures(kind, id, chance);
  // Leaves out just the location on the estate. The drawn place still decides region, price and
  // elevation.
  const hasPlace = chance.is(0.985);
  // Decides which estates get a land area and a width: all that are not homes, and kinds 2 and 3.
  const isGround = kind.features !== 'home' || [2, 3].includes(kind.id);
  // Fields that draw from chance do so in the order written, so moving them changes the values
  // even when no draw is added. Elevation is worked out from latitude for one parent region: 35.7
  // gives 1050 + 0.1 * 3000 = 1350.
  const estate: Estate = {
    id,
    estate_type: estateTypesOf([kind.id])[0],
    applications: applicationsOf(chance.is(0.8) ? [kind.applications[0]] : kind.applications.slice(0, 2)),
    region: regionOf(place, neighbourhood),
    location: hasPlace ? { type: 'Point', coordinates: place } : null,
    area,
    building_age,
    elevation: neighbourhood.parent_id === 460 ? Math.round(1050 + (place[1] - 35.6) * 3000) : null,
    main_picture: files[0] ?? null,
    main_picture_id: files[0]?.id ?? null,
    residential: kind.features === 'home' ? rooms(kind, area, chance) : null,
    document_type: mostly(chance, documentTypesOf([chance.pick([1, 1, 1, 1, 4, 6, 8, 3])])[0], 0.85),
    address: mostly(chance, `${neighbourhood.name}، خیابان ${chance.pick(streets)}، کوچه ${chance.pick(streets)}`, 0.8),
    files,
    land_area: isGround ? Math.round(area * (kind.features === 'land' ? 1 : chance.between(1, 2.2))) : null,
    land_ownership_area: null,
    width: isGround ? chance.whole(5, 24) : null,
    height: kind.features === 'shop' || kind.features === 'industry' ? chance.whole(3, 9) : null,
    street_width: mostly(chance, chance.pick([6, 8, 10, 12, 16, 20, 35]), 0.5),
    number_of_owners: mostly(chance, chance.whole(1, 3), 0.4),
    is_rebuilt: building_age !== null && building_age > 10 ? chance.is(0.4) : null,
    has_build_allowance: kind.features === 'land' ? chance.is(0.5) : null,
    is_usable: kind.id === 7 ? chance.is(0.6) : null,
    commercial: kind.id === 4 ? { is_goodwill: chance.is(0.3), is_ownership: chance.is(0.8) } : null,
    factory:
      kind.features === 'industry'
        ? {
            has_factory_building: chance.is(0.7),
            number_of_ceiling_areas: chance.whole(1, 4),
            ceiling_area: Math.round(area * 0.6),
          }
        : null,
    garden: [3, 8].includes(kind.id) ? { has_garden_building: kind.id === 3 || chance.is(0.5) } : null,
    properties: chance.is(0.03)
      ? []
      : chooseFeatures(kind, { comfort, isFurnished, isHigh: place[1] > 35.805 && place[1] < 36 }, chance),
  };
  // Age can take off up to 28 percent, comfort moves the value by 8 percent either way and the
  // last factor by 7. For 100 metres at 100 million, price factor 1 and newness and comfort both
  // 0.5, that is 10 billion * 0.86 * 1 = 8.6 billion before the last factor.
  const value =
    area * metre * kind.price * (0.72 + newness * 0.28) * (0.92 + comfort * 0.16) * chance.between(0.93, 1.07);
  return { estate, value, isFurnished };
}

/**
 * isFurnished is handed in and not drawn, so that the terms agree with the features chosen for the
 * estate. A loan amount appears only together with has_loan.
 */
function saleTerms(value: number, isFurnished: boolean, chance: Chance): SaleTerms {
  const has_loan = chance.is(0.16);
  return {
    total_price: mostly(chance, round(value), 0.94),
    is_installmentable: chance.is(0.1),
    payment_method: chance.is(0.12) ? '50 درصد نقد، الباقی زمان تحویل سند' : null,
    has_loan,
    loan_amount: has_loan ? chance.pick([200, 400, 480, 960]) * 1_000_000 : null,
    is_swappable: chance.is(0.14),
    is_furnished: isFurnished,
    ownership_percentage: mostly(chance, 6, 0.5),
    charge: mostly(chance, round(chance.between(300_000, 5_000_000)), 0.4),
  };
}

const presaleTerms = (state: State, value: number, chance: Chance): PresaleTerms => {
  // Priced at 80 percent of the finished value. The charge is dropped, as presale terms have none,
  // but its draws are still made.
  const { charge: _, ...terms } = saleTerms(value * 0.8, false, chance);
  const delivery_date = toDay(after(state.now, days(chance.whole(90, 900))));
  return { ...terms, delivery_date, progress_percentage: chance.whole(1, 19) * 5 };
};

/** The deposit and the rent make up for each other: a hundred of one for three a month of the other. */
function rentTerms(value: number, isFurnished: boolean, chance: Chance): RentTerms {
  const fullDeposit = value * chance.between(0.11, 0.15);
  // The share of the full deposit that is really asked: 1 means no rent, 0 means no deposit, and
  // the unused fee is null. With a full deposit of 1.2 billion and a share of 0.5, the deposit is
  // 600 million and the rent 600 million * 0.03 = 18 million.
  const share = chance.weighted([
    [1, 2],
    [0, 0.6],
    [chance.between(0.2, 0.7), 7],
  ]);
  return {
    mortgage_fee: share > 0 ? round(fullDeposit * share) : null,
    rent_fee: share < 1 ? round(fullDeposit * (1 - share) * 0.03) : null,
    charge: mostly(chance, round(chance.between(300_000, 5_000_000)), 0.4),
    is_convertible_to_rent: chance.is(0.4),
    is_convertible_to_mortgage: chance.is(0.4),
    is_furnished: isFurnished,
    has_resident_owner: mostly(chance, chance.is(0.3), 0.6),
    max_number_of_residents: mostly(chance, chance.whole(2, 6), 0.3),
  };
}

export function makeAdvertisement(state: State, id: number, chance: Chance): StoredAdvertisement {
  const type = chance.weighted(typeShares);
  const kind = chooseKind(type, chance);
  const { estate, value, isFurnished } = makeEstate(id, kind, type === 'presale', chance);
  // Squaring crowds the dates towards now: a draw of 0.5 lands about 7 days back. The oldest is
  // some 28 days old, so expires_at, 30 days after publishing, still lies ahead.
  const published = after(state.now, -minutes(Math.round(chance.next() ** 2 * 28 * 24 * 60) + 3));
  // A fraction of the time since publishing, so it falls neither before publication nor in the
  // future.
  const laddered = chance.is(0.3)
    ? after(published, (state.now.getTime() - published.getTime()) * chance.next())
    : null;
  const tier = chance.weighted([
    [null, 5],
    ['Basic', 74],
    ['Pro', 14],
    ['Gold', 7],
  ] as const);
  const is_location_visible = chance.is(0.88);
  // Null covers both estates that are not homes and owners who left it out. The evacuation date
  // below therefore tests for false itself, not for a falsy value.
  const is_empty = kind.features === 'home' ? mostly(chance, chance.is(0.55), 0.8) : null;
  // Cubing makes busy advertisements rare: a draw of 0.5 gives 121 visits, while the top is near
  // 908. The likes and visit figures below are shares or multiples of this number.
  const visited = Math.round(8 + chance.next() ** 3 * 900);
  // At most one of sale, rent and presale is filled; a construction contribution leaves all three
  // null. The public location is made from the same visibility flag that is stored, so the two
  // agree.
  return {
    id,
    status: 'LIVE',
    advertisement_type: advertisementTypesOf([typeIds[type]])[0],
    sale: type === 'sale' ? saleTerms(value, isFurnished, chance) : null,
    rent: type === 'rent' ? rentTerms(value, isFurnished, chance) : null,
    presale: type === 'presale' ? presaleTerms(state, value, chance) : null,
    estate,
    package_title: tier,
    is_special: tier === 'Gold' || (tier === 'Pro' && chance.is(0.3)),
    visited_count: visited,
    created_at: toDateTime(after(published, -minutes(chance.whole(20, 900)))),
    published_at: toDateTime(published),
    laddered_at: laddered && toDateTime(laddered),
    expires_at: toDateTime(after(published, days(30))),
    description: mostly(chance, describe(type, kind, estate, chance), 0.94),
    banner: chance.is(0.04) ? drawnBanner(chance.whole(1, 4)) : null,
    is_location_visible,
    is_empty,
    evacuation_date: is_empty === false ? toDay(after(state.now, days(chance.whole(5, 120)))) : null,
    allowed_pets: type === 'rent' && chance.is(0.25) ? petsOf(chance.some([1, 2, 3], chance.whole(1, 3))) : [],
    number_of_pictures: tier === 'Gold' ? 40 : tier === 'Pro' ? 30 : 25,
    update_credits: tier === 'Gold' ? 8 : tier === 'Pro' ? 3 : 0,
    admin_message: null,
    owner_id: 0,
    shows_owner: false,
    cooperations: [],
    liked_by: new Set(),
    seen_by: new Set(),
    earlier_likes: Math.round(visited * chance.between(0, 0.08)),
    public_location: publicPlace(id, estate.location, is_location_visible),
    visits: {
      visited_today: Math.round(visited * 0.04),
      visited_this_week: Math.round(visited * 0.22),
      searched_count: visited * chance.whole(4, 11),
    },
  };
}
