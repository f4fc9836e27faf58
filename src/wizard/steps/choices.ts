import type { Thunk } from '../../core/store/store';
import { AdvertisementTypeEstateTypes, EstateTypeApplications } from '../../reference/estates/typeRelations';
import type { Num } from '../../reference/values';
import { createChangeEstateTypeIdAction } from '../record/changes';

export const estateTypesOf = (kindId: Num) =>
  AdvertisementTypeEstateTypes.find(({ id }) => id === kindId)?.estate_types ?? [];

export const applicationsOf = (estateTypeId: Num) =>
  EstateTypeApplications.find(({ id }) => id === estateTypeId)?.applications ?? [];

/** Takes back an estate type that the chosen kind of advertisement lacks: no button would show that it is still chosen. */
export const dropUnfitEstateType = (): Thunk => (dispatch, getState) => {
  const { advertisement, estate } = getState().advertisement.store;
  const fits = estateTypesOf(advertisement.advertisement_type_id).some(({ id }) => id === estate.estate_type_id);
  if (estate.estate_type_id !== null && !fits) dispatch(createChangeEstateTypeIdAction(null));
};
