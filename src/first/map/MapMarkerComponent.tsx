/*
 * Draws the found homes as markers and writes a pressed one to the store as the chosen home, which
 * the card carousel reads too.
 */
import { useMemo } from 'react';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { AdvertisementMarkers } from '../../explore/map/AdvertisementMarkers';
import type { MarkerLevel } from '../../explore/map/markers';
import { changeMapSelectedAdvertisementIdAction } from '../search/requests';
import { asMarked } from './homes';

export function MapMarkerComponent({ level }: { level: MarkerLevel }) {
  const dispatch = useAppDispatch();
  const rows = useAppSelector(({ advertisement }) => advertisement.view.advertisements.data);
  const selectedId = useAppSelector(({ advertisement }) => advertisement.view.selectedAdvertisementId);
  // Marking depends on the selection, so all rows are mapped again when it changes, but not when
  // only `level` does.
  const marked = useMemo(() => rows.map((row) => asMarked(row, selectedId)), [rows, selectedId]);
  // With no home chosen, the markers get 0 as the selected id in place of null.
  return (
    <AdvertisementMarkers
      advertisements={marked}
      selectedId={selectedId ?? 0}
      level={level}
      onPress={(id) => dispatch(changeMapSelectedAdvertisementIdAction(id))}
    />
  );
}
