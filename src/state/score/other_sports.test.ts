/*
 * Runs the score state together with the league, player, hero and lol state against the world of a
 * live session. The tests dispatch operations to the app's store, and some move the session's
 * clock or alter its world before they load again. What they expect is mostly read through
 * selectors, so they cover the path from an answer through the reducers to what a view would be
 * given.
 */
import { drawSchedule } from '@sandbox/leagues/weeks';
import { waitFor } from '@testing-library/react-native';
import { getBaseApiUrl } from '@/core/api';
import { getQaApiUrl } from '@/core/config';
import { mainSocket } from '@/core/realtime';
import { appStore } from '@/core/store';
import { findSides, listCollegeGames } from '@/rules/brackets';
import { getTeamsOfGame } from '@/rules/games';
import * as hero from '@/state/hero';
import * as league from '@/state/league';
import * as lol from '@/state/lol';
import { getDepthChart, getWeeklyStatsByPositions, loadPlayerDatabase } from '@/state/player';
import { endSession } from '@/state/session';
import { sportInfo } from '@/state/sport_info';
import { liveSession } from '@/test/live_session';
import * as score from '.';

const { dispatch, getState } = appStore;
const session = liveSession();

const SPLIT = '2026-spring';

/**
 * Creates a league, then loads its users and rosters, which needs the id that the first call
 * returns. If no league comes back, reading league_id throws here and not somewhere later in a
 * test.
 */
async function create(
  sport: string,
  season: string,
  seasonType: string,
  settingsMap: Record<string, number>,
) {
  const scoringSettingsMap = { kill: 3, assist: 2, pick_bonus: 1.5, ban_penalty: 0.5 };
  const { league: created } = await dispatch(
    league.createLeague({
      name: 'Test',
      sport,
      season,
      seasonType,
      rosterPositions: ['MID'],
      scoringSettingsMap,
      settingsMap,
    }),
  );
  await dispatch(league.getUsersAndRostersInLeague(created!.league_id));
  return created!.league_id;
}

const passDays = (days: number) => session.control('clock', { days });

it('fills a college bracket from picks and results; a weekly pool opens again for round 3', async () => {
  // The two pools differ in their type alone, 1 against 2, so a difference between their locks
  // must come from that setting.
  const classic = await create('cbb', '2026', 'post', { type: 1, num_teams: 100 });
  const weekly = await create('cbb', '2026', 'post', { type: 2, num_teams: 100 });
  // Called again after each move of the clock, so that the held games and calendar follow the
  // session's time.
  const load = () =>
    Promise.all([dispatch(score.scoresByWeek('cbb', 'post', '2026')), dispatch(sportInfo('cbb'))]);
  // One lock for each pool, the classic one first: [true, false] means that only the classic pool
  // is closed.
  const locks = () =>
    [classic, weekly].map((id) =>
      score.getHasTournamentStarted(getState(), id, 'cbb', '2026_post_1'),
    );
  const bracket = () => score.getBracketData(getState(), classic, 1, '2026');

  await load();
  await dispatch(score.getCbbTeamStandings('2026'));
  expect(Object.keys(getState().score.cbbTeamStandings[2026])).toHaveLength(68);
  expect(locks()).toEqual([false, false]);
  expect(score.getHasCollegeRoundBegun(getState(), '2026', 1)).toBe(false);
  // The default is worked out at each call, so without a second argument the sides come from the
  // bracket as it stands after the latest pick or load.
  const sidesOf = (gameId: string, { tournament, picks } = bracket()) => {
    const game = listCollegeGames().find((one) => one.gameId === gameId)!;
    return findSides(game, tournament, picks, 'real');
  };
  const { winner } = bracket().tournament.firstFour.EAST[16];
  // The EAST game for seed 16 has its winner already, and that team takes the second side in round
  // 1.
  expect(sidesOf('RD1_EAST_1')).toMatchObject([{ seed: 1 }, { team: winner, seed: 16 }]);
  // Round 2 has neither results nor picks yet, so both sides are empty.
  expect(sidesOf('RD2_EAST_1')).toEqual([{}, {}]);

  // A pick moves its team one round on: RD1_EAST_2 fills the second side of RD2_EAST_1, and
  // RD4_WEST_1 the second side of RD5_FINALFOUR_1. In the expectations below {} matches whatever
  // stands on the first side, so only the second is checked.
  await dispatch(league.saveTournamentPick(classic, 1, 1, 'RD1_EAST_2', 'X', 8, 'EAST'));
  await dispatch(league.saveTournamentPick(classic, 1, 4, 'RD4_WEST_1', 'Y', 2, 'WEST'));
  expect(sidesOf('RD2_EAST_1')).toMatchObject([{}, { team: 'X', seed: 8, bracket: 'EAST' }]);
  expect(sidesOf('RD5_FINALFOUR_1')).toMatchObject([{}, { team: 'Y', seed: 2, bracket: 'WEST' }]);
  expect(score.getOthersBracketData(getState(), classic, 1, '2026')).toEqual(bracket());

  await passDays(13);
  await load();
  expect(locks()).toEqual([true, false]);
  // Everybody's brackets stay open all the same.
  expect(score.getHasCollegeRoundBegun(getState(), '2026', 1)).toBe(true);
  await passDays(28);
  await load();
  const { eliminated, regionMap } = bracket().tournament;
  // Of the 68 teams in the standings all but the champion are out: the tournament has been played
  // to its end.
  expect(Object.keys(eliminated)).toHaveLength(67);
  // The map is read both ways, from a number to a region and from a region to its number.
  expect(regionMap).toMatchObject({ 4: 'west', WEST: 4 });
});

