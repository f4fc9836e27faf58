import { advertisementFieldRules } from '../../reference/advertisementFields';
import { isFieldVisibleWithEstateTypeAndAdvertisementType } from '../../rules/advertisementFields';
import type { Parts } from './parts';

/** Whether the home that is being written has this field. */
export const hasField = ({ estate, advertisement }: Parts, key: string) =>
  isFieldVisibleWithEstateTypeAndAdvertisementType(key, estate.estate_type_id, advertisement.advertisement_type_id);

/** Whether only other kinds of homes have this field. */
export const isOfOtherKind = (record: Parts, key: string) =>
  !hasField(record, key) && advertisementFieldRules.some(({ title }) => title === key);
