/*
 * Gets pictures from the user through a file input, and redraws them on a canvas as JPEGs for
 * sending. Each result is stored in `copies` under its blob address, which serves as the picture's
 * `path`. Cropping and appending look the blob up there, so a path works only until `deleteCopy`
 * is called with it, and both throw after that.
 */
import { copies, deleteCopy } from './copies.web';
import { fittingSize, type PictureArea, type PictureSize } from './pictureSize';
import type { ChosenFile, Picture } from './pictures';

export type { ChosenFile, Picture, PictureArea, PictureSize };

const MIME = 'image/jpeg';

async function open(file: Blob) {
  try {
    return await createImageBitmap(file);
  } catch {
    throw new Error('این فایل، عکسی نیست که مرورگر بتواند باز کند.');
  }
}

async function draw(source: ImageBitmap, area: PictureArea, size: PictureSize): Promise<Picture> {
  const canvas = document.createElement('canvas');
  canvas.width = size.width;
  canvas.height = size.height;
  const context = canvas.getContext('2d')!;
  // Otherwise transparent parts would become black.
  context.fillStyle = '#fff';
  context.fillRect(0, 0, size.width, size.height);
  context.drawImage(source, area.x, area.y, area.width, area.height, 0, 0, size.width, size.height);
  // Frees the decoded pixels without waiting for garbage collection. The caller can't use `source`
  // again after this.
  source.close();
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, MIME, 0.9));
  if (!blob) throw new Error('عکس ذخیره نشد.');
  const path = URL.createObjectURL(blob);
  copies.set(path, blob);
  return { path, size: blob.size, mime: MIME, ...size };
}

async function prepare(file: File) {
  const source = await open(file);
  const { width, height } = source;
  // The whole picture is drawn: one of 2400 by 1800 is scaled by 0.5 to 1200 by 900, and one
  // within the limit keeps its size.
  return draw(source, { x: 0, y: 0, width, height }, fittingSize(source));
}

/** Returns an empty list if the user cancels. */
function askForFiles({ multiple = false, capture = '' }): Promise<File[]> {
  return new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    input.multiple = multiple;
    input.capture = capture;
    input.hidden = true;
    // Serves both events, so the promise is also resolved, and the input removed, when the user
    // cancels.
    const finish = () => {
      input.remove();
      resolve([...(input.files ?? [])]);
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    document.body.append(input);
    input.click();
  });
}

export async function choosePictures({ multiple = false } = {}): Promise<ChosenFile[]> {
  // Nothing is decoded until `prepare` is called, and no copy exists before that, so there is no
  // `discard` here.
  return (await askForFiles({ multiple })).map((file) => ({ prepare: () => prepare(file) }));
}

/** On phones the browser opens the camera, on a computer a file dialog. */
export async function takePicture(): Promise<Picture | null> {
  const [file] = await askForFiles({ capture: 'environment' });
  return file ? prepare(file) : null;
}

export async function cropPicture(picture: Picture, area: PictureArea, size: PictureSize): Promise<Picture> {
  const file = copies.get(picture.path);
  if (!file) throw new Error('عکس دیگر در دسترس نیست.');
  const part = await draw(await open(file), area, size);
  // Comes last, so that the original is still there if decoding or drawing fails.
  deleteCopy(picture.path);
  return part;
}

export function appendPicture(
  form: FormData,
  name: string,
  picture: Pick<Picture, 'path' | 'mime'>,
  fileName: string,
): void {
  const file = copies.get(picture.path);
  if (!file) throw new Error('عکس دیگر در دسترس نیست.');
  form.append(name, file, fileName);
}
