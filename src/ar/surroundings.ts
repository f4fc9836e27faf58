/*
 * Answers questions about what a visit has found: whether it is complete, which records can be
 * placed, which pictures belong to them and which pass the type filter. The plain functions take
 * state as an argument; the hooks read it from the current generation's branch.
 */
import { useMemo } from 'react';
import type { AdvertisementItem } from '../advertisement/types';
import type { AgencyItem } from '../agency/types';
import { colors, getColorByAdvertisementType } from '../kit/theme/colors';
import type { GeoPoint } from '../reference/places/geo';
import { useAr } from './generation';
import type { AugmentedBranch, PoiPoint, TypeKey } from './types';

export const isFetching = ({ advertisements, agencies }: AugmentedBranch) =>
  advertisements.isFetching || agencies.isFetching;

/**
 * Compares with null because a first heading of 0 is valid, and the native view stores an empty
 * record.
 */
export const isReady = (branch: AugmentedBranch) =>
  !isFetching(branch) && branch.status.initial_direction !== null && branch.status.initial_position !== null;

interface Placed<Item> {
  item: Item;
  coordinates: GeoPoint['coordinates'];
}

/** The records that can be shown: those with a place, each id once. */
export function placed<Item extends AdvertisementItem | AgencyItem>(items: Item[]): Placed<Item>[] {
  return items.flatMap((item, index) => {
    const location = 'estate' in item ? item.estate?.location : item.location;
    // For the ids 1, 2, 3, 2 the last item finds its id at index 1, not 3, and is dropped.
    const isFirst = items.findIndex(({ id }) => id === item.id) === index;
    return location && isFirst ? { item, coordinates: location.coordinates } : [];
  });
}

export const pointOf = (points: PoiPoint[], id: number) => points.find((point) => point.id === id);

/** An empty filter lets every type through. */
export const passes = (filter: TypeKey[], type: TypeKey | undefined) =>
  !filter.length || filter.some((chosen) => chosen === type);

export const useTypeFilter = () => useAr((ar) => ar.advertisements_filters.advertisement_type_ids);

/**
 * The memo keeps the same array between renders, so the scene need not rebuild its pictures. A
 * point's type title goes before its type id.
 */
export function useFilteredAdvertisementPoints() {
  const points = useAr((ar) => ar.advertisements.captured_data);
  const filter = useTypeFilter();
  return useMemo(
    () => points.filter((point) => passes(filter, point.advertisement_type ?? point.advertisement_type_id)),
    [points, filter],
  );
}

/**
 * A type whose colour is transparent would be invisible, so it gets red.
 */
export function colorOfType(type: { title: string }) {
  const color = getColorByAdvertisementType(type);
  return color === 'transparent' ? colors.red : color;
}
