/*
 * Describes the inputs of the details page as data: each entry holds a control, how its value is
 * read from the record, which change stores it and when it is shown. Helpers from `fieldKinds`
 * supply base objects that are spread first, and properties written after them win, so the order
 * inside an entry matters. `showField` and `showFieldByPropety` add a visibility rule that must
 * hold together with the entry's own `isShown`. Area, prices and loan use the changes from
 * `../record/prices`, which may touch more than one value, while `typedInto` sets a single one.
 */
import type { TypedValue } from '../../kit/fields/text/typedValue';
import type { Field } from '../../kit/fieldTable/types';
import * as choices from '../../reference/choiceSets';
import { DocumentTypeCatalogue } from '../../reference/estates/documentTypes';
import { petsDataType } from '../../reference/estates/pets';
import * as changes from '../record/changes';
import { dealOf, type Parts } from '../record/parts';
import {
  changeHasLoan,
  changeLoanAmount,
  changePricePerMeter,
  changeTotalPrice,
  createChangeAreaAction,
} from '../record/prices';
import { DeliveryDateComponent } from './controls/DeliveryDateComponent';
import { EvacuationDateComponent } from './controls/EvacuationDateComponent';
import {
  amenitiesAndFlags,
  decimalText,
  flagsIn,
  idIn,
  idsIn,
  measure,
  money,
  optionBar,
  positiveNumber,
  prose,
  showField,
  showFieldByPropertyGroup,
  showFieldByPropety,
  strip,
  textOf,
  typedInto,
  wholeNumber,
} from './fieldKinds';
import * as sets from './numberSets';

/**
 * The switch beside the total price and the visibility of the instalment terms share this rule, so
 * the terms appear when the switch goes on and vanish when it goes off. `!!` turns a null or
 * missing flag into false. For the terms it is not the whole condition: `showField` also demands
 * that the record has the key `is_installmentable`.
 */
const isInInstalments = (record: Parts) => !!dealOf(record).is_installmentable;

