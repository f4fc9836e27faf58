import { File } from 'expo-file-system';
import { ImageManipulator, type ImageManipulatorContext, type ImageRef, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';
import { Platform } from 'react-native';
import { deleteCopy } from './copies';
import { MissingFile } from './missingFile';
import { onWhite } from './onWhite';
import { fittingSize, type PictureArea, type PictureSize } from './pictureSize';

export type { PictureArea, PictureSize };

/** One picture that the user chose: a file on this device, until `deleteCopy` or the end of the app. */
export type Picture = { path: string; size: number; mime: string; width: number; height: number };

/** A file that the user chose. */
export type ChosenFile = {
  /** Making it small enough to send takes a while, and fails when it is no picture. */
  prepare: () => Promise<Picture>;
  /** For one that is not to be prepared. */
  discard?: () => void;
};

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
  } finally {
    deleteCopy(asset.uri);
  }
}

/** Files from the gallery; none when the user calls it off. */
export async function choosePictures({ multiple = false } = {}): Promise<ChosenFile[]> {
  const { assets } = await ImagePicker.launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: multiple,
    orderedSelection: true,
  });
  return (assets ?? []).map((asset) => ({ prepare: () => prepare(asset), discard: () => deleteCopy(asset.uri) }));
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

/** The part of a picture inside `area` (in its own pixels), drawn in the given size. The whole picture is deleted. */
export function cropPicture(picture: Picture, area: PictureArea, size: PictureSize): Promise<Picture> {
  const { x, y, width, height } = area;
  const cut: Change = (context) => context.crop({ originX: x, originY: y, width, height }).resize(size);
  return render(picture.path, cut).finally(() => deleteCopy(picture.path));
}

/** Reads the bytes of a picture, and gives them to the phone's `fetch` when it asks for them. */
function readNow(path: string) {
  try {
    const bytes = new File(path).bytesSync();
    return async () => bytes;
  } catch {
    return () => Promise.reject(new MissingFile());
  }
}

/** Puts a picture into a form to be sent, as a file of the given name. The form outlives the picture's own file. */
export function appendPicture(
  form: FormData,
  name: string,
  picture: Pick<Picture, 'path' | 'mime'>,
  fileName: string,
): void {
  const file = { name: fileName, type: picture.mime, bytes: readNow(picture.path) };
  form.append(name, file as unknown as Blob);
}