it('sends picks through the playoffs of League of Legends, and counts the games won live', async () => {
  const id = await create('lec', SPLIT, 'post', { type: 1, num_teams: 100 });
  await dispatch(score.getLolBracketScores('lec', SPLIT));
  const slots = getState().score.lolBracketGameMap.lec;
  // A function, since the teams of a match become known as results come in; it must read the state
  // anew each time.
  const teamsOf = (slot: number) => getState().score.lolBracketMatchTeamsMap.lec[slots[slot]];
  const { homeTeam, awayTeam } = teamsOf(1);
  await dispatch(league.saveTournamentPick(id, 1, 1, slots[1], homeTeam));
  const pending = () => score.getLolBracketUserPickForPendingGames(getState(), id, 1, 'lec');
  // The team picked in slot 1 moves on to slot 5. The one not picked takes the home side of slot
  // 4, whose away team is known beforehand.
  expect(pending()[slots[5]]).toEqual({ homeTeam });
  expect(pending()[slots[4]]).toEqual({ homeTeam: awayTeam, awayTeam: teamsOf(4).awayTeam });
  // A pick alone does not start the tournament; the same check gives true after the clock has
  // moved.
  expect(score.getHasTournamentStarted(getState(), id, 'lec', `${SPLIT}_post`)).toBe(false);

  const channel = mainSocket.openChannel('score:lec');
  channel.on('score_updated', (game: score.Game) => dispatch(score.onScoreUpdated('lec', game)));
  // The clock may move only after the join has been answered, or scores sent in those days could
  // pass before the channel listens.
  await new Promise((joined) => {
    channel.on('phx_reply', joined);
    channel.join();
  });
  session.leaveAtEnd(channel.leave);
  await passDays(3);
  // onScoreUpdated gathers scores for a second before it dispatches, so the state follows the
  // messages with a delay.
  await waitFor(() => expect(teamsOf(6).awayTeam).toBeDefined());
  await dispatch(score.getLolBracketScores('lec', SPLIT));
  // The home team of slot 5 came out of slot 1, where 2 won games must be counted for it, after
  // the live scores and another read of the bracket.
  expect(getState().score.lolBracketMatchScoreMap.lec[slots[1]][teamsOf(5).homeTeam!]).toBe(2);
  expect(score.getHasTournamentStarted(getState(), id, 'lec', `${SPLIT}_post`)).toBe(true);
});

it('scores a player’s series by the lines of whoever stood in for him', async () => {
  const week = 3;
  const leagueId = await create('lck', SPLIT, 'regular', {
    num_teams: 2,
    playoff_week_start: 9,
  });
  // This is the session's own league, not the store's copy. The week is set before the schedule is
  // drawn, and the league is fetched afterwards so that the store learns of the change.
  const state = session.world.leagues.get(leagueId)!;
  state.league.settings.leg = week;
  drawSchedule(session.world, state);
  await dispatch(league.getLeague(leagueId, true));
  // None of these reads waits for another's answer, so they run side by side; the selectors below
  // work on what they bring.
  await Promise.all([
    dispatch(league.getMatchupLegs(leagueId, week)),
    dispatch(score.getAllScores('lck', 'regular', SPLIT, week)),
    dispatch(getWeeklyStatsByPositions('lck', SPLIT, week, 'regular', ['MID'])),
    dispatch(getDepthChart('JAD', 'lck')),
    dispatch(loadPlayerDatabase('lck')),
    dispatch(hero.getHeroes('lck')),
  ]);
  const subPlayerIds = getState().player.depthCharts.lck.JAD.MID;
  const matches = score.getMatchesForTeam(getState(), 'JAD', SPLIT, week, 'lck');
  // A match of the team stands for a series: its game_id is the match_id that the single games
  // carry in their metadata.
  const game = score
    .getScoresForRound(getState(), { sport: 'lck', season: SPLIT, week })
    .find(({ metadata }) => metadata?.match_id === matches[0].game_id)!;
  const playing = {
    game_id: game.game_id,
    player_id: score.findPlayingId(game, subPlayerIds)!,
  };
  const { hero_id: pick, name } = score.getHeroAndPositionPlayedInGame(getState(), playing)!;
  expect(name).toBeTruthy();
  // The opponent must have the same role and belong to any team but JAD.
  expect(score.getOpponentHeroAndPositionPlayedInGame(getState(), playing)).toMatchObject({
    role: 'MID',
    team: expect.not.stringMatching('JAD'),
  });
  const champions = score.getChampionsPlayerMapFromScore(getState(), { sport: 'lck', week });
  expect(champions.weeklyPlayerChampionMap[playing.player_id][pick]).toBeGreaterThan(0);

  // The one on the roster is he who sat out the first game.
  const player = {
    player_id: subPlayerIds.find((id) => id !== playing.player_id)!,
    position: 'MID',
  };
  await dispatch(league.pickChampion(leagueId, week, week, 1, 'MID', pick));
  const readCard = () =>
    score.lolGetGamesDataFromMatches(getState(), {
      matches,
      player,
      leagueId,
      week,
      pick,
      subPlayerIds,
    });
  const card = readCard();
  // Asks for the very same object: readCard passes a new argument object each time, and the
  // selector must still return its earlier result while the state is unchanged.
  expect(readCard()).toBe(card);
  expect(matches).toHaveLength(2);
  expect(card).toMatchObject({
    substitute: { player_id: playing.player_id },
    matchHasStarted: true,
  });
  // The picked champion was played in this week, as checked above, so the adjusted total must come
  // out higher than the base.
  expect(card.totalAdjustedScore).toBeGreaterThan(card.totalBaseScore);
});

