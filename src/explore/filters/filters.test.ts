/*
 * Tests the filters without rendering anything: the sections produce actions, a real store reduces
 * them, and the tests read the draft or the applied filters. `choose` stands in for a press on a
 * control and `shown` for the list of visible fields. The clock is fake, which makes the start of
 * a period exact and lets the two minutes before the badge pass at once.
 */
import { beforeEach, describe, expect, it, test, vi } from 'vitest';
import { createStore } from '../../app/store';
import type { Dispatch } from '../../core/store/store';
import type { Id } from '../../kit/fields/choice/choice';
import type { ChoiceField, Field } from '../../kit/fieldTable/types';
import { ages, areas, mortgages, prices, rents } from '../../rules/ranges';
import * as actions from './actions';
import { applyFilters, chooseAdvertisementType, createChangeShapeAction } from './apply';
import { initialState, initialTemporaryFilters, type TemporaryFilterRecord } from './record';
import { sections } from './sections';

let store: ReturnType<typeof createStore>;
beforeEach(() => {
  // Half past three in the afternoon in Iran on the last day of March. The time of day shows which
  // periods begin at midnight, and the 31st has no counterpart in February.
  vi.useFakeTimers({ now: new Date('2024-03-31T15:30+03:30') });
  store = createStore();
});

/**
 * Reads the store anew at each call, since the reducer replaces the draft instead of changing it.
 */
const record = () => store.getState().r.advertisement.filters.temporary;
/**
 * Dispatches what a control would send for these ids. The advertisement types have a custom
 * control without a `choose` of its own, so they go through the thunk.
 */
const choose = (name: keyof typeof sections, ids: Id[]) => {
  const changes =
    name === 'AdvertisementTypes'
      ? chooseAdvertisementType(Number(ids[0]))
      : (sections[name] as ChoiceField<TemporaryFilterRecord>).choose(ids);
  // A thunk comes alone and a section gives a list; `flat` makes one list of either.
  for (const change of [changes].flat()) (store.dispatch as Dispatch)(change);
};
/**
 * A section without `isShown` is shown whatever the draft holds.
 */
const shown = () =>
  Object.entries<Field<TemporaryFilterRecord>>(sections)
    .filter(([, { isShown }]) => isShown?.(record()) ?? true)
    .map(([name]) => name);

/**
 * One press: the section and the full list of ids chosen after it, not the one id that was added
 * or removed.
 */
type Step = [name: keyof typeof sections, ids: Id[]];

describe('what a section writes', () => {
  // The last column names just the fields that differ from the defaults. The rest of the draft is
  // compared too, so a choice that should have been forgotten fails the row. An empty object means
  // that the steps cancelled each other out.
  it.each<[string, Step[], Partial<TemporaryFilterRecord>]>([
    ['sale means presale too', [['AdvertisementTypes', [1]]], { advertisement_type_ids: [1, 3] }],
    [
      'another type, or the same again, begins a new search',
      [
        ['AdvertisementTypes', [2]],
        ['FeaturesSectionOne', ['has_loan']],
        ['NumberOfBedrooms', [2, 5]],
        ['AdvertisementTypes', [2]],
      ],
      { advertisement_type_ids: [2] },
    ],
    [
      'the situation is forgotten with the recreational use',
      [
        ['ApplicationTypes', [5]],
        ['Situation', ['situation_beach']],
        ['ApplicationTypes', [1]],
      ],
      { application_ids: [1] },
    ],
    [
      'a flag that is taken back is no condition',
      [
        ['FeaturesSectionOne', ['is_special', 'has_picture']],
        ['FeaturesSectionOne', ['has_picture']],
      ],
      { has_picture: true },
    ],
    [
      'whose advertisement it is',
      [['CreatedBy', ['is_created_by_agent']]],
      { is_created_by_owner: false, is_created_by_agent: true },
    ],
    [
      'and no longer',
      [
        ['CreatedBy', ['is_created_by_agent']],
        ['CreatedBy', []],
      ],
      { is_created_by_owner: false, is_created_by_agent: false },
    ],
    [
      'today',
      [['PublishedAt', ['today']]],
      { _published_at_type: 'today', published_at: { from: '2024-03-31 00:00:00', to: null } },
    ],
    [
      'the month before, which is shorter',
      [['PublishedAt', ['current_month']]],
      { _published_at_type: 'current_month', published_at: { from: '2024-02-29 15:30:00', to: null } },
    ],
    [
      'any day again',
      [
        ['PublishedAt', ['last_7_days']],
        ['PublishedAt', []],
      ],
      {},
    ],
  ])('%s', (_, steps, expected) => {
    for (const step of steps) choose(...step);
    expect(record()).toEqual({ ...initialTemporaryFilters, ...expected });
  });
});

test('the land area is reset when no chosen estate type has land any more', () => {
  const land = { min: 200, max: null };
  // Of these ids 7 and 9 have land and 1 has none. Dropping 7 leaves 9, so the range stays;
  // dropping 9 as well clears it.
  choose('EstateTypes', [1, 7, 9]);
  store.dispatch(sections.LandArea.change(land));
  choose('EstateTypes', [1, 9]);
  expect(record().land_area).toEqual(land);
  choose('EstateTypes', [1]);
  expect(record()).toEqual({ ...initialTemporaryFilters, estate_type_ids: [1] });
});

