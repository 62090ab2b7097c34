import { xchacha20poly1305 } from '@noble/ciphers/chacha';
import { bytesToUtf8, concatBytes, utf8ToBytes } from '@noble/ciphers/utils';
import type { Transform } from 'redux-persist';
import { randomBytes } from '@/platform/cryptography';
import { base64ToBytes, bytesToBase64 } from '@/utils/base64';

const NONCE_BYTES = 24;

export function encryptValue(key: Uint8Array, value: unknown): string {
  const nonce = randomBytes(NONCE_BYTES);
  const text = utf8ToBytes(JSON.stringify(value));
  return bytesToBase64(concatBytes(nonce, xchacha20poly1305(key, nonce).encrypt(text)));
}

/** Throws when the key is another one, or the text is damaged. */
export function decryptValue(key: Uint8Array, text: string): unknown {
  const bytes = base64ToBytes(text);
  const nonce = bytes.subarray(0, NONCE_BYTES);
  const decrypted = xchacha20poly1305(key, nonce).decrypt(bytes.subarray(NONCE_BYTES));
  return JSON.parse(bytesToUtf8(decrypted));
}

type FieldTexts = Record<string, string> & { _persist: string };

/** Slices written before encryption tell their version in the clear. */
const isPlain = (stored: FieldTexts) => stored._persist.includes('"version"');

/**
 * Encrypts every field of a slice by itself. A field that can't be read, because the key is another
 * one or the text is damaged, comes back with its default.
 */
export function encryptFields(
  key: Uint8Array,
  defaults: Readonly<Record<string, unknown>>,
): Transform<unknown, unknown> {
  return {
    in: (value) => (value === undefined ? undefined : encryptValue(key, value)),
    out: (value, field, stored: FieldTexts) => {
      if (isPlain(stored)) return value;
      try {
        return decryptValue(key, value as string);
      } catch {
        return defaults[String(field)];
      }
    },
  };
}
