import { waitFor } from '@testing-library/react-native';
import { messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { getDraftPicksTradedMap } from '@/rules/draft';
import {
  assignRosterDraftPick,
  getLeague,
  getLeagueDraftPicks,
  getLeagueDraftPicksByDraft,
  getLeagueRosters,
} from '@/state/league';
import { getDepthCharts, getSeasonProjectionsByPositions } from '@/state/player';
import { endSession } from '@/state/session';
import { findLeague } from '@/test/demo_session';
import { holdAnswer } from '@/test/hold_answer';
import { liveSession } from '@/test/live_session';
import { findBestPlayers, mockDrafts, waitForBen } from '@/test/mock_draft';
import * as drafts from '.';

const live = liveSession();
const { dispatch, getState } = appStore;
const SPORT = 'nfl';

const held = (id: string) => getState().draft.draftsMap[id];

/** Joins the room as the board does, and waits until the server has let the user in. */
async function enter(id: string) {
  await dispatch(drafts.getDraft(SPORT, id, true));
  await new Promise<void>((onJoined) => {
    live.leaveAtEnd(dispatch(drafts.followDraft(id, { onJoined })));
  });
}

const { asBen, benPicks, ...mocks } = mockDrafts(live);

async function openMock(details: Partial<drafts.NewDraft> = {}) {
  const id = await mocks.openMock(details, enter);
  await waitForBen(id);
  return id;
}

it('follows a snake draft live, past a keeper and an undone pick, to its end', async () => {
  const id = await openMock();
  const [first, second, third, keeper] = await findBestPlayers();
  expect(Object.keys(getState().draft.draftPresencesMap[id])).toEqual([live.idOf('ada')]);
  await dispatch(drafts.setDraftKeeper(SPORT, id, keeper, 3));
  await dispatch(drafts.updateDraftStatus(id, SPORT, 'drafting'));
  expect(await benPicks(id, 2, second)).toBe('It is not your turn.');

  await dispatch(drafts.draftPlayer(SPORT, id, 1, first));
  expect(await benPicks(id, 2, first)).toBe('This player has already been drafted.');
  await benPicks(id, 2, second);
  await waitFor(() =>
    expect(held(id)).toMatchObject({ currentPickNumber: 4, latestSocketPickNumber: 3 }),
  );
  expect(await dispatch(drafts.undoPick(SPORT, id, 2))).toMatchObject({ playerId: second });
  expect(held(id).currentPickNumber).toBe(2);
  await benPicks(id, 2, third);
  await dispatch(drafts.draftCpuPick(SPORT, id, 4));

  await waitFor(() => expect(held(id)).toMatchObject({ status: 'complete', currentPickNumber: 0 }));
  expect(drafts.getDraftboard(getState(), id)).toMatchObject([
    [{ player_id: first }, { player_id: third }],
    [{ player_id: second }, { player_id: keeper, is_keeper: true }],
  ]);
  await endSession(dispatch);
  expect(getState().draft.draftsMap).toEqual({});
});

it('shows by its numbers that a pick was missed', async () => {
  const id = await openMock();
  dispatch(drafts.onPlayerPicked({ draft_id: id, pick_no: 3, player_id: 'x' }));
  expect(held(id)).toMatchObject({ currentPickNumber: 1, latestSocketPickNumber: 3 });
});

it('runs an auction: every offer once, and the player to the last one standing', async () => {
  const id = await openMock({ type: 'auction', pickTimer: 30 });
  // However long the answers take, no offer is decided by the timer.
  await live.control('play', { speed: 0 });
  const [star, other] = await findBestPlayers();
  await dispatch(drafts.updateDraftStatus(id, SPORT, 'drafting'));
  await dispatch(drafts.hoverPlayer(SPORT, id, star, 1));
  expect(getState().draft.auctionHoveredPlayerId[id]).toBe(star);
  await dispatch(drafts.nominatePlayer(SPORT, id, star, 1));
  const benBids = (amount: number) =>
    asBen(id, 'draft_make_offer', `pick_no: 1 player_id: "${star}" slot: 2 amount: ${amount}`);
  expect(await benBids(200)).toBe('This team can offer at most $199.');
  await benBids(20);
  expect((await dispatch(drafts.bidPlayer(SPORT, id, star, 20, 1))).errors).toEqual([
    'Offer more than $20.',
  ]);
  const deliverSlow = await holdAnswer(() => dispatch(drafts.bidPlayer(SPORT, id, star, 21, 1)));
  await benBids(22);
  await dispatch(drafts.bidPlayer(SPORT, id, star, 25, 1));
  await deliverSlow();
  await asBen(id, 'draft_pass_offering');

  await waitFor(() => expect(held(id).metadata?.nominating_slot).toBe('2'));
  const { draft } = getState();
  expect(draft.allDraftOffersByPlayerId[id][star].map(({ amount }) => amount)).toEqual([
    1, 20, 21, 22, 25,
  ]);
  expect(draft.lastDraftOfferByPlayerId[id][star].slice(1)).toEqual([25, 22]);
  expect(draft.auctionHoveredPlayerId).toEqual({});
  expect(drafts.getAuctionBudgetSpentBySlotMap(getState(), id)).toEqual({ 1: 25 });

  await dispatch(drafts.draftEndPhase(SPORT, id));
  expect(await dispatch(drafts.draftSetNominator(SPORT, id, 1))).toMatchObject({ playerId: other });
  await dispatch(drafts.draftForceAuctionPick(SPORT, id, other, 7, 2));
  const board = drafts.getDraftboardData(getState(), id, undefined, live.idOf('ada'));
  expect(board.numPlayersDraftedBySlot).toEqual({ 1: 1, 2: 1 });
  expect(board.rosterPlayers).toMatchObject([[{ player_id: star }], [{ player_id: other }]]);
});

it('shows the nomination that overtakes the answers to the start, a new timer and a pass', async () => {
  const id = await openMock({ type: 'auction' });
  await live.control('play', { speed: 0 });
  const [star, other] = await findBestPlayers();
  const start = () => dispatch(drafts.updateDraftStatus(id, SPORT, 'drafting'));
  const deliverStarted = await holdAnswer(start);
  await dispatch(drafts.nominatePlayer(SPORT, id, star, 1));
  await asBen(id, 'draft_make_offer', `pick_no: 1 player_id: "${star}" slot: 2 amount: 2`);

  const settings = { ...held(id).settings, pick_timer: 90 };
  const deliverTimer = await holdAnswer(() =>
    dispatch(drafts.updateDraftSettings(id, SPORT, settings)),
  );
  const deliverPassed = await holdAnswer(() => dispatch(drafts.draftPassOffering(SPORT, id)));
  await asBen(id, 'draft_nominate_player', `pick_no: 2 player_id: "${other}" slot: 2 amount: 5`);
  const expectNominated = () =>
    expect(held(id).metadata).toMatchObject({ nominated_player_id: other, highest_offer: '5' });
  await waitFor(expectNominated);
  await deliverStarted();
  expectNominated();
  await deliverTimer();
  expectNominated();
  await deliverPassed();
  expectNominated();
});

it('gives a traded pick to its holder, in the league’s draft and in a mock of it', async () => {
  const league = findLeague('Back Porch Bowl');
  const { league_id: leagueId } = league;
  const id = league.draft_id!;
  const ada = live.idOf('ada');
  await enter(id);
  await dispatch(getLeagueRosters(leagueId));
  await dispatch(getLeagueDraftPicks(leagueId));
  await dispatch(drafts.updateDraftOrder(id, [live.idOf('ben'), '0', ada], SPORT));
  const [bens, , adas] = drafts.getRosterListByDraftOrder(getState(), id, leagueId);
  const move = [bens.roster_id, '2026', 1, adas.roster_id, bens.roster_id].join();
  await dispatch(assignRosterDraftPick(leagueId, move));
  await waitFor(() =>
    expect(drafts.getCurrentDraftingSlotData(getState(), id, leagueId).user_id).toBe(ada),
  );
  const upcoming = (draftId: string) =>
    drafts.getDraftboardData(getState(), draftId, leagueId, ada).userUpcomingPicks.slice(0, 3);
  const expected = [{ round: 1, overall: 1 }, false, { round: 1, overall: 3 }];
  expect(upcoming(id)).toEqual(expected);

  await dispatch(drafts.updateDraftStatus(id, SPORT, 'drafting'));
  const [star] = await findBestPlayers();
  expect(await asBen(id, 'draft_pick_player', `pick_no: 1 player_id: "${star}"`)).toBe(
    'It is not your turn.',
  );
  await dispatch(drafts.draftPlayer(SPORT, id, 1, star));
  expect(drafts.getDraftboardData(getState(), id, leagueId, ada).rosterPlayers[2]).toMatchObject([
    { player_id: star, picked_by: ada, pickRound: 1, pickInRound: 1 },
  ]);

  const { draft: mock } = await dispatch(
    drafts.newMockFromLeague(SPORT, 'snake', 'regular', '2026', leagueId, held(id)),
  );
  const mockId = mock!.draft_id;
  const mocks = await dispatch(drafts.userLeagueMocksArray(leagueId));
  expect(mocks?.drafts).toMatchObject([{ draft_id: mockId }]);
  const leaguesTrades = getState().league.draftPickTradesInLeague[leagueId];
  const { rosterDraftPicks = [] } = await dispatch(getLeagueDraftPicksByDraft(leagueId, mockId));
  expect(getState().league.draftPickTradesInLeague[leagueId]).toBe(leaguesTrades);
  expect(upcoming(id)).toEqual([false, ...expected.slice(2), false]);
  expect(upcoming(mockId)).toEqual(expected);
  const columns = drafts.getRosterListByDraftOrder(getState(), mockId, leagueId, true);
  expect(getDraftPicksTradedMap(getState(), mock!, {}, rosterDraftPicks, columns)).toMatchObject({
    0: { 0: { user: { user_id: ada }, displayName: 'ada' } },
  });
});

it.each([
  ['the league’s first', 'Back Porch Bowl'],
  ['one that a keeper league adds during the season', 'Finders Keepers'],
])('counts a player whom a team brings into the draft as taken: %s', async (_name, league) => {
  const { league_id: leagueId, draft_id: id } = findLeague(league);
  const unpicked = (await findBestPlayers()).at(-1)!;
  const [team] = live.world.leagues.get(leagueId)!.rosters.values();
  team.players = [unpicked];
  await dispatch(drafts.getDraft(SPORT, id!, true));
  await dispatch(getLeagueRosters(leagueId));
  expect(drafts.getDraftedPlayers(getState(), id!)[unpicked]?.picked_by).toBe(team.owner_id);
  team.players = [];
});

it('counts who shares a role in a club with a drafted player as taken with him', async () => {
  const sport = 'lcs';
  const { data = [] } = await dispatch(
    getSeasonProjectionsByPositions(sport, '2026-spring', 'regular', ['TOP'], 'adp_std'),
  );
  const [{ player_id: star, team }] = data;
  const id = await openMock({ sport, rounds: 1, slots: { TOP: 1 } });
  await dispatch(getDepthCharts(sport, [team!]));
  await dispatch(drafts.updateDraftStatus(id, sport, 'drafting'));
  await dispatch(drafts.draftPlayer(sport, id, 1, star));
  const { TOP: mates } = getState().player.depthCharts[sport]![team!]!;
  expect(mates).toHaveLength(2);
  expect(Object.keys(drafts.getDraftedPlayers(getState(), id)).sort()).toEqual([...mates!].sort());
});

it('counts of a keeper league’s teams only the keepers as taken before its season', async () => {
  const { league_id: leagueId, draft_id: id } = findLeague('Finders Keepers');
  const { league, rosters } = live.world.leagues.get(leagueId)!;
  league.settings.last_scored_leg = 0;
  const reset = `create_draft(sport: "nfl", type: "snake", season_type: "regular", season: "2026"
    k_settings: ["teams", "rounds"], v_settings: [8, 15]
    league_id: "${leagueId}" reset_league_draft: true) { draft_id }`;
  await live.askAs('ada', `mutation { ${reset} }`);
  const [team] = rosters.values();
  const released = (await findBestPlayers()).at(-1)!;
  team.players.push(released);
  await dispatch(getLeague(leagueId, true));
  await dispatch(drafts.getDraft(SPORT, id!, true));
  await dispatch(getLeagueRosters(leagueId));
  const taken = drafts.getDraftedPlayers(getState(), id!);
  expect(taken[team.keepers[0]]?.picked_by).toBe(team.owner_id);
  expect(taken[released]).toBeUndefined();
});

it('stops at a position’s limit, also when a shared slot holds one of them', async () => {
  const id = await openMock({ rounds: 3, slots: { RB: 1, FLEX: 1 }, positionLimits: { RB: 2 } });
  const { stats = [] } = await dispatch(
    drafts.getSeasonStats('proj', SPORT, 'regular', '2026', 'adp_ppr', ['RB']),
  );
  const take = (pickNo: number) =>
    dispatch(drafts.draftPlayer(SPORT, id, pickNo, stats[pickNo].player_id));
  await take(1);
  await take(4);
  expect((await take(5)).errors).toEqual(['You can only have 2 RB on your team']);
  const board = drafts.getDraftboardData(getState(), id, undefined, live.idOf('ada'));
  expect(board.draftRosterCompletionMap.ALL).toEqual({ filled: 2, slots: 3 });
  expect(drafts.getOverPositionalLimitMap(getState(), id, board.draftRosterCompletionMap)).toEqual({
    rb: true,
  });
  expect(drafts.getDraftPositionFilters(getState(), id)).toEqual(['RB', 'WR', 'TE', 'FLEX']);
});

it('lists, copies and deletes mock drafts, and keeps them when the server fails', async () => {
  const listed = () => drafts.getSortedMockDrafts(getState(), true).map(({ type }) => type);
  const list = () =>
    dispatch(drafts.getUserDraftsByStatus(SPORT, 'regular', '2026', ['complete', 'pre_draft']));
  const { drafts: all = [] } = await list();
  expect([all[0].status, all.at(-1)?.status]).toEqual(['complete', 'pre_draft']);
  expect(listed()).toEqual(['auction', 'snake']);

  const [auction, snake] = drafts.getSortedMockDrafts(getState(), true);
  await dispatch(drafts.cloneDraft(SPORT, snake.draft_id));
  await dispatch(drafts.deleteDraft(auction.draft_id, SPORT));
  await live.control('refuse', { operation: 'user_drafts_by_status', message: 'Not now.' });
  expect((await list()).errors).toBeDefined();
  expect(listed()).toEqual(['snake', 'snake']);
});

it('keeps held picks when read without them, and tells of a draft that is not there', async () => {
  const { league_id: leagueId, draft_id: id } = findLeague('Sunday Supper Club');
  await dispatch(drafts.getDraft(SPORT, id!, true));
  const board = drafts.getDraftboard(getState(), id!);
  expect(board.flat().filter(({ player_id }) => player_id)).toHaveLength(180);
  await dispatch(drafts.getDraft(SPORT, id!, false));
  await dispatch(drafts.getDraftsByLeagueId(leagueId));
  expect(drafts.getDraftboard(getState(), id!)).toBe(board);
  expect(getState().league.draftsInLeague[leagueId]).toMatchObject([{ draft_id: id }]);
  expect((await dispatch(drafts.getDraft(SPORT, '1', true))).errors).toEqual([
    'There is no such draft.',
    'Missing draft settings teams or draft settings rounds',
  ]);
});

it('takes autopick back when refused, and reloads a pick whose answer is lost', async () => {
  const id = findLeague('Back Porch Bowl').draft_id!;
  const marks = () => getState().draft.autopickUserIdsByDraft[id];
  const ada = { [live.idOf('ada')]: true };
  await dispatch(drafts.getDraft(SPORT, id, true));
  await dispatch(drafts.turnOnAutopick(id));
  await live.control('refuse', { operation: 'remove_user_from_autopick', message: 'Not now.' });
  const turningOff = dispatch(drafts.turnOffAutopick(id));
  expect(marks()).toEqual({});
  await turningOff;
  expect(marks()).toEqual(ada);
  expect((await dispatch(drafts.getAutopickers(SPORT, id))).type).toBe('draft/GET_AUTOPICKERS');
  expect(marks()).toEqual(ada);

  const [star] = await findBestPlayers();
  await live.control('lose', { operation: 'draft_pick_player' });
  expect((await dispatch(drafts.draftPlayer(SPORT, id, 1, star))).isLost).toBe(true);
  expect(held(id).draftPicks?.[0]?.player_id).toBe(star);
});

it('keeps a queue, which the computer picks from, and the push settings', async () => {
  const id = await openMock();
  await live.followOwnTopic();
  const heard = jest.fn();
  const subscription = messageStream.filter(({ type }) => type === 'draft_queue').subscribe(heard);
  const playerIds = (await findBestPlayers()).slice(20, 22);
  await dispatch(drafts.updateDraftQueue(id, playerIds));
  await waitFor(() => expect(heard.mock.calls).toMatchObject([[{ draftId: id, playerIds }]]));
  subscription.dispose();
  expect((await dispatch(drafts.getDraftQueue(id))).draftQueue).toEqual(playerIds);
  expect((await dispatch(drafts.draftCpuPick(SPORT, id, 1))).pick?.player_id).toBe(playerIds[0]);

  await dispatch(drafts.getUserDraftSettings(id));
  expect(held(id).user_settings?.allow_pn).toBe(true);
  await dispatch(drafts.updateUserDraftSettings(id, false, true));
  expect(held(id).user_settings).toMatchObject({ allow_pn: false, mention_pn: true });
});

it('reads a season’s lines once, and nothing without all that it needs', async () => {
  const { league_id: leagueId } = findLeague('Back Porch Bowl');
  const read = (orderBy: string) =>
    dispatch(drafts.getSeasonStats('proj', SPORT, 'regular', '2026', orderBy, ['QB'], leagueId));
  const { stats = [] } = await read('adp_std');
  expect((await read('adp_std')).stats).toBe(stats);
  expect(getState().league.playersInLeague[leagueId][0]).toBe(stats[0].player_id);
  expect((await read('')).errors).toEqual(['Invalid parameters']);

  const week = { sport: SPORT, seasonType: 'regular', season: '2026', week: 3, positions: ['QB'] };
  const answers = await Promise.all([
    dispatch(drafts.getWeeklyStats({ ...week, category: 'stat', orderBy: 'pts_std' })),
    dispatch(
      drafts.getWeeklyStatsForPosition('stat', SPORT, 'regular', '2026', 3, 'pts_std', 'QB'),
    ),
    dispatch(drafts.getSeasonStatsTeams(SPORT, '2026')),
  ]);
  for (const answer of answers) expect(answer.stats?.length).toBeGreaterThan(0);
  const pool = drafts.getDailyDraftPlayerPoolTeams({ playerPoolKey: 'nfl_regular_2026_3' });
  expect((await dispatch(pool)).playerPool).toContain(answers[0].stats?.[0].team);
});

it('saves a draft’s form piece by piece, and the board follows its size', async () => {
  const id = await openMock();
  await dispatch(drafts.updateDraftSettings(id, SPORT, { teams: 3, rounds: 4 }));
  await dispatch(drafts.updateDraftMetadata(id, SPORT, { name: 'Trial', type: 'league_mock' }));
  await dispatch(drafts.updateDraftType(SPORT, id, 'auction'));
  await dispatch(drafts.updateDraftTime(SPORT, id, 2_000_000_000_000));
  await asBen(id, 'leave_draft');
  await waitFor(() => expect(held(id).usersInDraft).toHaveLength(1));
  await dispatch(drafts.getUserDrafts(SPORT, 'regular', '2026'));

  expect(held(id)).toMatchObject({
    type: 'auction',
    start_time: 2_000_000_000_000,
    settings: { budget: 200 },
  });
  expect(held(id).metadata).toEqual({ name: 'Trial', description: '' });
  expect(held(id).draftPicks).toHaveLength(12);
});

it('lets somebody who comes late to an auction see its offers, and pass for a while', async () => {
  const id = await openMock({ type: 'auction', teams: 3 });
  const [star] = await findBestPlayers();
  const third = [...live.world.people.keys()][2];
  const { userIds } = live.world.drafts.get(id)!;
  userIds.add(third);
  await dispatch(drafts.updateDraftStatus(id, SPORT, 'drafting'));
  await dispatch(drafts.draftSetNominator(SPORT, id, 2));
  await asBen(id, 'draft_nominate_player', `pick_no: 1 player_id: "${star}" slot: 2 amount: 5`);
  const { bids } = await dispatch(drafts.getPlayerBids(SPORT, id, 1));
  expect(bids).toMatchObject([{ slot: 2, amount: 5 }]);

  await dispatch(drafts.draftPassOffering(SPORT, id));
  expect((await dispatch(drafts.bidPlayer(SPORT, id, star, 6, 1))).errors).toEqual([
    'You have passed on this player.',
  ]);
  await dispatch(drafts.draftResumeOffering(SPORT, id));
  expect((await dispatch(drafts.bidPlayer(SPORT, id, star, 6, 1))).errors).toBeUndefined();
});

it('joins a mock draft by its link, leaves it, and joins again', async () => {
  const { data } = await live.askAs(
    'ben',
    `mutation { create_draft(sport: "nfl", type: "snake", season: "2026", season_type: "regular",
      k_settings: ["teams", "rounds"], v_settings: [4, 2]) { draft_id } }`,
  );
  const id = data.create_draft.draft_id;
  const link = await live.askAs(
    'ben',
    `mutation { create_invite_link(type: "mockdraft_invite", type_id: "${id}") { code type metadata } }`,
  );
  const { code, ...card } = link.data.create_invite_link;
  expect(card).toMatchObject({
    type: 'draft_invite',
    metadata: { draft_id: id, teams: 4, creator_display_name: 'ben' },
  });
  await live.askAs('ada', `mutation { use_code(code: "${code}") { code } }`);
  await dispatch(drafts.getDraft(SPORT, id, true));
  const mayLeave = () => drafts.getCanLeaveDraft(getState(), id, false);
  expect(mayLeave()).toBe(true);
  await dispatch(drafts.leaveDraft(id, SPORT, live.idOf('ada')));
  expect(mayLeave()).toBe(false);
  await dispatch(drafts.joinDraft(id, SPORT));
  expect(mayLeave()).toBe(true);
  expect(drafts.getSortedMockDrafts(getState(), true)).toMatchObject([{ draft_id: id }]);
});
