/*
 * Checks which of a player's games the basketball views show, open on and let the user pick, and
 * how pick shares and game states read. Most cases start as a short string of words that `weekOf`
 * turns into a week, with its Lock-In scan done on the same games. The views' functions get that
 * week, and their answers are compared with it by position or by identity. The last tests need no
 * week and pass plain records instead.
 */
import type { Score } from '@/core/services';
import { getTodayIndex } from '../games/basketball_week';
import { findCountedGame } from './counted_game';
import { canPickGame, getPickShares, scanForLockIn } from './game_choice';
import { describeGameStatus } from './game_status';
import { findMatchupGames, findOpeningGame, findRosterGame, isWeekOver } from './shown_game';

const KINDS: Record<string, { status: string; hasPlayed: boolean }> = {
  played: { status: 'complete', hasPlayed: true },
  satOut: { status: 'complete', hasPlayed: false },
  live: { status: 'in_game', hasPlayed: true },
  postponed: { status: 'postponed', hasPlayed: false },
  canceled: { status: 'canceled', hasPlayed: false },
  ahead: { status: 'pre_game', hasPlayed: false },
};

/** Games on Monday, Wednesday and so on; a star marks the chosen one. */
function weekOf(kinds: string, how = '') {
  // Word 0 is Monday, 4 March 2024, and each further word is two days later, so the first three
  // ids end in 04, 06 and 08. The start times are 0, 1 and 2 ms after the epoch, so by the clock
  // even a game that is "ahead" began long ago; a test that needs a recent start has to set it.
  const words = kinds.split(' ');
  const games = words.map((word, index) => ({
    gameId: `2024030${4 + 2 * index}`,
    startTime: index,
    ...KINDS[word.replace('*', '')],
  }));
  // Without a star `findIndex` gives -1, and `games[-1]` is undefined: nothing is picked.
  return {
    games,
    picked: games[words.findIndex((word) => word.includes('*'))],
    isLockIn: how.includes('lock'),
    isOver: how.includes('over'),
    lockIn: scanForLockIn(games),
  };
}

const NONE = -1;

// With "played ahead" in Lock-In the roster shows game 0 as what may be locked, while a matchup
// marks nothing as counting until it is. A sat-out choice stands in Lock-In, but gives way to the
// played game otherwise.
test.each([
  // games, league, the roster's game, the own and the opponent's in a matchup
  ['played ahead* ahead', '', 1, 1, 1],
  ['played ahead ahead', '', NONE, NONE, 2],
  ['played postponed* ahead', '', NONE, NONE, 2],
  ['played played live', '', 2, 2, 2],
  ['played satOut* satOut', '', 0, 0, 0],
  ['satOut satOut', 'over', 1, 1, 1],
  ['played ahead', 'lock', 0, NONE, NONE],
  ['played live ahead', 'lock', NONE, NONE, NONE],
  ['satOut* played ahead', 'lock', 0, 0, 0],
  ['played satOut', 'lock over', 1, 1, 1],
])('of %s (%s) the views show %d, %d and %d', (kinds, how, ...expected) => {
  const week = weekOf(kinds, how);
  const inMatchup = (isMyRoster: boolean) =>
    findMatchupGames(week, { isStarter: true, isMyRoster }).counting;
  const shown = [findRosterGame(week).game, inMatchup(true), inMatchup(false)];
  // `indexOf` finds a game by identity and gives -1, the value of `NONE`, where a view shows no
  // game.
  expect(shown.map((game) => week.games.indexOf(game!))).toEqual(expected);
});

test('once his games are over, his rows show the game that the totals count', () => {
  const ends = ['played', 'satOut', 'postponed'];
  // Nine pairs, each with no choice, the first or the last game chosen, make 27 weeks; with and
  // without Lock-In that is 54.
  const weeks = ends.flatMap((first) =>
    ends.flatMap((last) => [`${first} ${last}`, `${first}* ${last}`, `${first} ${last}*`]),
  );
  for (const week of weeks.flatMap((kinds) => [
    weekOf(kinds, 'over'),
    weekOf(kinds, 'lock over'),
  ])) {
    const { counting } = findMatchupGames(week, { isStarter: true, isMyRoster: true });
    expect([findRosterGame(week).game, counting]).toEqual(Array(2).fill(findCountedGame(week)));
  }
});

