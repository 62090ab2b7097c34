import { sha256 } from '@/platform/cryptography';
import { getDeviceUniqueId } from '@/platform/device_info';
import { KeyManager } from '@/platform/keys';

/** What secrets are encrypted with on this device. It is made at run time, and kept nowhere. */
export async function getStorageKey(): Promise<Uint8Array> {
  const secret = await KeyManager.getEncryptionKey();
  return sha256(secret + (await getDeviceUniqueId()));
}
