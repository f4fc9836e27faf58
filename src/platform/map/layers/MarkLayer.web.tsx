import { useEffect, useMemo } from 'react';
import { useMap } from '../browser/mapContext.web';
import type { MarkLayerProps } from '../types';
import { markLayers, marksToGeoJson } from './layers';
import { addPicture, pictureName } from './pictures.web';
import { useMapLayers } from './useMapLayers.web';

const looks = markLayers();

export function MarkLayer({ marks, images, imageWidth = 40, onPress, stopsPress = true }: MarkLayerProps) {
  const data = useMemo(
    () => marksToGeoJson(marks, (image) => (images?.[image] ? pictureName(images[image], imageWidth) : '')),
    [marks, images, imageWidth],
  );
  // Ahead of the layers, whose tiles would wait for them.
  const { map } = useMap();
  useEffect(() => {
    for (const image of Object.values(images ?? {}))
      addPicture(map, pictureName(image, imageWidth)).catch(console.warn);
  }, [map, images, imageWidth]);
  useMapLayers(data, looks, { onPress, stopsPress });
  return null;
}
