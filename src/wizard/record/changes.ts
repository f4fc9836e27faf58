/*
 * Defines the actions by which the wizard writes single fields of its record. Each creator
 * carries, besides its action type, the `field` and the `parts` it writes to, so a new field needs
 * one more `change` call here and no case of its own in the reducer. The compiler checks the
 * names: a field has to exist in all the parts named, and the value takes its type from them. The
 * groups below follow the parts: the advertisement, its prices, the estate, the fields of certain
 * kinds of homes, and the properties.
 */
import { dataAction } from '../../core/store/actions';
import type { PartName, Parts } from './parts';

/**
 * Makes an action creator that sets one field, in every part that is named. The reducer collects the creators from the
 * exports of this file, and reads the names of the field and the parts from them.
 */
const change = <Part extends PartName, Field extends keyof Parts[Part]>(type: string, field: Field, ...parts: Part[]) =>
  Object.assign(dataAction<Parts[Part][Field]>(type), { field, parts: parts as PartName[] });

/**
 * The type string has to be unique, as it is what tells one action from another. A copied creator
 * that kept the old string would be taken for the first one.
 */
export const createChangeAdvertisementTypeIdAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_ADVERTISEMENT_TYPE_ID',
  'advertisement_type_id',
  'advertisement',
);
export const createChangeStatusAction = change('CREATE_ADVERTISEMENT_CHANGE_STATUS', 'status', 'advertisement');
export const createChangeIsLocationVisibleAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_IS_LOCATION_VISIBLE',
  'is_location_visible',
  'advertisement',
);
export const createChangeDescriptionAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_DESCRIPTION',
  'description',
  'advertisement',
);
/**
 * `false` is an answer and differs from null: `hasUnsaved` reports a change if the server's copy
 * has null here and the user has written `false`.
 */
export const createChangeIsEmptyAction = change('CREATE_ADVERTISEMENT_CHANGE_IS_EMPTY', 'is_empty', 'advertisement');
/**
 * A field of its own: the creator for `is_empty` does not name it, so a date is not cleared
 * through that creator's field.
 */
export const createChangeEvacuationDateAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_EVACUATION_DATE',
  'evacuation_date',
  'advertisement',
);
/**
 * Sets the whole field, so the value has to hold the ids that stay as well as the new one. The
 * record is compared as JSON text, so the same ids in another order count as a change.
 */
export const createChangePetIdsAction = change('CREATE_ADVERTISEMENT_CHANGE_PET_IDS', 'pet_ids', 'advertisement');

/**
 * Writes the same value to the sale and the presale part, so it is there whichever of the two is
 * in use. When a newer copy of the home is merged in, `catchUp` compares each part by itself.
 */
export const createPricePerMeterAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PRICE_PER_METER',
  'price_per_meter',
  'sale',
  'presale',
);
/**
 * In a merge, the user's total gives way if only the server's `price_per_meter` has changed and
 * not the user's. Say the record was written on 10 per metre and a total of 1000, and a new area
 * made the total 1200: if the server now says 12 per metre and a total of 1100, the 1100 is taken.
 * Had the user changed the price per metre too, their total would count as written.
 */
export const createTotalPriceAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_TOTAL_PRICE',
  'total_price',
  'sale',
  'presale',
);
/**
 * Shared by sale and rent, unlike the other prices of a sale, which go with presale.
 */
export const createChangeChargeAction = change('CREATE_ADVERTISEMENT_CHANGE_CHARGE', 'charge', 'sale', 'rent');
/**
 * The creator's name has one `l` and the field two. The field's spelling is the one that matters,
 * as it is the key in the record.
 */
export const createChangeIsInstalmentableAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_IS_INSTALLMENTABLE',
  'is_installmentable',
  'sale',
  'presale',
);
export const createChangePaymentMethodAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PAYMENT_METHOD',
  'payment_method',
  'sale',
  'presale',
);
/**
 * Names only the flag. The amount is the separate field below, and turning the flag off does not
 * name it.
 */
