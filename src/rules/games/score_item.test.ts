/*
 * Checks what a score item says of a game in each phase and sport. One builder turns a sport, a
 * status and a few scoreboard fields into a finished item, and each row names just the fields that
 * matter to it. The second test looks at the two sides: the ball, the red zone, the loser and the
 * points.
 */
import type { Score } from '@/core/services';
import { describeScoreItem, type Scoreboard, type ScoreItem } from '.';

/**
 * The game is PHI 20, KC 17 unless the board overrides it. A status inside the board is the
 * provider's word and leaves the game's own status alone, as in the row with 'wdelay'.
 */
const itemOf = (sport: string, status: string, board: Scoreboard = {}) =>
  describeScoreItem({
    sport,
    status,
    season_type: 'regular',
    metadata: { away_team: 'PHI', home_team: 'KC', away_score: 20, home_score: 17, ...board },
  } as Partial<Score> as Score);

const inning = (current_inning: number, current_inning_half: string) => ({
  current_inning,
  current_inning_half,
});

// An expected undefined is checked too: toMatchObject fails if the item has a value there.
// Football is live with either a period or a clock, while basketball needs both, so quarter 1
// without a clock is still ahead.
test.each<[string, ScoreItem, Partial<ScoreItem>]>([
  ['a game without a score', itemOf('nba', 'pre_game'), { phase: 'ahead', period: '' }],
  ['a game whose first period isn’t set', itemOf('nfl', 'in_game'), { phase: 'ahead', time: '' }],
  [
    'football that has only a clock',
    itemOf('nfl', 'in_game', { time_remaining: '15:00' }),
    { phase: 'live', time: '15:00' },
  ],
  ['basketball without a clock', itemOf('nba', 'in_game', { quarter_num: 1 }), { phase: 'ahead' }],
  [
    'half time',
    itemOf('nfl', 'in_game', { quarter: 'HALF', time_remaining: '00:00' }),
    { phase: 'live', period: 'Halftime', time: '', situation: undefined },
  ],
  [
    'a second overtime',
    itemOf('nba', 'complete', { quarter_num: 6, clock: '00:00' }),
    { phase: 'over', ending: '2OT', period: '' },
  ],
  [
    'an overtime that only the flag tells',
    itemOf('nfl', 'complete', { is_overtime: true }),
    { ending: 'OT' },
  ],
  [
    'a shoot-out',
    itemOf('nhl', 'complete', { period: 5, clock: '00:00' }),
    { phase: 'over', ending: undefined },
  ],
  ['nine innings', itemOf('mlb', 'complete', inning(9, 'B')), { ending: undefined }],
  ['eleven innings', itemOf('mlb', 'complete', inning(11, 'T')), { ending: '11' }],
  [
    'a half inning',
    itemOf('mlb', 'in_game', { ...inning(7, 'B'), current_outs: 1, status: 'wdelay' }),
    { period: 'Bot 7', time: '', situation: '1 Out', bases: [], isDelayed: true },
  ],
  [
    'a rain-out halfway',
    itemOf('mlb', 'postponed', inning(4, 'M')),
    { phase: 'off', period: 'Mid 4', situation: undefined },
  ],
])('%s', (_name, item, expected) => expect(item).toMatchObject(expected));

test('marks who has the ball, who is about to score and who has lost', () => {
  const drive = { quarter_num: 4, time_remaining: '2:08', possession: 'KC', red_zone: true };
  const live = itemOf('nfl', 'in_game', drive).sides;
  expect(live.home).toMatchObject({ mark: 'ball', isHot: true, isLoser: false });
  expect(live.away).toMatchObject({ mark: undefined, isHot: false });

  // The same drive once the game is over: possession and red zone are still on the board but must
  // no longer show, and KC has lost 17-20.
  const over = itemOf('nfl', 'complete', drive).sides;
  expect(over.home).toMatchObject({ mark: undefined, isHot: false, isLoser: true });
  const tie = itemOf('nfl', 'complete', { home_score: 20 }).sides;
  expect([tie.home.isLoser, tie.away.isLoser]).toEqual([false, false]);
  // The board does hold 17 for KC here; the status alone hides it.
  expect(itemOf('nfl', 'pre_game').sides.home.points).toBeUndefined();
});
