import { Asset } from 'expo-asset';
import type { Map as GlMap } from 'maplibre-gl';
import type { ImageSourcePropType } from 'react-native';
import bubble from './bubbles/bubble-1-68.png';
import { BUBBLE, BUBBLE_STRETCH } from './bubbles/sizes';

type File = Parameters<typeof Asset.fromModule>[0];

const addressOf = (picture: ImageSourcePropType) => Asset.fromModule(picture as File).uri;

/** The name of a picture in a layer. It holds all that is needed to load the picture when a visible mark needs it. */
export const pictureName = (picture: ImageSourcePropType, width: number) => `${width} ${addressOf(picture)}`;

const bitmaps = new Map<string, Promise<ImageBitmap>>();
const arrived = new Map<string, ImageBitmap>();

async function fetchBitmap(address: string): Promise<ImageBitmap> {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`A picture of the map: ${answer.status}`);
  const bitmap = await createImageBitmap(await answer.blob());
  arrived.set(address, bitmap);
  return bitmap;
}

/** Loads each picture only once, although many tiles of several maps request it. */
function bitmapOf(address: string): Promise<ImageBitmap> {
  const bitmap = bitmaps.get(address) ?? fetchBitmap(address);
  bitmaps.set(address, bitmap);
  // After a failure, the next call fetches the picture again.
  bitmap.catch(() => bitmaps.delete(address));
  return bitmap;
}

/** Fetches a picture before there is a map to show it. */
export const preloadPicture = (picture: ImageSourcePropType) => bitmapOf(addressOf(picture));

/** Adds a picture to the map: synchronously if it has already loaded, so that no tile has to wait or be drawn twice. */
export async function addPicture(map: GlMap, name: string): Promise<void> {
  const [width, address] = name === BUBBLE ? ['', addressOf(bubble)] : name.split(' ');
  if (!address) return;
  const data = arrived.get(address) ?? (await bitmapOf(address));
  // The map may have been removed in the meantime.
  if (!map.style || map.hasImage(name)) return;
  if (name !== BUBBLE) {
    map.addImage(name, data, { pixelRatio: data.width / Number(width) });
    return;
  }
  map.addImage(name, data, { sdf: true, ...BUBBLE_STRETCH });
}
