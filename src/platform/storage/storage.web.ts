import { keptKey } from './keptKey';
import { createQueue } from './queue';

const KEY_NAME = 'records-key';
const enqueue = createQueue();
let database: Promise<IDBDatabase> | undefined;

declare global {
  /** The page opens its database while its scripts are still loading: see public/index.html. */
  var openingRecords: IDBOpenDBRequest;
}

const done = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    if (request.readyState === 'done') return resolve(request.result);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function values(mode: IDBTransactionMode) {
  database ??= done(globalThis.openingRecords);
  return (await database).transaction('values', mode).objectStore('values');
}

/** The key can't be exported: not even the page's own scripts can read its bytes. */
async function loadKey() {
  const saved: CryptoKey | undefined = await done((await values('readonly')).get(KEY_NAME));
  if (saved) return saved;
  const created = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  // If another tab has saved a key in the meantime, `add` fails and that key is used.
  await done((await values('readwrite')).add(created, KEY_NAME)).catch(() => undefined);
  return done<CryptoKey>((await values('readonly')).get(KEY_NAME));
}

const recordKey = keptKey(loadKey);

type Sealed = { nonce: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

/** The text saved under a name; null when there is none or it cannot be read. */
export function readRecord(name: string): Promise<string | null> {
  return enqueue(async () => {
    try {
      const sealed: Sealed | undefined = await done((await values('readonly')).get(`record:${name}`));
      if (!sealed) return null;
      const plain = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.nonce }, await recordKey(), sealed.data);
      return new TextDecoder().decode(plain);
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
      const nonce = crypto.getRandomValues(new Uint8Array(12));
      const data = await crypto.subtle.encrypt(
        { name: 'AES-GCM', iv: nonce },
        await recordKey(),
        new TextEncoder().encode(text),
      );
      await done((await values('readwrite')).put({ nonce, data } satisfies Sealed, `record:${name}`));
      return true;
    } catch (error) {
      console.warn('Saving a record failed', name, String(error));
      return false;
    }
  });
}
