import type { Score } from '@/core/services';
import { describeBoxScore } from './box_score';

const gameOf = (sport: string, metadata: object, season_type = 'regular') =>
  ({ sport, season_type, status: 'complete', metadata }) as unknown as Score;
const scoring = (length: number) => ({ scoring: Array(length).fill({ points: 1, runs: 1 }) });

it.each([
  ['nba', 6, 'regular', 'Q1 Q2 Q3 Q4 OT 2OT'],
  ['cbb', 2, 'regular', 'H1 H2'],
  ['mlb', 10, 'regular', '1 2 3 4 5 6 7 8 9 10'],
  ['nhl', 5, 'regular', 'P1 P2 P3 OT SO'],
  ['nhl', 5, 'post', 'P1 P2 P3 1OT 2OT'],
])('names the periods of %s with %i of them in the %s season', (sport, length, type, labels) => {
  const game = gameOf(sport, { away_team: scoring(length), home_team: scoring(1) }, type);
  expect(describeBoxScore(game)?.periods.join(' ')).toBe(labels);
});

it('shows a football overtime only when there was one, and what is missing as missing', () => {
  const metadata = {
    away_team: 'KC',
    home_team: 'BUF',
    away_score_quarter1: 0,
    away_score_overtime: 3,
  };
  const usual = describeBoxScore(gameOf('nfl', metadata));
  expect([usual?.periods.length, ...(usual?.away.points ?? [])]).toEqual([4, 0, ...Array(3)]);
  const longer = describeBoxScore(gameOf('nfl', { ...metadata, is_overtime: true }));
  expect([longer?.periods.at(-1), longer?.away.points.at(-1)]).toEqual(['OT', 3]);
});
