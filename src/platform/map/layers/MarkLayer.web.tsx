/*
 * Draws marks on the browser's map, and renders no elements itself: the pictures and layers are
 * added to the map by an effect and by `useMapLayers`.
 */
import { useEffect, useMemo } from 'react';
import { useMap } from '../browser/mapContext.web';
import type { MarkLayerProps } from '../types';
import { OVER_MARKS } from './anchors';
import { BUBBLE } from './bubbles/sizes';
import { IMAGE_WIDTH, inOrderOfSortKeys, markLayers, marksToGeoJson } from './layers';
import { addPicture, pictureName } from './pictures.web';
import { useMapLayers } from './useMapLayers.web';

/**
 * The scale is 1, since `IMAGE_WIDTH` is already passed on with each picture. Created once, so
 * that the looks stay the same object in every render.
 */
const looks = markLayers(1, inOrderOfSortKeys);

export function MarkLayer({ marks, images, onPress }: MarkLayerProps) {
  const data = useMemo(
    () =>
      marksToGeoJson(marks, {
        image: (name) => (images?.[name] ? pictureName(images[name], IMAGE_WIDTH) : ''),
        // One name for every text, as this map can stretch a single picture.
        bubble: () => BUBBLE,
      }),
    [marks, images],
  );
  // Added before the layers, whose tiles would otherwise wait for the pictures.
  const { map } = useMap();
  useEffect(() => {
    for (const image of Object.values(images ?? {}))
      addPicture(map, pictureName(image, IMAGE_WIDTH)).catch(console.warn);
  }, [map, images]);
  useMapLayers(data, looks, onPress, OVER_MARKS);
  return null;
}
