import { File } from 'expo-file-system';
import { ImageManipulator, type ImageManipulatorContext, type ImageRef, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';
import { Platform } from 'react-native';
import { MissingFile } from './missingFile';
import { onWhite } from './onWhite';
import { fittingSize, type PictureArea, type PictureSize } from './pictureSize';

export type { PictureArea, PictureSize };

/** One picture that the user chose: a file on this device, good until the app ends. */
export type Picture = { path: string; size: number; mime: string; width: number; height: number };

/** A file that the user chose. Making it small enough to send takes a while, and fails when it is no picture. */
export type ChosenFile = { prepare: () => Promise<Picture> };

const MIME = 'image/jpeg';
const NEVER_TRANSPARENT = ['image/jpeg', 'image/heic', 'image/heif'];

type Change = (context: ImageManipulatorContext) => unknown;

async function save(path: string, format: SaveFormat, change?: Change) {
  const context = ImageManipulator.manipulate(path);
  let image: ImageRef | undefined;
  try {
    await change?.(context);
    image = await context.renderAsync();
    return await image.saveAsync({ compress: 0.9, format });
  } finally {
    // Each holds a bitmap, of up to tens of megabytes, until it is released or JavaScript happens to collect it.
    image?.release();
    context.release();
  }
}

async function render(path: string, change?: Change): Promise<Picture> {
  const { uri, width, height } = await save(path, SaveFormat.JPEG, change);
  return { path: uri, size: new File(uri).size, mime: MIME, width, height };
}

async function renderOnWhite(path: string, change: Change): Promise<Picture> {
  const file = new File((await save(path, SaveFormat.PNG, change)).uri);
  try {
    // Android tells the kind of a picture by its first bytes, whatever the file's name.
    file.write(onWhite(await file.bytes()));
    return await render(file.uri);
  } finally {
    file.delete();
  }
}

/** Measures the picture itself: the picker gives 0 by 0 for a file whose provider names no type. */
async function fit(context: ImageManipulatorContext) {
  const whole = await context.renderAsync();
  context.resize(fittingSize(whole));
  whole.release();
}

async function prepare(asset: ImagePicker.ImagePickerAsset): Promise<Picture> {
  try {
    return await (NEVER_TRANSPARENT.includes(asset.mimeType ?? '') ? render : renderOnWhite)(asset.uri, fit);
  } catch (cause) {
    throw new Error('این فایل، عکسی نیست که گوشی بتواند باز کند.', { cause });
  }
}

/** Files from the gallery; none when the user calls it off. */
export async function choosePictures({ multiple = false } = {}): Promise<ChosenFile[]> {
  const { assets } = await ImagePicker.launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: multiple,
    orderedSelection: true,
  });
  return (assets ?? []).map((asset) => ({ prepare: () => prepare(asset) }));
}

/** Before Android 10 the picker demands the storage too, although the photo only passes through the app's own cache. */
const needed = Platform.OS === 'android' && Platform.Version < 29 ? 'دوربین و حافظه' : 'دوربین';

/** A picture from the camera, for which the picker asks the user's permission; null when they call it off. */
export async function takePicture(): Promise<Picture | null> {
  const result = await ImagePicker.launchCameraAsync({ mediaTypes: ['images'] }).catch((cause) => {
    if (cause.code !== 'ERR_USER_REJECTED_PERMISSIONS') throw cause;
    throw new Error(`برای گرفتن عکس، دسترسی به ${needed} را در تنظیمات دستگاه فعال کنید.`, { cause });
  });
  const asset = result.assets?.[0];
  return asset ? prepare(asset) : null;
}

/** The part of a picture inside `area` (in the picture's own pixels), drawn in the given size. */
export function cropPicture(picture: Picture, area: PictureArea, size: PictureSize): Promise<Picture> {
  const { x, y, width, height } = area;
  return render(picture.path, (context) => context.crop({ originX: x, originY: y, width, height }).resize(size));
}

/** Puts a picture into a form to be sent, as a file of the given name. */
export function appendPicture(
  form: FormData,
  name: string,
  picture: Pick<Picture, 'path' | 'mime'>,
  fileName: string,
): void {
  // What the phone's `fetch` takes for a file: it reads the bytes when the form is sent.
  const bytes = () => new File(picture.path).bytes().catch(() => Promise.reject(new MissingFile()));
  const file = { name: fileName, type: picture.mime, bytes };
  form.append(name, file as unknown as Blob);
}
