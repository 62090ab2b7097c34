/*
 * Sends commissioner operations to a live sandbox session and checks that what the stores show
 * agrees with what the server holds afterwards. `open` loads a league into the real store, then
 * starts a second league state from the same point and feeds it live events alone. The
 * table-driven test takes snapshots before a change, after its answer and after a full reload, and
 * waits until the second state matches the reload. The remaining tests cover changes that overlap,
 * changes that undo others, and plain reads.
 */
import { seasonOf } from '@sandbox/sport/sports';
import { waitFor } from '@testing-library/react-native';
import { type Failure, requestTimeLimits } from '@/core/api';
import { appStore, type Operation, type StoreAction } from '@/core/store';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import * as league from '.';
import { reducer } from './reducer';

const session = liveSession();
const { dispatch, getState } = appStore;

const SUPPER = 'Sunday Supper Club';

/** What screens show of a league in its present week and the next. */
const shownOf = (state: league.LeagueState, id: string, weeks: number[]) => {
  // Picking fields by name keeps the comparison to what matters on screen; a difference elsewhere
  // in the league object does not fail a test.
  const { name, avatar, metadata, settings, scoring_settings, roster_positions } =
    state.leaguesMap[id];
  // Legs are flattened week by week in the order of `weeks`, so the present week's matchup ids
  // come before the next week's. A later test cuts the list at 12 and relies on this order.
  const legs = weeks.flatMap((week) => Object.values(state.matchupsInLeagueMap[id][week]));
  return {
    league: { name, avatar, metadata, settings, scoring_settings, roster_positions },
    members: state.usersInLeagueMap[id],
    rosters: state.rostersInLeagueMap[id],
    opponents: legs.map(({ matchup_id }) => matchup_id),
    legs: Object.values(state.matchupsInLeagueMap[id][weeks[0]]).map((leg) => [
      leg.starters,
      leg.starters_games,
      leg.custom_points,
      leg.points,
    ]),
    statuses: state.leaguePlayersStatusMap[id],
    history: state.manualLeagueHistoryMap[id],
    picks: state.draftPickTradesInLeague[id],
  };
};

/** A league as ada has it open, without live events, and a mate's store that has nothing but those. */
async function open(name: string) {
  // The points of games that go on would change between two looks.
  await session.control('play', { speed: 0 });
  // The id, sport and present week come from the sandbox's own league, so nothing has to be in the
  // store before `load` runs.
  const { league_id: id, settings, sport, season } = findLeague(name);
  // A league without a current leg counts as being in week 1, which makes the weeks looked at 1
  // and 2.
  const week = settings.leg ?? 1;
  const weeks = [week, week + 1];
  // The default is evaluated at each call, so `shown()` reads the store as it is at that moment,
  // while `shown(mate)` looks at the other state through the same fields.
  const shown = (state = getState().league) => shownOf(state, id, weeks);
  // Covers each part that `shownOf` reads. It serves twice: to open the league, and after a change
  // to fetch what the server really saved.
  const load = () =>
    Promise.all([
      dispatch(league.getLeague(id, true)),
      dispatch(league.getLeagueDetail(id, weeks, false, sport)),
      dispatch(league.getLeaguePlayersStatus(id)),
      dispatch(league.getLeagueDraftPicks(id)),
      dispatch(league.getManualLeagueHistory(id)),
    ]);
  await load();

  // Taken only after the load, so the mate starts with a full league. From here on the two states
  // part: reloads reach the real store and never this one.
  let mate = getState().league;
  // Stands in for the mate's dispatch. An operation gets `hear` itself as its dispatch and sees
  // the mate's league in place of the real one, so whatever it sends on also lands in `mate`. The
  // other parts of the state, such as the signed-in user, still come from the real store.
  const hear = (action: StoreAction | Operation<void>): void => {
    if (typeof action === 'function')
      action(hear as never, () => ({ ...getState(), league: mate }));
    else mate = reducer(mate, action);
  };
  await session.followLeague(id, hear);

  const [ada, ben] = ['ada', 'ben'].map((who) => {
    // Both people must have a roster in this league; the assertion rests on that.
    const rosterId = league.getUserRosterId(getState(), id, session.idOf(who))!;
    const { players, starters, reserve } = getState().league.rostersInLeagueMap[id][rosterId];
    // A player is on the bench when neither starters nor reserve name him: players a, b, c, d with
    // starters a, b and reserve c leave d. A reserve of null adds only a null to the list, which
    // matches no player.
    const bench = players!.filter((player) => ![starters, reserve].flat().includes(player));
    return { userId: session.idOf(who), rosterId, starters: starters!, bench };
  });
  // `shownToMate` is a function because `hear` replaces `mate` with every plain action; a snapshot
  // made here would stay at the state before the change.
  return { id, week, season, ada, ben, load, shown, shownToMate: () => shown(mate) };
}

