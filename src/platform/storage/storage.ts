import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import * as SecureStore from 'expo-secure-store';
import { keptKey } from './keptKey';
import { createQueue } from './queue';

const KEY_NAME = 'records-key';
const enqueue = createQueue();

async function loadKey() {
  const saved = await SecureStore.getItemAsync(KEY_NAME);
  if (saved) return AESEncryptionKey.import(saved, 'base64');
  const created = await AESEncryptionKey.generate();
  await SecureStore.setItemAsync(KEY_NAME, await created.encoded('base64'));
  return created;
}

const recordKey = keptKey(loadKey);

const folder = () => new Directory(Paths.document, 'records');

/** The text saved under a name; null when there is none or it cannot be read. */
export function readRecord(name: string): Promise<string | null> {
  return enqueue(async () => {
    try {
      const file = new File(folder(), name);
      if (!file.exists) return null;
      const sealed = AESSealedData.fromCombined(await file.bytes());
      const plain = await aesDecryptAsync(sealed, await recordKey());
      // Before Android 10 the decrypted text is followed by zeros, as many as the tag has bytes.
      const length = sealed.combinedSize - sealed.ivSize - sealed.tagSize;
      return new TextDecoder().decode(plain.subarray(0, length));
    } catch (error) {
      console.warn('Reading a saved record failed', name, String(error));
      return null;
    }
  });
}

/** Encrypts and saves a text. Returns false if that failed: then the text that was saved before is kept. */
export function writeRecord(name: string, text: string): Promise<boolean> {
  return enqueue(async () => {
    try {
      const sealed = await aesEncryptAsync(new TextEncoder().encode(text), await recordKey());
      folder().create({ intermediates: true, idempotent: true });
      const fresh = new File(folder(), `${name}.new`);
      fresh.create({ overwrite: true });
      fresh.write(await sealed.combined());
      await fresh.move(new File(folder(), name), { overwrite: true });
      return true;
    } catch (error) {
      console.warn('Saving a record failed', name, String(error));
      return false;
    }
  });
}
