import type { AdvertisementItem } from '../types';

/** The date that a home shows: its last move to the top while it is published, else the day it was written. */
export const displayDate = ({ status, laddered_at, created_at }: AdvertisementItem) =>
  (status === 'LIVE' && laddered_at) || created_at;
