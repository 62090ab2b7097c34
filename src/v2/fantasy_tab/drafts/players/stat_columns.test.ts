import { formatStat } from './stat_columns';

test.each([
  ['mpg', { sp: 21_000, gp: 10 }, '35:00'],
  ['mpg', { sp: 719.6 }, '12:00'],
  ['fg%', { fgm: 10, fga: 21 }, '.476'],
  ['fg%', { fgm: 0, fga: 0 }, '-'],
  ['wr', { wr: 58 }, '58%'],
  ['fpts', { fpts: 0 }, '-'],
  ['pts_ppr', { pts_ppr: 0 }, '0.0'],
])('%s of %j reads %s', (key, stats, text) => expect(formatStat(key, stats)).toBe(text));
