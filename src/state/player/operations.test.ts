/*
 * Runs the player operations against a demo session and the app's store, and checks the answers,
 * the player slice and the paths that were asked for. The session, the two players found at the
 * start and the store are shared and not reset between tests, so a later test also sees what
 * earlier ones have loaded. The notes of requests are emptied before each test and at each look.
 */
import { waitFor } from '@testing-library/react-native';
import { messageStream } from '@/core/message_bus';
import { LocalCache } from '@/core/storage';
import { appStore } from '@/core/store';
import { getSeasonStatsTeams } from '@/state/draft';
import { type DemoSandbox, startDemoSession } from '@/test/demo_session';
import * as players from '.';

let demo: DemoSandbox;
let passer: players.Player;
let guard: players.Player;
let sent: jest.SpyInstance;

const { dispatch } = appStore;
/**
 * Read anew at each call, since a slice kept in a variable doesn't follow later changes. Tests
 * that do keep a part of it use it to compare identity.
 */
const getSlice = () => appStore.getState().player;
const SEASON = '2026';

/** The paths that were asked for since the last look. */
function takePaths() {
  // Cuts off the address of the sandbox's API, so that what remains starts with a path such as
  // `/players/nfl`.
  const paths = sent.mock.calls.map(([url]) => String(url).replace(demo.sandbox.urls.api, ''));
  sent.mockClear();
  // Calls that steer the sandbox are the test's own and don't count.
  return paths.filter((path) => !path.startsWith('/control'));
}

beforeAll(async () => {
  demo = await startDemoSession();
  // Has no implementation of its own, so requests still go through and are only noted.
  sent = jest.spyOn(globalThis, 'fetch');
  // Takes the first player at the position who has a team and no injury. The team is needed later
  // for the depth chart, the schedule and the team's statistics.
  const findStarter = async (sport: string, position: string) =>
    (await dispatch(players.getActivePlayers(sport))).players!.find(
      (player) => player.position === position && player.team && !player.injury_status,
    )!;
  passer = await findStarter('nfl', 'QB');
  guard = await findStarter('nba', 'PG');
});
beforeEach(takePaths);
afterAll(() => demo.stop());

it('keeps the player database on the device, and downloads it only when it has changed', async () => {
  // One invented player, as if left from an earlier run, shows whether the state was filled from
  // the device or from the server.
  await LocalCache.set('playerInfoBySport_nba', { old: { player_id: 'old' } });
  await demo.control('refuse', { operation: '/players/nba' });
  // The load reports the refusal, and the copy on the device still reaches the state.
  expect((await dispatch(players.loadPlayerDatabase('nba'))).errors).toBeDefined();
  expect(Object.keys(getSlice().playerInfoMap.nba)).toEqual(['old']);

  await dispatch(players.loadPlayerDatabase('nba'));
  const { nba } = getSlice().playerInfoMap;
  expect(nba[guard.player_id]).toMatchObject({ last_name: guard.last_name });
  // The download has replaced the old copy on the device as well. `get` gives text, though `set`
  // took an object, so it is parsed first.
  expect(JSON.parse((await LocalCache.get('playerInfoBySport_nba'))!)).toEqual(nba);

  await dispatch(players.loadPlayerDatabase('nba'));
  // The same object, not just an equal one: a database that hasn't changed must not look new to
  // those who compare by identity.
  expect(getSlice().playerInfoMap.nba).toBe(nba);

  takePaths();
  // Basketball is in the state already and is answered with the very map held there. Football
  // isn't, so it accounts for the only path.
  expect(await dispatch(players.getAllPlayers('nba'))).toBe(nba);
  expect(await dispatch(players.getAllPlayers('nfl'))).toHaveProperty(passer.player_id);
  expect(takePaths()).toEqual(['/players/nfl?exclude_injury=true']);
});

