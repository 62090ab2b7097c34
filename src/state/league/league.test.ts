/*
 * Checks the league store end to end against a demo sandbox, with lineups as the main subject.
 * Before each test the store is emptied, ada signs in and her first league is loaded, while the
 * sandbox itself is started once and keeps its changes from test to test. The tests cover lineups
 * shown before the server answers, refusals, answers that come in late, a league mate's events,
 * signing out and the stored copy of a week.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { seasonOf } from '@sandbox/sport/sports';
import { mainSocket } from '@/core/realtime';
import { accountCache } from '@/core/storage';
import { appStore, type Operation } from '@/core/store';
import { login, logout } from '@/state/auth';
import { initializeApp } from '@/state/bootstrap';
import { connectApiToSession } from '@/state/connect_api';
import { type DemoSandbox, startDemoSandbox } from '@/test/demo_session';
import { holdAnswer } from '@/test/hold_answer';
import {
  getLeagueDetail,
  getLeagueRosters,
  getMatchupLegs,
  getMultipleMatchupLegs,
  getRosterMatchup,
  getUserRosterId,
  getUsersAndRostersInLeague,
  onLeagueRosterUpdated,
  rosterUpdateStarters,
  updateMatchupLeg,
} from '.';
import { initialState } from './state';

/**
 * One sandbox for all tests, set in `beforeAll`; helpers that use it may only run after that.
 */
let demo: DemoSandbox;

const getState = () => appStore.getState();
/**
 * Read afresh at each call, since every test signs in again. It gives undefined while the store is
 * empty.
 */
const getLeagueId = () => getState().league.sortedActiveLeagues[0];
const getLeague = () => getState().league.leaguesMap[getLeagueId()];
const getWeek = () => getLeague().settings.leg ?? 0;

/**
 * The roster as the store holds it now; call it again after a dispatch rather than keeping the
 * result.
 */
const getOwnRoster = () => {
  const rosterId = getUserRosterId(getState(), getLeagueId(), getState().auth.user?.user_id);
  return getState().league.rostersInLeagueMap[getLeagueId()][rosterId ?? ''];
};

/**
 * Speaks to the sandbox directly, past the app's own API layer, for control requests and for
 * acting as somebody else.
 */
const post = (path: string, body: object, headers = {}) =>
  fetch(`${demo.sandbox.urls.api}/${path}`, {
    method: 'POST',
    body: JSON.stringify(body),
    headers,
  });

/** The lineup with one place given up by somebody who has not played yet. */
function withoutOne(starters: readonly string[]): string[] {
  const football = seasonOf(demo.sandbox.world, { sport: 'nfl' })!;
  // Places that already hold '0' are skipped, as emptying them would change nothing. The lineup
  // needs at least one starter who has yet to play.
  const place = starters.findIndex((id) => id !== '0' && !football.hasPlayed(id, getWeek()));
  return starters.with(place, '0');
}

/** Starts with an empty store, as after a reload. */
async function openLeague() {
  appStore.dispatch({ type: 'auth/LOGOUT_COMPLETED' });
  await appStore.dispatch(login('ada', 'touchdown1'));
  await appStore.dispatch(initializeApp());
  // The league id and week are read from the store when this line runs, so the steps above must
  // have finished.
  await appStore.dispatch(getLeagueDetail(getLeagueId(), [getWeek()], true, 'nfl'));
}

beforeAll(async () => {
  // Done before the first login, which `openLeague` sends ahead of every test.
  connectApiToSession();
  demo = await startDemoSandbox();
});
beforeEach(openLeague);
afterAll(() => demo.stop());

it('shows a new lineup at once and finds it again after a fresh load', async () => {
  const starters = withoutOne(getOwnRoster().starters ?? []);
  const answer = appStore.dispatch(
    rosterUpdateStarters(getLeagueId(), getOwnRoster().roster_id, starters),
  );
  // Checked before the answer is awaited: the new lineup has to be visible already.
  expect(getOwnRoster().starters).toEqual(starters);
  expect(await answer).not.toHaveProperty('errors');

  // Empties the store and loads again, so the starters found below can only come from what the
  // server saved.
  await openLeague();
  expect(getOwnRoster().starters).toEqual(starters);
  const { leg } = getRosterMatchup(getState(), getLeagueId(), getWeek(), getOwnRoster().roster_id);
  expect(leg?.starters).toEqual(starters);
});

it('puts the old starters back when the server refuses, and says why', async () => {
  const { roster_id: rosterId } = getOwnRoster();
  const readLeg = () => getRosterMatchup(getState(), getLeagueId(), getWeek(), rosterId).leg;
  const before = readLeg();
  // Puts an id that belongs to no player on the team in the first place, which makes the server
  // refuse.
  const stranger = before?.starters?.with(0, 'nobody') ?? [];

  const answer = appStore.dispatch(
    updateMatchupLeg(getLeagueId(), rosterId, getWeek(), getWeek(), stranger),
  );
  expect(readLeg()?.starters).toEqual(stranger);
  expect((await answer).errors).toEqual([expect.stringMatching(/not on this team/)]);
  expect(readLeg()).toEqual(before);
  // The refused lineup must also leave the list of pending ones, or it would still count as on its
  // way.
  expect(getState().league.pendingLineups[getLeagueId()]).toEqual({});
});