export const createChangeHasLoanAction = change('CREATE_ADVERTISEMENT_CHANGE_HAS_LOAN', 'has_loan', 'sale', 'presale');
export const createChangeLoanAmountAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_LOAN_AMOUNT',
  'loan_amount',
  'sale',
  'presale',
);
export const createChangeIsSwappableAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_IS_SWAPPABLE',
  'is_swappable',
  'sale',
  'presale',
);
/**
 * A number, so 0 and null are different values: going from null to 0 counts as a change to be
 * saved.
 */
export const createChangeOwnershipPercentageAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_OWNERSHIP_PERCENTAGE',
  'ownership_percentage',
  'sale',
  'presale',
);
/**
 * Written to all three price parts, so the answer does not depend on the kind of deal.
 */
export const createChangeIsFurnishedAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_IS_FURNISHED',
  'is_furnished',
  'sale',
  'rent',
  'presale',
);
/**
 * Found in presale only, like the progress below; naming one part keeps the other price parts as
 * they are.
 */
export const createChangeDeliveryDateAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_DELIVERY_DATE',
  'delivery_date',
  'presale',
);
export const createChangeProgressPercentageAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROGRESS_PERCENTAGE',
  'progress_percentage',
  'presale',
);
/**
 * The mortgage and the rent are two fields of the same part, each set by its own action. A screen
 * that changes both has to dispatch both.
 */
export const createChangeMortgageFeeAction = change('CREATE_ADVERTISEMENT_CHANGE_MORTGAGE_FEE', 'mortgage_fee', 'rent');
export const createChangeRentFeeAction = change('CREATE_ADVERTISEMENT_CHANGE_RENT_FEE', 'rent_fee', 'rent');
/**
 * This and the next flag are independent: setting one does not name the other, so both can be on.
 */
export const createChangeIsConvertibleToRentAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_IS_CONVERTIBLE_TO_RENT',
  'is_convertible_to_rent',
  'rent',
);
export const createChangeIsConvertibleToMortgageAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_IS_CONVERTIBLE_TO_MORTGAGE',
  'is_convertible_to_mortgage',
  'rent',
);
export const createChangeHasResidentOwnerAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_HAS_RESIDENT_OWNER',
  'has_resident_owner',
  'rent',
);
/**
 * Clearing with null or with undefined comes to the same in `catchUp`, which treats a missing
 * value as null when it compares.
 */
export const createChangeMaxNumberOfResidentsAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_MAX_NUMBER_OF_RESIDENTS',
  'max_number_of_residents',
  'rent',
);

/** Screens choose a type through `chooseEstateType`, which also drops what the new type lacks. */
export const createChangeEstateTypeIdAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_ESTATE_TYPE',
  'estate_type_id',
  'estate',
);
/**
 * From here to the last estate field, one part is named. A newer copy of the home is merged field
 * by field, so a change to one of these does not hold back the server's news about the others.
 */
export const createChangeDocumentTypeIdAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_DOCUMENT_TYPE_ID',
  'document_type_id',
  'estate',
);
/**
 * The type string speaks of a type and the field of ids. What is written follows from `field`, not
 * from the string.
 */
export const createChangeApplicationIdsAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_APPLICATION_TYPE',
  'application_ids',
  'estate',
);
/**
 * `catchUp` compares the location as JSON text, so for an object the order of its keys counts too:
 * equal content in another key order would look like a change.
 */
export const createChangeEstateLocationAction = change(
  'CREATE_ADVERTISEMENT_CHOOSE_ESTATE_LOCATION',
  'location',
  'estate',
);
export const createChangeAddressAction = change('CREATE_ADVERTISEMENT_CHANGE_ADDRESS', 'address', 'estate');
/**
 * The area matters beyond its own part: after a merge, `catchUp` passes it to `withPricePerMeter`
 * for the merged parts. It takes the merged estate's area, or the record's if the estate did not
 * change.
 */
export const createAreaAction = change('CREATE_ADVERTISEMENT_CHANGE_AREA', 'area', 'estate');
/**
 * Separate from `area`: this one is not what the merge passes on for the price per metre.
 */
