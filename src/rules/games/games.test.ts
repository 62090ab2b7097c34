/*
 * Runs the rules exported by the folder's index on small records and compares the results with
 * fixed values. Most games come from `gameOf`, to which a case adds the metadata that its rule
 * reads. The tests share no changing state, so their order does not matter.
 */
import type { Score } from '@/core/services';
import {
  getForecastFromScore,
  getGameData,
  getGameTimeFromDateString,
  getNhlPeriodLabel,
  getPlayByPlayTag,
  isNightGame,
  sortGames,
} from '.';

/**
 * The given metadata is spread last, so a case can replace even the teams. The cast is needed
 * because the object holds only part of a `Score`.
 */
const gameOf = (status: string, metadata: object) =>
  ({
    status,
    start_time: 1000,
    metadata: { home_team: 'KC', away_team: 'LV', ...metadata },
  }) as unknown as Score;

// 13:00 in December is 18:00 UTC, five hours on; 19:30 on the March day is 23:30, only four. The
// last two rows name their offset, so the east coast rule must leave them alone.
it.each([
  ['2026-12-06T13:00:00', '2026-12-06T18:00:00.000Z'],
  // The day on which the clocks change decides, not the day on which somebody looks.
  ['2026-03-08T19:30', '2026-03-08T23:30:00.000Z'],
  ['2026-09-13T13:00:00+02:00', '2026-09-13T11:00:00.000Z'],
  ['2026-09-13T13:00:00Z', '2026-09-13T13:00:00.000Z'],
])('reads the game time %s', (text, moment) => {
  expect(getGameTimeFromDateString(text).toISOString()).toBe(moment);
});

it('shows where the ball is, from the side of the team that has it', () => {
  const drive = { possession: 'LV', quarter: '2', time_remaining: '07:30', down: 3, distance: 4 };
  const at = (territory: string) =>
    getGameData(
      'nfl',
      gameOf('in_game', { ...drive, yard_line: 15, yard_line_territory: territory }),
    );
  // The guests, LV, have the ball on KC's 15 and so have covered 100 - 15 = 85 yards; on their own
  // 15 it is 15.
  expect(at('KC')).toMatchObject({
    percentToEndZone: 85,
    isTeamWithPossessionInRedzone: true,
    isAwayTeamPossession: true,
    isHomeTeamPossession: false,
    downAndDistance: '3rd & 4',
    territoryAndYardLine: 'KC 15',
    timeRemainingAndQuarter: '07:30 2nd',
  });
  expect(at('LV')).toMatchObject({ percentToEndZone: 15, isTeamWithPossessionInRedzone: false });
  expect(getGameData('nfl', gameOf('complete', drive)).possession).toBeUndefined();
});

it.each([
  ['pre_game', { quarter: '1' }, ''],
  ['in_game', { quarter: 'Halftime' }, 'HALF'],
  ['in_game', { quarter_num: 5 }, 'OT'],
  ['complete', { quarter: '4' }, 'FINAL'],
  ['complete', { quarter: '2OT' }, 'F/OT'],
])('names the period of a game that is %s with %j', (status, metadata, quarter) => {
  expect(getGameData('nba', gameOf(status, metadata)).quarter).toBe(quarter);
});

it.each([
  [{ forecast_wind_speed: 14, forecast_description: 'Rain' }, 'windy'],
  [{ forecast_wind_speed: 13, forecast_description: 'Rain and Clouds' }, 'cloudy'],
  [{ forecast_temp_low: 76 }, 'sunny'],
  [{ forecast_description: 'rain' }, ''],
])('forecasts %j as "%s"', (metadata, forecast) => {
  expect(getForecastFromScore({ metadata })).toBe(forecast);
});

it.each([
  ['01:00', true],
  ['13:00', false],
  ['19:00', true],
])('a game at %s begins in the dark: %s', (hour, isDark) => {
  // Without a zone, the text is read by the machine's own clock, so the start is at that hour
  // wherever the test runs.
  const start_time = new Date(`2026-11-08T${hour}`).getTime();
  expect(isNightGame({ ...gameOf('pre_game', {}), start_time })).toBe(isDark);
});

// A touchdown in the description wins over the type. 15 yards make a run a big play, but 19 are
// too few for a completed pass.
it.each([
  [{ is_scoring_play: true, description: 'A TOUCHDOWN run', type: 'Fumble' }, 'TD'],
  [{ is_scoring_play: true, description: 'A safety', type: 'Fumble' }, 'FUM'],
  [{ type: 'Rush', yards_gained: 15 }, 'BIG PLAY'],
  [{ type: 'PassCompleted', yards_gained: 19 }, undefined],
])('tags the play %j as %s', (play, tag) => {
  expect(getPlayByPlayTag(play).tag).toBe(tag);
});

it('lists running games first, each group by its start', () => {
  // `off` starts earliest, yet its status puts it last. `a` and `b` tie on the start and fall back
  // on the id, and `odd` is dropped because its status has no place in the order.
  const games = [
    { game_id: 'off', status: 'postponed', start_time: 1 },
    { game_id: 'undated', status: 'pre_game' },
    { game_id: 'b', status: 'pre_game', start_time: 2 },
    { game_id: 'a', status: 'pre_game', start_time: 2 },
    { game_id: 'odd', status: 'forfeit', start_time: 2 },
    { game_id: 'live', status: 'in_game', start_time: 9 },
  ];
  expect(sortGames(games).map(({ game_id }) => game_id)).toEqual([
    'live',
    'a',
    'b',
    'undated',
    'off',
  ]);
});

it("counts hockey's overtimes only in the play-offs", () => {
  const labels = (type: string) => [3, 4, 5, 6].map((period) => getNhlPeriodLabel(period, type));
  // The regular season's table ends at period 5, so 6 has no label; in the play-offs it is 6 - 3 =
  // 3OT.
  expect(labels('regular')).toEqual(['P3', 'OT', 'SO', undefined]);
  expect(labels('post')).toEqual(['P3', '1OT', '2OT', '3OT']);
});
