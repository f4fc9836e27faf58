import { checkFieldByRequestAndEstateType } from '../../reference/requestFields';
import type { BuyerRequest } from '../types';
import type { RequestDraft, SentRequest } from './reducer';

const alwaysSent = ['type', 'description', 'estate_type_ids'];
/** What cannot be changed once a request is saved. */
const fixed = [
  'type',
  'application_ids',
  'estate_type_ids',
  'commute_point',
  'commute_transport_type',
  'commute_time_distance',
];

/** Whether a request of this type and estate type has the field. */
export const hasField = ({ type, estate_type_ids }: RequestDraft, field: string) =>
  checkFieldByRequestAndEstateType(field, type, estate_type_ids);

/** Whether a saved request can become the other one. */
export const hasSameKind = (one: SentRequest, other: SentRequest) => {
  const kindOf = ({ request }: SentRequest) => fixed.map((field) => request[field as keyof RequestDraft]);
  return JSON.stringify(kindOf(one)) === JSON.stringify(kindOf(other));
};

/** The server takes wished features as a record of their titles. */
export const wishesOf = (titles: string[]) => Object.fromEntries(titles.map((title) => [title, {}]));

/** The body that creates or updates the request: only what applies to its kind. */
export function extractData({ request, properties }: SentRequest, isUpdate = false): BuyerRequest {
  const isSent = (field: string) =>
    !(isUpdate && fixed.includes(field)) && (alwaysSent.includes(field) || hasField(request, field));
  const { drawn_polygon } = request;
  return {
    ...Object.fromEntries(Object.entries(request).filter(([field]) => isSent(field))),
    ...(drawn_polygon?.coordinates ? { drawn_polygon, region_ids: null } : { drawn_polygon: null }),
    properties: { ...wishesOf(Object.values(properties).flat()), ...request.properties },
  };
}
