import { bytesToHex } from '@noble/ciphers/utils';
import { once } from '@/utils/once';

const DATABASE = 'keys';
const STORE = 'keys';
const KEY_NAME = 'storage_encryption_key';
const SIGNED_TEXT = 'storage encryption key';

function answerOf<Result>(request: IDBRequest<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

function openDatabase(): Promise<IDBDatabase> {
  const request = indexedDB.open(DATABASE, 1);
  request.onupgradeneeded = () => request.result.createObjectStore(STORE);
  return answerOf(request);
}

async function getSigningKey(): Promise<CryptoKey> {
  const database = await openDatabase();
  try {
    const keys = (mode: IDBTransactionMode) => database.transaction(STORE, mode).objectStore(STORE);
    const readKey = () => answerOf<CryptoKey | undefined>(keys('readonly').get(KEY_NAME));
    const kept = await readKey();
    if (kept) return kept;
    const algorithm: HmacKeyGenParams = { name: 'HMAC', hash: 'SHA-256' };
    const made = await crypto.subtle.generateKey(algorithm, false, ['sign']);
    // Another tab may have been quicker: its key stands.
    await answerOf(keys('readwrite').add(made, KEY_NAME)).catch(() => undefined);
    return (await readKey()) ?? made;
  } finally {
    database.close();
  }
}

/**
 * The browser keeps a key that scripts can use but never read out; the text is derived from it at
 * each start, so that nothing readable lies beside what it encrypts.
 */
export const KeyManager = {
  getEncryptionKey: once(async () => {
    const signature = await crypto.subtle.sign(
      'HMAC',
      await getSigningKey(),
      new TextEncoder().encode(SIGNED_TEXT),
    );
    return bytesToHex(new Uint8Array(signature));
  }),
};
