import { Asset } from 'expo-asset';
import type { Map as GlMap } from 'maplibre-gl';
import type { ImageSourcePropType } from 'react-native';
import bubble from './bubble.png';
import { BUBBLE } from './layers';

type File = Parameters<typeof Asset.fromModule>[0];

const addressOf = (picture: ImageSourcePropType) => Asset.fromModule(picture as File).uri;

/** What a layer calls a picture: all that is needed to fetch it once a mark in sight needs it. */
export const pictureName = (picture: ImageSourcePropType, width: number) => `${width} ${addressOf(picture)}`;

const onTheirWay = new WeakMap<GlMap, Map<string, Promise<void>>>();

/** Many tiles ask for the same picture at once: it is fetched for all of them together. */
export function addPicture(map: GlMap, name: string): Promise<void> {
  const ofMap = onTheirWay.get(map) ?? new Map<string, Promise<void>>();
  onTheirWay.set(map, ofMap);
  const added = ofMap.get(name) ?? fetchPicture(map, name);
  ofMap.set(name, added);
  // The next tile may have more luck.
  added.catch(() => ofMap.delete(name));
  return added;
}

async function fetchPicture(map: GlMap, name: string): Promise<void> {
  if (name === BUBBLE) {
    const { data } = await map.loadImage(addressOf(bubble));
    // Only the straight parts stretch, beside the pointer and between the round corners.
    const stretchX: [number, number][] = [
      [20, 23],
      [45, 48],
    ];
    if (!map.hasImage(name)) map.addImage(name, data, { sdf: true, stretchX, stretchY: [[19, 21]] });
    return;
  }
  const [width, address] = name.split(' ');
  if (!address) return;
  const { data } = await map.loadImage(address);
  if (!map.hasImage(name)) map.addImage(name, data, { pixelRatio: data.width / Number(width) });
}
