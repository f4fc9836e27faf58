import { useMemo } from 'react';
import { pinImages } from '../../kit/map/pins';
import { MarkLayer } from '../../platform/map/layers/MarkLayer';
import type { ExploreRow } from '../actions';
import { type MarkerLevel, marksOf, selectedMark } from './markers';

interface AdvertisementMarkersProps {
  advertisements: readonly ExploreRow[];
  selectedId: number;
  level: MarkerLevel;
  onPress: (id: number) => void;
}

/**
 * The homes on the map. The chosen one has its own layer, so that the others are not redrawn when the choice changes.
 * A layer is added only once it has homes: with an empty one, the map would prepare its tiles twice.
 */
export function AdvertisementMarkers({ advertisements, selectedId, level, onPress }: AdvertisementMarkersProps) {
  const marks = useMemo(() => marksOf(advertisements, level), [advertisements, level]);
  const selected = useMemo(() => selectedMark(advertisements, level, selectedId), [advertisements, level, selectedId]);
  const press = (id: number | string) => onPress(Number(id));
  return (
    <>
      {marks.length > 0 && <MarkLayer marks={marks} images={pinImages} onPress={press} />}
      {selected.length > 0 && <MarkLayer marks={selected} images={pinImages} onPress={press} />}
    </>
  );
}
