import type { Num } from '../reference/values';

/**
 * Groups digits by three. Amounts in rial are shown in toman, so the last digit is dropped. Amounts of advertisements
 * are in toman already, and always pass false.
 */
export function priceSeparator(value: number | string | null | undefined, dropLastDigit = true): string {
  const text = String(value ?? '');
  if (text === '0') return text;
  return (dropLastDigit ? text.slice(0, -1) : text).replace(/(?<=\d)(?=(\d{3})+(?!\d))/g, ',');
}
export const separator = priceSeparator;

const units: [size: number, text: string][] = [
  [1e3, ' هزار '],
  [1e6, ' میلیون '],
  [1e9, ' میلیارد '],
  [1e12, 'تریلیون '],
];

/** "1.5 میلیون "; a value below a thousand comes back as it is. */
export function abbreviateNumber(value: number, decimals: number): number | string {
  const scale = 10 ** decimals;
  let unit = units.findLastIndex(([size]) => size <= value);
  if (unit < 0) return value;
  let count = Math.round((value * scale) / units[unit][0]) / scale;
  if (count === 1000 && unit < units.length - 1) {
    count = 1;
    unit += 1;
  }
  return `${count}${units[unit][1]}`;
}
export const abbreviate = abbreviateNumber;

// The functions below write the bounds of a buyer's request as a text. They take the upper bound first.

type Bound = Num | undefined;

export function requestAveragePrice(max: Bound, min: Bound): string {
  const amounts = [min, max].filter((bound) => bound != null).map((bound) => abbreviateNumber(bound, 1));
  return amounts.length ? `${amounts.join(' - ')} تومان` : 'نامحدود';
}

export function checkRequestPrice(max: Bound, min: Bound): string {
  if (max == null && min == null) return 'نامحدود';
  if (max == null) return `بیشتر از ${abbreviateNumber(min!, 1)}تومان`;
  if (min == null) return `کمتر از ${abbreviateNumber(max, 1)}تومان`;
  return `${abbreviateNumber(min, 1)} تا ${abbreviateNumber(max, 1)} تومان`;
}

export function buildingAge(max: Bound, min: Bound): string {
  if (max == null) return min == null ? 'سن بنا نامحدود' : `بیشتر از ${min} ساله`;
  if (max === 0 && !min) return 'نوساز';
  return min == null ? `کمتر از ${max} ساله` : `${min} تا ${max} ساله`;
}
