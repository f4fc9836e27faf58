/*
 * Draws marks as layers of the browser's map: it turns them into GeoJSON, leaves the rest to
 * `useMapLayers` and renders nothing itself.
 */
import { useMemo } from 'react';
import { markLayers, marksToGeoJson } from './layers';
import { pictureName } from './pictures.web';
import type { MarkLayerProps } from './types';
import { useMapLayers } from './useMapLayers.web';

const looks = markLayers();

export function MarkLayer({ marks, images, imageWidth = 40, onPress, stopsPress = true }: MarkLayerProps) {
  // The width is part of what names a picture, so changing it rebuilds the data.
  const data = useMemo(
    () => marksToGeoJson(marks, (image) => (images?.[image] ? pictureName(images[image], imageWidth) : '')),
    [marks, images, imageWidth],
  );
  useMapLayers(data, looks, { onPress, stopsPress });
  return null;
}
