/*
 * Replays actions through the reducer from its initial state and checks what the store then holds.
 * Small helpers build the actions, mostly for league '1' and week 5, and `stateAfter` folds them
 * in the order given. Many cases hang on that order: an older answer after a newer one, a refusal
 * after a second change, the device's copy after live data. Checks with `toBe` matter as much as
 * those of content, since a change that brings nothing new must hand back the same object.
 */
import type { AnyAction, RootState } from '@/core/store';
import {
  getUserRosterId,
  type League,
  type LeagueState,
  onLeagueMatchupLegUpdated,
  onLeagueRosterUpdated,
  onLeagueTransactionCreated,
  onLeagueUpdated,
  type Roster,
} from '.';
import { reducer } from './reducer';
import { initialState } from './state';

/**
 * Folds from the left, so each action meets the state that the one before it left.
 */
const stateAfter = (...actions: AnyAction[]): LeagueState => actions.reduce(reducer, initialState);
/**
 * Holds the league part alone, so it suits only selectors that read nothing else.
 */
const inRoot = (league: LeagueState) => ({ league }) as RootState;

/**
 * Takes plain objects, so that tests can pass records which are no proper league, or which carry
 * rosters, users and legs along.
 */
const startWith = (...leagues: object[]): AnyAction => ({
  type: 'bootstrap/INITIALIZE_APP_COMPLETED',
  leagues,
});
/**
 * Given fields replace the defaults whole: passing `settings` drops the leg 5 unless it is named
 * again.
 */
const league = (id: string, fields: Partial<League> = {}) =>
  ({ league_id: id, sport: 'nfl', season: '2026', settings: { leg: 5 }, ...fields }) as League;
const rostersOf = (...rosters: Partial<Roster>[]): AnyAction => ({
  type: 'league/GET_LEAGUE_ROSTERS_COMPLETED',
  leagueId: '1',
  rosters,
});

describe('the list of leagues', () => {
  it('follows the user’s own order; unnumbered leagues come last, archived ones not at all', () => {
    // The 0 must count as a number and not as missing, so 'zero' leads. The two leagues numbered 2
    // stay in the order given, as do the two without a number, whether that is null or undefined.
    const orders: [string, number | null | undefined][] = [
      ['two', 2],
      ['unnumbered', undefined],
      ['zero', 0],
      ['archived', -1],
      ['also unnumbered', null],
      ['two as well', 2],
    ];
    const state = stateAfter(
      startWith(
        { name: 'without id' },
        ...orders.map(([id, place]) => league(id, { display_order: place })),
      ),
    );
    expect(state.sortedActiveLeagues).toEqual([
      'zero',
      'two',
      'two as well',
      'unnumbered',
      'also unnumbered',
    ]);
    // Seven records went in. The one without an id is dropped, while the archived league is still
    // held and counted, though it is not in the sorted list.
    expect(state.leagues).toHaveLength(6);
    expect(state.numberOfLeagues).toEqual({ nfl: 6 });
  });

  it('drops a league that the server no longer names, with all that belonged to it', () => {
    const rosters = [{ roster_id: 1, player_map: { p: { player_id: 'p' } } }];
    const legs = [{ round: 5, roster_id: 1, matchup_id: 1 }];
    const gone = { ...league('1'), rosters, users: [{ user_id: 'u' }], matchup_legs: legs };
    const trade = { transaction_id: 't', type: 'trade', status: 'proposed' } as const;
    const state = stateAfter(
      startWith(gone, league('2')),
      onLeagueTransactionCreated('1', trade),
      startWith(league('2')),
    );
    // Comparing with a store that never held league '1' finds leftovers in whichever map they
    // remain: rosters, players, members, legs or transactions.
    expect(state).toEqual(stateAfter(startWith(league('2'))));
  });

  it('is taken from the device’s copy only while there is no other', () => {
    const copy = { ...startWith(league('1')), type: 'bootstrap/INITIALIZE_APP_CACHE' };
    expect(stateAfter(copy).leagues).toEqual(['1']);
    const held = stateAfter(startWith(league('2')));
    // The row returns undefined when leagues are held, and the reducer then hands back the same
    // state object.
    expect(reducer(held, copy)).toBe(held);
  });

  it('keeps the fields that an answer lacks, and the record when nothing is new', () => {
    const held = stateAfter(startWith(league('1', { name: 'Old', roster_positions: ['QB'] })));
    const renamed = reducer(held, onLeagueUpdated({ league_id: '1', name: 'New' }));
    expect(renamed.leaguesMap['1']).toMatchObject({ name: 'New', roster_positions: ['QB'] });
    // The answer had no `settings`, so the held object itself stays and whatever compares by
    // identity sees no change.
    expect(renamed.leaguesMap['1'].settings).toBe(held.leaguesMap['1'].settings);
    expect(reducer(renamed, onLeagueUpdated(league('1', { name: 'New' })))).toBe(renamed);
    // An update changes a league that is held and does not add an unknown one.
    expect(reducer(held, onLeagueUpdated(league('9')))).toBe(held);
  });
});

