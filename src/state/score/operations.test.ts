/*
 * Runs the score operations through the app's store against a live session of the sandbox, and
 * checks both their answers and what the selectors then read. The cases share one store, so what
 * one has loaded is still there for the next. Live updates arrive with a delay, which is why some
 * results are waited for.
 */
import { findSport, presentSeason } from '@sandbox/sport/sports';
import { waitFor } from '@testing-library/react-native';
import { messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { liveSession } from '@/test/live_session';
import * as score from '.';

const { dispatch, getState } = appStore;
const session = liveSession();

/**
 * The operations take the part of the season before the year; the selectors below take the year
 * first.
 */
const SEASON = ['regular', '2026'] as const;

/**
 * The session's world is asked for a game in progress, so the week and date need not be fixed
 * here.
 */
const findRunning = (sport: string) =>
  presentSeason(session.world, findSport(sport)!).games.find(({ status }) => status === 'in_game')!;

it.each(['nfl', 'nba'])('loads the games, plays and table of %s', async (sport) => {
  const { week, date, fixture } = findRunning(sport);
  const answers = [
    await dispatch(score.scoresByWeek(sport, ...SEASON, week)),
    await dispatch(score.getScoresByDate(sport, ...SEASON, date)),
    await dispatch(score.getScoresByDateRest({ sport, date })),
    await dispatch(score.getAllScores(sport, ...SEASON, week)),
    await dispatch(score.getAllScores(sport, ...SEASON)),
  ];
  // Whether asked by week, by day or by season, each answer must contain the running game.
  for (const answer of answers) {
    expect(answer?.scores).toContainEqual(expect.objectContaining({ game_id: fixture.gameId }));
  }
  const round = [getState(), sport, '2026', 'regular'] as const;
  expect(score.getHasActiveGamesForSport(...round, week)).toBe(true);
  expect(score.getHasActiveGamesForSport(...round, week - 1)).toBe(false);
  expect(score.getHasStartedGamesForRound(...round, week + 1)).toBe(false);
  expect(dispatch(score.getLocalScoreIdsData(sport, `2026_regular_${week}`)).scoreIds).toContain(
    fixture.gameId,
  );

  // A limit of 3 is compared with no limit, which loads every play. The first three of the full
  // list must match, so the latest plays come first.
  const latest = await dispatch(score.getAllGamePlays(sport, ...SEASON, fixture.gameId, 3));
  const all = await dispatch(score.getAllGamePlays(sport, ...SEASON, fixture.gameId));
  expect(latest).toMatchObject({ week, plays: all.plays?.slice(0, 3) });
  // A basketball week that has only just begun may hold fewer plays than are asked for.
  const ofLastWeek = await dispatch(score.getPlaysForWeek(sport, ...SEASON, week - 1));
  // No limit is passed, so the default of 40 applies.
  expect(ofLastWeek.plays).toHaveLength(40);

  await dispatch(score.getTeamStandings(sport, '2026'));
  await dispatch(score.getTeamStandings(sport, '2025'));
  const wins = (...seasons: string[]) =>
    score.getSortedAndCombinedTeamStandings(getState(), sport, seasons).map(({ w }) => w);
  // `wins` builds a new list on each call, so sorting the second one in place leaves the first
  // untouched.
  expect(wins('2026', '2025')).toEqual(wins('2026', '2025').sort((a, b) => b - a));
  // The best total of two seasons must beat the best of one, which shows that a team's wins are
  // added up.
  expect(wins('2026', '2025')[0]).toBeGreaterThan(wins('2025')[0]);
});

it('asks for a day again only when forced, and then hears that nothing has changed', async () => {
  const day = { sport: 'nba', date: findRunning('nba').date };
  // Makes sure that the day is loaded, whatever ran before, so that the second call has nothing to
  // ask.
  await dispatch(score.getScoresByDateRest(day));
  expect(await dispatch(score.getScoresByDateRest(day))).toBeUndefined();
  const forced = await dispatch(score.getScoresByDateRest({ ...day, forceRefresh: true }));
  expect(forced).toMatchObject({ etagsMatch: true });
});

it('lists each player of a football game once, and follows his line live', async () => {
  const { week, fixture } = findRunning('nfl');
  const { gameId, home } = fixture;
  await dispatch(score.scoresByWeek('nfl', ...SEASON, week));
  await dispatch(score.getGameStatsRest('nfl', ...SEASON, 'projections', gameId));
  const { stats } = await dispatch(
    score.getGameStats('nfl', ...SEASON, 'stat', gameId, 'ppr', ['QB']),
  );
  // `fileByKey` puts the same line object under two keys. The set counts each object once, so
  // there are twice as many keys as lines.
  expect(getState().score.gameStatMap[gameId]).toHaveLength(
    2 * new Set(Object.values(stats!)).size,
  );

  const bench = () =>
    score.getStartersForGameId(getState(), undefined, gameId).startersByTeam[home].bench;
  expect(new Set(bench().map(({ player_id }) => player_id)).size).toBe(bench().length);
  // With the state unchanged the selector must return the same list, not an equal copy.
  expect(bench()).toBe(bench());
  const [{ stat, player }] = bench();
  expect(player.position).toBe('QB');

  // The line keeps its player but now has 100 passing touchdowns and nothing else. At 4 points
  // each that makes the 400 awaited below.
  const line = { ...stat!, game_id: gameId, stats: { pass_td: 100 } };
  dispatch(score.onStatUpdatedReceived(line, 'nfl', '2026', week, 'regular'));
  await waitFor(() => expect(bench()[0].statValue).toBe(400));
});

it('tells of football plays at once, and the store of a window’s plays together', async () => {
  const { plays = [] } = await dispatch(score.getPlaysForWeek('nfl', ...SEASON, 9, 3));
  const heard = jest.fn();
  const subscription = messageStream.filter(({ action }) => action === 'new_play').subscribe(heard);
  // Stands in for `dispatch`, so the plays are counted here and do not reach the store.
  const told = jest.fn();
  for (const play of plays)
    score.onNewPlayReceived(play, 'nfl', '2026', 9, 'regular')(told, getState);
  // Ending the subscription before counting proves that all three messages came during the loop,
  // not later.
  subscription.dispose();
  expect(heard).toHaveBeenCalledTimes(3);
  // Three plays lead to a single dispatch, which carries them together, each with the week it was
  // received for.
  await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
  expect(told.mock.calls[0][0].plays).toMatchObject(
    plays.map(({ play_id }) => ({ play: { play_id, seasonParams: { week: 9 } } })),
  );
});
