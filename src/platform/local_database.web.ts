/*
 * Keeps texts by key in a single IndexedDB store, whose connection is opened once and shared.
 * Reads and writes alike pass through transact, which hands the store to a task and settles with
 * the transaction. Reads therefore give back their request and take its result afterwards.
 */
import { once } from '@/utils/once';
import { getKeyRange, type LocalDatabase } from './local_database_types';

const TABLE = 'texts';

const open = once(
  () =>
    new Promise<IDBDatabase>((resolve, reject) => {
      const request = indexedDB.open('local_database', 1);
      // The store has no key path, so each put must pass its key beside the text.
      request.onupgradeneeded = () => request.result.createObjectStore(TABLE);
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    }),
);

/** Resolves when the whole transaction is done, and so after the requests that the task has made. */
async function transact<Result>(mode: IDBTransactionMode, task: (table: IDBObjectStore) => Result) {
  const transaction = (await open()).transaction(TABLE, mode);
  // The task has to make its requests before it first waits: a transaction with none pending
  // commits by itself.
  const result = task(transaction.objectStore(TABLE));
  return new Promise<Result>((resolve, reject) => {
    transaction.oncomplete = () => resolve(result);
    // A failed request aborts the transaction too, which undoes the changes made before it.
    transaction.onabort = () => reject(transaction.error);
  });
}

const rangeOf = (prefix: string) => IDBKeyRange.bound(...getKeyRange(prefix));

export const localDatabase: LocalDatabase = {
  getLocal: async (key) => (await transact('readonly', (table) => table.get(key))).result ?? null,

  setLocal: (key, text) => localDatabase.write({ put: { [key]: text } }),

  readAll: async (prefix) =>
    (await transact('readonly', (table) => table.getAll(rangeOf(prefix)))).result,

  write: ({ clear, remove = [], put = {} }) =>
    transact('readwrite', (table) => {
      // Requests run in the order they are made, so clearing "a" and putting "ab" in one call
      // leaves the new "ab".
      if (clear) table.delete(rangeOf(clear));
      for (const key of remove) table.delete(key);
      for (const [key, text] of Object.entries(put)) table.put(text, key);
    }),
};