type Opened = Awaited<ReturnType<typeof open>>;
/**
 * The answer may carry `errors`, which the tests expect to be undefined when the server agrees.
 */
type Sending = Operation<Promise<Partial<Failure>>>;
/**
 * A change is built but not dispatched here; the promise form is for changes that need another one
 * done first.
 */
type Change = (opened: Opened) => Sending | Promise<Sending>;

/**
 * Dispatches the first operation and insists that it worked, then hands back the second one
 * unsent. The caller dispatches that itself, so its answer is the one the test examines.
 */
const after = async (first: Operation, second: Operation) => {
  expect((await dispatch(first)).errors).toBeUndefined();
  return second;
};

/** The answer alone brings the store of whoever makes these up to date. */
const ANSWERED: Record<string, Change> = {
  name: ({ id }) => league.updateLeagueName(id, 'Monday Leftovers'),
  picture: ({ id }) => league.updateLeagueAvatar(id, 'https://content.example/stew'),
  metadata: ({ id }) => league.updateLeagueMetadata(id, { division_1: 'North' }),
  settings: ({ id }) => league.updateLeagueSettings(id, { trade_deadline: 12 }),
  scoring: ({ id }) => league.updateScoringSettings(id, { pass_td: 6 }),
  history: ({ id }) =>
    league.saveManualLeagueHistory(id, {
      season: '2020',
      top_standings: {},
      season_standings: [],
      league_notes: [{ description: 'Rain' }],
    }),
  'team name': ({ id }) => league.updateLeaguePreferences(id, { team_name: 'Stewards' }),
  commissioners: ({ id, ada, ben }) => league.updateOwners(id, [ada.userId, ben.userId]),
  'team without owner': ({ id, ben }) => league.changeRosterOwner(id, ben.rosterId),
  'mascot that she owns': ({ id, week, ada }) => {
    // Ownership is looked up in the sandbox's world, since which item belongs to her is not fixed
    // in the test.
    const own = [...session.world.items.values()].find(({ owner_id }) => owner_id === ada.userId);
    return league.updateLeagueMascot(id, week, own?.item_id);
  },
  'mascot’s mood': ({ id, week }) => league.updateLeagueMascotEmotion(id, week, 'idle_happy'),
  'mascot’s message': ({ id, week }) => league.updateLeagueMascotMessage(id, week, ' Ha '),
  'keepers of another': ({ id, ben }) => league.setRosterKeepers(id, ben.rosterId, [ben.bench[0]]),
  'waiver order': ({ id, ben }) =>
    league.updateRosterSettings(id, ben.rosterId, { waiver_position: 40 }),
  nickname: ({ id, ada }) => league.updateRosterMetadata(id, ada.rosterId, { p_1: 'Spud' }),
  tiebreaker: ({ id, ada }) => league.updateTiebreaker(id, ada.rosterId, 141),
  // Keys are roster ids and values are divisions: roster 1 goes to division 2 and roster 2 to
  // division 1.
  divisions: ({ id }) => league.configureDivisionsForRosters(id, { 1: 2, 2: 1 }),
  'own standings': ({ id }) => league.updateLeagueCustomStandings(id, [2, 1], [1, 2]),
  'trade block': ({ id, ada }) => league.addPlayerOrPickTradeBlock(id, ada.bench[0]),
  'trade block, taken back': ({ id, ada }) =>
    after(
      league.likePlayerOrPick(id, ada.bench[0]),
      league.removePlayerOrPickTradeBlock(id, ada.bench[0]),
    ),
  'note, taken back': ({ id, ben }) =>
    after(
      league.addLeaguePlayerNote(id, ben.bench[0], 'Contested'),
      league.removeLeaguePlayerNote(id, ben.bench[0]),
    ),
};

/**
 * For these the acting store is not compared straight after the answer. The reload must still show
 * a difference, and the mate must still arrive at the same result through events.
 */
