/*
 * Keeps a random text, made at first use, as the storage key.
 */
import { keptRandomText } from './kept_random_text';
import { keyStore } from './key_store';

export const KeyManager = {
  getEncryptionKey: keptRandomText('storage_encryption_key', keyStore),
};
