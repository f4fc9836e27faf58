import { abbreviateNumber, priceSeparator } from '../../../rules/prices';

/** The positions of the thumbs in the list of options. A single slider has no `end`. */
export interface Places {
  start: number;
  end?: number;
}

export type Thumb = keyof Places;

export const samePlaces = (one: Places, other: Places) => one.start === other.start && one.end === other.end;

export function optionsBetween(min: number, max: number, step: number): number[] {
  return Array.from({ length: Math.floor((max - min) / step) + 1 }, (_, position) => min + position * step);
}

/** The place of the option closest to a value, since the parent's value need not be an option. */
export function placeOf(value: number, options: readonly number[]): number {
  let closest = 0;
  options.forEach((option, place) => {
    if (Math.abs(option - value) < Math.abs(options[closest] - value)) closest = place;
  });
  return closest;
}

export const optionText = (value: number, isPrice: boolean): string =>
  isPrice ? String(abbreviateNumber(value, 1)) : priceSeparator(value, false);
