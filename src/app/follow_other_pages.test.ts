import { appStore } from '@/core/store';
import { localDatabase } from '@/platform/local_database';
import { onStorageChangedElsewhere } from '@/platform/other_pages';
import { keyValueStorage } from '@/platform/storage';
import { restartApp } from '@/platform/updates';
import type { User } from '@/state/auth';
import { endSession, USER_ID } from '@/state/session';
import { followOtherPages } from './follow_other_pages';
import './reducers';

jest.mock('@/platform/other_pages', () => ({ onStorageChangedElsewhere: jest.fn() }));
jest.mock('@/platform/updates', () => ({ restartApp: jest.fn() }));

const readUserId = () => appStore.getState().auth.user?.user_id;

const storage = { ...keyValueStorage };
const { write } = localDatabase;
afterEach(() => {
  Object.assign(keyValueStorage, storage);
  localDatabase.write = write;
});

function follow() {
  appStore.dispatch({ type: 'auth/LOGIN_COMPLETED', token: 'a', user: { user_id: '1' } as User });
  followOtherPages();
  return jest.mocked(onStorageChangedElsewhere).mock.lastCall![0];
}

it.each([
  ['leaves a session that has ended', [null], undefined, 0],
  ['follows somebody else, and writes nothing over his session', [null, '2'], '1', 1],
  ['follows the same user into a new session', [null, '1'], '1', 1],
])('%s, however late it hears', async (_, userIds, left, restarts) => {
  jest.useFakeTimers();
  jest.mocked(restartApp).mockClear();
  const hear = follow();
  for (const userId of userIds) {
    hear(USER_ID, userId);
    hear('persist:auth', '{}');
    hear('persist:auth', '{ }');
  }
  await jest.runAllTimersAsync();
  expect(readUserId()).toBe(left);
  expect(restartApp).toHaveBeenCalledTimes(restarts);
});

it('ends no session but its own, also when its token is refused while it gives way', async () => {
  await keyValueStorage.setItem(USER_ID, '2');
  await localDatabase.setLocal('chat:2:1/1', 'unsent');
  const hear = follow();
  hear(USER_ID, '2');
  hear('persist:auth', '{}');
  await endSession(appStore.dispatch);
  expect(await keyValueStorage.getItem(USER_ID)).toBe('2');
  expect(await localDatabase.getLocal('chat:2:1/1')).toBe('unsent');
});
