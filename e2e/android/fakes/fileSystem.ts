/*
 * Keeps files as a flat map from address to bytes on the device, so that every File or Directory
 * object with the same address sees the same content. Directories have no entry of their own and
 * are worked out from the addresses of the files.
 */
import { type Fake, unusedClasses } from './fake';

/** The app's own folder, which Android may empty. */
export const CACHE = 'file:///cache/';

type Overwrite = { overwrite?: boolean };

export const fileSystem: Fake = (runtime) => {
  const { files } = runtime.device;

  class Path {
    constructor(public uri: string) {}

    validatePath() {
      if (!this.uri.startsWith('file:///')) throw new Error(`${this.uri} is no file address.`);
    }
  }

  class FileSystemFile extends Path {
    get exists() {
      return files.has(this.uri);
    }

    get size() {
      // A missing file has size 0, whereas reading or deleting it throws.
      return files.get(this.uri)?.length ?? 0;
    }

    create({ overwrite }: Overwrite = {}) {
      if (this.exists && !overwrite) throw new Error(`${this.uri} exists.`);
      this.write(new Uint8Array());
    }

    write(bytes: Uint8Array) {
      files.set(this.uri, bytes);
    }

    delete() {
      if (!files.delete(this.uri)) throw new Error(`${this.uri} doesn't exist.`);
    }

    bytesSync() {
      if (!this.exists) throw new Error(`${this.uri} doesn't exist.`);
      // The reader gets a copy, so changing it leaves the stored file as it was.
      return new Uint8Array(files.get(this.uri)!);
    }

    async bytes() {
      return this.bytesSync();
    }

    async move(target: FileSystemFile, options?: Overwrite) {
      // Reading comes first: if the source is missing, this throws before the target is created or
      // emptied.
      const bytes = await this.bytes();
      target.create(options);
      target.write(bytes);
      files.delete(this.uri);
      // The object follows its file and stands for the new address from here on.
      this.uri = target.uri;
    }
  }

  /** It exists as long as it contains files. */
  class FileSystemDirectory extends Path {
    private get content() {
      return [...files.keys()].filter((uri) => uri.startsWith(`${this.uri.replace(/\/$/, '')}/`));
    }

    get exists() {
      return this.content.length > 0;
    }

    create() {}

    delete() {
      if (!this.exists) throw new Error(`${this.uri} doesn't exist.`);
      for (const uri of this.content) files.delete(uri);
    }
  }

  return {
    documentDirectory: 'file:///documents/',
    cacheDirectory: CACHE,
    FileSystemFile,
    FileSystemDirectory,
    ...unusedClasses(runtime, 'FileSystemUploadTask', 'FileSystemDownloadTask'),
  };
};
