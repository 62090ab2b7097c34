import { Directory, Paths } from 'expo-file-system';
import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';
import { Platform } from 'react-native';
import { once } from '@/utils/once';
import { takeTurns } from '@/utils/take_turns';
import { getKeyRange, type LocalDatabase } from './local_database_types';

const SQL = {
  open: 'PRAGMA journal_mode = WAL; CREATE TABLE IF NOT EXISTS texts (key TEXT PRIMARY KEY, text TEXT NOT NULL)',
  readOne: 'SELECT text FROM texts WHERE key = ?',
  readRange: 'SELECT text FROM texts WHERE key BETWEEN ? AND ?',
  clear: 'DELETE FROM texts WHERE key BETWEEN ? AND ?',
  // Many rows travel as one JSON text: every call into the native side is a wait.
  remove: 'DELETE FROM texts WHERE key IN (SELECT value FROM json_each(?))',
  put: 'INSERT OR REPLACE INTO texts SELECT key, value FROM json_each(?)',
};

/**
 * An iPhone's backup takes the library's own folder along, and chats with it, in plain text. The
 * system may empty this one: but for unsent messages, the server has all of it.
 */
const getFolder = () =>
  Platform.OS === 'ios' ? new Directory(Paths.cache, 'SQLite').uri : undefined;

const open = once(async () => {
  const database = await openDatabaseAsync('local.db', {}, getFolder());
  await database.execAsync(SQL.open);
  return database;
});

const inTurn = takeTurns();

const withDatabase = <Result>(task: (database: SQLiteDatabase) => Promise<Result>) =>
  inTurn('database', async () => task(await open()));

export const localDatabase: LocalDatabase = {
  getLocal: (key) =>
    withDatabase(async (database) => {
      const row = await database.getFirstAsync<{ text: string }>(SQL.readOne, key);
      return row?.text ?? null;
    }),

  setLocal: (key, text) => localDatabase.write({ put: { [key]: text } }),

  readAll: (prefix) =>
    withDatabase(async (database) => {
      const rows = await database.getAllAsync<{ text: string }>(SQL.readRange, getKeyRange(prefix));
      return rows.map(({ text }) => text);
    }),

  write: ({ clear, remove, put }) =>
    withDatabase((database) =>
      database.withTransactionAsync(async () => {
        if (clear) await database.runAsync(SQL.clear, getKeyRange(clear));
        if (remove?.length) await database.runAsync(SQL.remove, JSON.stringify(remove));
        if (put) await database.runAsync(SQL.put, JSON.stringify(put));
      }),
    ),
};