const HEARD: Record<string, Change> = {
  'a member less': ({ id, ben }) => league.removeLeagueUser(id, ben.userId),
  slots: ({ id }) => league.updateRosterPositions(id, ['RB', 'QB', 'FLEX', 'SUPER_FLEX', 'BN']),
  'forced lineup': ({ id, week, ben }) =>
    league.forceUpdateMatchupLeg(id, ben.rosterId, week, week, ben.starters.with(0, '0')),
  'chosen game': ({ id, week, ada }) =>
    league.chooseGames(id, ada.rosterId, week, { [ada.starters[0]]: '7' }),
  'custom points': ({ id, week, ben }) =>
    league.updateMatchupLegCustomPoints(id, week, week, ben.rosterId, 99.5),
  opponents: ({ id, week, ben }) => league.updateOpponents(id, week, week, [ben.rosterId], [9]),
  'a new draw': ({ id }) => league.randomizeOpponents(id),
  'points anew': ({ id, week }) =>
    after(league.updateScoringSettings(id, { rec: 3 }), league.recalculateMatchupScoring(id, week)),
  'a moved pick': ({ id }) => league.assignRosterDraftPick(id, '1,2099,1,2,1'),
  'a moved player': ({ id, ada, ben }) =>
    league.addAndDropPlayers(
      id,
      'commissioner',
      { [ben.bench[0]]: ada.rosterId },
      { [ben.bench[0]]: ben.rosterId },
    ),
  reserve: ({ id, ada }) => {
    // The injury is written straight into the sandbox's world, before the operation that moves
    // this same player to the reserve is built.
    seasonOf(session.world, { sport: 'nfl' })!.players.get(ada.bench[0])!.injury_status = 'IR';
    return league.rosterUpdateReserve(id, ada.rosterId, [ada.bench[0]]);
  },
  'forced taxi squad': ({ id, ben }) =>
    after(
      league.updateLeagueSettings(id, { taxi_slots: 1 }),
      league.rosterUpdateTaxi(id, ben.rosterId, [ben.bench[0]], true),
    ),
};

// The two tables are merged by name, so a name may stand in only one of them; a repeated one would
// run just the change from `HEARD`.
it.each(Object.entries({ ...ANSWERED, ...HEARD }))(
  'brings a change to a league mate without a reload: %s',
  async (name, change) => {
    const opened = await open(SUPPER);
    // Must come before `change` is called, because a change made with `after` already sends its
    // first operation there.
    const before = opened.shown();
    expect((await dispatch(await change(opened))).errors).toBeUndefined();
    // Must be read before the reload, which would cover up anything the answer failed to bring
    // into the store.
    const answered = opened.shown();
    await opened.load();
    const saved = opened.shown();
    // Guards the other comparisons: if the change did nothing, they would all pass without proving
    // anything.
    expect(saved).not.toEqual(before);
    if (name in ANSWERED) expect(answered).toEqual(saved);
    // Events arrive in their own time, so the mate's view is polled until it matches.
    await waitFor(() => expect(opened.shownToMate()).toEqual(saved));
  },
);

it('waits for rules that are long on their way, so that they never undo newer ones', async () => {
  const { id } = await open(SUPPER);
  // With so short a limit, a request that hangs runs past it at once instead of holding up the
  // test.
  const limit = jest.replaceProperty(requestTimeLimits, 'POST', 1);
  await session.control('hang', { operation: 'league_update_settings' });
  // Both are dispatched without waiting for the first. Were the second to overtake it, the delayed
  // 11 could land last and replace 12.
  const changes = [11, 12].map((deadline) =>
    dispatch(league.updateLeagueSettings(id, { trade_deadline: deadline })),
  );
  // Waits until a request has run into the prepared fault; only then is the usual limit put back
  // and the held request released.
  await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
  limit.restore();
  await session.control('release', {});
  expect((await Promise.all(changes)).map(({ errors }) => errors)).toEqual([undefined, undefined]);
  expect(findLeague(SUPPER).settings.trade_deadline).toBe(12);
});

it('keeps the starters who still fit when the slots change, and draws later weeks anew', async () => {
  const { id, ada, shown, load } = await open(SUPPER);
  const before = shown().opponents;
  await dispatch(league.updateRosterPositions(id, ['RB', 'QB', 'BN']));
  await dispatch(league.randomizeOpponents(id));
  await load();
  // The new slots are RB, then QB, and BN takes no starter. The old second starter fits RB and the
  // old first one fits QB, so the two swap places.
  expect(shown().rosters[ada.rosterId].starters).toEqual([ada.starters[1], ada.starters[0]]);
  // Only entries from index 12 on have to differ; the earlier ones are left out of the comparison.
  expect(shown().opponents.slice(12)).not.toEqual(before.slice(12));
});

