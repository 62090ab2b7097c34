/*
 * Checks what the picks board lists and how it words it: the day sections of games, the order of
 * the wager chips, the player search and the short wager labels. The functions get plain data, and
 * the games also a fixed clock, so no screen or store has to be set up.
 */
import type { Player } from '@/core/services';
import type { Game } from '@/state/score';
import { listGameDays } from './games/list_game_days';
import { searchPlayers } from './players/search_players';
import { describeWager } from './players/wager_controls';
import { listWagerChips } from './wagers/list_wager_chips';

/**
 * Months count from zero, so this is Wednesday, 4 November 2026, at 15:00 local time. The expected
 * labels hang on it: 24 hours later is "Thu", four days later "Sunday".
 */
const NOW = new Date(2026, 10, 4, 15).getTime();
const HOUR = 3_600_000;

/**
 * `hours` counts from NOW, and below zero the game has begun. `more` is spread last, so it can
 * even take the start away, as "no-hour" does.
 */
const game = (game_id: string, hours: number, more: Partial<Game> = {}) =>
  ({ game_id, sport: 'nfl', status: 'pre_game', start_time: NOW + hours * HOUR, ...more }) as Game;

/**
 * Unless `options` says otherwise, all the games have lines. Each section becomes one string, so a
 * single comparison covers labels, sections and the order within them.
 */
const listDays = (games: Game[], options: Partial<Parameters<typeof listGameDays>[0]> = {}) =>
  listGameDays({
    sport: 'nfl',
    games,
    gamesWithLines: games.map(({ game_id }) => game_id),
    followedGames: [],
    now: NOW,
    ...options,
  }).map(({ gameDay, gameIds }) => `${gameDay}: ${gameIds.join(' ')}`);

it('files games under their days, the running ones first', () => {
  // Out of order on purpose: "sunday-late" (18:00) comes before "sunday" (15:00) and has to end up
  // behind it. "over", "too-far" and "other-sport" must vanish because of status, distance and
  // sport.
  const games = [
    game('sunday-late', 4 * 24 + 3),
    game('sunday', 4 * 24),
    game('tomorrow', 24),
    game('no-hour', 0, { start_time: undefined, date: '2026-11-06' }),
    game('tonight', 5),
    game('running', -1, { status: 'in_game' }),
    game('over', -4, { status: 'complete' }),
    game('next-week', 9 * 24),
    game('too-far', 15 * 24),
    game('other-sport', 5, { sport: 'nba' }),
  ];
  expect(listDays(games)).toEqual([
    'LIVE: running',
    'TODAY: tonight',
    'Thu: tomorrow',
    'Fri: no-hour',
    'Sunday: sunday sunday-late',
    'Nov 13: next-week',
  ]);
});

it('leaves out what has no lines, and college games in which the user has no pick', () => {
  expect(listDays([game('bare', 5)], { gamesWithLines: [] })).toEqual([]);
  // Both are running and both have lines, so only `followedGames` can tell them apart.
  const college = [
    game('mine', -1, { sport: 'cfb', status: 'in_game' }),
    game('others', -1, { sport: 'cfb', status: 'in_game' }),
  ];
  expect(listDays(college, { sport: 'cfb', followedGames: ['mine'] })).toEqual(['LIVE: mine']);
});

it('orders the kinds of lines, with those that are barred at the end', () => {
  const list = (options: Partial<Parameters<typeof listWagerChips>[0]>) =>
    listWagerChips({ sport: 'nfl', hasAll: true, hasDividers: false, ...options });
  expect(list({}).slice(0, 3)).toMatchObject([
    { value: 'ALL' },
    { value: 'passing_yards' },
    { value: 'rushing_yards' },
  ]);
  expect(list({ isPlaceLimited: true })[1].value).toBe('fantasy_points');
  expect(list({ offered: ['receptions'], hasAll: false })).toEqual([{ value: 'receptions' }]);
  // Most chips may have no divider; the empty array drops those, and what is left is the dividers
  // in their order.
  const dividers = list({ sport: 'mlb', hasDividers: true }).flatMap(
    ({ divider }) => divider ?? [],
  );
  expect(dividers).toEqual(['pitcher', 'plain', 'batter']);
});

it.each([
  ['jose', ['1']],
  ["D'ANDRE", ['2']],
  ['dandre smith jones', []],
  ['dandre smithjones', ['2']],
  ['7', ['1', '2']],
  ['nobody', []],
])('finds players for "%s"', (text, found) => {
  // The id "unknown" has no entry here and must be passed over without an error. "7" is expected
  // to bring both known players, not none.
  const players = {
    1: { first_name: 'José', last_name: 'Vale' },
    2: { first_name: 'D’Andre', last_name: 'Smith-Jones' },
  } as unknown as Record<string, Player>;
  expect(searchPlayers(['1', '2', 'unknown'], players, text)).toEqual(found);
});

it.each([
  ['nfl', 'receptions', { label: 'REC', fontSize: 10 }],
  ['nfl', 'rushing_yards', { label: 'RUSH YDS', fontSize: 9 }],
  ['nfl', 'rushing_and_receiving_yards', { label: 'RUSH +\nREC YDS', fontSize: 8 }],
  ['mlb', 'strike_outs', { label: 'STRIKE\nOUTS', fontSize: 9 }],
])('writes %s %s so that it fits', (sport, wagerType, words) => {
  expect(describeWager(sport, wagerType)).toEqual(words);
});
