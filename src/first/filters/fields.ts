/*
 * Describes the fields of the filter page as data that the field table draws. Most entries are
 * taken unchanged from the shared sections; the others spread a section first and then replace
 * single members, so the order inside those objects matters. The `choose` functions turn the
 * ticked ids into actions, which go to the store that surrounds the table.
 */
import { startOfDay } from 'date-fns/startOfDay';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfWeek } from 'date-fns/startOfWeek';
import { createElement } from 'react';
import { AdvertisementTypeButtons } from '../../explore/filters/AdvertisementTypeButtons';
import * as actions from '../../explore/filters/actions';
import type { TemporaryFilterRecord } from '../../explore/filters/record';
import { listIn, periodsIn, sections } from '../../explore/filters/sections';
import type { ChoiceField, Field } from '../../kit/fieldTable/types';
import { colors } from '../../kit/theme/colors';
import { InterfaceDictionary } from '../../reference/dictionary';
import { wholeCopy } from './workingCopy';

/**
 * date-fns counts weekdays from 0 for Sunday, so 6 is Saturday.
 */
const SATURDAY = 6;

/** The search tab's fields, with the changes that are made here. */
export const fields = {
  AdvertisementTypesComponent: {
    control: 'custom',
    element: createElement(AdvertisementTypeButtons, { select: wholeCopy }),
  },
  EstateTypesComponent: sections.EstateTypes,
  ApplicationComponent: sections.ApplicationTypes,
  AreaComponent: sections.Area,
  NumberOfBedroomsComponent: sections.NumberOfBedrooms,
  LandAreaComponent: sections.LandArea,
  TotalPriceComponent: sections.TotalPrice,
  MortgageFeeComponent: { ...sections.MortgageFee, isPrice: true },
  RentFeeComponent: { ...sections.RentFee, isPrice: true },
  IsConvertibleComponent: {
    ...sections.IsConvertible,
    // Replaces the section's own `choose`. Each change sets both flags from the full list of
    // ticked ids, so unticking needs no action of its own: with only 'is_convertible_to_mortgage'
    // ticked, the first flag becomes true and the second false.
    choose: (ids) => [
      actions.createChangeIsConvertibleToMortgageAction(ids.includes('is_convertible_to_mortgage')),
      actions.createChangeIsConvertibleToRentAction(ids.includes('is_convertible_to_rent')),
    ],
  },
  BuildingAgeComponent: sections.BuildingAge,
  FeaturesSectionOneComponent: sections.FeaturesSectionOne,
  FeaturesSectionTwoComponent: sections.FeaturesSectionTwo,
  PropertiesSituationComponent: sections.Situation,
  PublishedAtComponent: {
    ...sections.PublishedAt,
    ...periodsIn({
      today: startOfDay,
      // Without the option, date-fns would begin the week on Sunday by default. On a Wednesday
      // this gives the Saturday four days earlier at 00:00.
      current_week: (now) => startOfWeek(now, { weekStartsOn: SATURDAY }),
      current_month: startOfMonth,
    }),
  },
  PropertiesAppliancesComponent: sections.Appliance,
  PropertiesSpecialAmenitiesComponent: sections.SpecialAmenities,
  PropertiesBuildingTypesComponent: sections.BuildingType,
  CreatedByComponent: {
    ...sections.CreatedBy,
    isSingle: false,
    // Both makers can be ticked together, because `isSingle` is false above. A box that is not
    // ticked is stored as null and not as false, unlike the convertible flags: with only the owner
    // ticked, the result is true for the owner and null for the agent.
    choose: (ids) => [
      actions.createChangeIsCreatedByOwnerAction(ids.includes('is_created_by_owner') || null),
      actions.createChangeIsCreatedByAgentAction(ids.includes('is_created_by_agent') || null),
    ],
  },
  Keywords: { ...sections.Keywords, input: { ...sections.Keywords.input, placeholderTextColor: colors.dark } },
} satisfies Record<string, Field<TemporaryFilterRecord>>;

/** It is ready, but no page shows it. */
export const NumberOfBedsComponent: ChoiceField<TemporaryFilterRecord> = {
  control: 'segments',
  title: InterfaceDictionary.number_of_beds.fa,
  options: [1, 2, 3, 4, 5, 6].map((id) => ({ id, fa: id === 6 ? '+6' : String(id) })),
  ...listIn('set_beds', actions.createChangeSetBedsAction),
};