it('takes divisions and a co-owner away again', async () => {
  const { id, ada, ben, shown, load } = await open(SUPPER);
  // Edits the sandbox's world directly: ben's roster loses its owner and he becomes co-owner of
  // ada's. The load that follows brings this into the store.
  const { rosters } = session.world.leagues.get(id)!;
  rosters.get(ben.rosterId)!.owner_id = null;
  rosters.get(ada.rosterId)!.co_owners.push(ben.userId);
  await load();
  expect(league.getLeagueUsersAndCoOwners(getState(), id).coOwners).toHaveLength(1);
  await dispatch(league.configureDivisionsForRosters(id, { [ada.rosterId]: 1 }));
  await dispatch(league.removeDivisionsForRosters(id));
  await dispatch(league.removeCoOwner(id, ben.userId));
  expect(shown().rosters[ada.rosterId].settings?.division).toBeUndefined();
  // His old roster has no owner and he is no longer a co-owner, so he must be the one member left
  // without a team. The array match also checks the length.
  expect(league.getUsersWithoutRoster(getState(), id)).toMatchObject([{ user_id: ben.userId }]);
});

it('saves, replaces and deletes a season of the league’s history', async () => {
  const { league_id: id } = findLeague(SUPPER);
  const season = (year: string, description: string) => ({
    season: year,
    top_standings: { first_place: 'Stewards' },
    season_standings: [],
    league_notes: [{ description }],
  });
  await dispatch(league.saveManualLeagueHistory(id, season('2020', 'Rain')));
  await dispatch(league.saveManualLeagueHistory(id, season('2021', 'Rain')));
  // The same year again with another note: it has to replace the first 2021 entry, not stand
  // beside it.
  await dispatch(league.saveManualLeagueHistory(id, season('2021', 'Snow')));
  await dispatch(league.deleteManualLeagueHistory(id, '2020'));
  // Read before the final fetch, so that the list built up from the answers is compared with the
  // server's own.
  const held = getState().league.manualLeagueHistoryMap[id];
  expect(held).toEqual([season('2021', 'Snow')]);
  expect((await dispatch(league.getManualLeagueHistory(id))).leagueHistory).toEqual(held);
});

it('is answered whatever it reads of a league', async () => {
  const { id, week, season, ada } = await open(SUPPER);
  // Matches an array with at least one element that is neither null nor undefined, so an empty
  // list fails.
  const some = expect.arrayContaining([expect.anything()]);
  const reads: [Operation, object][] = [
    [league.getLeaguePlayoffBracket(id), { bracket: some, loserBracket: some }],
    [league.getRosterStandings(id, week - 1), { data: some }],
    [league.getAllMatchupLegsForCommishEdit(id, [week, 99]), { matchups: { [week]: some } }],
    [
      league.getMatchupLegsRelatedToRoster(ada.rosterId, id, 1, 3),
      { rosterMatchupsInLeague: some },
    ],
    [league.getUsersInLeagueBatch([id]) as Operation, { leagueIdToUsersMap: { [id]: some } }],
    [league.getLeagueUsersMetadata(id) as Operation, { users: some }],
    [league.getOwnedLeagues(ada.userId, 'nfl', 'regular', season), { leagues: some }],
    [league.getIsLeagueEligibleForPromo(id, 'spring'), { data: { is_eligible_for_promo: false } }],
    [league.rewardOnboarding('nfl', 'learn', 'android'), { data: { learn: expect.anything() } }],
    [league.getOnboardingRewards('nfl'), { data: { learn: expect.anything() } }],
    [league.getLeagueHistory(id), { type: 'league/GET_LEAGUE_HISTORY_COMPLETED' }],
    [league.getLeagueSeasonReport(id), { type: 'league/GET_LEAGUE_SEASON_REPORT_COMPLETED' }],
    [league.getLeagueWeeklyReport(id, 1), { type: 'league/GET_LEAGUE_WEEKLY_REPORT_COMPLETED' }],
    [
      league.getWeekStatCorrections('nfl', 'regular', season, 5) as Operation,
      { key: `nfl_${season}_5` },
    ],
  ];
  // Runs the reads one after another. `toMatchObject` checks only the fields named in the table,
  // so answers may hold more.
  for (const [read, answer] of reads) expect(await dispatch(read)).toMatchObject(answer);
});
