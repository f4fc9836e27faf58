/*
 * Decides which fields a buyer request has, depending on its type and the estate types chosen. The
 * rules are evaluated once on loading for each pair of request type and estate type, and the
 * resulting table answers the later questions. A new field therefore needs a place in the rules
 * and nothing else here.
 */
import { catalogue } from './catalogue';
import { estateTypeChoices } from './estates/typeRelations';

/**
 * The const assertion keeps the type of is_visible at the literal 1 instead of number.
 */
export const RequestTypeCatalogue = catalogue([
  [1, 'PURCHASE', 'خرید', 'Purchase'],
  [2, 'RENT', 'رهن و اجاره', 'Rent and mortgage'],
  [3, 'PREPURCHASE', 'پیش خرید', 'Pre-purchase'],
]).map((type) => ({ ...type, is_visible: 1 as const }));

/**
 * Both conditions must hold for a rule to apply. An empty list is not the same as none: it would
 * match nothing.
 */
interface FieldRule {
  fields: string[];
  requestTypes?: string[]; // without them: all
  estateTypeIds?: number[]; // likewise
}

const rules: FieldRule[] = [
  {
    fields: [
      'type',
      'description',
      'is_visible_to_agents',
      'area_min',
      'area_max',
      'commute_point',
      'commute_transport_type',
      'commute_time_distance',
      'drawn_polygon',
      'region_ids',
      'estate_type_ids',
      'application_ids',
      'allowed_pet_ids',
      'properties',
      'document_type_ids',
    ],
  },
  { fields: ['price_min', 'price_max', 'is_swappable', 'has_loan'], requestTypes: ['PURCHASE', 'PREPURCHASE'] },
  {
    fields: [
      'mortgage_fee_min',
      'mortgage_fee_max',
      'rent_fee_min',
      'rent_fee_max',
      'is_convertible_to_mortgage',
      'is_convertible_to_rent',
    ],
    requestTypes: ['RENT'],
  },
  {
    fields: ['building_age_min', 'building_age_max'],
    requestTypes: ['PURCHASE', 'RENT'],
    estateTypeIds: [1, 2, 3, 4, 5, 7, 9, 10, 11, 12, 13, 14, 15, 16],
  },
  { fields: ['is_furnished'], estateTypeIds: [1, 2, 3, 5, 7, 9, 11, 15, 16] },
  { fields: ['number_of_bedrooms_set'], estateTypeIds: [1, 2, 3, 5, 7, 9] },
  { fields: ['floor_number_set'], estateTypeIds: [1, 2, 4, 5, 11, 13, 15, 16] },
  { fields: ['number_of_units_per_floor'], estateTypeIds: [1, 5, 7, 9, 11, 13, 15] },
  { fields: ['property_type_set'], estateTypeIds: [1, 2, 3, 5, 11, 15, 16] },
  { fields: ['is_goodwill', 'is_ownership'], estateTypeIds: [4] },
  { fields: ['number_of_residents'], requestTypes: ['RENT'], estateTypeIds: [1, 2, 3, 11, 15] },
  { fields: ['number_of_beds_set'], requestTypes: ['RENT'], estateTypeIds: [1, 2, 3, 5, 7, 9] },
];

/**
 * Joins the fields of the matching rules in the order of the rules, without removing repeats, so a
 * field should not stand in two rules that can match together. For PREPURCHASE and 6 the first two
 * rules match: 15 + 4 = 19 fields.
 */
const fieldsOf = (requestType: string, estateTypeId: number) =>
  rules
    .filter(
      ({ requestTypes, estateTypeIds }) =>
        (requestTypes?.includes(requestType) ?? true) && (estateTypeIds?.includes(estateTypeId) ?? true),
    )
    .flatMap(({ fields }) => fields.map((title) => ({ title })));

/**
 * The titles must be spelt as in the rules; a misspelt one would still get the fields of rules
 * without request types.
 */
export const RequestTypeFieldMap = ['PURCHASE', 'PREPURCHASE', 'RENT'].map((title) => ({
  title,
  estate_types: estateTypeChoices.map((estateType) => ({
    ...estateType,
    requestFieldMap: fieldsOf(title, estateType.id),
  })),
}));

/** Whether a request of this type asks for the field: it does when any one of the estate types has it. */
export function checkFieldByRequestAndEstateType(
  fieldTitle: string,
  requestTypeTitle: string | null,
  estateTypeIds: number[],
): boolean {
  // The comparison is exact, so null, an unknown title or another case finds nothing and the
  // answer is false.
  const requestType = RequestTypeFieldMap.find(({ title }) => title === requestTypeTitle);
  // With no estate types chosen the answer is false, even for fields that each of them has.
  return !!requestType?.estate_types.some(
    ({ id, requestFieldMap }) =>
      estateTypeIds.includes(id) && requestFieldMap.some(({ title }) => title === fieldTitle),
  );
}
