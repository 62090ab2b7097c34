/*
 * Checks which statistics get a row in a score breakdown, and how values and totals are written.
 */
import { getScoreBreakdown } from './breakdown';

test('only what the league scores gets a row, in the order of the line', () => {
  // No touchdown was run and catches score 0, so neither gets a row; the catches appear beside the
  // yards instead.
  const stats = { rec_yd: 87, rec: 5, rec_tgt: 8, rush_td: 0, pass_td: 1 };
  const scoring = { rec_yd: 0.1, rec: 0, rush_td: 6, pass_td: 0.125 };
  const { rows, total } = getScoreBreakdown('nfl', stats, scoring, true);
  expect(rows).toMatchObject([
    { label: expect.stringMatching(/ \(5\/8 rec\)$/), count: 87, perUnit: '0.10', points: '8.70' },
    { key: 'pass_td', perUnit: '0.125' },
  ]);
  // 87 × 0.1 + 1 × 0.125.
  expect(total).toBe('8.825');
});

test('without a league, the sport’s own scoring explains the points', () => {
  expect(getScoreBreakdown('nfl', { pass_yd: 250 }, undefined)).toMatchObject({
    rows: [{ perUnit: '0.04' }],
    total: '10.00',
  });
});