it('keeps the champions at sign-out, and forgets the account’s teams and summoners', async () => {
  await dispatch(hero.getHeroes('lcs'));
  await dispatch(hero.getDefaultPicksAndBans('lcs', 'regular', SPLIT, 4));
  const { data } = await dispatch(hero.getMostUsedHeroesByWeek('lcs', 'regular', SPLIT, 3));
  // The default for TOP in week 4 is the hero used most at TOP in week 3.
  expect(hero.getDefaultPickForPosition(getState(), 'lcs', 'regular', SPLIT, 4, 'TOP')).toBe(
    data!.TOP[0].hero_id,
  );
  expect((await dispatch(hero.getHeroes('nfl'))).errors).toEqual(['Heroes are not found']);

  await dispatch(lol.getRegionsForSummonerName('BEN'));
  await dispatch(lol.getRegionsForSummonerName('no/body'));
  await dispatch(lol.setFavoriteLolTeams('lcs', ['MOO', 'RED']));
  // The state is taken after this refused choice, so the check for MOO and RED below also shows
  // that the refusal left them in place.
  expect((await dispatch(lol.setFavoriteLolTeams('lcs', ['JAD']))).errors).toHaveLength(1);
  const held = getState().lol;
  await dispatch(lol.getFavoriteLolTeams('lcs'));
  // What the server returns must equal what was held after saving.
  expect(getState().lol).toEqual(held);
  expect(held).toMatchObject({
    favoriteLolTeams: { lcs: ['MOO', 'RED'] },
    regionsForSummonerName: { BEN: [{ name: 'ben' }, { name: 'ben' }], 'no/body': [] },
  });

  await endSession(dispatch);
  // Favorites and summoners go with the account, while the list of heroes stays for whoever signs
  // in next.
  expect(getState().lol).toEqual({ favoriteLolTeams: {}, regionsForSummonerName: {} });
  expect(getState().hero.sortedHeroes.lcs).toHaveLength(40);
});

it('reads the playoffs of another environment without telling it the session', async () => {
  // Kept before the spy takes its place, so that the mock can send the request on with only the
  // host exchanged.
  const { fetch: send } = globalThis;
  const sent = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementationOnce((url, request) =>
      send(String(url).replace(getQaApiUrl(), getBaseApiUrl()), request),
    );
  await dispatch(score.simulateGetLolBracketScoresFromQA('lec', SPLIT));
  // Taken before mockRestore, which also empties the record of calls.
  const [[url, request]] = sent.mock.calls;
  sent.mockRestore();

  expect(url).toBe(`${getQaApiUrl()}/scores/lec/post/${SPLIT}`);
  // These two headers and no others: none is left that could carry the session.
  expect(Object.keys(request?.headers ?? {})).toEqual(['Content-Type', 'Accept']);
  expect(getState().score.lolBracketGameMap.lec[8]).toBeDefined();
});

it('tells a basketball team’s opponents, and what is expected of a player against them', async () => {
  // On a Sunday night all of the week's games have begun.
  await session.startOnThursday();
  const { week } = getState().sportInfo.nba;
  const { scores } = await dispatch(score.scoresByWeek('nba', 'regular', '2026', week));
  // Needs a game that has not begun, hence the start on a Thursday.
  const game = scores!.find(({ status }) => status === 'pre_game')!;
  const [home, away] = getTeamsOfGame(game);
  expect(score.getNbaOpponentsForWeek(getState(), '2026', week, home)).toContain(away);

  const { stats } = await dispatch(
    score.getGameStatsRest('nba', 'regular', '2026', 'projections', game.game_id),
  );
  // Any player of the game will do, so the first line is taken.
  const [{ player_id: id }] = Object.values(stats!);
  const expected = score.getProjectionDataForGameId(
    getState(),
    '',
    id,
    '2026',
    'nba',
    game.game_id,
  );
  expect(expected.projection).toBeGreaterThan(0);
});
