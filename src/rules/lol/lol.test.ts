import type { Score } from '@/core/services';
import * as lol from '.';

const SCORING = { pick_bonus: 1.5, ban_penalty: 0.5 };

it.each([
  [10, 'a', 'a', 'b', SCORING, 15],
  [10, 'b', 'a', 'b', SCORING, 5],
  [-4, 'a', 'a', 'b', SCORING, -2],
  [-4, 'b', 'a', 'b', SCORING, -6],
  [10, 'c', 'a', 'b', SCORING, 10],
  [10, 'a', 'a', 'a', SCORING, 10],
  [10, undefined, undefined, 'b', SCORING, 10],
  [10, 'a', 'a', 'b', undefined, 20],
  [10, 'b', 'a', 'b', undefined, 0],
])('%d points on %s, with %s picked and %s banned (%j), are %d', (...row) => {
  const [score, played, pick, ban, scoring, expected] = row;
  expect(lol.applyBonusToScore(score, played, pick, ban, scoring)).toBe(expected);
});

it.each([
  ['its pick', { pick: 'a', ban: 'b' }, 12, 18],
  ['its ban', { pick: 'b', ban: 'a' }, 12, 6],
  ['its pick, without Fast Five', { pick: 'a', hasFastFive: false }, 7, 10.5],
])(
  'a line that is %s is worth its statistics, raised or lowered whole',
  (_, rules, base, adjusted) => {
    const scoring = { ...SCORING, kill: 3, death: -1, ff_top: 5 };
    const line = { kill: 3, death: 2, ff_top: 1, ff_top_time: 700, win: 1 };
    const points = lol.scoreGame(line, 'a', { hasFastFive: true, scoring, ...rules });
    expect(points).toEqual({ basePoints: base, adjustedPoints: adjusted });
  },
);

it('adds the bonus of the own position once, where the league plays Fast Five', () => {
  const add = (position: string, settings = {}, scoring: Record<string, number> = { ff_adc: 5 }) =>
    lol.applyFastFiveBonusToScore(10, position, settings, scoring, { ff_adc: 2 });
  expect([add('ADC'), add('bot'), add('TOP'), add('COACH')]).toEqual([15, 15, 10, 10]);
  expect([add('ADC', { disable_fast_five: 1 }), add('ADC', {}, {})]).toEqual([10, 10]);
});

it('tells the bonuses apart within a line’s points', () => {
  const points = lol.getLolPlayerScoresFromStats({ kill: 2, fb: 1 }, 'lcs', { kill: 3, fb: 1 });
  expect(points).toEqual({ score: 7, bonusScore: 1 });
});

it.each([
  [[3, 3, 5], '1,2', 8],
  [[5, 3, 3], '0,1', 8],
  [[5, 3, 4], '0,2', 9],
  [[1, 2], '0,1', 3],
])('of games worth %j counts %s', (worths, kept, total) => {
  const games = worths.map((points, id) => [id, { basePoints: -id, adjustedPoints: points }]);
  const matches = { match: Object.fromEntries(games) };
  const best = lol.getPointsForTotalScoreBestTwoGames({ top: matches, mid: matches });
  expect(Object.keys(best.keepGameHash.top.match).join()).toBe(kept);
  expect(best.matchBestTwoScores.mid.match.adjustedPoints).toBe(total);
  expect(best.twoHighestAdjustedPoints).toBe(2 * total);
});

it('finds the games of a match in their order, as copies, and lays them over the match', () => {
  const item = (game_id: string, start_time: number, metadata: object) =>
    ({ game_id, start_time, metadata }) as unknown as Score;
  const items = [
    item('second', 2, { type: 'game', match_id: 'm', home_team: { points: 7 } }),
    item('m', 1, { type: 'match', number_of_games: 3, home_team: { team: 'A', points: 1 } }),
    item('first', 1, { type: 'game', match_id: 'm' }),
    item('other', 0, { type: 'game', match_id: 'n' }),
  ];
  const games = lol.gamesForMatchId(items, 'm');
  expect(games.map(({ game_id }) => game_id)).toEqual(['first', 'second']);
  games[1].metadata.home_team.points = 0;
  expect(lol.mergeBestOf3GamesAndMatches(items).m[1].metadata).toEqual({
    type: 'game',
    match_id: 'm',
    number_of_games: 3,
    home_team: { team: 'A', points: 7 },
  });
  expect(items[1].metadata.home_team.points).toBe(1);
});

it('names seasons and positions', () => {
  expect(['2021-summer', '2021', '2021-', 2021].map(lol.formatLolSeasonText)).toEqual([
    '2021 (Summer)',
    '2021',
    '2021-',
    '',
  ]);
  expect(lol.getPreviousLolSeasons('2021-winter', 4).join()).toBe(
    '2021-winter,2021-summer,2021-spring,2020-summer',
  );
  expect(lol.getLolPositionsText('MID', ['X', 'SUP', 'MID', 'TOP'])).toBe('MID,TOP,SUP,X');
  expect(lol.getDefaultHeroesForPosition('ADC')[5]).toEqual({
    heroId: 'kaisa',
    heroName: "Kai'Sa",
  });
});

it.each([
  [{ kill: 3, assist: 2, gp: 4, win: 0.5 }, '5.0', 2, 2],
  [{ kill: 1, death: 4, assist: 1, gp: 3, win: 2 / 3 }, '0.50', 2, 1],
  [{ kill: 90, assist: 30, gp: 1, win: 1 }, '120', 1, 0],
])('sums up how a champion was played: %j', (stats, ratio, wins, losses) => {
  expect(lol.describeChampion(stats)).toMatchObject({ ratio, wins, losses });
});
