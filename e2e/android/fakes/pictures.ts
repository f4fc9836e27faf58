import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { extname } from 'node:path';
import sharp, { type OutputInfo } from 'sharp';
import type { Runtime } from '../runtime/runtime';
import { type Fake, SharedObject } from './fake';
import { CACHE } from './fileSystem';

type Size = { width: number; height: number };

/** Puts a file into a library's folder of the app's cache, and describes it as Android does, even if it is no picture. */
async function cache({ device: { files } }: Runtime, folder: 'ImagePicker' | 'ImageManipulator', bytes: Uint8Array) {
  const uri = `${CACHE}${folder}/${randomUUID()}`;
  files.set(uri, bytes);
  const unreadable = { width: -1, height: -1, format: 'jpeg' };
  const { width, height, format } = await sharp(bytes)
    .metadata()
    .catch(() => unreadable);
  return { uri, width, height, mimeType: `image/${format}` };
}

/** Android reads BMP too, which sharp doesn't: here, the kind with three bytes a pixel. */
function decode(bytes: Uint8Array) {
  const file = Buffer.from(bytes);
  if (file.toString('latin1', 0, 2) !== 'BM') return sharp(file);
  const [start, width, height] = [10, 18, 22].map((at) => file.readInt32LE(at));
  const rowLength = (width * 3 + 3) & ~3;
  const rows = Array.from({ length: height }, (_, row) =>
    file.subarray(start + row * rowLength).subarray(0, width * 3),
  );
  // In reverse, the bytes of a pixel are red, green and blue, and the pixels start at the top right.
  return sharp(Buffer.concat(rows).reverse(), { raw: { width, height, channels: 3 } }).flop();
}

class UserRejectedPermissions extends Error {
  readonly code = 'ERR_USER_REJECTED_PERMISSIONS';

  constructor() {
    super(
      "Call to function 'ExponentImagePicker.launchCameraAsync' has been rejected.\n→ Caused by: User rejected permissions",
    );
  }
}

export const imagePicker: Fake = (runtime) => {
  const { device } = runtime;
  /** If a file's provider gives no type, the picker neither copies nor measures the file. */
  const describe = async (file: string) => {
    const bytes = readFileSync(file);
    if (extname(file)) return cache(runtime, 'ImagePicker', bytes);
    const uri = `content://gallery/${randomUUID()}`;
    device.files.set(uri, bytes);
    return { uri, width: 0, height: 0, mimeType: null };
  };
  const pick = (most: number) =>
    runtime.inBackground(async () => {
      const picked = device.pictures.slice(0, most);
      const assets = await Promise.all(picked.map(describe));
      return assets.length ? { canceled: false, assets } : { canceled: true, assets: null };
    });
  return {
    /** Before Android 10 it also needs the storage permission, although the camera writes into the app's own cache. */
    launchCameraAsync: async () => {
      const { camera, storage } = device.allows;
      if (!camera || (device.apiLevel < 29 && !storage)) throw new UserRejectedPermissions();
      return pick(1);
    },
    launchImageLibraryAsync: (options: { allowsMultipleSelection: boolean; selectionLimit: number }) =>
      pick(options.allowsMultipleSelection ? options.selectionLimit || Infinity : 1),
  };
};

/** It really crops and scales, so an area outside the picture fails as on a phone. */
export const imageManipulator: Fake = (runtime) => {
  class Bitmap extends SharedObject {
    constructor(protected readonly picture: ReturnType<typeof sharp>) {
      super();
      runtime.device.bitmaps.add(this);
    }

    override release() {
      runtime.device.bitmaps.delete(this);
    }
  }

  class Image extends Bitmap {
    readonly width: number;
    readonly height: number;

    constructor(pixels: Buffer, { width, height, channels }: OutputInfo) {
      super(sharp(pixels, { raw: { width, height, channels } }));
      this.width = width;
      this.height = height;
    }

    saveAsync({ format }: { format: 'jpeg' | 'png' }) {
      if (format === 'jpeg') this.picture.flatten({ background: 'black' });
      return runtime.inBackground(async () =>
        cache(runtime, 'ImageManipulator', await this.picture.toFormat(format).toBuffer()),
      );
    }
  }

  class Context extends Bitmap {
    resize({ width, height }: Size) {
      this.picture.resize(Math.trunc(width), Math.trunc(height), { fit: 'fill' });
      return this;
    }

    crop({ originX, originY, ...size }: Size & { originX: number; originY: number }) {
      const [left, top, width, height] = [originX, originY, size.width, size.height].map(Math.trunc);
      this.picture.extract({ left, top, width, height });
      return this;
    }

    renderAsync() {
      return runtime.inBackground(async () => {
        const { data, info } = await this.picture.clone().raw().toBuffer({ resolveWithObject: true });
        return new Image(data, info);
      });
    }
  }
  return { Context, Image, manipulate: (uri: string) => new Context(decode(runtime.device.files.get(uri)!)) };
};