// The chosen game can be picked again while it is ahead. Once it is live the later games are
// closed too, but a chosen game that he sat out leaves them open.
test.each([
  ['played ahead* ahead', [false, true, true]],
  ['live* ahead ahead', [false, false, false]],
  ['satOut* postponed canceled ahead', [false, false, false, true]],
])('of %s can be picked: %j', (kinds, open) => {
  const { games, picked } = weekOf(kinds);
  expect(games.map((game) => canPickGame(game, picked))).toEqual(open);
});

test('on the bench no game that has begun can be locked, and a matchup opens on the next game', () => {
  const week = weekOf('played played ahead', 'lock');
  const { candidate, ineligibleIds } = findMatchupGames(week, {
    isStarter: false,
    isMyRoster: true,
  });
  // A bench seat never gets a candidate, and its ineligible games are those that have started,
  // whatever the Lock-In scan says.
  expect([candidate, ineligibleIds]).toEqual([undefined, ['20240304', '20240306']]);
  // The games lie on days 0, 2 and 4. Day 3 leads on to the one on day 4, and on day 6 none is
  // left, so the last one is taken.
  expect([0, 3, 6].map((today) => findOpeningGame(week, undefined, today))).toEqual(
    [0, 2, 2].map((index) => week.games[index]),
  );
});

test.each([
  ['a Thursday in it', '2024-03-07T12:00', 3, 2],
  ['the Monday after, east of the league', '2024-03-11T00:30', 7, 2],
  ['the Sunday before, west of it', '2024-03-03T21:30', -1, 0],
])('on %s, a week opens on the right game', (_when, time, place, opening) => {
  const week = weekOf('ahead ahead ahead', 'lock');
  // The times bear no zone and are read as local. Today is counted from the Monday of the game's
  // week and may fall outside 0 to 6: -1 opens on the first game, 7 on the last.
  const today = getTodayIndex(week.games[1].gameId, new Date(time).getTime());
  expect([today, findOpeningGame(week, undefined, today)]).toEqual([place, week.games[opening]]);
});

test.each(['live', 'ahead'])(
  'a week opens on a game that is %s, though its day is over here',
  (kind) => {
    const week = weekOf(`played ${kind} ahead`);
    // Wednesday has index 2 and today is 3, so the day alone would pass this game over for
    // Friday's. Only a start time close to now makes it count as yet to end.
    week.games[1].startTime = Date.now();
    expect(findOpeningGame(week, undefined, 3)).toBe(week.games[1]);
  },
);

test('a pre-season ends a week on the roster, but not in a matchup', () => {
  const calendar = { season: '2026', season_type: 'pre', week: 3 };
  const first = { season: '2026', week: 1 };
  expect([isWeekOver(calendar, first), isWeekOver(calendar, first, true)]).toEqual([true, false]);
});

test('shares count only games that somebody has picked', () => {
  expect(getPickShares({ a: 3, b: 1, c: -4 })).toEqual({ a: 75, b: 25 });
  expect(getPickShares({ a: 0 })).toBeUndefined();
});

// A running game reads away points first for both teams, a final one the team's own first. Period
// 6 is the second overtime; period 9 gets no label, but the space before the clock stays.
test.each([
  ['pre_game', '', 'BOS', 'SAT 7:30PM vs NYK', 'Yet to play'],
  ['in_game', '3', 'BOS', 'Q3 5:32 / 88-90 vs NYK', 'Q3 5:32'],
  ['in_game', '6', 'NYK', '2OT 5:32 / 88-90 @BOS', '2OT 5:32'],
  ['in_game', '9', 'NYK', ' 5:32 / 88-90 @BOS', ' 5:32'],
  ['complete', '4', 'BOS', 'Final W 90-88 vs NYK', 'W 90-88 '],
  ['complete', '4', 'NYK', 'Final L 88-90 @BOS', 'L 88-90 '],
  ['postponed', '', 'BOS', 'Postponed', 'Postponed'],
])('a game %s in period "%s" reads for %s: %s', (status, quarter, team, ...texts) => {
  const metadata = {
    quarter,
    clock: '5:32',
    home_team: { team: 'BOS', points: 90 },
    away_team: { team: 'NYK', points: 88 },
  };
  // Months count from 0, so this is Saturday, 9 March, at 7:30 PM local time, and the expected
  // text holds in any time zone.
  const start_time = new Date(2024, 2, 9, 19, 30).getTime();
  const game = { status, metadata, start_time } as Partial<Score> as Score;
  const read = (isMinimal: boolean) =>
    describeGameStatus(game, team, isMinimal)
      .map(([text]) => text)
      .join('');
  expect([read(false), read(true)]).toEqual(texts);
});
