import type { AdvertisementItem } from '../../advertisement/types';
import { type PinMode, pinName } from '../../kit/map/pins';
import { getColorByAdvertisementType } from '../../kit/theme/colors';
import type { MapMark } from '../../platform/map/types';
import { strings } from '../../reference/exploreTexts';
import { convertPointFromGeoJSON, maxZoomLevel } from '../../reference/places/geometry';
import type { Num } from '../../reference/values';
import { abbreviate } from '../../rules/prices';
import { type ExploreRow, isBanner } from '../actions';

export type MarkerLevel = 'none' | 'pins' | 'prices';

const priceZoom = 16;
export const levelOf = (zoom: number): MarkerLevel =>
  zoom < maxZoomLevel ? 'none' : zoom < priceZoom ? 'pins' : 'prices';

const amount = (value: Num) => (value == null ? '' : String(abbreviate(value, 1)).trim());
const line = (word: string, value: Num) => (value == null ? '' : `${word} ${amount(value)}`);

/** The text in the bubble of a home: its price in short form. */
export function markerPriceText({ advertisement_type, rent, sale, presale }: AdvertisementItem): string {
  switch (advertisement_type.title) {
    case 'rent':
      if (!rent) return '';
      return [line(strings.mortgage, rent.mortgage_fee), line(strings.rent, rent.rent_fee)].filter(Boolean).join('\n');
    case 'sale':
      return sale ? amount(sale.total_price) : '';
    case 'presale':
      return presale ? amount(presale.total_price) : '';
    case 'construction_contribution':
      return strings.construction_contribution;
    default:
      return '';
  }
}

const ink = '#3B4256';
const paleColors: Record<string, string> = { '#7B67FF': '#DAD5FF', '#1FB6FF': '#C7EBFF', '#FF3366': '#FFD1DB' };

/** Bubbles and dots take the colours of the pins: full, pale once seen, dark while the card is open. */
function colorOf({ advertisement_type }: AdvertisementItem, mode: PinMode): string {
  const color = getColorByAdvertisementType(advertisement_type);
  return mode === 'active' ? ink : mode === 'seen' ? (paleColors[color] ?? color) : color;
}

function markOf(home: AdvertisementItem, level: MarkerLevel, mode: PinMode): MapMark[] {
  const { id, estate, advertisement_type, is_special: isSpecial } = home;
  if (!estate.location || level === 'none') return [];
  const point = convertPointFromGeoJSON(estate.location.coordinates);
  const color = colorOf(home, mode);
  const dot = mode === 'active' ? undefined : color;
  const text = level === 'prices' ? markerPriceText(home) : '';
  const look = text
    ? { text, color, textColor: mode === 'seen' ? ink : '#FFF', dot }
    : { image: pinName({ type: advertisement_type.title, isSpecial, mode }), dot };
  return [{ id, point, look }];
}

/** Where pins would overlap, the first homes of the results keep theirs. The others are dots until one zooms in. */
export const marksOf = (rows: readonly ExploreRow[], level: MarkerLevel) =>
  rows.flatMap((row, place) =>
    isBanner(row) ? [] : markOf(row, level, row.is_seen ? 'seen' : 'normal').map((mark) => ({ ...mark, rank: -place })),
  );

/** A second mark for the chosen home, which is drawn over all others. */
export const selectedMark = (rows: readonly ExploreRow[], level: MarkerLevel, id: number) =>
  rows.flatMap((row) => (!isBanner(row) && row.id === id ? markOf(row, level, 'active') : []));
