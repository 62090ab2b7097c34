import { CryptoDigestAlgorithm, digest, getRandomBytes } from 'expo-crypto';

/** Bytes from the device's cryptographic source, at most 1024 at a time. */
export function randomBytes(count: number): Uint8Array {
  return getRandomBytes(count);
}

export async function sha256(text: string): Promise<Uint8Array> {
  const bytes = new TextEncoder().encode(text);
  return new Uint8Array(await digest(CryptoDigestAlgorithm.SHA256, bytes));
}
