import { act, renderHook } from '@testing-library/react-native';
import { appStore, registerReducers } from '@/core/store';
import { reducer as authReducer } from '@/state/auth/reducer';
import { joinChannelReceived } from '@/state/channel';
import { reducer as channelReducer } from '@/state/channel/reducer';
import { onLeagueJoinedReceived, onLeaveLeague } from '@/state/league';
import { reducer as leagueReducer } from '@/state/league/reducer';
import { updateNetworkState } from '@/state/network';
import { reducer as networkReducer } from '@/state/network/reducer';
import { wrapper } from '@/test/wrapper';
import { connection } from './connection';
import { getLeagueEvents, getUserEvents } from './socket_events';
import { useAccountTopics } from './use_account_topics';

type Handlers = Map<string, (payload: unknown) => void>;

const mockTopics = new Map<string, Handlers>();
const mockDisconnect = jest.fn();
const mockCheck = jest.fn();

jest.mock('@/core/realtime', () => {
  const client = {
    disconnect: () => mockDisconnect(),
    check: () => mockCheck(),
    openChannel: (topic: string) => {
      const handlers: Handlers = new Map();
      return {
        topic,
        join: () => mockTopics.set(topic, handlers),
        on: (event: string, handler: () => void) => handlers.set(event, handler),
        leave: () => mockTopics.delete(topic),
      };
    },
  };
  return { mainSocket: client, presenceSocket: client };
});

const mockCatchUp = jest.fn();

jest.mock('./catch_up', () => ({ catchUpOnAccount: () => () => mockCatchUp() }));

registerReducers({
  auth: authReducer,
  channel: channelReducer,
  league: leagueReducer,
  network: networkReducer,
});

const league = (id: string) => ({ league_id: id, name: id, status: 'in_season' }) as const;

const changeStore = (change: () => void) =>
  act(async () => {
    change();
    await new Promise(requestAnimationFrame);
  });

it('follows the topics of the user and of each league until the end of the session', async () => {
  await changeStore(() => {
    appStore.dispatch({ type: 'auth/LOGIN_COMPLETED', token: 't', user: { user_id: '7' } });
    appStore.dispatch(onLeagueJoinedReceived(league('1')));
  });
  const refresh = jest.fn();
  const { unmount, rerender } = renderHook(
    ({ isEnabled }: { isEnabled: boolean }) => useAccountTopics(isEnabled, refresh),
    {
      wrapper,
      initialProps: { isEnabled: false },
    },
  );
  expect(mockTopics.size).toBe(0);

  rerender({ isEnabled: true });
  const ofLeague = (id: string) => [`league:${id}`, `presence_league:${id}`];
  const ofUser = ['user:7', 'presence_presence:7'];
  expect([...mockTopics.keys()].sort()).toEqual([...ofLeague('1'), ...ofUser].sort());

  // A league that comes later is heard, and one that goes is not.
  await changeStore(() => mockTopics.get('user:7')?.get('league_joined')?.(league('2')));
  await changeStore(() => appStore.dispatch(onLeaveLeague(league('1'))));
  expect([...mockTopics.keys()].sort()).toEqual([...ofLeague('2'), ...ofUser].sort());

  // On the way out of the house the phone changes its network, and is online all the time.
  mockCheck.mockClear();
  await changeStore(() =>
    appStore.dispatch(updateNetworkState({ type: 'cellular', isInternetReachable: true })),
  );
  expect(mockCheck).toHaveBeenCalledTimes(2);

  const channel = { channel_id: '9', name: 'Football' };
  await changeStore(() => appStore.dispatch(joinChannelReceived(channel)));
  expect(mockTopics.has('channel:9')).toBe(true);
  await changeStore(() => mockTopics.get('channel:9')?.get('channel_deleted')?.(channel));
  expect(mockTopics.has('channel:9')).toBe(false);

  // What happened during a break was not heard, so it is asked for: once, however many topics broke.
  jest.spyOn(connection, 'suspect').mockReturnValue(new Promise(() => undefined));
  const tellAll = (event: string, payload = {}) => {
    for (const handlers of mockTopics.values()) handlers.get(event)?.(payload);
  };
  tellAll('phx_reply', { status: 'ok' });
  expect(refresh).not.toHaveBeenCalled();
  tellAll('phx_error');
  tellAll('phx_reply', { status: 'ok' });
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(mockCatchUp).toHaveBeenCalledTimes(1);

  // Nor does a connection that breaks again and again ask each time, and never after the session.
  jest.useFakeTimers();
  const breakTwice = () => {
    for (let breaks = 0; breaks < 2; breaks += 1) {
      tellAll('phx_error');
      tellAll('phx_reply', { status: 'ok' });
    }
  };
  breakTwice();
  expect(mockCatchUp).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(5000);
  expect(mockCatchUp).toHaveBeenCalledTimes(2);
  breakTwice();

  unmount();
  jest.runOnlyPendingTimers();
  jest.useRealTimers();
  expect(mockCatchUp).toHaveBeenCalledTimes(2);
  expect(mockTopics.size).toBe(0);
  expect(mockDisconnect).toHaveBeenCalledTimes(2);
});

it('names the league in events that only tell of a part of it', async () => {
  await changeStore(() => appStore.dispatch(onLeagueJoinedReceived(league('3'))));
  const { roster_updated } = Object.fromEntries(getLeagueEvents('3'));
  const { cookies_updated } = Object.fromEntries(getUserEvents());
  expect(roster_updated?.({ roster_id: 4 } as never)).toMatchObject({
    leagueId: '3',
    roster: { roster_id: 4 },
  });
  expect(cookies_updated?.({ cookies: 12 } as never)).toMatchObject({ totalAmount: 12 });
});
