import { Images } from '@maplibre/maplibre-react-native';
import type { ReactNode } from 'react';
import { useMemo } from 'react';
import { Image, type ImageRequireSource } from 'react-native';
import type { MarkLayerProps } from '../types';
import bubble from './bubble.png';
import { BUBBLE, IMAGE_WIDTH, markLayers, marksToGeoJson } from './layers';
import { MapLayers } from './MapLayers';

const bubbles = { [BUBBLE]: { source: bubble, sdf: true } };

export function MarkLayer({ marks, images = {}, onPress }: MarkLayerProps): ReactNode {
  const data = useMemo(() => marksToGeoJson(marks), [marks]);
  const [first] = Object.values(images);
  const scale = first ? IMAGE_WIDTH / Image.resolveAssetSource(first).width : 1;
  const looks = useMemo(() => markLayers(scale), [scale]);
  return (
    <>
      <Images images={{ ...bubbles, ...(images as Record<string, ImageRequireSource>) }} />
      <MapLayers data={data} looks={looks} onPress={onPress} />
    </>
  );
}
