import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

const KEY_LENGTH = 32;
/** Next to none: these hashes never leave memory, and every reset makes them anew. */
const EFFORT = { cost: 16 };

const deriveKey = (password: string, salt: Buffer) =>
  scryptSync(password, salt, KEY_LENGTH, EFFORT);

/** The salt and the derived key, as one text. */
export function hashPassword(password: string): string {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}.${deriveKey(password, salt).toString('hex')}`;
}

export function isPassword(password: string, hash: string): boolean {
  const [salt, key] = hash.split('.').map((part) => Buffer.from(part, 'hex'));
  return timingSafeEqual(deriveKey(password, salt), key);
}
