import type { Thunk } from '../../core/store/store';
import type { Num } from '../../reference/values';
import { isPropertyAvailableWithEstateType } from '../../rules/advertisementFields';
import { setProperties } from '../actions';
import { createChangeEstateTypeIdAction, createChangePetIdsAction } from './changes';
import { amenities, featureLists } from './features';
import { hasField } from './visibility';

/**
 * Chooses the estate type, and removes the features and pets that it can't have: they would still be sent, although no
 * field shows them any more. Taking the choice back removes nothing, since the same type may be chosen again.
 */
export const chooseEstateType =
  (id: Num): Thunk =>
  (dispatch, getState) => {
    dispatch(createChangeEstateTypeIdAction(id));
    if (id === null) return;
    const record = getState().advertisement.store;
    const { properties } = record;
    const isOffered = (title: string) => isPropertyAvailableWithEstateType(title, id);

    for (const list of featureLists) {
      if (!properties[list].every(isOffered)) dispatch(setProperties(list, properties[list].filter(isOffered)));
    }
    for (const title of amenities) {
      const key = `property_${title}` as const;
      if (properties[key] !== null && !isOffered(title)) dispatch(setProperties(key, null));
    }
    const phase = properties.property_special_amenity_electricity_data?.id;
    if (phase && !isOffered(phase)) dispatch(setProperties('property_special_amenity_electricity_data', null));
    if (record.advertisement.pet_ids.length && !hasField(record, 'pet_ids')) dispatch(createChangePetIdsAction([]));
  };
