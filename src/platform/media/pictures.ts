import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';
import { MissingFile } from './missingFile';
import { fittingSize, type PictureArea, type PictureOptions, type PictureSize } from './pictureSize';

export type { PictureArea, PictureSize };

/** One picture that the user chose: a file on this device, good until the app ends. */
export type Picture = { path: string; size: number; mime: string; width: number; height: number };

const MIME = 'image/jpeg';

async function render(
  path: string,
  change: (context: ReturnType<typeof ImageManipulator.manipulate>) => void,
  quality = 0.9,
): Promise<Picture> {
  const context = ImageManipulator.manipulate(path);
  change(context);
  const saved = await (await context.renderAsync()).saveAsync({ compress: quality, format: SaveFormat.JPEG });
  return {
    path: saved.uri,
    size: new File(saved.uri).size,
    mime: MIME,
    width: saved.width,
    height: saved.height,
  };
}

const prepare = (asset: ImagePicker.ImagePickerAsset, options: PictureOptions) =>
  render(asset.uri, (context) => context.resize(fittingSize(asset, options)), options.quality);

/** Pictures from the gallery, made small enough to send; none when the user calls it off. */
export async function choosePictures(options: PictureOptions = {}): Promise<Picture[]> {
  const result = await ImagePicker.launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: options.multiple ?? false,
    selectionLimit: options.limit ?? 0,
    orderedSelection: true,
  });
  const pictures: Picture[] = [];
  for (const asset of result.assets ?? []) pictures.push(await prepare(asset, options));
  return pictures;
}

/** A picture from the camera; null when the user calls it off or doesn't allow it. */
export async function takePicture(): Promise<Picture | null> {
  if (!(await ImagePicker.requestCameraPermissionsAsync()).granted) return null;
  const result = await ImagePicker.launchCameraAsync({ mediaTypes: ['images'] });
  const asset = result.assets?.[0];
  return asset ? prepare(asset, {}) : null;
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