describe('whose team it is', () => {
  const owner = (roster_id: number, owner_id: string | null, co_owners: string[] = []) => ({
    roster_id,
    owner_id,
    co_owners,
  });

  // Columns are the case, the rosters, the user and the roster expected. Owning a team goes before
  // helping with one, and of several owned teams the first counts. A co-owner is found through his
  // team's owner or his own entry, but not on a team whose owner is null.
  it.each([
    ['an owner', [owner(1, 'ann'), owner(2, 'bob')], 'bob', 2],
    ['a co-owner', [owner(1, 'ann', ['cat']), owner(2, 'bob')], 'cat', 1],
    ['an owner who helps elsewhere', [owner(1, 'ann'), owner(2, 'bob', ['ann'])], 'ann', 1],
    ['an owner of several', [owner(1, 'ann'), owner(2, 'bob'), owner(3, 'ann')], 'ann', 1],
    [
      'a co-owner beside one',
      [owner(1, 'ann'), owner(2, 'ann'), owner(3, 'bob', ['cat'])],
      'cat',
      3,
    ],
    ['a co-owner of a team without owner', [owner(1, null, ['cat'])], 'cat', undefined],
    ['a stranger', [owner(1, 'ann')], 'dan', undefined],
  ])('%s', (_, rosters, userId, expected) => {
    const state = stateAfter(rostersOf(...rosters));
    expect(getUserRosterId(inRoot(state), '1', userId)).toBe(expected);
    // One changed roster must not turn the index into another form.
    const updated = reducer(state, onLeagueRosterUpdated('1', { ...rosters[0], keepers: ['k'] }));
    // Keepers have no bearing on ownership, so the index must remain the very same object.
    expect(updated.userRosterInLeagueMap).toBe(state.userRosterInLeagueMap);
  });
});

describe('lineup changes under way', () => {
  // The same object goes into the beginning and the answer of a change, so both name the same
  // league, roster, round and lineup.
  const change = (lineup: object) => ({ leagueId: '1', rosterId: 1, round: 5, lineup });
  const first = change({ starters: ['first'] });
  const second = change({ starters: ['second'] });
  const begin = (of: object) => ({ type: 'league/MATCHUP_UPDATE_STARTERS', ...of });
  const refuse = (of: object) => ({ type: 'league/MATCHUP_UPDATE_STARTERS_ERROR', ...of });
  // The answered leg names its roster and the changed list but no points, so the points in the
  // store have to survive the merge.
  const accept = (of: { lineup: object }) => ({
    type: 'league/MATCHUP_UPDATE_STARTERS_COMPLETED',
    ...of,
    matchupLeg: { roster_id: 1, ...of.lineup },
  });
  // Stands for what the server reports by itself. The 7 points let each step check that a lineup
  // change touches nothing else.
  const hear = (starters: string[]) =>
    onLeagueMatchupLegUpdated('1', { round: 5, roster_id: 1, points: 7, starters });

  // Each step pairs an action with the starters to be seen after it. The latest change still under
  // way is shown, and below it lies what the server last confirmed. With both under way, refusing
  // the second uncovers the first, and refusing the first then uncovers 'old'. An accepted change
  // becomes the confirmed lineup, even if it is no longer listed as under way.
  it.each<[string, [AnyAction, string][]]>([
    [
      'refused',
      [
        [begin(first), 'first'],
        [refuse(first), 'old'],
      ],
    ],
    [
      'both refused, in order',
      [
        [begin(first), 'first'],
        [begin(second), 'second'],
        [refuse(first), 'second'],
        [refuse(second), 'old'],
      ],
    ],
    [
      'both refused, the later one first',
      [
        [begin(first), 'first'],
        [begin(second), 'second'],
        [refuse(second), 'first'],
        [refuse(first), 'old'],
      ],
    ],
    [
      'the first saved, the second refused',
      [
        [begin(first), 'first'],
        [begin(second), 'second'],
        [accept(first), 'second'],
        [refuse(second), 'first'],
      ],
    ],
    [
      'saved, and made again on top of an older answer',
      [
        [begin(first), 'first'],
        [accept(first), 'first'],
        [hear(['old']), 'old'],
        [accept(first), 'first'],
      ],
    ],
    [
      'another device changes the lineup meanwhile',
      [
        [begin(first), 'first'],
        [hear(['heard']), 'first'],
        [refuse(first), 'heard'],
      ],
    ],
  ])('%s', (_, steps) => {
    let state = stateAfter(hear(['old']));
    // Checks after every step, because a wrong lineup in between could be hidden by a right one at
    // the end.
    for (const [action, shown] of steps) {
      state = reducer(state, action);
      const leg = state.matchupsInLeagueMap['1'][5][1];
      expect(leg).toMatchObject({ starters: [shown], points: 7 });
    }
    // Once everything is answered nothing may stay pending. The league's own empty record remains.
    expect(state.pendingLineups).toEqual({ 1: {} });
  });

  it('takes back one list of a roster and leaves the others', () => {
    const starters = { leagueId: '1', rosterId: 1, lineup: { starters: ['new'] } };
    const reserve = { leagueId: '1', rosterId: 1, lineup: { reserve: ['new'] } };
    const state = stateAfter(
      rostersOf({ roster_id: 1, starters: ['old'], taxi: ['t'] }),
      { type: 'league/ROSTER_UPDATE_STARTERS', ...starters },
      { type: 'league/ROSTER_UPDATE_RESERVE', ...reserve },
      { type: 'league/ROSTER_UPDATE_RESERVE_ERROR', ...reserve },
    );
    // The roster had no reserve before, so the refusal brings back undefined, while the starters
    // still show their unanswered change. `toEqual` takes a key that is undefined and one that is
    // absent as equal.
    expect(state.rostersInLeagueMap['1'][1]).toEqual({
      roster_id: 1,
      starters: ['new'],
      reserve: undefined,
      taxi: ['t'],
    });
  });
});

