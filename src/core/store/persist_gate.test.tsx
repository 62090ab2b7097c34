/*
 * Takes the store through one whole start with a key lookup that fails: storage is seeded, three
 * slices are registered, the gate is rendered, and then changes are made around a move to the
 * background and a purge. The slices share one reducer, so a single `test/SET` changes all three,
 * and what differs in storage comes from how each slice is kept. The steps build on one another,
 * because `appStore` is shared by the module.
 */
import { render, screen } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';
import { KeyManager } from '@/platform/keys';
import { keyValueStorage } from '@/platform/storage';
import {
  appStore,
  getIsRehydrated,
  PersistGate,
  registerReducers,
  stopPersistanceAndPurge,
} from './index';
import type { AnyAction } from './types';

/**
 * Every field is JSON text inside the JSON of the slice, so `"kept"` with its inner quotes is read
 * as the string kept. With `_persist` present, `migrate` passes the state on and doesn't look for
 * the old layout.
 */
const KEPT = {
  'persist:team': JSON.stringify({ value: '"kept"', _persist: '{"version":-1,"rehydrated":true}' }),
};

declare module './types' {
  interface ActionPayloads {
    'test/SET': { value: string };
  }
}

const reducer = (state = { value: 'initial' }, { type, value }: AnyAction) =>
  type === 'test/SET' ? { value } : state;

const readValues = () =>
  Object.fromEntries(
    Object.entries(appStore.getState()).map(([key, slice]) => [key, (slice as Slice).value]),
  );
type Slice = { value?: string };

const storedTexts = async () => {
  const keys = await keyValueStorage.getAllKeys();
  return Object.fromEntries(await keyValueStorage.multiGet(keys));
};

const drawn: object[] = [];
const Content = () => {
  drawn.push(readValues());
  return <Text>content</Text>;
};

test('without a key the gate opens, keeps the sign-in in memory and everything else on the device', async () => {
  jest.spyOn(KeyManager, 'getEncryptionKey').mockRejectedValue(new Error('no key store'));
  await keyValueStorage.multiSet(Object.entries(KEPT));
  registerReducers({ auth: reducer, team: reducer, league: reducer });

  expect(getIsRehydrated(appStore.getState())).toBe(false);
  // The gate calls this before it opens, so nothing may be drawn yet; if the expectation throws,
  // the content never appears.
  const onPersistComplete = jest.fn(() => expect(drawn).toEqual([]));
  render(
    <PersistGate loadingView={<Text>loading</Text>} onPersistComplete={onPersistComplete}>
      <Content />
    </PersistGate>,
  );
  expect(screen.getByText('loading')).toBeTruthy();
  await screen.findByText('content');
  expect(onPersistComplete).toHaveBeenCalledTimes(1);
  expect(getIsRehydrated(appStore.getState())).toBe(true);
  // The first drawing counts: a later one could hide that `team` was shown as 'initial' for a
  // moment.
  expect(drawn[0]).toMatchObject({ auth: 'initial', team: 'kept', league: 'initial' });

  // Views put away at that moment what is half-written in them.
  const putAway = () => appStore.dispatch({ type: 'test/SET', value: 'changed' });
  // The mock's calls are replayed in the order of registration, so this change comes after the
  // listeners added earlier have been told, and must still be written.
  AppState.addEventListener('change', putAway);
  for (const [, tell] of jest.mocked(AppState.addEventListener).mock.calls) tell('background');
  const stored = await storedTexts();
  expect(stored['persist:team']).toContain('changed');
  expect(stored).not.toHaveProperty('persist:auth');
  expect(stored).not.toHaveProperty('persist:league');

  appStore.dispatch({ type: 'test/SET', value: 'too late to be written' });
  await stopPersistanceAndPurge();
  appStore.dispatch({ type: 'test/SET', value: 'not to be kept' });
  // Gives a delayed write time to show itself; without the wait the check could pass too early.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(Object.keys(await storedTexts()).filter((key) => key.startsWith('persist:'))).toEqual([]);
});
