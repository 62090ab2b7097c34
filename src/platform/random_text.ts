import { bytesToHex } from '@noble/ciphers/utils';
import { randomBytes } from './cryptography';

/** Random bytes written as twice as many hexadecimal digits. */
export function randomText(byteCount: number): string {
  return bytesToHex(randomBytes(byteCount));
}

/** An id that no other device will make up. */
export const guid = (): string =>
  randomText(16).replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