/** All fields for the details of a home by their names, in the order of the page. */
export const fieldsArray = {
  AreaComponent: showField('area', {
    ...measure('area_sq_meter', 'fill_estate_area', 'max_area', 'whole'),
    isRequired: true,
    // Read and stored by hand, because the `change` of `typedInto` passes on the typed value
    // alone, while the area also needs `before`. A null area comes out as an empty input, so
    // typing `0` leaves an empty box.
    text: ({ estate }) => estate.area,
    // `positiveNumber` takes the leading whole number and turns 0 or unreadable text into null:
    // `85` gives 85, while `0` gives `0 || null`, which is null. A zero area thus never reaches
    // the change from here, which matters because the price per metre is the total divided by the
    // area. `before` has to be handed on as well, since the action takes both.
    change: (typed, before) => createChangeAreaAction(positiveNumber(typed), before),
  }),
  PricePerMeter: showField('total_price', {
    ...money('per_meter_price', 'fill_per_meter_price', 'max_price_per_meter'),
    isRequired: true,
    // Comes from `dealOf(record)`, as the total price and the loan do, so these fields show
    // amounts of the same deal. The price per metre is a stored whole number and is not worked out
    // on display. Deriving one price from the other here would lose money to rounding: 11,764,705
    // × 85 is 999,999,925, not the 1,000,000,000 it came from.
    text: (record) => dealOf(record).price_per_meter,
    // Uses `changePricePerMeter` because this price and the total are tied by the area. With an
    // area of 85, typing 9 here also fills the total, so the page can go on although that required
    // field was not typed into. An empty box or 0 becomes null, a price not given. Both price
    // fields hang on the key `total_price`, so they are shown or hidden together.
    change: (typed: TypedValue) => changePricePerMeter(positiveNumber(typed)),
  }),
  PriceComponent: showField('total_price', {
    ...money('total_price', 'fill_total_price', 'max_total_price'),
    isRequired: true,
    // Edits of other fields can replace this amount: with 11,764,705 per metre, correcting the
    // area from 85 to 80 makes it 941,176,400. It is read from the record at each call and no copy
    // is kept here, so such a change shows up in the box.
    text: (record) => dealOf(record).total_price,
    // Needs digits without grouping marks, as `parseInt` stops at the first other character and
    // would read `1,000` as 1. A total of 0 becomes null and so counts as not filled in, unlike
    // the monthly rent, where `wholeNumber` keeps a typed 0 as a valid answer.
    change: (typed: TypedValue) => changeTotalPrice(positiveNumber(typed)),
    switch: {
      label: textOf('instalment_sale'),
      isOn: isInInstalments,
      toggle: changes.createChangeIsInstalmentableAction,
    },
  }),
  InstallmentConditionComponent: showField('is_installmentable', {
    ...prose(
      'instalment_condition_details_optional',
      'describe_instalment_condition_for_buyer_details',
      'max_length_payment_method',
    ),
    ...typedInto(changes.createChangePaymentMethodAction, String),
    isShown: isInInstalments,
  }),
  MortgageFeeComponent: showField('mortgage_fee', {
    ...money('mortgage_price', 'fill_mortgage_price', 'max_mortgage_fee'),
    ...typedInto(changes.createChangeMortgageFeeAction, (typed) => wholeNumber(typed) ?? 0),
    isRequired: true,
  }),
  RentFeeComponent: showField('rent_fee', {
    ...money('rent_cost', 'fill_rent_cost', 'max_rent_fee'),
    ...typedInto(changes.createChangeRentFeeAction, wholeNumber),
    isRequired: true,
  }),
  RentMortgageConvertibleComponent: showField('is_convertible_to_rent', {
    control: 'segments',
    title: textOf('is_convertible'),
    options: choices.convertibleDataType,
    ...flagsIn(
      {
        is_convertible_to_mortgage: changes.createChangeIsConvertibleToMortgageAction,
        is_convertible_to_rent: changes.createChangeIsConvertibleToRentAction,
      },
      false,
    ),
  }),
  NumberOfBedroomsComponent: showField(
    'number_of_bedrooms',
    strip('number_of_bedrooms', sets.getNumberOfBedroomsSet(), changes.createChangeNumberOfBedroomsAction),
  ),
  BuildingAgeComponent: showField(
    'building_age',
    strip('building_age', sets.getBuildingAgeSet(), changes.createChangeBuildingAgeAction),
  ),
  FloorNumberComponent: showField(
    'floor_number',
    strip('floor_number', sets.getFloorNumbersSet(), changes.createChangeFloorNumberAction, textOf('ground_floor')),
  ),
  NumberOfFloorsComponent: showField(
    'number_of_floors',
    strip('number_of_floors', sets.getNumberOfFloorsSet(), changes.createChangeNumberOfFloorsAction),
  ),
  NumberOfUnitsPerFloorComponent: showField(
    'number_of_units_per_floor',
    strip(
      'number_of_units_per_floor',
      sets.getNumberOfUnitsPerFloorSet(),
      changes.createChangeNumberOfUnitsPerFloorAction,
    ),
  ),
  PropertyTypeComponent: showField('property_type', {
    control: 'segments',
    title: textOf('property_type'),
    options: choices.propertyDataType,
    ...idIn(changes.createChangePropertyTypeAction),
  }),
  SituationTypesComponent: showFieldByPropertyGroup(
    'segments',
    'property_situation',
    changes.createChangePropertySituationTypesAction,
  ),
  EvacuationDateComponent: showField('is_empty', { control: 'custom', element: <EvacuationDateComponent /> }),
  CombinedGeneralAmenitiesAndPropertiesComponent: amenitiesAndFlags,
  LoanAmountComponent: showField('has_loan', {
    ...money('loan_amount', 'fill_loan_amount', 'max_loan_amount'),
    // The loan is stored as typed text, unlike the total price: `2,500` is kept as the string
    // `2500`, so `change` gets the value without a converter. `changeLoanAmount` also sets
    // `has_loan`, which turns on the switch of this field. Amount and flag must be read from the
    // same deal, or the switch could contradict the box.
    text: (record) => dealOf(record).loan_amount,
    change: changeLoanAmount,
    switch: { label: textOf('has_loan'), isOn: (record) => dealOf(record).has_loan, toggle: changeHasLoan },
  }),
  SpecialAmenityElevatorComponent: showFieldByPropety(
    'special_amenity_elevator',
    strip(
      'number_of_elevators',
      sets.getNumberOfElevatorsSet(),
      changes.createChangePropertySpecialAmenityElevatorAction,
    ),
  ),
  SpecialAmenityBathroomComponent: showFieldByPropety(
    'special_amenity_bathroom',
    strip(
      'number_of_bathrooms',
      sets.getNumberOfBathroomsSet(),
      changes.createChangePropertySpecialAmenityBathroomAction,
    ),
  ),
  SpecialAmenityParkingComponent: showFieldByPropety(
    'special_amenity_parking',
    strip('number_of_parking', sets.getNumberOfParkingsSet(), changes.createChangePropertySpecialAmenityParkingAction),
  ),
  SpecialAmenityKitchenComponent: showFieldByPropety(
    'special_amenity_kitchen',
    strip('number_of_kitchens', sets.getNumberOfKitchensSet(), changes.createChangePropertySpecialAmenityKitchenAction),
  ),
  SpecialAmenityMasterRoomComponent: showFieldByPropety(
    'special_amenity_master_room',
    strip(
      'number_of_master_rooms',
      sets.getNumberOfMasterRoomsSet(),
      changes.createChangePropertySpecialAmenityMasterRoomAction,
    ),
  ),
  SpecialAmenityPersianBathComponent: showFieldByPropety(
    'special_amenity_persian_bath',
    strip(
      'number_of_persian_bath',
      sets.getNumberOfPersianBathsSet(),
      changes.createChangePropertySpecialAmenityPersianBathAction,
    ),
  ),
  SpecialAmenityNormalBathComponent: showFieldByPropety(
    'special_amenity_normal_bath',
    strip(
      'number_of_foreign_bath',
      sets.getNumberOfForeignBathsSet(),
      changes.createChangePropertySpecialAmenityNormalBathAction,
    ),
  ),
  LuxuryTypesComponent: showFieldByPropertyGroup(
    'dialog',
    'choose_special_amenities',
    changes.createChangePropertyLuxuryTypesAction,
  ),
  PetIdsComponent: showField('pet_ids', {
    control: 'chips',
    title: textOf('pet_policy'),
    options: petsDataType,
    ...idsIn(changes.createChangePetIdsAction),
  }),
  ChargeComponent: showField('charge', {
    ...money('monthly_charge_cost', 'fill_monthly_charge_cost', 'max_charge'),
    ...typedInto(changes.createChangeChargeAction, wholeNumber),
  }),
  NumberOfOwnersComponent: showField(
    'number_of_owners',
    strip('number_of_owners', sets.getNumberOfOwnersSet(), changes.createChangeNumberOfOwnersAction),
  ),
  OwnershipPercentageComponent: showField(
    'ownership_percentage',
    strip('number_of_ownership_parts', sets.getOwnershipPercentageSet(), changes.createChangeOwnershipPercentageAction),
  ),
  MaxNumberOfResidentsComponent: showField(
    'max_number_of_residents',
    strip(
      'maximum_number_of_residents',
      sets.getMaxNumberOfResidentsSet(),
      changes.createChangeMaxNumberOfResidentsAction,
    ),
  ),
  LandOwnershipAreaComponent: showField('land_ownership_area', {
    ...measure('land_ownership_area', 'fill_land_ownership_area', 'max_land_ownership_area'),
    ...typedInto(changes.createChangeLandOwnershipAreaAction, decimalText),
  }),
  ProgressPercentageComponent: showField(
    'progress_percentage',
    strip(
      'project_progress_percentage',
      sets.getProgressPercentagesSet(),
      changes.createChangeProgressPercentageAction,
    ),
  ),
  DeliveryDateComponent: showField('delivery_date', { control: 'custom', element: <DeliveryDateComponent /> }),
  GeographicalDirectionsComponent: showFieldByPropertyGroup(
    'segments',
    'geographical_direction',
    changes.createChangePropertyGeographicalDirectionsAction,
  ),
  StructureTypesComponent: showFieldByPropertyGroup(
    'segments',
    'structure_type',
    changes.createChangePropertyStructureTypesAction,
  ),
  LightCatchingDirectionsComponent: showFieldByPropertyGroup(
    'segments',
    'light_catching_direction',
    changes.createChangePropertyLightCatchingDirectionsAction,
  ),
  HeightComponent: showField('height', strip('roof_height', sets.getHeightsSet(), changes.createChangeHeightAction)),
  NumberOfCeilingAreasComponent: showField(
    'number_of_ceiling_areas',
    strip('number_of_ceiling_areas', sets.getNumberOfCeilingAreasSet(), changes.createChangeNumberOfCeilingAreasAction),
  ),
  CeilingAreaComponent: showField('ceiling_area', {
    ...measure('area_of_ceiling_area', 'fill_area_of_ceiling_area', 'max_land_ownership_area'),
    ...typedInto(changes.createChangeCeilingAreaAction, decimalText),
  }),
  WidthComponent: showField('width', strip('property_width', sets.getWidthsSet(), changes.createChangeWidthAction)),
  WallPlugsComponent: showFieldByPropety('general_amenity_painted', {
    control: 'chips',
    title: textOf('wall_plugs'),
    options: choices.wallPlugsDataType,
    columns: 2,
    ...idsIn(changes.createChangePropertyGeneralAmenityWallPlugsAction),
  }),
  SpecialAmenityElectricityComponent: showFieldByPropety(
    'special_amenity_1phase_electricity',
    optionBar(
      'electricity_type',
      choices.electricityTypes,
      changes.createChangePropertySpecialAmenityElectricityDataAction,
    ),
  ),
  ElectricityAccess: showFieldByPropety('special_amenity_1phase_electricity', {
    ...optionBar(
      null,
      choices.privateOrSharedDataType,
      changes.createChangePropertySpecialAmenityElectricityTypeAction,
    ),
    // Asks whether the electricity is private or shared only once a phase is chosen; pressing the
    // chosen phase again stores null and hides this bar. The comparison is with null exactly, so
    // undefined would show the bar, and the record has to start with null. `showFieldByPropety`
    // joins this rule with the one for the estate type. The rule governs display alone and does
    // not clear an answer already stored.
    isShown: ({ properties }) => properties.property_special_amenity_electricity_data !== null,
  }),
  SpecialAmenityCityGasComponent: showFieldByPropety(
    'special_amenity_city_gas',
    optionBar(
      'gas_access_type',
      choices.privateOrSharedDataType,
      changes.createChangePropertySpecialAmenityCityGasAction,
    ),
  ),
  SpecialAmenityCityWaterComponent: showFieldByPropety(
    'special_amenity_city_water',
    optionBar(
      'water_access_type',
      choices.privateOrSharedDataType,
      changes.createChangePropertySpecialAmenityCityWaterAction,
    ),
  ),
  LandAreaComponent: showField('land_area', {
    ...measure('land_area', 'fill_land_area', 'max_land_ownership_area'),
    ...typedInto(changes.createChangeLandAreaAction, decimalText),
  }),
  StreetWidthComponent: showField(
    'street_width',
    strip('street_width', sets.getStreetWidthsSet(), changes.createChangeStreetWidthAction),
  ),
  IsGoodwillComponent: showField('is_goodwill', {
    control: 'segments',
    options: choices.goodwillDataType,
    ...flagsIn(
      { goodwill: changes.createChangeIsGoodwillAction, ownership: changes.createChangeIsOwnershipAction },
      null,
    ),
  }),
  SpecialAmenityTelephoneLineComponent: showFieldByPropety(
    'special_amenity_telephone_line',
    strip(
      'number_of_telephone_lines',
      sets.getNumberOfTelephoneLinesSet(),
      changes.createChangePropertySpecialAmenityTelephoneLineAction,
    ),
  ),
  DocumentTypeIdComponent: showField('document_type_id', {
    control: 'dialog',
    title: textOf('document_type'),
    options: DocumentTypeCatalogue,
    ...idIn(changes.createChangeDocumentTypeIdAction),
  }),
  FlooringTypesComponent: showFieldByPropertyGroup(
    'dialog',
    'flooring_type',
    changes.createChangePropertyFlooringTypesAction,
  ),
  CoolingAndHeatingSystemsComponent: showFieldByPropertyGroup(
    'dialog',
    'cooling_and_heating_system',
    changes.createChangePropertyCoolingAndHeatingSystemsAction,
  ),
  BuildingFaceTypesComponent: showFieldByPropertyGroup(
    'dialog',
    'building_face_type',
    changes.createChangePropertyBuildingFaceTypesAction,
  ),
  CabinetTypesComponent: showFieldByPropertyGroup(
    'dialog',
    'cabinet_type',
    changes.createChangePropertyCabinetTypesAction,
  ),
  WindowTypesComponent: showFieldByPropertyGroup(
    'dialog',
    'windows_type',
    changes.createChangePropertyWindowTypesAction,
  ),
  BuildingTypesComponent: showFieldByPropertyGroup(
    'dialog',
    'building_type',
    changes.createChangePropertyBuildingTypesAction,
  ),
  ViewTypesComponent: showFieldByPropertyGroup('dialog', 'view_type', changes.createChangePropertyViewTypesAction),
  RoomTypesComponent: showFieldByPropertyGroup('dialog', 'room_type', changes.createChangePropertyRoomTypesAction),
  FurnishedAmenitiesComponent: showFieldByPropertyGroup(
    'dialog',
    'furnished_amenities',
    changes.createChangePropertyFurnishedAmenitiesAction,
  ),
  DescriptionComponent: showField('description', {
    ...prose('advertisement_description', 'advertisement_description_placeholder', 'max_length_description'),
    ...typedInto(changes.createChangeDescriptionAction, String),
  }),
} satisfies Record<string, Field<Parts>>;
