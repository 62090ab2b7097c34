import AsyncStorage from '@react-native-async-storage/async-storage';
import { localDatabase } from './local_database';

/** The device's plain key-value storage; in a browser the page's local storage. */
export interface KeyValueStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  multiGet(keys: readonly string[]): Promise<readonly [string, string | null][]>;
  multiSet(pairs: [string, string][]): Promise<void>;
  multiRemove(keys: readonly string[]): Promise<void>;
  getAllKeys(): Promise<readonly string[]>;
}

export const keyValueStorage: KeyValueStorage = AsyncStorage;

/** Whatever this app would still write or remove stays undone, until it is started afresh. */
export function stopWriting(): void {
  const ignore = async () => undefined;
  const changes = { setItem: ignore, removeItem: ignore, multiSet: ignore, multiRemove: ignore };
  Object.assign(keyValueStorage, changes);
  localDatabase.write = ignore;
}

/** The entry in which a browser keeps the device's id; phones have a safer place. */
export const DEVICE_ID = 'device_id';
