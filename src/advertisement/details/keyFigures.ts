/*
 * Turns the estate of a home into icon and text pairs, and stands a dash in for each figure that
 * is missing.
 */
import type { IconName } from '../../kit/pictures/icons';
import { isolateSign } from '../../rules/digits';
import type { AdvertisementItem } from '../types';

interface KeyFigure {
  icon: IconName;
  size: number;
  text: string;
}

/**
 * The loose comparison catches null and undefined but lets 0 through, so an age of 0 reaches its
 * writer and reads 'نوساز'.
 */
const unlessMissing = <T>(value: T | null | undefined, write: (value: T) => string) =>
  value == null ? '-' : write(value);

/** The four figures that people compare homes by, from the right. */
export function keyFigures({ estate }: AdvertisementItem): KeyFigure[] {
  // Without a residential part, bedrooms and floor become dashes while area and age still show.
  const rooms = estate.residential;
  return [
    { icon: 'bed', size: 23, text: unlessMissing(rooms?.number_of_bedrooms, (count) => `${count} خوابه `) },
    { icon: 'square-feet', size: 26, text: unlessMissing(estate.area, (area) => `${area} متر `) },
    {
      icon: 'stairs',
      size: 25,
      text: unlessMissing(rooms?.floor_number, (floor) => `طبقه ${isolateSign(String(floor))}\u200c\u200c`),
    },
    {
      icon: 'calendar',
      size: 23,
      text: unlessMissing(estate.building_age, (age) => (age === 0 ? 'نوساز' : `${age} ساله `)),
    },
  ];
}
