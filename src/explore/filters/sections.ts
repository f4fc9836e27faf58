/*
 * Describes the filters page as data: for each section the control, its options, when it is shown,
 * how it reads the draft and which actions a choice gives. Nothing is dispatched here; `choose`
 * and `change` return actions and leave the sending to their caller. Values come from the draft in
 * the store, so the sections hold no state. Where a choice hides another field, its `choose` also
 * clears that field, as a hidden condition would still narrow the search.
 */
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import { subMonths } from 'date-fns/subMonths';
import { createElement } from 'react';
import { toDateTime } from '../../core/clock';
import type { Action } from '../../core/store/actions';
import type { Id } from '../../kit/fields/choice/choice';
import type { Field } from '../../kit/fieldTable/types';
import { colors } from '../../kit/theme/colors';
import { propertiesCategories } from '../../reference/estates/properties';
import { data } from '../../reference/exploreData';
import { strings } from '../../reference/exploreTexts';
import { nowInIran } from '../../rules/iranTime';
import { getExplorePropertiesByCategory } from '../../rules/properties';
import * as ranges from '../../rules/ranges';
import { AdvertisementTypeButtons } from './AdvertisementTypeButtons';
import * as actions from './actions';
import { temporaryFilters } from './apply';
import type { TemporaryFilterRecord } from './record';

const SALE = 1;
const RENT = 2;
const CONSTRUCTION_CONTRIBUTION = 4;
const RECREATIONAL = 5;
/**
 * The estate types for which the land area can be set. One of them among the chosen ids is enough.
 */
const withLand = [9, 7, 3, 2];

/**
 * Also true for presale, since sale is stored as 1 and 3 together.
 */
const isSale = (record: TemporaryFilterRecord) => record.advertisement_type_ids.includes(SALE);
const isRent = (record: TemporaryFilterRecord) => record.advertisement_type_ids.includes(RENT);
/**
 * True as well when no advertisement type is chosen, so these fields are visible on an empty page.
 */
const isNotContribution = (record: TemporaryFilterRecord) =>
  !record.advertisement_type_ids.includes(CONSTRUCTION_CONTRIBUTION);
/**
 * Takes the ids and not the record, because `EstateTypes` has to test the new choice before it is
 * stored.
 */
const hasLand = (estateTypeIds: Id[]) => withLand.some((id) => estateTypeIds.includes(id));

/**
 * The names of the fields that hold a list of ids. Other fields map to `never`, which drops out of
 * the union.
 */
type ListField = {
  [Name in keyof TemporaryFilterRecord]: TemporaryFilterRecord[Name] extends Id[] ? Name : never;
}[keyof TemporaryFilterRecord];

/** A choice whose ids are stored as they are, in the order in which they were chosen. */
export const listIn = <Name extends ListField>(field: Name, create: (ids: TemporaryFilterRecord[Name]) => Action) => ({
  chosen: (record: TemporaryFilterRecord): readonly Id[] => record[field],
  choose: (ids: Id[]) => [create(ids as TemporaryFilterRecord[Name])],
});

/**
 * The names of the fields that hold true, false or null, selected in the same way as `ListField`.
 */
type Flag = {
  [Name in keyof TemporaryFilterRecord]: TemporaryFilterRecord[Name] extends boolean | null ? Name : never;
}[keyof TemporaryFilterRecord];

/** Flags as one choice, with an option for each. A flag that is not chosen is null, which is no condition. */
const flagsIn = (flags: [field: Flag, create: (isOn: true | null) => Action][]) => ({
  options: flags.map(([field]) => ({ id: field, fa: strings[field as keyof typeof strings] as string })),
  // Gives the ids in the order of the table, not in that of the presses. Null and false are both
  // left out.
  chosen: (record: TemporaryFilterRecord) => flags.map(([field]) => field).filter((field) => record[field]),
  // Gives an action for each flag, chosen or not, since a flag missing from `ids` may have been on
  // before. With `has_picture` alone, the six flags of `FeaturesSectionOne` give one true and five
  // nulls.
  choose: (ids: Id[]) => flags.map(([field, create]) => create(ids.includes(field) ? true : null)),
});

/**
 * Each key serves both as the id of the option and as the name of its text.
 */
