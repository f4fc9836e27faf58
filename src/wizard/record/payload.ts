import type { Advertisement } from '../../advertisement/types';
import { isFieldVisibleWithEstateTypeAndAdvertisementType } from '../../rules/advertisementFields';
import type { AdvertisementPayload } from '../types';
import { toPropertiesMap } from './features';
import { dealsByKind, estateParts, type Parts } from './parts';
import { hasField } from './visibility';

/**
 * The request body for the wizard's record, with all fields that apply to this kind of home, even if they are null. The
 * server keeps what isn't sent. So if `stored`, its copy, is of another kind, the fields that only that one has are null.
 */
export function extractAdvertisementData(
  state: { advertisement: { store: Parts } },
  stored?: Advertisement,
): { data: AdvertisementPayload } {
  const record = state.advertisement.store;
  const wasShown = (key: string) =>
    !!stored &&
    isFieldVisibleWithEstateTypeAndAdvertisementType(key, stored.estate.estate_type.id, stored.advertisement_type.id);
  const prune = <Part extends object>(part: Part) =>
    Object.fromEntries(
      Object.entries(part)
        .filter(([key]) => hasField(record, key) || wasShown(key))
        .map(([key, value]) => [key, hasField(record, key) ? value : null]),
    ) as Partial<Part>;

  const { estate_type_id, document_type_id, application_ids, location, ...fields } = record.estate;
  const estate: AdvertisementPayload['estate'] = {
    estate_type_id,
    ...(document_type_id !== undefined && { document_type_id }),
    application_ids: application_ids.map(({ id }) => id),
    ...prune({
      ...(location && { location: { type: 'Point', coordinates: [location.longitude, location.latitude] } }),
      ...fields,
    } satisfies Partial<AdvertisementPayload['estate']>),
    properties: toPropertiesMap(record.properties),
  };
  for (const name of estateParts) {
    const kept = prune(record[name]);
    const isPrunedAway = Object.keys(kept).length === 0 && Object.keys(record[name]).length > 0;
    if (!isPrunedAway) Object.assign(estate, { [name]: kept });
  }

  const deal = dealsByKind[record.advertisement.advertisement_type_id ?? 0];
  return { data: { ...record.advertisement, estate, ...(deal && { [deal]: prune(record[deal]) }) } };
}