export const createChangeLandAreaAction = change('CREATE_ADVERTISEMENT_CHANGE_LAND_AREA', 'land_area', 'estate');
export const createChangeWidthAction = change('CREATE_ADVERTISEMENT_CHANGE_WIDTH', 'width', 'estate');
export const createChangeHeightAction = change('CREATE_ADVERTISEMENT_CHANGE_HEIGHT', 'height', 'estate');
export const createChangeStreetWidthAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_STREET_WIDTH',
  'street_width',
  'estate',
);
export const createChangeNumberOfOwnersAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_NUMBER_OF_OWNERS',
  'number_of_owners',
  'estate',
);
export const createChangeBuildingAgeAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_BUILDING_AGE',
  'building_age',
  'estate',
);
/**
 * Separate from `building_age`; setting one does not name the other.
 */
export const createChangeIsRebuiltAction = change('CREATE_ADVERTISEMENT_CHANGE_IS_REBUILT', 'is_rebuilt', 'estate');
export const createChangeLandOwnershipAreaAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_LAND_OWNERSHIP_AREA',
  'land_ownership_area',
  'estate',
);
export const createChangeHasBuildAllowanceAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_HAS_BUILD_ALLOWANCE',
  'has_build_allowance',
  'estate',
);
export const createChangeIsUsableAction = change('CREATE_ADVERTISEMENT_CHANGE_IS_USABLE', 'is_usable', 'estate');

/**
 * From here on the fields belong to certain kinds of homes. If the home's kind lacks such a field
 * and the server's copy has null there, `catchUp` skips it, so a value written here survives the
 * merge and does not count as unsaved.
 */
export const createChangeNumberOfBedroomsAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_NUMBER_OF_BEDROOMS',
  'number_of_bedrooms',
  'residential',
);
export const createChangeNumberOfBedsAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_NUMBER_OF_BEDS',
  'number_of_beds',
  'residential',
);
/**
 * The floor of the home itself; the number of floors is the next field. No check here keeps the
 * first within the second.
 */
export const createChangeFloorNumberAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_FLOOR_NUMBER',
  'floor_number',
  'residential',
);
export const createChangeNumberOfFloorsAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_NUMBER_OF_FLOORS',
  'number_of_floors',
  'residential',
);
export const createChangeNumberOfUnitsPerFloorAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_NUMBER_OF_UNITS_PER_FLOOR',
  'number_of_units_per_floor',
  'residential',
);
export const createChangePropertyTypeAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_TYPE',
  'property_type',
  'residential',
);
/**
 * The flag alone: the ceiling fields that follow in this part have their own creators and are not
 * named here.
 */
export const createChangeHasFactoryBuildingAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_HAS_FACTORY_BUILDING',
  'has_factory_building',
  'factory',
);
export const createChangeNumberOfCeilingAreasAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_NUMBER_OF_CEILING_AREAS',
  'number_of_ceiling_areas',
  'factory',
);
export const createChangeCeilingAreaAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_CEILING_AREA',
  'ceiling_area',
  'factory',
);
export const createChangeHasGardenBuildingAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_HAS_GARDEN_BUILDING',
  'has_garden_building',
  'garden',
);
/**
 * Independent of `is_ownership` below: neither creator names the other's field.
 */
export const createChangeIsGoodwillAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_IS_GOODWILL',
  'is_goodwill',
  'commercial',
);
export const createChangeIsOwnershipAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_IS_OWNERSHIP',
  'is_ownership',
  'commercial',
);

/**
 * The `properties` fields follow. Each action replaces one field as a whole; when a list has been
 * changed both here and on the server, the merge goes item by item.
 */
export const createChangePropertySituationTypesAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_SITUATION_TYPES',
  'properties_situation_types',
  'properties',
);
export const createChangePropertyLuxuryTypesAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_LUXURY_TYPES',
  'properties_luxury_types',
  'properties',
);
/**
 * Not to be confused with the light-catching directions below, which are a separate field.
 */
export const createChangePropertyGeographicalDirectionsAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_GEOGRAPHICAL_DIRECTIONS',
  'properties_geographical_directions',
  'properties',
);
export const createChangePropertyStructureTypesAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_STRUCTURE_TYPES',
  'properties_structure_types',
  'properties',
);
export const createChangePropertyLightCatchingDirectionsAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_LIGHT_CATCHING_DIRECTIONS',
  'properties_light_catching_directions',
  'properties',
);
export const createChangePropertyFlooringTypesAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_FLOORING_TYPES',
  'properties_flooring_types',
  'properties',
);
export const createChangePropertyCoolingAndHeatingSystemsAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_COOLING_AND_HEATING_SYSTEMS',
  'properties_cooling_and_heating_systems',
  'properties',
);
export const createChangePropertyBuildingFaceTypesAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_BUILDING_FACE_TYPES',
  'properties_building_face_types',
  'properties',
);
export const createChangePropertyCabinetTypesAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_CABINET_TYPES',
  'properties_cabinet_types',
  'properties',
);
/**
 * The field says `windows` where the creator says `Window`; the compiler would reject a key that
 * the part does not have.
 */
export const createChangePropertyWindowTypesAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_WINDOWS_TYPES',
  'properties_windows_types',
  'properties',
);
export const createChangePropertyBuildingTypesAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_BUILDING_TYPES',
  'properties_building_types',
  'properties',
);
export const createChangePropertyViewTypesAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_VIEW_TYPES',
  'properties_view_types',
  'properties',
);
export const createChangePropertyRoomTypesAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_ROOM_TYPES',
  'properties_room_types',
  'properties',
);
export const createChangePropertyFurnishedAmenitiesAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_FURNISHED_AMENITIES',
  'properties_furnished_amenities',
  'properties',
);
/**
 * From here the keys begin with `property_` instead of `properties_`. They still belong to the
 * `properties` part.
 */
export const createChangePropertyGeneralAmenityWallPlugsAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_GENERAL_AMENITY_WALL_PLUGS',
  'property_general_amenity_wall_plugs',
  'properties',
);
export const createChangePropertyGeneralAmenitiesPartialAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_GENERAL_AMENITIES_PARTIAL',
  'property_general_amenities_partial',
  'properties',
);
/**
 * Each special amenity has its own field, so a change to the bathroom on one device and to the
 * kitchen on another can both survive a merge.
 */
export const createChangePropertySpecialAmenityBathroomAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_SPECIAL_AMENITY_BATHROOMS',
  'property_special_amenity_bathroom',
  'properties',
);
export const createChangePropertySpecialAmenityElevatorAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_SPECIAL_AMENITY_ELEVATOR',
  'property_special_amenity_elevator',
  'properties',
);
export const createChangePropertySpecialAmenityKitchenAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_SPECIAL_AMENITY_KITCHEN',
  'property_special_amenity_kitchen',
  'properties',
);
export const createChangePropertySpecialAmenityMasterRoomAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_SPECIAL_AMENITY_MASTER_ROOM',
  'property_special_amenity_master_room',
  'properties',
);
export const createChangePropertySpecialAmenityNormalBathAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_SPECIAL_AMENITY_NORMAL_BATH',
  'property_special_amenity_normal_bath',
  'properties',
);
export const createChangePropertySpecialAmenityPersianBathAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_SPECIAL_AMENITY_PERSIAN_BATH',
  'property_special_amenity_persian_bath',
  'properties',
);
export const createChangePropertySpecialAmenityParkingAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_SPECIAL_AMENITY_PARKING',
  'property_special_amenity_parking',
  'properties',
);
export const createChangePropertySpecialAmenityCityGasAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_SPECIAL_AMENITY_CITY_GAS',
  'property_special_amenity_city_gas',
  'properties',
);
export const createChangePropertySpecialAmenityCityWaterAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_SPECIAL_AMENITY_CITY_WATER',
  'property_special_amenity_city_water',
  'properties',
);
export const createChangePropertySpecialAmenityTelephoneLineAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_SPECIAL_AMENITY_TELEPHONE_LINE',
  'property_special_amenity_telephone_line',
  'properties',
);
/**
 * The data and the type of the electricity are two fields, so replacing one leaves the other to
 * its own action.
 */
export const createChangePropertySpecialAmenityElectricityDataAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_SPECIAL_AMENITY_ELECTRICITY_DATA',
  'property_special_amenity_electricity_data',
  'properties',
);
export const createChangePropertySpecialAmenityElectricityTypeAction = change(
  'CREATE_ADVERTISEMENT_CHANGE_PROPERTY_SPECIAL_AMENITY_ELECTRICITY_TYPE',
  'property_special_amenity_electricity_type',
  'properties',
);
