/*
 * Ties each sorting choice to its label in the dialog and to the order and direction that the
 * server is asked for.
 */
import type { AdvertisementSortingType } from '../actions';

interface Sorting {
  id: AdvertisementSortingType;
  fa: string;
  order: string;
  direction: 'asc' | 'desc';
}

/** The orders of the search results, as the dialog lists them. */
export const sortings: Sorting[] = [
  { id: 'our_suggestion', fa: 'پیشنهاد ما', order: 'our_suggestion', direction: 'desc' },
  { id: 'price_desc', fa: 'قیمت از زیاد به کم', order: 'price', direction: 'desc' },
  { id: 'price_asc', fa: 'قیمت از کم به زیاد', order: 'price', direction: 'asc' },
  { id: 'published_at', fa: 'جدیدترین آگهی ها', order: 'published_at', direction: 'desc' },
  { id: 'priority_weight', fa: 'پربازدید ترین آگهی ها', order: 'priority_weight', direction: 'desc' },
];

export function sortQuery(chosen: AdvertisementSortingType): string {
  // For 'price_asc' this gives order=price&direction=asc. An id without an entry falls back to the
  // first one, so the place of our_suggestion in the array matters.
  const { order, direction } = sortings.find(({ id }) => id === chosen) ?? sortings[0];
  return `order=${order}&direction=${direction}`;
}
