import { advertisementFieldRules } from '../reference/advertisementFields';
import { flagChoices, wallPlugsDataType } from '../reference/choiceSets';
import { EstateTypePropertyCatalogue } from '../reference/estates/estateTypeProperties';
import type { PropertyCategory } from '../reference/estates/properties';
import type { Num } from '../reference/values';
import { getPropertiesWithEstateTypeIds } from './estateTypeProperties';

/** Whether an advertisement of these types has the field. Only then the wizard shows and sends it. */
export const isFieldVisibleWithEstateTypeAndAdvertisementType = (
  title: string,
  estateTypeId: Num,
  advertisementTypeId: Num,
) =>
  advertisementFieldRules.some(
    (rule) =>
      rule.title === title &&
      rule.estate_types.some((id) => id === estateTypeId) &&
      rule.advertisement_types.some((id) => id === advertisementTypeId),
  );

export const isPropertyAvailableWithEstateType = (title: string, estateTypeId: Num) =>
  !!EstateTypePropertyCatalogue.find(({ id }) => id === estateTypeId)?.properties.some((row) => row.title === title);

/** The estate type's features of a category, chosen by their titles. */
export const getProperties = (estateTypeId: Num, category: PropertyCategory) =>
  getPropertiesWithEstateTypeIds(estateTypeId === null ? [] : [estateTypeId], category);

/** The general amenities, then the record's flags. Wall coverings are left out, since they have their own field. */
export const getGeneralButtonGroupData = (estateTypeId: Num, advertisementTypeId: Num) => [
  ...getProperties(estateTypeId, 'GENERAL_AMENITY_TYPE').filter(
    ({ id }) => !wallPlugsDataType.some((covering) => covering.id === id),
  ),
  ...flagChoices.filter(({ id }) =>
    isFieldVisibleWithEstateTypeAndAdvertisementType(id, estateTypeId, advertisementTypeId),
  ),
];
