/*
 * Draws marks on the native map. The marks become GeoJSON whose properties name the pictures, and
 * the layers are mounted only once `useMapImages` says that the host has all of these pictures.
 */
import type { ReactNode } from 'react';
import { useMemo } from 'react';
import { Image, type ImageSourcePropType } from 'react-native';
import type { MarkLayerProps } from '../types';
import { OVER_MARKS } from './anchors';
import { bubblePictures } from './bubbles/pictures';
import { bubbleFor, bubbleName } from './bubbles/sizes';
import { useMapImages } from './LayerHost';
import { IMAGE_WIDTH, markLayers, marksToGeoJson, type PictureNames } from './layers';
import { MapLayers } from './MapLayers';

const names: PictureNames = { image: (name) => name, bubble: (text) => bubbleName(bubbleFor(text)) };

const entriesOf = (pictures: Record<string, ImageSourcePropType>, sdf: boolean) =>
  Object.fromEntries(Object.entries(pictures).map(([name, source]) => [name, { source, sdf }]));

/**
 * As `sdf` pictures, the bubbles can take the colour of each mark through `icon-color`. The
 * pictures of the caller keep their own colours.
 */
const bubbles = entriesOf(bubblePictures, true);

export function MarkLayer({ marks, images = {}, onPress }: MarkLayerProps): ReactNode {
  const data = useMemo(() => marksToGeoJson(marks, names), [marks]);
  const [first] = Object.values(images);
  // Only the first picture is measured, so all of them need the same width. One that is 80 wide
  // gets the scale 40 / 80 = 0.5.
  const scale = first ? IMAGE_WIDTH / Image.resolveAssetSource(first).width : 1;
  const looks = useMemo(() => markLayers(scale), [scale]);
  const hasImages = useMapImages({ ...bubbles, ...entriesOf(images, false) });
  return hasImages && <MapLayers data={data} looks={looks} beforeId={OVER_MARKS} onPress={onPress} />;
}
