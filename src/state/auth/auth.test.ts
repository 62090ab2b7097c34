/*
 * Checks parts of the auth state that need no server: the gathering of counters, the reducer and
 * the reading of a token. The first runs on fake timers with a recording dispatch, the others call
 * plain functions with a hand-made state.
 */
import type { AnyAction, AppDispatch, RootState } from '@/core/store';
import { accountNotificationUpdateReceived, isTavolenEmployee } from '.';
import { reducer } from './reducer';
import type { AuthSession } from './types';

/**
 * The state before each reducer case. Expectations spread it too, so a row names just what
 * changes.
 */
const SESSION: AuthSession = {
  token: 'token',
  device: { deviceUniqueId: 'device' },
  user: { user_id: '1', cookies: 5, metadata: { betting_tier: 'b', dps: true } },
};

it('tells the store once of a burst of counters', () => {
  jest.useFakeTimers();
  const dispatch = jest.fn() as jest.Mock & AppDispatch;
  // The state has no user, so no badge update follows and the recorded calls hold the store action
  // alone.
  const receive = (counters: Record<string, number>) =>
    accountNotificationUpdateReceived(counters)(dispatch, () => ({ auth: {} }) as RootState);

  receive({ unread_dms: 1 });
  jest.advanceTimersByTime(400);
  receive({ unread_dms: 2, unread_mentions: 1 });
  expect(dispatch).not.toHaveBeenCalled();
  // 400 and 100 make 500: the window closes by its first counter, although the second came just
  // 100 ms ago.
  jest.advanceTimersByTime(100);
  expect(dispatch.mock.calls).toEqual([
    [
      {
        type: 'auth/ACCOUNT_NOTIFICATION_UPDATE_RECEIVED',
        notification: { unread_dms: 2, unread_mentions: 1 },
      },
    ],
  ]);

  // Opens a new window; the unread_mentions of the last burst must not turn up in it.
  receive({ unread_dms: 0 });
  jest.advanceTimersByTime(500);
  expect(dispatch).toHaveBeenLastCalledWith(
    expect.objectContaining({ notification: { unread_dms: 0 } }),
  );
  jest.useRealTimers();
});

it.each<[string, AnyAction, Partial<AuthSession>]>([
  [
    'a changed flag keeps the others',
    { type: 'auth/ON_USER_METADATA_UPDATED', metadata: { dps: null, braze: '2' } },
    { user: { ...SESSION.user!, metadata: { betting_tier: 'b', braze: '2' } } },
  ],
  [
    'a renewed profile keeps what it lacks, and its token is the session’s',
    {
      type: 'auth/UPDATE_USER_AVATAR_COMPLETED',
      user: { user_id: '1', avatar: 'a', token: 'new' },
    },
    { token: 'new', user: { ...SESSION.user!, avatar: 'a' } },
  ],
  [
    'the device outlives its user',
    { type: 'error/API_ERROR_401' },
    { token: undefined, user: undefined },
  ],
])('%s', (_, action, changed) => {
  // A key holding undefined equals a missing one here, so fields that the reducer clears need no
  // mention.
  expect(reducer(SESSION, action)).toEqual({ ...SESSION, ...changed });
});

/**
 * The parts of a token carry no padding, so the = signs that btoa adds are cut off.
 */
const tokenWith = (claims: string) => `head.${btoa(claims).replace(/=+$/, '')}.tail`;

// Null claims, broken Base64, a token without parts and no token at all must give false instead of
// throwing.
it.each([
  [tokenWith('{"is_master":true}'), true],
  [tokenWith('{"is_master":false}'), false],
  [tokenWith('null'), false],
  ['head.%%%.tail', false],
  ['headless', false],
  [undefined, false],
])('reads from the token %s whether it is a staff account', (token, isStaff) => {
  expect(isTavolenEmployee({ auth: { token } } as RootState)).toBe(isStaff);
});
