/*
 * Encrypts and decrypts with Node's AES-GCM. Encrypting packs all that decrypting needs, except
 * the key, into one byte array, which the app can take out with `combined` and wrap again with
 * `fromCombined`.
 */
import { createCipheriv, createDecipheriv, randomBytes } from 'node:crypto';
import type { Fake } from './fake';

const CIPHER = 'aes-256-gcm';
const NONCE = 12;
const TAG = 16;

class EncryptionKey {
  constructor(readonly secret: Buffer) {}

  static generate = async () => new EncryptionKey(randomBytes(32));
  static import = async (text: string, encoding: 'hex' | 'base64') => new EncryptionKey(Buffer.from(text, encoding));

  async encoded(encoding: 'hex' | 'base64') {
    return this.secret.toString(encoding);
  }
}

class SealedData {
  readonly ivSize = NONCE;
  readonly tagSize = TAG;

  constructor(readonly sealed: Uint8Array) {}

  get combinedSize() {
    return this.sealed.length;
  }

  static fromCombined = (bytes: Uint8Array) => new SealedData(bytes);

  async combined() {
    return this.sealed;
  }
}

/** It really encrypts: a record that is read with the wrong key stays unreadable. */
export const aes: Fake = ({ device }) => ({
  EncryptionKey,
  SealedData,
  async encryptAsync(plain: Uint8Array, { secret }: EncryptionKey) {
    const nonce = randomBytes(NONCE);
    const cipher = createCipheriv(CIPHER, secret, nonce);
    // The order is nonce, ciphertext, tag, and `decryptAsync` cuts at the same places: 5 plain
    // bytes become 12 + 5 + 16 = 33. The tag can be read only after `final`.
    return new SealedData(Buffer.concat([nonce, cipher.update(plain), cipher.final(), cipher.getAuthTag()]));
  },
  async decryptAsync({ sealed }: SealedData, { secret }: EncryptionKey) {
    const decipher = createDecipheriv(CIPHER, secret, sealed.subarray(0, NONCE)).setAuthTag(sealed.subarray(-TAG));
    // The library returns as many bytes as `Cipher.getOutputSize` tells. Before Android 10 that counts the tag in.
    const rest = Buffer.alloc(device.apiLevel < 29 ? TAG : 0);
    // `final` throws if the tag doesn't fit the key and the data. At API level 28, those 5 bytes
    // come back as 21, the last 16 of them zeros.
    return new Uint8Array(Buffer.concat([decipher.update(sealed.subarray(NONCE, -TAG)), decipher.final(), rest]));
  },
});
