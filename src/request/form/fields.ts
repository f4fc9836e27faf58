/*
 * Describes the fields of the request form as data, so that a general field table can draw them
 * and turn input into actions. Small builders cover the recurring kinds: ranges, lists of ids,
 * groups of flags and features by category. Each field reads its value from the form state and
 * answers input with one action or a list of them; nothing here keeps state of its own. Whether a
 * field or flag is offered mostly depends on `hasField` for the current request, while features
 * depend on the estate types. The final `satisfies` checks each entry but keeps its exact type and
 * the exact keys.
 */
import type { Action } from '../../core/store/actions';
import type { ChoiceField, Field, OptionRow, RangeField } from '../../kit/fieldTable/types';
import { DocumentTypeCatalogue } from '../../reference/estates/documentTypes';
import { petsDataType } from '../../reference/estates/pets';
import { ages, areas, mortgages, prices, rents } from '../../rules/ranges';
import * as form from './actions';
import * as data from './options';
import { hasField } from './payload';
import { type RequestDraft, type RequestForm, rangeChanges } from './reducer';

type Choice = ChoiceField<RequestForm>;
/**
 * Picks the names of the draft's fields whose values fit `Value`, so a builder can't be given a
 * field of the wrong type. The `-?` keeps `undefined` from optional keys out of the resulting
 * union.
 */
type FieldsOf<Value> = {
  [Key in keyof RequestDraft]-?: RequestDraft[Key] extends Value ? Key : never;
}[keyof RequestDraft];

const UNLIMITED = 'نامحدود';

/**
 * Takes the field first and the form later, so the result can serve directly as `isShown` and is
 * worked out anew for each state of the form.
 */
const appliesTo =
  (field: keyof RequestDraft) =>
  ({ request }: RequestForm) =>
    hasField(request, field);

/**
 * One name leads to both ends and to the change action: 'area' reads `area_min` and `area_max`.
 * Only the minimum is asked whether it applies, so the two ends must apply to the same kinds of
 * request.
 */
const slider = (name: keyof typeof rangeChanges, title: string, options: number[]): RangeField<RequestForm> => ({
  control: 'range',
  title,
  options,
  isShown: appliesTo(`${name}_min`),
  range: ({ request }) => ({ min: request[`${name}_min`], max: request[`${name}_max`] }),
  change: rangeChanges[name],
});

/**
 * Takes the same arguments as `slider` and adds how the values are shown: as prices, with the word
 * for "unlimited" as the text of the end value.
 */
const budget = (...row: Parameters<typeof slider>) => ({ ...slider(...row), isPrice: true, endValueText: UNLIMITED });

/** A list of the request that holds the ids of the chosen options. */
const set = <Id extends number | string>(
  control: Choice['control'],
  title: string,
  field: FieldsOf<Id[]> & FieldsOf<number[] | string[]>,
  options: readonly (OptionRow & { id: Id })[],
  change: (ids: Id[]) => Action,
): Choice => ({
  control,
  title,
  options,
  isShown: appliesTo(field),
  chosen: ({ request }) => request[field],
  // The field table hands back ids of a general type. The cast holds as long as they come from
  // `options`, whose ids all have the type `Id`.
  choose: (ids) => change(ids as Id[]),
});

/** Options whose ids are the names of flags. Only the flags that this kind of request has are offered. */
const flags = (all: readonly (OptionRow & { id: keyof RequestDraft })[]) => {
  // A function and not a fixed list, because changing the kind of request changes which flags
  // apply.
  const options = ({ request }: RequestForm) => all.filter(({ id }) => hasField(request, id));
  // Starts from the offered flags, so one that is still true but no longer applies is not shown as
  // chosen. Both false and null count as not chosen, since the empty array vanishes in `flatMap`.
  const chosen = (form: RequestForm) => options(form).flatMap(({ id }) => (form.request[id] ? id : []));
  return { options, chosen };
};

/** The features of one category that the estate type can have. */
const features = (control: Choice['control'], title: string, list: form.PropertyList): Choice => ({
  control,
  title,
  // The category comes from the same `propertyLists` entry that handles the change, so options and
  // action can't belong to different groups.
  options: ({ request }) => data.getPropertiesData(request.estate_type_ids, form.propertyLists[list].category),
  // Features are kept beside the request in the form state, in one list per group, and not in a
  // field of the draft.
  chosen: ({ properties }) => properties[list],
  choose: (titles) => form.propertyLists[list].change(titles.map(String)),
});