it("fills a player's card", async () => {
  const { player_id: id, team } = passer;
  // All are under way at once and may finish in any order, so none may overwrite what another has
  // filed.
  const outcomes = await Promise.all([
    dispatch(players.getPlayer('nfl', id)),
    dispatch(players.getPlayerStats(id, 'nfl', SEASON, 'stat', 'regular')),
    dispatch(players.getPlayerStats(id, 'nfl', SEASON, 'proj', 'regular')),
    dispatch(players.getPlayerAverageStats(id, 'nfl', SEASON)),
    dispatch(players.getSeasonStatsForPlayer('nfl', id, '2025')),
    dispatch(players.getRecentPlayerStats(id, 'nfl', SEASON, ['regular', 'post'], 3)),
    dispatch(players.getPlayerNews('nfl', id, 2)),
    dispatch(players.getPlayerNewsUpdated('nfl', 36)),
    dispatch(players.getPlayerOutlook('nfl', id, SEASON)),
    dispatch(players.getPlayerHighlights('nfl', id)),
    dispatch(players.getDepthChart(team!)),
  ]);
  // Comparing the failed outcomes themselves, not their number, makes a failing test show what
  // went wrong.
  expect(outcomes.filter((outcome) => outcome?.errors)).toEqual([]);

  const line = { player_id: id, stats: expect.objectContaining({ pass_yd: expect.any(Number) }) };
  const key = `${id}_${SEASON}`;
  // Below the key of player and season come the weeks, here 1 for statistics and 17 for
  // projections. `subMap` leads from the player to the whole list of his position.
  expect(getSlice()).toMatchObject({
    playersMap: { [id]: { sport: 'nfl' } },
    playerStats: { [key]: { 1: { ...line, category: 'stat' } } },
    playerProjections: { [key]: { 17: { ...line, category: 'proj' } } },
    playerAvgStats: { [key]: line },
    recentPlayerStatsMap: { nfl: { [id]: { [SEASON]: [line, line, line] } } },
    playerNews: { nfl: { [id]: [{ player_id: id }, { player_id: id }] } },
    playerHighlights: { nfl: { [id]: { metadata: { line1: expect.any(String) } } } },
    depthCharts: { nfl: { subMap: { [id]: getSlice().depthCharts.nfl[team!].QB } } },
  });
  expect(Object.keys(getSlice().playerNewsUpdated.nfl).length).toBeGreaterThan(10);
  const { playerOutlook } = dispatch(players.getLocalPlayerOutlookData('nfl', id));
  expect(playerOutlook?.metadata?.description).toContain(passer.last_name);
  expect(players.getRecentDailyDraftStats(appStore.getState(), id, SEASON, 3, 5).weeks).toEqual([
    1, 2, 3,
  ]);

  // Kept to show that a refused request leaves the map untouched, down to its identity.
  const { playerStats } = getSlice();
  await demo.control('refuse', { operation: `/stats/nfl/player/${id}` });
  const refused = await dispatch(players.getPlayerStats(id, 'nfl', SEASON, 'stat', 'regular'));
  expect(refused.type).toBe('player/GET_PLAYER_STATS_ERROR');
  expect(getSlice().playerStats).toBe(playerStats);
});

it('answers for several players at once, whatever their ids look like', async () => {
  const id = passer.player_id;
  // The quote, bracket and brace in the first id would cut a query short if ids were pasted into
  // its text as they are.
  const ids = ['no-one") { x', id];
  // The answer follows the order of the ids, with undefined in the place of whoever isn't found.
  expect((await dispatch(players.getPlayers('nfl', ids))).players).toMatchObject([
    undefined,
    { player_id: id },
  ]);
  const week = await dispatch(
    players.getWeeklyStatsForPlayers(ids, 'nfl', SEASON, 'stat', 'regular', 2, ['week']),
  );
  expect(week.stats).toEqual({ [ids[0]]: {}, [id]: { week: 2 } });
  const { newsByPlayerId } = await dispatch(players.getPlayerNewsByIds('nfl', ids));
  expect(newsByPlayerId?.[id]).toHaveLength(1);
  const found = await dispatch(players.queryPlayers(passer.last_name!, 'nfl', ['player_id']));
  // Others may have the same last name, so the list only has to contain him.
  expect(found.players).toContainEqual({ player_id: id });
});

it("files a position's week under each line's game in basketball", async () => {
  const { stats = {} } = await dispatch(
    players.getWeeklyStatsForPositions('stat', 'nba', 'regular', SEASON, 2, 'pts_std', ['PG']),
  );
  const [[key, line]] = Object.entries(stats);
  // The key names the game and no week: a basketball player can have several games in a week, and
  // their lines would otherwise share one key.
  expect(key).toBe(`player__${line.player_id}__nba__regular__${SEASON}__${line.game_id}__stat`);
  expect(getSlice().scoreAndProjectionMap[key]).toBe(line);
  expect(getSlice().scoreAndProjectionPlayersMap[key].player_id).toBe(line.player_id);
});

