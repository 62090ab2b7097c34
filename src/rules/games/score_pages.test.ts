/*
 * Checks the choices behind the score pages: the order of the sports, the days and weeks on offer,
 * and the top games of a day. The first tests work on plain calendars and dates, and the last on a
 * made-up day of games. Where the result hangs on the present moment, the test passes the time in
 * or fixes the clock.
 */
import type { Score } from '@/core/services';
import { findNightBefore, listDaysAround } from './game_days';
import { getSeasonToShow, SEASON_WEEKS } from './season_weeks';
import { orderSports } from './sport_order';
import { pickTopGames } from './top_games';

const calendarsOf = (types: Record<string, string>) =>
  Object.fromEntries(Object.entries(types).map(([sport, type]) => [sport, { season_type: type }]));

/**
 * With nothing chosen, nfl leads even in its off season, while cfb, also off, goes to the end.
 */
const WINTER = calendarsOf({ nfl: 'off', nba: 'post', mlb: 'regular', cfb: 'off', cbb: 'pre' });
const BUSY = calendarsOf({ nfl: 'off', nba: 'post', mlb: 'off', cfb: 'regular', cbb: 'pre' });

// A choice moves a sport to the front only among those being played: the chosen mlb is off in
// BUSY, so it merely gets ahead of nfl. Unknown names and repeats in the choice add nothing to the
// list.
it.each([
  ['football first, then by the season', WINTER, [], 'nfl nba mlb cbb cfb'],
  ['the chosen ones, resting sports last', BUSY, ['cbb', 'nba'], 'cbb nba cfb nfl mlb'],
  ['a chosen sport that rests, after all that are played', BUSY, ['mlb'], 'nba cfb cbb mlb nfl'],
  ['what the order doesn’t know', BUSY, ['', 'nhl', 'cbb', 'cbb'], 'cbb nba cfb nfl mlb'],
  ['only sports with a calendar', calendarsOf({ cbb: 'pre', nba: 'pre' }), [], 'nba cbb'],
])('sports are listed: %s', (_, calendars, chosen, order) => {
  expect(orderSports(calendars, chosen).join(' ')).toBe(order);
});

it('shows the game days of the last fortnight and the next', () => {
  // listDaysAround takes no date, so the clock has to be fixed. Months count from 0, which makes
  // 11 December. From the 27th, 15 days back is still in and 16 is out; 13 days ahead is in and 14
  // is out.
  jest.useFakeTimers({ now: new Date(2026, 11, 27, 12) });
  const days = ['2026-12-11', '2026-12-12', '2026-12-27', '2027-01-09', '2027-01-10'];
  expect(listDaysAround(new Set(days))).toEqual(days.slice(1, 4));
  jest.useRealTimers();
});

// The times are in UTC, so the result doesn't hang on the machine's zone. The night before ends
// between 08:59 and 09:01.
it.each([
  ['2026-12-27T03:00Z', '2026-12-26'],
  ['2026-12-27T08:59Z', '2026-12-26'],
  ['2026-12-27T09:01Z', undefined],
  ['2026-12-27T23:00Z', undefined],
])('at %s the games of last night may still run: %s', (now, night) => {
  expect(findNightBefore(Date.parse(now), '2026-12-27')).toBe(night);
});

it.each([
  ['nfl', { season_type: 'regular', season: '2026' }, '2026', 'regular:7'],
  ['nfl', { season_type: 'off', season: '2026' }, '2025', 'post:4'],
  ['nfl', { season_type: 'off', season: '2023' }, '2026', 'pre:7'],
  ['cfb', { season_type: 'off', season: '2023' }, '2025', 'regular:19'],
])('%s with %j opens on %s, %s', (sport, calendar, season, weekKey) => {
  // League season and week are the same in each row, so the sport, the season type and the
  // calendar's own season make the difference.
  const shown = getSeasonToShow(sport, { ...calendar, league_season: '2026', week: 7 });
  expect(shown).toEqual({ season, weekKey });
});

it('names the weeks', () => {
  const titles = SEASON_WEEKS.nfl!.map(({ key, title }) => `${key} ${title}`);
  // The count guards the weeks that the next check doesn't name, as arrayContaining ignores extra
  // entries.
  expect(titles).toHaveLength(26);
  expect(titles).toEqual(
    expect.arrayContaining(['pre:0 HOF', 'pre:3 PRE W3', 'regular:18 WEEK 18', 'post:4 SUPER']),
  );
  expect(SEASON_WEEKS.cfb!.at(-1)).toEqual({ key: 'regular:19', title: 'BOWL W4' });
});

/**
 * The teams are named after the game's id, so the game 'own' has the home team Hown, the favourite
 * used below.
 */
const gameOf = (sport: string, game_id: string, more: object, metadata: object = {}) =>
  ({
    ...{ sport, game_id, season_type: 'regular', status: 'complete', start_time: 1 },
    ...more,
    metadata: { home_team: `H${game_id}`, away_team: `A${game_id}`, ...metadata },
  }) as unknown as Score;

const records = (home_record: string, away_record: string) => ({ home_record, away_record });

const DAY = [
  gameOf('nba', 'weak', {}, records('1-9', '2-8')),
  gameOf('nba', 'live', { status: 'in_game', start_time: 9 }, records('8-2', '8-2')),
  gameOf('nba', 'strong', {}, records('9-1', '9-1')),
  gameOf('nba', 'national', {}, { ...records('6-4', '6-4'), channel: 'ESPN' }),
  gameOf('nba', 'own', {}, records('10-0', '10-0')),
  gameOf('nba', 'off', { status: 'postponed' }, records('10-0', '10-0')),
];

it('finds the day’s games between strong teams, the running one first, and none of one’s own', () => {
  const pick = (games: Score[], order: string[] = []) =>
    pickTopGames(games, [{ sport: 'nba', team: 'Hown' }], order).map(({ game_id }) => game_id);
  // The running game leads although it starts last, and the national one at 6-4 comes before the
  // 9-1 pair.
  expect(pick(DAY)).toEqual(['live', 'national', 'strong']);

  const more = [...DAY, gameOf('mlb', 'ball', {}), gameOf('nfl', 'foot', {})];
  // Running doesn't secure a place: once there is football, the live game is the one to drop out.
  expect(pick(more)).toEqual(['foot', 'national', 'strong']);
  // The order given lacks nfl, so the football game goes and the baseball game gets in.
  expect(pick(more, ['mlb', 'cbb', 'cfb', 'nba'])).toEqual(['national', 'strong', 'ball']);
});