it('takes from the device’s copy of a league only what the store lacks', () => {
  // Roster 1 and its leg are held already and must keep 'new'. The members and roster 2's leg are
  // lacking and get filled in.
  const copy = {
    type: 'league/GET_LEAGUE_DETAIL_DATA_COMPLETED_CACHE',
    leagueId: '1',
    users: [{ user_id: 'u' }],
    rosters: [{ roster_id: 1, starters: ['old'] }],
    transactions: [],
    matchups: { 5: [1, 2].map((roster_id) => ({ round: 5, roster_id, starters: ['old'] })) },
  };
  const leg = { round: 5, roster_id: 1, starters: ['new'] };
  const state = stateAfter(
    rostersOf({ roster_id: 1, starters: ['new'] }),
    onLeagueMatchupLegUpdated('1', leg),
    copy,
  );
  expect(state.rostersInLeagueMap['1'][1].starters).toEqual(['new']);
  // `matchups[5]` is a list, so index 1 is the leg of roster 2.
  expect(state.matchupsInLeagueMap['1'][5]).toEqual({ 1: leg, 2: copy.matchups[5][1] });
  expect(state.userIdsInLeague['1']).toEqual(['u']);
});

it('pairs the legs of a week by their matchup', () => {
  const matchups = [
    [1, 7],
    [2, null],
    [3, 7],
    [4, null],
  ].map(([roster_id, matchup_id]) => ({
    roster_id,
    matchup_id,
  }));
  const state = stateAfter({
    type: 'league/GET_MATCHUP_LEGS_COMPLETED',
    leagueId: '1',
    round: 5,
    matchups,
  });
  // Rosters 1 and 3 share matchup 7 and point at each other. Rosters 2 and 4 both have null, which
  // means no matchup and must not pair them.
  expect(state.rosterMatchupInLeagueMap['1'][5]).toEqual({ 1: 3, 3: 1 });
});

it('keeps a decision on a trade that overtakes the answer to the offer', () => {
  const trade = (status: string, status_updated: number) =>
    onLeagueTransactionCreated('1', {
      transaction_id: 't',
      type: 'trade',
      status,
      status_updated,
    } as never);
  // The offer arrives second but was updated earlier, 1 against 2, so it must not overwrite the
  // decision.
  const state = stateAfter(trade('complete', 2), trade('proposed', 1));
  expect(state.transactionsMap.t.status).toBe('complete');
});

it('counts transactions by roster, type and status, lapsed offers apart', () => {
  // `expires_at` is in seconds, whereas `Date.now()` gives milliseconds.
  const now = Math.floor(Date.now() / 1000);
  const trade = (id: string, status: string, expires_at?: number) =>
    onLeagueTransactionCreated('1', {
      transaction_id: id,
      type: 'trade',
      status,
      roster_ids: [1, 2],
      settings: expires_at ? { expires_at } : null,
    } as never);
  // Trade a is a proposal one second past its time and counts as expired. Trade c is past its time
  // as well, but it is complete and stays so. Trade d arrives twice and counts once, under its
  // later status.
  const state = stateAfter(
    trade('a', 'proposed', now - 1),
    trade('b', 'proposed', now + 60),
    trade('c', 'complete', now - 1),
    trade('d', 'proposed'),
    trade('d', 'pending'),
  );
  const counts = { trade: { expired: 1, proposed: 1, complete: 1, pending: 1 } };
  // Each trade is counted under `all` and again under both of its rosters, which is why the three
  // records are equal.
  expect(state.transactionsCountInLeague['1']).toEqual({ all: counts, 1: counts, 2: counts });
});
