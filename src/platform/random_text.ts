import { bytesToHex } from '@noble/ciphers/utils';
import { randomBytes } from './cryptography';

/** Random bytes written as twice as many hexadecimal digits. */
export function randomText(byteCount: number): string {
  return bytesToHex(randomBytes(byteCount));
}
