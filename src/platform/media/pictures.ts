import { File } from 'expo-file-system';
import { ImageManipulator, type ImageManipulatorContext, type ImageRef, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';
import { Platform } from 'react-native';
import { deleteCopy } from './copies';
import { MissingFile } from './missingFile';
import { onWhite } from './onWhite';
import { fittingSize, type PictureArea, type PictureSize } from './pictureSize';

export type { PictureArea, PictureSize };

/** A picture that the user has chosen. Its file exists until `deleteCopy`, or until the app is closed. */
export type Picture = { path: string; size: number; mime: string; width: number; height: number };

/** A file that the user has chosen. */
export type ChosenFile = {
  /** Scales it down for sending. This takes a while, and fails if the file isn't a picture. */
  prepare: () => Promise<Picture>;
  /** Deletes a file that won't be prepared. */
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
    // Both hold a bitmap of up to tens of megabytes until they are released or garbage-collected.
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
    // Android recognises the format of a picture by its first bytes, not by the file's name.
    file.write(onWhite(await file.bytes()));
    return await render(file.uri);
  } finally {
    file.delete();
  }
}

/** Measures the picture itself, since the picker returns 0 by 0 if the provider of a file gives no type. */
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

/** Lets the user choose files from the gallery. Returns none if the user cancels. */
export async function choosePictures({ multiple = false } = {}): Promise<ChosenFile[]> {
  const { assets } = await ImagePicker.launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: multiple,
    orderedSelection: true,
  });
  return (assets ?? []).map((asset) => ({ prepare: () => prepare(asset), discard: () => deleteCopy(asset.uri) }));
}

/** Before Android 10 the picker also asks for the storage permission, although it only uses the app's own cache. */
const needed = Platform.OS === 'android' && Platform.Version < 29 ? 'دوربین و حافظه' : 'دوربین';

/** Takes a picture with the camera. The picker asks for the permission. Returns null if the user cancels. */
export async function takePicture(): Promise<Picture | null> {
  const result = await ImagePicker.launchCameraAsync({ mediaTypes: ['images'] }).catch((cause) => {
    if (cause.code !== 'ERR_USER_REJECTED_PERMISSIONS') throw cause;
    throw new Error(`برای گرفتن عکس، دسترسی به ${needed} را در تنظیمات دستگاه فعال کنید.`, { cause });
  });
  const asset = result.assets?.[0];
  return asset ? prepare(asset) : null;
}

/** Crops a picture to `area`, in its own pixels, and scales that to `size`. Deletes the original picture. */
export function cropPicture(picture: Picture, area: PictureArea, size: PictureSize): Promise<Picture> {
  const { x, y, width, height } = area;
  const cut: Change = (context) => context.crop({ originX: x, originY: y, width, height }).resize(size);
  return render(picture.path, cut).finally(() => deleteCopy(picture.path));
}

/** Reads the bytes of a picture, and returns the function with which the phone's `fetch` gets them. */
function readNow(path: string) {
  try {
    const bytes = new File(path).bytesSync();
    return async () => bytes;
  } catch {
    return () => Promise.reject(new MissingFile());
  }
}

/** Adds a picture to a form, as a file with the given name. The picture's own file may then be deleted. */
export function appendPicture(
  form: FormData,
  name: string,
  picture: Pick<Picture, 'path' | 'mime'>,
  fileName: string,
): void {
  const file = { name: fileName, type: picture.mime, bytes: readNow(picture.path) };
  form.append(name, file as unknown as Blob);
}
