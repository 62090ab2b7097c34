import storage from 'expo-sqlite/kv-store';

/** A small database on the device, of which the app uses only the key-value table. */
export const localDatabase = {
  getLocal: (key: string): Promise<string | null> => storage.getItem(key),
  setLocal: (key: string, text: string): Promise<void> => storage.setItem(key, text),
};
