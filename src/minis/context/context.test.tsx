/*
 * These tests follow a missing entry from the read that notices it to the record that brings it.
 * The first group reads a hand-made record with mock fetchers, the next test drives the loader
 * alone under fake timers, and the last renders the provider's hook in a signed-in session.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { wrapper } from '@/test/wrapper';
import type { MiniContext } from '../sdk/types';
import { TavolenContextBuilder } from './context_builder';
import { createEntryLoader } from './entry_loader';
import { MiniContextProvider, useMiniContextProvider } from './mini_context_provider';

describe('a record', () => {
  const fetchLeague = jest.fn();
  const fetchRound = jest.fn();
  const leaguesMap = { '1': { name: 'Supper Club', settings: { leg: 4 } } };
  const record = TavolenContextBuilder({ leaguesMap, matchupsInLeagueMap: {} } as never, {
    leaguesMap: { proxyFunction: fetchLeague },
    matchupsInLeagueMap: { proxyEntry: { proxyFunction: fetchRound } },
  });
  beforeEach(() => jest.clearAllMocks());

  it('fetches missing entries, but none for what the language reads of anything', async () => {
    expect(record.leaguesMap['1']).toEqual(leaguesMap['1']);
    // `await` looks for `then`, which `isCommonMember` knows from `Promise.prototype`, so no
    // league of that name is asked for.
    expect(await record.leaguesMap).toBeDefined();
    expect([...Object.keys(record.leaguesMap)]).toEqual(['1']);
    expect(fetchLeague).not.toHaveBeenCalled();
    expect(record.leaguesMap['2']).toBeUndefined();
    // The missing league `1` reads as an empty table one level down, so the chained read can't
    // throw. Only the round starts a fetch, and its path holds `'3'` as text because property keys
    // are strings.
    expect(record.matchupsInLeagueMap['1'][3]).toBeUndefined();
    expect([fetchLeague.mock.calls, fetchRound.mock.calls]).toEqual([[['2']], [['1', '3']]]);
  });

  it('cannot be changed, at any depth', () => {
    const held = record.leaguesMap['1']!;
    // `Object.assign` throws whenever a proxy refuses a write, in strict code or not.
    expect(() => Object.assign(held, { name: 'Mine' })).toThrow(TypeError);
    expect(() => Object.assign(held.settings, { leg: 5 })).toThrow(TypeError);
    expect(() => Object.assign(record, { leaguesMap: {} })).toThrow(TypeError);
    // `toBe` holds because `readOnly` keeps one view for each object.
    expect(record.leaguesMap['1']).toBe(held);
  });

  it('says in its text which tables are fetched', () => {
    // `_continueProxy` is true where the fetch starts a level deeper, as it does for rounds.
    expect(JSON.parse(JSON.stringify(record))).toEqual({
      leaguesMap: { ...leaguesMap, _isProxyInternal: true, _continueProxy: false },
      matchupsInLeagueMap: { _isProxyInternal: true, _continueProxy: true },
      actions: {},
    });
  });
});

it('fetches once however often it is asked, and has the missing read again after a failure', async () => {
  jest.useFakeTimers();
  const load = jest.fn().mockResolvedValue({ errors: ['Network Error'] });
  const onRetry = jest.fn();
  const { ask } = createEntryLoader((() => load()) as never, onRetry);
  const askAndWait = async (time: number) => {
    ask('league,1', load);
    // The second ask finds the key already among the timers and is dropped.
    ask('league,1', load);
    await jest.advanceTimersByTimeAsync(time);
  };
  await askAndWait(5000);
  expect([load.mock.calls.length, onRetry.mock.calls.length]).toEqual([1, 0]);
  // The retry is due 10 seconds after the failure: at 5 it has not come, at 5 + 6 = 11 it has.
  // Asks made in between start no load.
  await askAndWait(6000);
  expect([load.mock.calls.length, onRetry.mock.calls.length]).toEqual([1, 1]);
  // The key was freed before the retry, so this ask loads again.
  await askAndWait(1);
  expect(load).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

describe('a signed-in user', () => {
  const session = liveSession();

  it('has a missing round fetched once, which comes with the next record', async () => {
    const { league_id: leagueId } = findLeague('Sunday Supper Club');
    const ben = session.idOf('ben');
    const records: MiniContext[] = [];
    const sent = jest.spyOn(globalThis, 'fetch');
    const { result, rerender } = renderHook(
      () => {
        const { context } = useMiniContextProvider(false, undefined);
        records.push(context);
        // Reading these entries while drawing is what starts their fetches.
        return [context.matchupsInLeagueMap[leagueId][2], context.userMap[ben]] as const;
      },
      {
        wrapper: ({ children }) =>
          wrapper({ children: <MiniContextProvider>{children}</MiniContextProvider> }),
      },
    );
    expect(result.current[0]).toBeUndefined();
    // This reads the round again before it has arrived, which must not send a second request.
    rerender({});
    await waitFor(() => expect(Object.keys(result.current[0] ?? {}).length).toBeGreaterThan(0));
    await waitFor(() => expect(result.current[1]).toMatchObject({ user_id: ben }));
    await act(async () => undefined);
    const bodies = sent.mock.calls.map(([, request]) => String(request?.body));
    expect(bodies.filter((body) => body.includes('matchup_legs'))).toHaveLength(1);
    expect(records[0].user?.username).toBe('ada');
  });
});
