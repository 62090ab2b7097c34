/*
 * Fills one shared store from a live test session, then checks what survives failing requests, an
 * ended session and a sign-out. Before each test the set-up makes a few changes for the account
 * and afterwards loads them with everything else, so that there is something to keep or to lose.
 * The tests then set a fault on the server, dispatch again and compare the whole state or a part
 * of it. The last group turns to the copy of the start-up data that lies on the device.
 */
import { waitFor } from '@testing-library/react-native';
import { clearQueryCache } from '@/core/api';
import { accountCache } from '@/core/storage';
import { appStore, type Operation } from '@/core/store';
import { liveSession } from '@/test/live_session';
import { login, logout } from './auth';
import { initializeApp, syncMyLeaguesCache } from './bootstrap';
import { getItemTypes, getMyItems } from './iap';
import { syncLocalData } from './local_data';
import { getFavoriteLolTeams, setFavoriteLolTeams } from './lol';
import {
  getUserMatchmakingPreferences,
  searchMatchmakingLeagues,
  setUserMatchmakingPreferences,
} from './matchmaking';
import { setHasSeenLineupReminder } from './native_popup';
import { completeNbaOnboarding, getRecommendedCategorizedChannels } from './onboarding';
import { getAppInfo } from './preference';
import { sportInfo } from './sport_info';
import { createSyncRoster, getSyncRosters } from './sync_roster';
import { getTeams } from './team';
import { addDismissal, blockUser, listBlockedUsers, queryDismissalMap, unblockUser } from './user';

const { dispatch, getState } = appStore;
const demo = liveSession();
const GAME = { sport: 'nfl', season: '2026', season_type: 'regular' };

/**
 * Starts the operations side by side, so none in a list may rely on another one having finished.
 */
const run = (operations: Operation<Promise<unknown>>[]) =>
  Promise.all(operations.map((operation) => dispatch(operation)));

/**
 * Fills the store in the set-up and asks again under a fault in the tests. Data whose request is
 * not listed here goes unchecked for what a failure does to it.
 */
const loadEverything = () =>
  run([
    initializeApp(true),
    syncMyLeaguesCache(),
    syncLocalData(),
    getAppInfo(),
    listBlockedUsers(),
    queryDismissalMap(),
    getMyItems(),
    getItemTypes(),
    getRecommendedCategorizedChannels(),
    getUserMatchmakingPreferences(),
    searchMatchmakingLeagues(GAME, 0),
    getSyncRosters('nfl', 'regular', '2026', demo.idOf('ada')),
    getFavoriteLolTeams('lcs'),
    getTeams('nfl'),
    sportInfo('nfl'),
  ]);

/** All but the times of requests. */
function getHeld() {
  const { timestamp: _, ...slices } = getState();
  return slices;
}

beforeEach(async () => {
  // The texts here, payout, Anything goes and MOO, are the traces that the sign-out test searches
  // for.
  await run([
    blockUser(demo.idOf('ben')),
    addDismissal('payout', 'true'),
    setUserMatchmakingPreferences({ ...GAME, message: 'Anything goes' }),
    createSyncRoster('nfl', 'regular', '2026', [], [], ['QB']),
    setFavoriteLolTeams('lcs', ['MOO']),
  ]);
  // Must wait for the changes above; side by side with them, the answers could still lack them.
  await loadEverything();
  dispatch(setHasSeenLineupReminder(demo.idOf('ben')));
});

it.each([
  ['refuse', {}],
  ['refuse', { status: 500 }],
  ['drop', {}],
])('keeps all that is held when the server is told to %s %j', async (fault, how) => {
  const held = getHeld();
  // Answers kept from the set-up could otherwise serve the second load, and the fault would never
  // be met.
  clearQueryCache();
  // The fault has to last for the whole load, which starts fifteen operations.
  await demo.control(fault, { ...how, times: 99 });
  await loadEverything();
  expect(getHeld()).toEqual(held);
});

it('leaves as little of a session that the server ends as of a sign-out', async () => {
  await demo.control('end_sessions', { name: 'ada' });
  await loadEverything();
  // The end of the session may reach the store after the load has resolved, hence the waiting.
  await waitFor(() => expect(getState().auth.token).toBeUndefined());
  await waitFor(() => expect(getState().error.hasSessionEnded).toBe(true));
  // The error slice is the one allowed difference: it says here that the session has ended, and
  // has to be empty after the user's own sign-out.
  const ended = { ...getHeld(), error: {} };
  // Searching the whole state as text finds a leftover in whichever slice it sits.
  expect(JSON.stringify(ended)).not.toMatch(/\d{18}|Anything goes|payout|MOO/);

  await dispatch(login('ben', 'touchdown2'));
  await dispatch(logout());
  expect(getHeld()).toEqual(ended);
});

it('takes no change back into the next session’s store that the sign-out has cut off', async () => {
  await demo.control('hang', { operation: 'unblock_user' });
  // Without a replacement the spy still calls the real fetch; it serves to tell when the request
  // is out.
  const send = jest.spyOn(globalThis, 'fetch');
  const unblocking = dispatch(unblockUser(demo.idOf('ben')));
  // The sign-out has to meet a request that is already under way.
  await waitFor(() => expect(send).toHaveBeenCalled());
  send.mockRestore();

  await dispatch(logout());
  expect((await unblocking).errors).toBeDefined();
  // The set-up had blocked ben, so undoing the failed unblocking would put him back into this map.
  expect(getState().localData.blockedUserIds).toEqual({});
});

it('remembers tutorials for the device, and not that the last user had still to be onboarded', async () => {
  dispatch(completeNbaOnboarding());
  // Makes the current user look newly signed up, so that the sign-out has an onboarding to forget.
  dispatch({ type: 'auth/SIGN_UP_COMPLETED', token: 'new', user: getState().auth.user! });
  await dispatch(logout());
  expect(getState().onboarding).toMatchObject({
    hasViewedNbaOnboarding: true,
    isShowInviteContactsOnboading: false,
    categories: [],
  });
});

describe('the device’s copy of the start-up data', () => {
  const startFromCopy = async () => {
    const onCached = jest.fn();
    const outcome = await dispatch(initializeApp(false, undefined, onCached));
    // Stays undefined when the callback was not called, that is, when no copy was handed over.
    return { outcome, leagues: onCached.mock.calls[0]?.[0].leagues };
  };

  it('outlives an answer in which only the leagues have failed', async () => {
    const user = demo.person('ada');
    // A partial GraphQL answer: the user arrives in data while an error stands beside it.
    const body = JSON.stringify({ data: { p0: user }, errors: [{ message: 'Timeout' }] });
    const send = jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response(body));
    expect((await dispatch(initializeApp())).errors).toEqual(['Timeout']);
    send.mockRestore();
    expect((await startFromCopy()).leagues).toHaveLength(getState().league.leagues.length);
  });

  it('does not stop the start when it is damaged', async () => {
    // JSON that breaks off in the middle and cannot be parsed.
    await accountCache.setItem(`start_up_data_${demo.idOf('ada')}`, '{"leagues": [');
    expect((await startFromCopy()).outcome.type).toBe('bootstrap/INITIALIZE_APP_COMPLETED');
  });
});