test('the advertisement type decides which other fields are shown', () => {
  const ofSale = ['TotalPrice'];
  const ofRent = ['MortgageFee', 'RentFee', 'IsConvertible'];
  const notOfContribution = ['NumberOfBedrooms', 'FeaturesSectionTwo', 'Appliance', 'SpecialAmenities'];
  // Just the fields whose visibility depends on a choice. Those that are shown throughout would
  // only lengthen the expected lists.
  const some = [...ofSale, ...ofRent, ...notOfContribution, 'LandArea', 'Situation'];
  // Both sides are sorted, so the order of the page plays no part here.
  const shownOfThem = () =>
    shown()
      .filter((name) => some.includes(name))
      .toSorted();

  // With no type chosen, the fields of sale and rent are hidden, but those that only contribution
  // hides are visible.
  expect(shownOfThem()).toEqual(notOfContribution.toSorted());
  choose('AdvertisementTypes', [1]);
  expect(shownOfThem()).toEqual([...notOfContribution, ...ofSale].toSorted());
  choose('AdvertisementTypes', [2]);
  expect(shownOfThem()).toEqual([...notOfContribution, ...ofRent].toSorted());
  choose('AdvertisementTypes', [4]);
  // Chosen after the advertisement type, which would have reset them. Id 7 brings the land area
  // and use 5 the situation.
  choose('EstateTypes', [7]);
  choose('ApplicationTypes', [5]);
  expect(shownOfThem()).toEqual(['LandArea', 'Situation']);
});

// Each row has the number of steps and the values at some places, counted from 0. The last place
// named is the end of the list, for example place 73 of 74 areas.
test.each([
  ['areas', areas, 74, { 11: 15, 29: 150, 47: 2000, 56: 15_000, 73: 100_000 }],
  ['prices', prices, 87, { 1: 1e6, 2: 1e7, 12: 1.25e8, 48: 1.1e9, 58: 2.5e9, 74: 2e10, 83: 2e11, 86: 5e11 }],
  ['mortgages', mortgages, 83, { 82: 1e11 }],
  ['rents', rents, 74, { 1: 1e5, 51: 6e6, 56: 2e7, 65: 2e8, 73: 1e9 }],
  ['ages', ages, 31, { 30: 30 }],
])('the sliders have fixed steps for %s', (_, values, count, some) => {
  expect(values).toHaveLength(count);
  // Picks the same places from the list, so that a failure shows all the differing steps together.
  // Object keys are texts, hence `Number`.
  expect(Object.fromEntries(Object.keys(some).map((place) => [place, values[Number(place)]]))).toEqual(some);
});

test.each([
  ['area', actions.createChangeAreaAction, 100_000],
  ['land_area', actions.createChangeLandAreaAction, 100_000],
  ['total_price', actions.createChangeTotalPriceAction, 3e12],
  ['building_age', actions.createChangeBuildingAgeAction, 30],
  ['rent_fee', actions.createChangeRentFeeAction, 3e9],
  ['mortgage_fee', actions.createChangeMortgageFeeAction, 1e11],
] as const)('a bound of %s at its limit is none', (field, create, limit) => {
  // Zero and the limit exclude nothing, so both ends are stored as null.
  store.dispatch(create({ min: 0, max: limit }));
  expect(record()[field]).toEqual({ min: null, max: null });
  // Just inside the limit both ends are kept, for example 5 and 29 for the building age.
  store.dispatch(create({ min: 5, max: limit - 1 }));
  expect(record()[field]).toEqual({ min: 5, max: limit - 1 });
});

describe('applying', () => {
  const applied = () => store.getState().r.advertisement.filters.data;
  // The time at which filters were applied, and whether the requests tab shows its badge.
  const badge = () => {
    const { filterSetAt, showRequestBadge } = store.getState().auth.config;
    return [filterSetAt, showRequestBadge];
  };
  const shape = { type: 'polygon', coordinates: [[[51, 35]]] } as unknown as typeof initialState.shape;

  // The parking id is chosen in two sections and appears twice in the joined list, which keeps
  // duplicates. Its order is that of the lists in `joinProperties`, not that of the presses.
  it('hands the filters to the search, which keeps its area, and offers to save them two minutes later', () => {
    store.dispatch(createChangeShapeAction(shape));
    choose('FeaturesSectionTwo', ['special_amenity_parking']);
    choose('BuildingType', ['building_type_tower']);
    choose('SpecialAmenities', ['special_amenity_parking']);
    // Until they are applied, the choices stay in the draft.
    expect(applied().properties).toEqual([]);

    store.dispatch(applyFilters());
    expect(applied()).toEqual({
      ...initialState,
      shape,
      properties: ['special_amenity_parking', 'building_type_tower', 'special_amenity_parking'],
    });
    // The fake clock has not moved since the dispatch, so the time can be compared exactly.
    expect(badge()).toEqual([Date.now(), false]);

    // Clearing the page does not clear the search.
    store.dispatch(actions.createResetFiltersActions());
    // One millisecond short of the delay of 120,000. The timer then looks at the applied filters,
    // so the badge appears although the draft was emptied meanwhile.
    vi.advanceTimersByTime(119_999);
    expect(badge()[1]).toBe(false);
    vi.advanceTimersByTime(1);
    expect(badge()[1]).toBe(true);
  });

  // An area alone is no condition, because `hasFilters` leaves the shape out of its comparison.
  // The time then stays null and the badge stays off even after the full delay.
  it.each([
    ['no filters', () => {}, false],
    ['an area alone', () => store.dispatch(createChangeShapeAction(shape)), false],
    ['words that were erased', () => store.dispatch(sections.Keywords.change('')), true],
  ])('%s', (_, change, counts) => {
    change();
    store.dispatch(applyFilters());
    vi.advanceTimersByTime(120_000);
    expect(badge()).toEqual(counts ? [expect.any(Number), true] : [null, false]);
  });
});
