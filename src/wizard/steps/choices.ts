import type { Thunk } from '../../core/store/store';
import { AdvertisementTypeEstateTypes, EstateTypeApplications } from '../../reference/estates/typeRelations';
import type { Num } from '../../reference/values';
import { createChangeEstateTypeIdAction } from '../record/changes';

export const estateTypesOf = (kindId: Num) =>
  AdvertisementTypeEstateTypes.find(({ id }) => id === kindId)?.estate_types ?? [];

export const applicationsOf = (estateTypeId: Num) =>
  EstateTypeApplications.find(({ id }) => id === estateTypeId)?.applications ?? [];

/** Resets an estate type that the chosen advertisement type doesn't offer, since no button would show it any more. */
export const dropUnfitEstateType = (): Thunk => (dispatch, getState) => {
  const { advertisement, estate } = getState().advertisement.store;
  const fits = estateTypesOf(advertisement.advertisement_type_id).some(({ id }) => id === estate.estate_type_id);
  if (estate.estate_type_id !== null && !fits) dispatch(createChangeEstateTypeIdAction(null));
};
