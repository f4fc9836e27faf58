/*
 * Makes a banner from its number and slips one into a page of advertisements after the sixth row,
 * leaving the page's other fields alone.
 */
import type { AdvertisementItem, Banner } from '../../src/advertisement/types';
import type { Page } from '../../src/core/types';

export const drawnBanner = (number: number): Banner => ({
  type: 'banner',
  link: `https://varno.example/offers/${number}`,
  files: [{ path: `drawn/banner/${number}.png` }],
});

const drawings = 4;
const rowsBefore = 6;

/** A banner now and then; it belongs to no count. */
export function withBanner(list: Page<AdvertisementItem>): Page<AdvertisementItem | Banner> {
  if (list.data.length <= rowsBefore) return list;
  // Page 1 gets drawing 2, page 3 gets 4, and page 4 wraps round to 1.
  const banner = drawnBanner((list.current_page % drawings) + 1);
  return { ...list, data: [...list.data.slice(0, rowsBefore), banner, ...list.data.slice(rowsBefore)] };
}