/** The fields for the wanted home, in the order of the page. */
export const requestFields = {
  AreaSlider: slider('area', 'متراژ مطلوب (مترمربع)', areas),
  PriceSlider: budget('price', 'حدود بودجه شما (تومان)', prices),
  MortgageFeeSlider: budget('mortgage_fee', 'حدود بودجه رهن (تومان)', mortgages),
  RentFeeSlider: budget('rent_fee', 'حدود بودجه اجاره (تومان)', rents),
  IsConvertibleSegment: {
    control: 'segments',
    title: 'قابلیت تبدیل',
    ...flags(data.isConvertibleData),
    // Writes both flags at once, so one that is no longer chosen becomes false:
    // ['is_convertible_to_rent'] gives true for rent and false for mortgage.
    choose: (ids) =>
      form.changeConvertible({
        is_convertible_to_rent: ids.includes('is_convertible_to_rent'),
        is_convertible_to_mortgage: ids.includes('is_convertible_to_mortgage'),
      }),
  },
  NumberOfBedroomsSegment: set(
    'segments',
    'تعداد اتاق خواب مورد نیاز',
    'number_of_bedrooms_set',
    data.numberOfBedRoomsData,
    form.changeNumberOfBedrooms,
  ),
  NumberOfBedsSegment: set(
    'segments',
    'تعداد تخت خواب',
    'number_of_beds_set',
    data.numberOfBedsData,
    form.changeNumberOfBeds,
  ),
  BuildingAgeSlider: {
    ...slider('building_age', 'سن بنا', ages),
    endValueText: UNLIMITED,
    switch: {
      label: 'نوساز',
      // The switch has no flag of its own and is read from the range. A minimum of null with a
      // maximum of 0 means on; 0 to 0 does not, because the minimum must be null.
      isOn: ({ request }) => request.building_age_min === null && request.building_age_max === 0,
      toggle: form.changeNewBuilding,
    },
  },
  NumberOfFloorsSegment: set(
    'segments',
    'طبقه',
    'floor_number_set',
    data.numberOfFloorsData,
    form.changeNumberOfFloors,
  ),
  NumberOfUnitsPerFloorSegment: {
    control: 'segments',
    title: 'تعداد واحد در هر طبقه',
    options: data.numberOfUnitsPerFloor,
    isSingle: true,
    isShown: appliesTo('number_of_units_per_floor'),
    // The request holds one number or null, but a choice field works with a list. The comparison
    // with null, not a test for truth, would keep a 0 as a chosen value.
    chosen: ({ request: { number_of_units_per_floor: units } }) => (units === null ? [] : [units]),
    // Taking back the choice gives an empty list, so `id` is undefined and null is stored. Without
    // that check `Number(undefined)` would put NaN into the request.
    choose: ([id]) => form.changeNumberOfUnitsPerFloor(id === undefined ? null : Number(id)),
  },
  PropertyTypeSegment: set<string>(
    'segments',
    'نوع واحد',
    'property_type_set',
    data.propertyDataType,
    form.changePropertyType,
  ),
  SituationTypeSegment: {
    ...features('segments', 'موقعیت ملک', 'properties_situation_types'),
    options: data.situationTypePropertiesData,
  },
  SomeFeaturesButtonGroup: {
    control: 'chips',
    title: 'برخی امکانات و مشخصات',
    ...flags(data.someFeaturesData),
    choose: (ids) => form.changeSomeFeatures(ids.map(String)),
  },
  CombinedSpecialAmenitiesButtonGroup: features('chips', 'دارای', 'properties_special_amenities'),
  GeneralAmenitiesModalSelection: features('dialog', 'امکانات عمومی', 'properties_general_amenities'),
  ApplianceModalSelection: features('dialog', 'امکانات مبله', 'properties_appliance'),
  PetIdsButtonGroup: set(
    'chips',
    'از چه حیواناتی نگهداری می کنید؟',
    'allowed_pet_ids',
    petsDataType,
    form.changePetIds,
  ),
  GeographicalDirectionSegment: features('segments', 'موقعیت ملک', 'properties_geographical_directions'),
  SpecialAmenitiesModalSelection: features('dialog', 'امکانات ویژه', 'properties_luxury_types'),
  IsGoodwillSegment: {
    control: 'segments',
    title: 'نوع سرقفلی',
    options: data.goodwillDataType,
    isShown: appliesTo('is_goodwill'),
    // These option ids lack the prefix of the fields: 'goodwill' is read from `is_goodwill`. A new
    // option therefore needs a field named in this way.
    chosen: ({ request }) => data.goodwillDataType.map(({ id }) => id).filter((id) => request[`is_${id}`]),
    // The two flags have separate actions, so both are returned together. An option that is not
    // chosen becomes null instead of false: ['goodwill'] gives true and null.
    choose: (ids) => [
      form.changeIsGoodwill(ids.includes('goodwill') || null),
      form.changeIsOwnership(ids.includes('ownership') || null),
    ],
  },
  DocumentTypeModalSelection: set(
    'dialog',
    'نوع سند ملک',
    'document_type_ids',
    DocumentTypeCatalogue,
    form.changeDocumentType,
  ),
  FlooringTypesModalSelection: features('dialog', 'نوع کفپوش', 'properties_flooring_types'),
  CoolingAndHeatingSystemModalSelection: features(
    'dialog',
    'سیستم سرمایش و گرمایش',
    'properties_heating_and_cooling_system',
  ),
  CabinetTypesModalSelection: features('dialog', 'کابینت آشپزخانه', 'properties_cabinet_types'),
  WindowTypesModalSelection: features('dialog', 'نوع پنجره ها', 'properties_windows_types'),
  BuildingTypeModalSelection: features('dialog', 'نوع ساختمان', 'properties_building_types'),
  ViewTypeModalSelection: features('dialog', 'چشم انداز', 'properties_view_types'),
  RoomTypeModalSelection: features('dialog', 'انواع اتاق', 'properties_room_types'),
  DescriptionTextArea: {
    control: 'text',
    title: 'توضیحات بیشتر (اختیاری)',
    isShown: appliesTo('description'),
    input: {
      multiline: true,
      maxLength: 10_000,
      placeholderTextColor: '#A2AABB',
      placeholder:
        'مثال: ترجیحا ملکی که به من معرفی می کنید در نزدیکی مدرسه و یا اتوبان نباشد. اما به فاصله کمی از یک مهد کودک  باشد.',
    },
    text: ({ request }) => request.description,
    // A missing value becomes an empty text, so clearing the field never stores the word "null" or
    // "undefined".
    change: (text) => form.changeDescription(String(text ?? '')),
  },
} satisfies Record<string, Field<RequestForm>>;