it('ranks defences, and never takes statistics for projections', async () => {
  const { stats = [] } = await dispatch(players.getDefensePointsAgainstStats('nba', SEASON));
  const byGame = ({ stats }: players.PlayerStatLine) => stats.fan_pts_allow_pg / stats.gp;
  // Sorts a copy in ascending order, so the team that allows guards the fewest points per game
  // comes first and must hold rank 1.
  const [strongest] = [...stats].sort((first, second) => byGame(first) - byGame(second));
  expect(getSlice().defenseRankMap.nba[SEASON][strongest.team!]).toMatchObject({
    PG: 1,
    overall: expect.any(Number),
    pace: expect.any(Number),
  });

  // The same request as at the top of the test, so it adds no path. With `true` the operation asks
  // for projections, which have a path of their own, and that makes two in all.
  await dispatch(players.getDefensePointsAgainstStats('nba', SEASON));
  await dispatch(players.getDefensePointsAgainstStats('nba', SEASON, true));
  expect(takePaths().map((path) => path.split('/')[1])).toEqual(['stats', 'projections']);
});

it("tells a team's season and its single games", async () => {
  const team = guard.team!;
  await dispatch(players.getScheduleBySeason(SEASON, 'nba'));
  // Index 0 is week 1. A week holds one game or a list of them, and wrapping before flattening
  // gives a list either way: a game becomes [game], and [a, b] stays [a, b].
  const [game] = [getSlice().scheduleByTeam.nba[SEASON].regular[team][0]].flat();
  const { stats } = await dispatch(
    players.getTeamStatsByGame(team, game!.game_id, 'nba', SEASON, 'stat', 'regular'),
  );
  expect(stats).toMatchObject({ game_id: game!.game_id, stats: { gp: 1 } });
  await dispatch(players.getSeasonStatsForTeam('nba', team, SEASON));
  const season = getSlice().teamSeasonStats.nba[SEASON][team].stats;
  // Shows that the points and the games cover the same span: 110 points from one game, divided by
  // 10 games, would give only 11.
  expect(season.pts_allowed / season.gp).toBeGreaterThan(70);

  await dispatch(players.getMatchupPicks('nba', SEASON, 'regular', 1));
  expect(getSlice().playerMatchupPicks.nba[`${SEASON}_1`][guard.player_id]).toHaveProperty(
    game!.game_id,
  );
});

// `idp` and `dynasty` name no scoring and go out as ppr with their flag set, while
// `dynasty_half_ppr` is split into its scoring and the flag.
it.each([
  ['std', 'std?idp=false&is_dynasty=false'],
  ['idp', 'ppr?idp=true&is_dynasty=false'],
  ['dynasty', 'ppr?idp=false&is_dynasty=true'],
  ['dynasty_half_ppr', 'half_ppr?idp=false&is_dynasty=true'],
])('asks for the auction values of %s once in two minutes', async (scoringType, end) => {
  const load = () => dispatch(players.getAllAuctionValues('nfl', 'regular', SEASON, scoringType));
  await load();
  // Starts only after the first has finished, so a single path means that the answer was
  // remembered, not that two running requests were joined.
  await load();
  expect(takePaths()).toEqual([`/players/nfl/values/regular/${SEASON}/${end}`]);
  const values = getSlice().playerAuctionValues.nfl.regular[SEASON][scoringType];
  // The maximum of no values is -Infinity, so an empty answer fails here too.
  expect(Math.max(...Object.values(values))).toBeGreaterThan(50);
});