it.each<[string, () => Operation]>([
  ['the detail', () => getLeagueDetail(getLeagueId(), [getWeek()], false, 'nfl')],
  [
    'the rosters',
    () => getLeagueRosters(getLeagueId(), true, { staleTime: 60_000, cacheTime: 60_000 }),
  ],
  ['the standings', () => getUsersAndRostersInLeague(getLeagueId())],
  ['several weeks', () => getMultipleMatchupLegs(getLeagueId(), [getWeek()])],
])('keeps a saved lineup when %s from before it come in late', async (_what, load) => {
  const starters = withoutOne(getOwnRoster().starters ?? []);
  const { roster_id: rosterId, starters: before } = getOwnRoster();
  // Starts the load but keeps its answer back until `deliver` is called. That answer thus still
  // has the old lineup when both saves below are done.
  const deliver = await holdAnswer(() => appStore.dispatch(load()));
  await appStore.dispatch(rosterUpdateStarters(getLeagueId(), rosterId, starters));
  await appStore.dispatch(
    updateMatchupLeg(getLeagueId(), rosterId, getWeek(), getWeek(), starters),
  );
  await deliver();
  expect(getOwnRoster().starters).toEqual(starters);
  expect(getRosterMatchup(getState(), getLeagueId(), getWeek(), rosterId).leg?.starters).toEqual(
    starters,
  );
  // Restores the old lineup on the server, because the next case runs against the same sandbox.
  await appStore.dispatch(rosterUpdateStarters(getLeagueId(), rosterId, before ?? []));
});

it('changes only the roster that a league mate changes on another device', async () => {
  const leagueId = getLeagueId();
  const channel = mainSocket.openChannel(`league:${leagueId}`);
  // The listener is attached before the channel is joined and before the mutation is sent, so the
  // event cannot slip by.
  const heard = new Promise((resolve) => {
    channel.on('roster_updated', (roster) =>
      resolve(appStore.dispatch(onLeagueRosterUpdated(leagueId, roster))),
    );
  });
  channel.join();

  const ask = async (query: string, variables: object, token = '') => {
    const answer = await post('graphql', { query, variables }, { Authorization: token });
    return (await answer.json()).data;
  };
  const { login: ben } = await ask(
    '{ login(email_or_phone_or_username: "ben", password: "touchdown2") { token user_id } }',
    {},
  );
  // Kept to compare by identity later: parts that the event does not concern must remain the very
  // same objects.
  const before = getState().league;
  const roster = before.rostersInLeague[leagueId].find(({ owner_id }) => owner_id === ben.user_id)!;
  await ask(
    `mutation ($league: String!, $roster: Int!, $starters: [String]) {
      roster_update_starters(league_id: $league, roster_id: $roster, starters: $starters) { roster_id }
    }`,
    { league: leagueId, roster: roster.roster_id, starters: withoutOne(roster.starters ?? []) },
    ben.token,
  );
  await heard;

  const after = getState().league;
  // Compares by reference, position by position, so a roster rebuilt with equal content would
  // count as changed too.
  const changed = after.rostersInLeague[leagueId].filter(
    (other, index) => other !== before.rostersInLeague[leagueId][index],
  );
  expect(changed.map(({ roster_id }) => roster_id)).toEqual([roster.roster_id]);
  expect(changed[0].starters).toEqual(withoutOne(roster.starters ?? []));
  // `toBe` asks for the same object, not an equal one: a change of starters may not rebuild the
  // player map.
  expect(changed[0].player_map).toBe(roster.player_map);
  expect(after.userRosterInLeagueMap).toBe(before.userRosterInLeagueMap);
  expect(after.leaguesMap).toBe(before.leaguesMap);
});

it('keeps nothing of an answer that comes after the user has signed out', async () => {
  // Not awaited on purpose, so that signing out overtakes the answer.
  const answer = appStore.dispatch(getLeagueDetail(getLeagueId(), [getWeek()], false, 'nfl'));
  await appStore.dispatch(logout());
  await answer;
  // The state must be the initial object itself, and the storage must be empty as well, so the
  // late answer may not write a cached copy either.
  expect(getState().league).toBe(initialState);
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

it('keeps a copy of the week that a league was last opened with, and of no earlier one', async () => {
  const openWith = (week: number) =>
    appStore.dispatch(
      getLeagueDetail(getLeagueId(), [week], false, 'nfl', { loadFromCache: true }),
    );
  // One after the other, so that week 2 is certainly the last one opened.
  for (const week of [1, 2]) await openWith(week);
  // Reading waits until all before it has been written.
  await accountCache.getItem('any');
  const keys = await AsyncStorage.getAllKeys();
  // The key holds the league id and the week between underscores: `__2__` may remain, `__1__` may
  // not.
  expect(keys.filter((key) => /getLeagueDetail.*nfl$/.test(key))).toEqual([
    expect.stringContaining(`${getLeagueId()}__2__`),
  ]);
});

it('keeps what it holds when an answer fails', async () => {
  const before = getState().league;
  // Tells the sandbox to refuse this operation; the request after it fails with one error.
  await post('control/refuse', { operation: 'matchup_legs' });
  const action = await appStore.dispatch(getMatchupLegs(getLeagueId(), getWeek()));
  expect(action.errors).toHaveLength(1);
  // The same state object proves that the failed answer changed nothing at all.
  expect(getState().league).toBe(before);
});
