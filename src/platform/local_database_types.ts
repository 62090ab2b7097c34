/** Done in this order, and all of it or nothing. */
export interface DatabaseChanges {
  /** Removes every key that begins so. */
  clear?: string;
  remove?: readonly string[];
  put?: Readonly<Record<string, string>>;
}

/** Texts by key, for what is too large for the key-value storage. Calls take effect in order. */
export interface LocalDatabase {
  getLocal(key: string): Promise<string | null>;
  setLocal(key: string, text: string): Promise<void>;
  /** The texts of all keys that begin so. */
  readAll(prefix: string): Promise<string[]>;
  write(changes: DatabaseChanges): Promise<void>;
}

/** The first and the last key that can begin so. */
export const getKeyRange = (prefix: string): [string, string] => [prefix, `${prefix}\uffff`];