it('lets the rows of a list share their requests', async () => {
  const heard = jest.fn();
  const subscription = messageStream
    .filter(({ type }) => type === 'stats_and_projections_data')
    .subscribe(({ sport, data }) => heard(sport, data.length));
  // Two equal rows of football and one of basketball, so there is something to share within a
  // sport and something to keep apart between sports.
  for (const [sport, week] of [
    ['nfl', 9],
    ['nfl', 9],
    ['nba', 7],
  ] as const) {
    // Neither call is awaited, as rows that open together don't wait for each other. Awaiting
    // would pull apart the requests that are meant to be joined.
    dispatch(players.getPlayerScoreAndProjection('1', 'p', sport, SEASON, 'regular', week));
    dispatch(players.getPlayersOwnershipBatch(sport, SEASON, 'regular', week));
  }
  // With no promises to wait for, the state tells when both answers are in: one ownership key for
  // each sport.
  await waitFor(() => expect(Object.keys(getSlice().ownership)).toHaveLength(2));
  subscription.dispose();

  // Three rows with two calls each make six dispatches, yet only two paths.
  expect(takePaths()).toHaveLength(2);
  expect(heard.mock.calls).toEqual([
    ['nfl', 2],
    ['nba', 1],
  ]);
  const { owned, started } = getSlice().ownership.nfl[`${SEASON}__regular__9__0`][passer.player_id];
  expect(owned).toBeGreaterThanOrEqual(started);
});

it('brings the lists of a position, for a week and for the season', async () => {
  const lists = await Promise.all([
    dispatch(players.getWeeklyStatsByPosition('nfl', SEASON, 2, 'regular', 'TE')),
    dispatch(players.getWeeklyProjectionsByPosition('nfl', SEASON, 2, 'regular', 'TE')),
    dispatch(players.getSeasonStatsByPosition('nfl', SEASON, 'regular', 'TE')),
    dispatch(players.getSeasonStatsByPositions('nfl', SEASON, 'regular', ['TE'], 'rec')),
    dispatch(players.getSeasonProjectionsByPosition('nfl', SEASON, 'regular', 'TE')),
    dispatch(players.getSeasonProjectionsByPositions('nfl', SEASON, 'regular', ['TE'], 'rec')),
    dispatch(players.getSeasonStatsByPosition('lcs', '2026-spring', 'regular', 'MID')),
  ]);
  // Reduces each list to its distinct combinations of category, position and week. A player of
  // another position would add a second text, and an empty list would leave its text out.
  const kinds = lists.map(({ data = [] }) => [
    ...new Set(data.map(({ category, player, week }) => [category, player?.position, week].join())),
  ]);
  // A missing week joins as empty text, so ['stat', 'TE', undefined] becomes "stat,TE," and the
  // lists of a season end in a comma.
  expect(kinds.flat().join(' ')).toBe(
    'stat,TE,2 proj,TE,2 stat,TE, stat,TE, proj,TE, proj,TE, stat,MID,',
  );

  const { stats } = await dispatch(
    players.getPlayerStatsForSeasonGroupedByWeek(guard.player_id, 'nba', SEASON, 'proj', 'regular'),
  );
  // In basketball a week holds a list of lines, one game each, so the projection is looked for
  // inside it.
  expect(stats?.[1]).toContainEqual(expect.objectContaining({ category: 'proj' }));
});

it('ranks first the team that scores the most, and the one that allows the fewest', async () => {
  const { stats: lines = [] } = await dispatch(getSeasonStatsTeams('nfl', SEASON));
  // Finds the team with the lowest figure per game and returns the rank that the state holds for
  // it.
  const rankOfLowest = (key: string) => {
    const perGame = ({ stats }: players.PlayerStatLine) => stats[key] / stats.gp;
    const [{ team }] = [...lines].sort((first, second) => perGame(first) - perGame(second));
    return getSlice().teamRankings.nfl[SEASON][team!][key];
  };
  // A rank is 1 plus the number of teams that do better. Of 32 teams, the one that scores least
  // has 31 ahead of it and is 32nd, while the lowest figure for points allowed has none ahead.
  expect([rankOfLowest('pts_allowed'), rankOfLowest('pts')]).toEqual([1, lines.length]);
});

it('redraws nobody for a schedule that it holds already', async () => {
  // Loads the schedule itself, though an earlier test has done so, so that the comparison also
  // holds when this test runs alone.
  await dispatch(players.getScheduleBySeason(SEASON, 'nba'));
  const { scheduleByTeam } = getSlice();
  await dispatch(players.getScheduleBySeason(SEASON, 'nba'));
  // `keepEqual` finds the new schedule equal to the held one, and the whole map has to stay the
  // same object for rows that compare by identity.
  expect(getSlice().scheduleByTeam).toBe(scheduleByTeam);
});
