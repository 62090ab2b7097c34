/*
 * Checks what `persistReducer` leaves in storage and brings back from it, by starting a small
 * store several times over the same entry. Each call of `startApp` builds a new store, so state
 * passes from one start to the next through `keyValueStorage` alone. A start must be flushed and
 * paused before the next one reads.
 */
import { legacy_createStore as createStore } from 'redux';
import { persistStore } from 'redux-persist';
import { sha256 } from '@/platform/cryptography';
import { keyValueStorage } from '@/platform/storage';
import { persistReducer } from './persist_reducer';
import type { AnyAction } from './types';

interface Account {
  token: string | null;
  name: string;
}

const signedOut: Account = { token: null, name: '' };
/**
 * The emoji takes several bytes a character, so the name also shows that text beyond ASCII
 * survives encryption.
 */
const signedIn: Account = { token: 'token-1', name: 'Ada ❤️' };

const reducer = (state: Account = signedOut, action: AnyAction): Account =>
  action.type === 'SET' ? { ...state, ...action.fields } : state;

/** One start of the app: reads what is kept, makes the changes, waits until they are written. */
async function startApp(passPhrase?: string, fields?: Partial<Account>, onlyFields?: string[]) {
  const key = passPhrase ? await sha256(passPhrase) : undefined;
  const store = createStore(
    persistReducer('auth', reducer, onlyFields, undefined, { ...signedOut }, key),
  );
  const persistor = persistStore(store);
  // Changes wait until the stored state has been read, so that they are made on top of it.
  await new Promise<void>((resolve) => {
    persistor.subscribe(() => persistor.getState().bootstrapped && resolve());
  });
  if (fields) store.dispatch({ type: 'SET', fields });
  const written = store.getState();
  await persistor.flush();
  // Flushing sends an action through the reducer, which must hand back the very same state object,
  // not an equal copy.
  expect(store.getState()).toBe(written);
  // Stops this store from writing, since the next start uses the same entry.
  persistor.pause();
  const { _persist, ...state } = written;
  return state;
}

const readStored = async () => (await keyValueStorage.getItem('persist:auth')) ?? '';

beforeEach(() => keyValueStorage.multiRemove(['persist:auth', 'reduxPersist:auth']));

test('an encrypted slice comes back with its key, and as signed out with any other', async () => {
  await startApp('key', signedIn);
  // `version` belongs to the library's own `_persist` field, which must not be readable either.
  expect(await readStored()).not.toMatch(/token-1|Ada|version/);
  expect(await startApp('key')).toEqual(signedIn);
  expect(await startApp('another key')).toEqual(signedOut);
});

test('a damaged field falls back to its default and leaves the others', async () => {
  await startApp('key', signedIn);
  const stored = JSON.parse(await readStored());
  // The replacement is still valid JSON text, so it gets through the parsing and fails only at the
  // decryption of this one field.
  await keyValueStorage.setItem('persist:auth', JSON.stringify({ ...stored, token: '"AAAA"' }));
  expect(await startApp('key')).toEqual({ ...signedIn, token: null });
});

test('a slice kept in the clear is read, and encrypted from then on', async () => {
  await startApp(undefined, signedIn);
  expect(await readStored()).toContain('token-1');
  // No fields are passed here, so the encrypted rewrite comes from the start itself and not from a
  // change.
  expect(await startApp('key')).toEqual(signedIn);
  expect(await readStored()).not.toContain('token-1');
});

test('an entry of the old layout is taken over once', async () => {
  await keyValueStorage.setItem('reduxPersist:auth', JSON.stringify(signedIn));
  expect(await startApp('key')).toEqual(signedIn);
  expect(await keyValueStorage.getItem('reduxPersist:auth')).toBeNull();
  // The old entry is gone by now, so this start can only read the new one.
  expect(await startApp('key')).toEqual(signedIn);
});

test('only the listed fields are written', async () => {
  await startApp(undefined, signedIn, ['name']);
  // The token was never stored, so it comes back as the reducer's initial null.
  expect(await startApp(undefined, undefined, ['name'])).toEqual({ ...signedIn, token: null });
});
