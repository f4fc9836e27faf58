import type { AdvertisementItem } from '../types';

/** The date that a home shows: while it is published the last move to the top, otherwise the day of its creation. */
export const displayDate = ({ status, laddered_at, created_at }: AdvertisementItem) =>
  (status === 'LIVE' && laddered_at) || created_at;
