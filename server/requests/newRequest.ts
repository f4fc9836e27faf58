import { after, days, toDateTime } from '../dates';
import type { StoredRequest } from '../state';
import { noWishes } from './payload';

const lifetime = days(60);
const freeLimit = 5; // rows of one match type without a paid package

/** A running request that wishes for nothing yet. */
export const newRequest = (
  id: number,
  account_id: number,
  type: StoredRequest['type'],
  created: Date,
): StoredRequest => ({
  id,
  account_id,
  type,
  created_at: toDateTime(created),
  paused_at: null,
  expires_at: toDateTime(after(created, lifetime)),
  estate_types: [],
  applications: [],
  document_types: [],
  allowed_pets: [],
  regions: [],
  number_of_bedrooms_set: null,
  number_of_beds_set: null,
  floor_number_set: null,
  property_type_set: null,
  properties: [],
  match_advertisement_limit: freeLimit,
  matches: [],
  found: new Map(),
  opened_by: new Map(),
  ...noWishes,
});