const named = (...keys: (keyof typeof strings)[]) => keys.map((id) => ({ id, fa: strings[id] as string }));

type Period = 'today' | 'last_7_days' | 'current_week' | 'current_month';

/** A choice of periods, each with a function for its start. The date is calculated when the period is chosen. */
export const periodsIn = (starts: { [Name in Period]?: (now: Date) => Date }) => ({
  options: named(...(Object.keys(starts) as Period[])),
  // Takes the first id, as a period is a single choice. With an empty list `id` is undefined, no
  // start is found, and both the date and the name go back to null.
  choose: ([id]: Id[]) => {
    // The clock of Iran decides which day is today, whatever zone the device is in.
    const start = starts[id as Period]?.(nowInIran());
    return [
      actions.createChangePublishedAtAction({ from: start ? toDateTime(start) : null, to: null }),
      actions.createChangePublishedAtTypeAction(start ? String(id) : null),
    ];
  },
});

/** All conditions of the search, in the order of the page. */
export const sections = {
  AdvertisementTypes: {
    control: 'custom',
    element: createElement(AdvertisementTypeButtons, { select: temporaryFilters }),
  },
  EstateTypes: {
    control: 'chips',
    title: strings.estate_types,
    options: data.estateTypes,
    isCollapsible: true,
    chosen: (record) => record.estate_type_ids,
    // Clears the land area when the new choice has no land. From 1 and 9 to 1 the range is
    // dropped; from 1, 7 and 9 to 1 and 9 it stays.
    choose: (ids) => [
      ...(hasLand(ids) ? [] : [actions.createChangeLandAreaAction({ min: null, max: null })]),
      actions.createChangeEstateTypeIdsAction(ids as number[]),
    ],
  },
  ApplicationTypes: {
    control: 'chips',
    title: strings.application_types,
    options: data.applications,
    isCollapsible: true,
    chosen: (record) => record.application_ids,
    // Without the recreational use the situation is hidden, so what was chosen there is emptied in
    // the same step.
    choose: (ids) => [
      ...(ids.includes(RECREATIONAL) ? [] : [actions.createChangeSituationTypePropertiesAction([])]),
      actions.createChangeApplicationIdsAction(ids as number[]),
    ],
  },
  Area: {
    control: 'range',
    title: strings.area_meter,
    options: ranges.areas,
    range: (record) => record.area,
    change: actions.createChangeAreaAction,
  },
  NumberOfBedrooms: {
    control: 'segments',
    title: strings.number_of_bedrooms,
    options: data.numberOfBedrooms,
    isShown: isNotContribution,
    ...listIn('set_bedrooms', actions.createChangeSetBedroomsAction),
  },
  LandArea: {
    control: 'range',
    title: strings.land_area,
    options: ranges.areas,
    // The same test decides in `EstateTypes` when the range is cleared. The two must agree, or a
    // hidden range could stay in force.
    isShown: (record) => hasLand(record.estate_type_ids),
    range: (record) => record.land_area,
    change: actions.createChangeLandAreaAction,
  },
  TotalPrice: {
    control: 'range',
    title: strings.total_price,
    options: ranges.prices,
    isPrice: true,
    isShown: isSale,
    // Needs no clearing when sale is left, because choosing an advertisement type resets the whole
    // draft. The same goes for the fields of rent below.
    range: (record) => record.total_price,
    change: actions.createChangeTotalPriceAction,
  },
  MortgageFee: {
    control: 'range',
    title: strings.mortgage_cost,
    options: ranges.mortgages,
    isShown: isRent,
    range: (record) => record.mortgage_fee,
    change: actions.createChangeMortgageFeeAction,
  },
  RentFee: {
    control: 'range',
    title: strings.rent_cost,
    options: ranges.rents,
    isShown: isRent,
    range: (record) => record.rent_fee,
    change: actions.createChangeRentFeeAction,
  },
  IsConvertible: {
    control: 'segments',
    title: strings.is_convertible,
    isShown: isRent,
    ...flagsIn([
      ['is_convertible_to_mortgage', actions.createChangeIsConvertibleToMortgageAction],
      ['is_convertible_to_rent', actions.createChangeIsConvertibleToRentAction],
    ]),
  },
  BuildingAge: {
    control: 'range',
    title: strings.building_age,
    options: ranges.ages,
    range: (record) => record.building_age,
    change: actions.createChangeBuildingAgeAction,
  },
  FeaturesSectionOne: {
    control: 'chips',
    title: strings.advertisements_witch,
    ...flagsIn([
      ['has_picture', actions.createChangeHasPictureAction],
      ['is_special', actions.createChangeIsSpecialAction],
      ['is_swappable', actions.createChangeIsSwappableAction],
      ['is_empty', actions.createChangeIsEmptyAction],
      ['is_furnished', actions.createChangeIsFurnishedAction],
      ['has_loan', actions.createChangeHasLoanAction],
    ]),
  },
  FeaturesSectionTwo: {
    control: 'chips',
    title: strings.estates_witch,
    options: named('special_amenity_parking', 'general_amenity_warehouse', 'special_amenity_elevator'),
    isShown: isNotContribution,
    ...listIn('advertisement_properties', actions.createChangeAdvertisementPropertiesAction),
  },
  Situation: {
    control: 'segments',
    title: strings.estates_situation,
    options: getExplorePropertiesByCategory(propertiesCategories.CATEGORY_SITUATION_TYPE),
    // Must match the condition in `ApplicationTypes` under which the situation is emptied.
    isShown: (record) => record.application_ids.includes(RECREATIONAL),
    ...listIn('situation_type_properties', actions.createChangeSituationTypePropertiesAction),
  },
  PublishedAt: {
    control: 'segments',
    title: strings.advertisement_published_at,
    isSingle: true,
    // The control expects a list, so the single name is wrapped and null becomes an empty list.
    chosen: ({ _published_at_type: period }) => (period === null ? [] : [period]),
    ...periodsIn({
      today: startOfDay,
      // Keeps the time of day: at 15:30 on 31 March the period starts at 15:30 on 24 March, while
      // `today` starts at midnight.
      last_7_days: (now) => subDays(now, 7),
      // Reaches back one month from now, not to the first of the month. A day that the shorter
      // month lacks becomes its last one: 31 March 2024 gives 29 February.
      current_month: (now) => subMonths(now, 1),
    }),
  },
  Appliance: {
    control: 'dialog',
    title: strings.appliance,
    options: getExplorePropertiesByCategory(propertiesCategories.CATEGORY_APPLIANCE),
    isShown: isNotContribution,
    ...listIn('appliance_properties', actions.createChangeAppliancePropertiesAction),
  },
  SpecialAmenities: {
    control: 'dialog',
    title: strings.special_amenities,
    options: getExplorePropertiesByCategory(propertiesCategories.CATEGORY_SPECIAL_AMENITY_TYPE),
    isShown: isNotContribution,
    ...listIn('special_amenities_properties', actions.createChangeSpecialAmenitiesPropertiesAction),
  },
  BuildingType: {
    control: 'dialog',
    title: strings.building_type,
    options: getExplorePropertiesByCategory(propertiesCategories.CATEGORY_BUILDING_TYPE),
    ...listIn('building_type_properties', actions.createChangeBuildingTypePropertiesAction),
  },
  CreatedBy: {
    control: 'segments',
    title: '',
    options: [
      { id: 'is_created_by_owner', fa: strings.advertisement_created_by_owner },
      { id: 'is_created_by_agent', fa: strings.advertisement_created_by_agent },
    ],
    isSingle: true,
    // Holds one id at most after a choice here, since `choose` sets both flags from the same id.
    chosen: (record) => (['is_created_by_owner', 'is_created_by_agent'] as const).filter((field) => record[field]),
    // Without a choice both flags are false, which the server treats as no condition.
    choose: ([id]) => [
      actions.createChangeIsCreatedByOwnerAction(id === 'is_created_by_owner'),
      actions.createChangeIsCreatedByAgentAction(id === 'is_created_by_agent'),
    ],
  },
  Keywords: {
    control: 'text',
    title: strings.search_keywords,
    input: {
      placeholder: strings.search_keywords_input_placeholder,
      placeholderTextColor: colors.lightGray,
      maxLength: 50,
    },
    // Null until a text has been entered.
    text: (record) => record.keywords,
    change: (text) => actions.createChangeKeywordsAction(String(text)),
  },
} satisfies Record<string, Field<TemporaryFilterRecord>>;
