import { distance, findRegion } from '../places/regions';

/** Toman a square metre, in millions, for a new flat in the middle of each city. */
const middles: Record<number, number> = { 457: 48, 304: 42, 461: 55, 369: 38, 341: 52, 297: 46, 395: 34, 191: 32 };
const tehran = 460;

const smooth = (value: number) => {
  const part = Math.min(1, Math.max(0, value));
  return part * part * (3 - 2 * part);
};

/** Tehran's prices climb with the hills in the north and fall towards its western and eastern edges. */
function inTehran([longitude, latitude]: [number, number]) {
  const height = smooth((latitude - 35.63) / (35.812 - 35.63));
  const fromMiddle = Math.abs(longitude - 51.43) / 0.16;
  return (42 + 258 * height ** 1.5) * (1 - 0.38 * smooth(fromMiddle));
}

export function pricePerMetre(cityId: number, place: [number, number]) {
  if (cityId === tehran) return inTehran(place) * 1_000_000;
  const centre = findRegion(cityId)!.center_point;
  return middles[cityId] * (1.15 - 0.5 * smooth(distance(centre, place) / 12_000)) * 1_000_000;
}

/** People ask round prices: three digits count. */
export function round(amount: number) {
  if (amount <= 0) return 0;
  const step = 10 ** Math.max(0, Math.floor(Math.log10(amount)) - 1) / 2;
  return Math.round(amount / step) * step;
}
