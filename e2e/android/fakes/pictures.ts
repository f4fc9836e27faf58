import { readFileSync } from 'node:fs';
import sharp from 'sharp';
import type { Runtime } from '../runtime/runtime';
import { type Fake, permission, SharedObject, unusedClasses } from './fake';

type Size = { width: number; height: number };

/** Puts a picture into the app's cache, and describes it. */
async function cache({ device: { files } }: Runtime, bytes: Uint8Array) {
  const uri = `file:///cache/picture-${files.size}`;
  files.set(uri, bytes);
  const { width, height } = await sharp(bytes).metadata();
  return { uri, width, height };
}

export const imagePicker: Fake = (runtime) => {
  const { device } = runtime;
  const pick = (most: number) =>
    runtime.inBackground(async () => {
      const picked = device.pictures.slice(0, most);
      const assets = await Promise.all(picked.map((file) => cache(runtime, readFileSync(file))));
      return assets.length ? { canceled: false, assets } : { canceled: true, assets: null };
    });
  return {
    requestCameraPermissionsAsync: async () => permission(device.allows.camera),
    launchCameraAsync: () => pick(1),
    launchImageLibraryAsync: (options: { allowsMultipleSelection: boolean; selectionLimit: number }) =>
      pick(options.allowsMultipleSelection ? options.selectionLimit || Infinity : 1),
  };
};

/** It really crops and scales: an area outside the picture fails as it does on a phone. */
export const imageManipulator: Fake = (runtime) => {
  class Context extends SharedObject {
    constructor(private readonly picture: ReturnType<typeof sharp>) {
      super();
    }

    resize({ width, height }: Size) {
      this.picture.resize(Math.trunc(width), Math.trunc(height), { fit: 'fill' });
      return this;
    }

    crop({ originX, originY, ...size }: Size & { originX: number; originY: number }) {
      const [left, top, width, height] = [originX, originY, size.width, size.height].map(Math.trunc);
      this.picture.extract({ left, top, width, height });
      return this;
    }

    async renderAsync() {
      const saveAsync = ({ format }: { format: 'jpeg' | 'png' }) =>
        runtime.inBackground(async () => cache(runtime, await this.picture.toFormat(format).toBuffer()));
      return { saveAsync };
    }
  }
  return {
    Context,
    ...unusedClasses(runtime, 'Image'),
    manipulate: (uri: string) => new Context(sharp(runtime.device.files.get(uri))),
  };
};
