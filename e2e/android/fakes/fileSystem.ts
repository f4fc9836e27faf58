import { type Fake, unusedClasses } from './fake';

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

    async bytes() {
      if (!this.exists) throw new Error(`${this.uri} doesn't exist.`);
      return new Uint8Array(files.get(this.uri)!);
    }

    async move(target: FileSystemFile, options?: Overwrite) {
      const bytes = await this.bytes();
      target.create(options);
      target.write(bytes);
      files.delete(this.uri);
      this.uri = target.uri;
    }
  }

  return {
    documentDirectory: 'file:///documents/',
    FileSystemFile,
    FileSystemDirectory: class extends Path {
      create() {}
    },
    ...unusedClasses(runtime, 'FileSystemUploadTask', 'FileSystemDownloadTask'),
  };
};
