import type { AdvertisementItem } from '../../advertisement/types';
import { type ExploreRow, isBanner } from '../../explore/actions';

const typesWithPin = ['sale', 'presale', 'rent', 'construction_contribution'];

/** The home as its marker shows it: an amount of 0 is left out, and a type without its own pin gets a plain one. */
export function asMarked(row: ExploreRow, selectedId: number | null): ExploreRow {
  if (isBanner(row)) return row;
  const { advertisement_type: type, rent } = row;
  if (!typesWithPin.includes(type.title)) {
    const advertisement_type = { ...type, title: 'construction_contribution' };
    return { ...row, advertisement_type, is_seen: false, is_special: row.is_special && row.id === selectedId };
  }
  return rent
    ? { ...row, rent: { ...rent, mortgage_fee: rent.mortgage_fee || null, rent_fee: rent.rent_fee || null } }
    : row;
}

const latitudeOf = ({ estate }: AdvertisementItem) => estate.location?.coordinates[1] ?? 0;

/** The homes that have a place on the map, the northernmost first. */
export const fromNorth = (rows: readonly ExploreRow[]) =>
  rows
    .filter((row): row is AdvertisementItem => !isBanner(row) && !!row.estate.location)
    .sort((a, b) => latitudeOf(b) - latitudeOf(a));
