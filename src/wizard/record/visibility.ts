import { isFieldVisibleWithEstateTypeAndAdvertisementType } from '../../rules/advertisementFields';
import type { Parts } from './parts';

/** Whether the home that is being written has this field. */
export const hasField = ({ estate, advertisement }: Parts, key: string) =>
  isFieldVisibleWithEstateTypeAndAdvertisementType(key, estate.estate_type_id, advertisement.advertisement_type_id);
