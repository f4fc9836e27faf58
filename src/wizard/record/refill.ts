import type { Advertisement } from '../../advertisement/types';
import { idsOf } from '../../core/ids';
import type { Thunk } from '../../core/store/store';
import { createResetAdvertisementAction, setPart, setProperties, setStoredHome } from '../actions';
import { fromProperties } from './features';
import { dealsByKind, defaultParts, estateParts, type PartName, type Parts } from './parts';
import { pricePerMeter } from './prices';

/** Those fields of a part that the server's record has. One that it lacks stays absent, and is not sent back. */
const pick = <Name extends PartName>(name: Name, stored: object | null | undefined) =>
  Object.fromEntries(Object.entries(stored ?? {}).filter(([key]) => key in defaultParts[name])) as Partial<Parts[Name]>;

/** Loads a stored advertisement into the wizard's record, in place of whatever was there. */
export const fillStoreAdvertisementObject =
  (advertisement: Advertisement): Thunk =>
  (dispatch) => {
    const { advertisement_type: kind, allowed_pets, number_of_pictures, estate } = advertisement;
    dispatch(createResetAdvertisementAction());
    dispatch(setStoredHome(advertisement));
    const own = {
      ...pick('advertisement', advertisement),
      advertisement_type_id: kind.id,
      advertisement_type: kind.title,
      allowed_pets,
      pet_ids: idsOf(allowed_pets),
      max_number_of_pictures: number_of_pictures ?? defaultParts.advertisement.max_number_of_pictures,
    };
    dispatch(setPart.advertisement(own));

    const deal = dealsByKind[kind.id];
    if (deal === 'rent') {
      dispatch(setPart.rent(pick(deal, advertisement.rent)));
    } else if (deal) {
      const terms = pick(deal, advertisement[deal]);
      if (estate.area && terms.total_price != null)
        terms.price_per_meter = pricePerMeter(terms.total_price, estate.area);
      dispatch(setPart[deal](terms));
    }

    const { location, document_type } = estate;
    dispatch(
      setPart.estate({
        ...pick('estate', estate),
        estate_type_id: estate.estate_type.id,
        ...(document_type && { document_type_id: document_type.id }),
        application_ids: (estate.applications ?? []).map(({ id }) => ({ id })),
        location: location ? { longitude: location.coordinates[0], latitude: location.coordinates[1] } : null,
      }),
    );
    for (const name of estateParts) if (estate[name]) dispatch(setPart[name](pick(name, estate[name])));
    if (estate.properties) for (const field of fromProperties(estate.properties)) dispatch(setProperties(...field));
  };
