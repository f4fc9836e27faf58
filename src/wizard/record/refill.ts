import type { Advertisement } from '../../advertisement/types';
import { idsOf } from '../../core/ids';
import type { Thunk } from '../../core/store/store';
import { createResetAdvertisementAction, setPart, setProperties, setStoredHome } from '../actions';
import { fromProperties } from './features';
import { dealsByKind, defaultParts, estateParts, type PartName, type Parts } from './parts';
import { withPricePerMeter } from './prices';

export type SomeParts = { [Name in PartName]?: Partial<Parts[Name]> };

/** The fields of a part that the server's record has. Those that it lacks are left out, and are not sent back. */
const pick = <Name extends PartName>(name: Name, stored: object | null | undefined) =>
  Object.fromEntries(Object.entries(stored ?? {}).filter(([key]) => key in defaultParts[name])) as Partial<Parts[Name]>;

/**
 * A stored home as parts of the wizard's record, without the prices of other kinds. What the home lacks is there too, as
 * empty: otherwise a merge with a newer copy would keep what another edit has removed.
 */
export function partsOf(home: Advertisement): SomeParts {
  const { advertisement_type: kind, allowed_pets, number_of_pictures, estate } = home;
  const { location, document_type, properties } = estate;
  const advertisement = {
    ...pick('advertisement', home),
    advertisement_type_id: kind.id,
    advertisement_type: kind.title,
    allowed_pets,
    pet_ids: idsOf(allowed_pets),
    max_number_of_pictures: number_of_pictures ?? defaultParts.advertisement.max_number_of_pictures,
  };
  const deal = dealsByKind[kind.id];
  const noPrice = deal !== 'rent' && { price_per_meter: null };
  return {
    advertisement,
    ...(deal && { [deal]: withPricePerMeter({ ...noPrice, ...pick(deal, home[deal]) }, estate.area) }),
    estate: {
      ...pick('estate', estate),
      estate_type_id: estate.estate_type.id,
      // Undefined isn't sent: an edit that doesn't touch the document type says nothing about it.
      document_type_id: document_type?.id,
      application_ids: (estate.applications ?? []).map(({ id }) => ({ id })),
      location: location ? { longitude: location.coordinates[0], latitude: location.coordinates[1] } : null,
    },
    ...Object.fromEntries(
      estateParts.map((name) => [name, estate[name] ? pick(name, estate[name]) : defaultParts[name]]),
    ),
    ...(properties && { properties: Object.fromEntries(fromProperties(properties)) }),
  };
}

export const writeParts =
  ({ properties = {}, ...parts }: SomeParts): Thunk =>
  (dispatch) => {
    for (const [name, part] of Object.entries(parts)) dispatch(setPart[name as keyof typeof parts](part as object));
    for (const [key, value] of Object.entries(properties))
      dispatch(setProperties(key as keyof Parts['properties'], value));
  };

/** Loads a stored advertisement into the wizard's record, and replaces what was there. */
export const fillStoreAdvertisementObject =
  (home: Advertisement): Thunk =>
  (dispatch) => {
    dispatch(createResetAdvertisementAction());
    dispatch(setStoredHome(home));
    dispatch(writeParts(partsOf(home)));
  };
