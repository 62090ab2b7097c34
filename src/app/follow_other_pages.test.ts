import { appStore } from '@/core/store';
import { onStorageChangedElsewhere } from '@/platform/other_pages';
import { restartApp } from '@/platform/updates';
import type { User } from '@/state/auth';
import { followOtherPages } from './follow_other_pages';
import './reducers';

jest.mock('@/platform/other_pages', () => ({ onStorageChangedElsewhere: jest.fn() }));
jest.mock('@/platform/updates', () => ({ restartApp: jest.fn() }));

const readUserId = () => appStore.getState().auth.user?.user_id;

it.each([
  ['leaves a session that has ended', [null], undefined, 0],
  ['follows somebody else, and writes nothing over his session', [null, '2'], '1', 1],
  ['follows the same user into a new session', [null, '1'], '1', 1],
])('%s, however late it hears', async (_, userIds, left, restarts) => {
  jest.useFakeTimers();
  jest.mocked(restartApp).mockClear();
  appStore.dispatch({ type: 'auth/LOGIN_COMPLETED', token: 'a', user: { user_id: '1' } as User });
  followOtherPages();
  const [hear] = jest.mocked(onStorageChangedElsewhere).mock.lastCall!;
  for (const userId of userIds) {
    hear('user_id', userId);
    hear('persist:auth', '{}');
  }
  await jest.runAllTimersAsync();
  expect(readUserId()).toBe(left);
  expect(restartApp).toHaveBeenCalledTimes(restarts);
});
