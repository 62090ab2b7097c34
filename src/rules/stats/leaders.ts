import type { BySport } from '@/constants/sports';
import type { PlayerStatLine } from '@/core/services';
import { round } from '@/utils/numbers';
import { forEachName, readStat } from './tables';
import type { Stats } from './types';

/** A headline statistic, and how its leader is found and told. */
export interface TopPerformerStat {
  name: string;
  calc(stats: Stats): number;
  /** Less is better. */
  isAscending?: boolean;
  /** The statistics of his line, the one that he leads in first. */
  told: string;
  /** What that one is called, where it isn't told otherwise. */
  label?: string;
  /** A season's are told as averages a game. */
  isPerGame?: boolean;
}

const total = (name: string, key: string, told: string): TopPerformerStat => ({
  name,
  calc: (stats) => readStat(stats, key),
  told,
});

const perGame = (name: string, key: string, told: string): TopPerformerStat => ({
  name,
  calc: (stats) => readStat(stats, key) / (readStat(stats, 'gp') || Number.POSITIVE_INFINITY),
  told,
  isPerGame: true,
});

export const GAME_LEADERS: BySport<readonly TopPerformerStat[]> = forEachName({
  'nba cbb': [
    total('PTS', 'pts', 'pts fgm fga tpm tpa'),
    total('REB', 'reb', 'reb blk stl'),
    total('AST', 'ast', 'ast to'),
  ],
  'nfl cfb': [
    total('PASS', 'pass_yd', 'pass_cmp pass_att pass_yd pass_td pass_int'),
    total('RUSH', 'rush_yd', 'rush_att rush_yd rush_td'),
    total('REC', 'rec_yd', 'rec rec_tgt rec_yd rec_td'),
  ],
  mlb: [
    total('PITCH', 'innings_pitched', 'innings_pitched earned_runs p_strike_outs'),
    {
      name: 'BAT',
      calc: (stats) => readStat(stats, 'runs') + readStat(stats, 'hits') + readStat(stats, 'rbis'),
      told: 'hits at_bats rbis runs',
    },
  ],
});

export const SEASON_LEADERS: BySport<readonly TopPerformerStat[]> = forEachName({
  'nba cbb': [
    perGame('PTS', 'pts', 'pts reb ast'),
    perGame('REB', 'reb', 'reb blk stl'),
    perGame('AST', 'ast', 'ast to'),
  ],
  'nfl cfb': [
    perGame('PASS', 'pass_yd', 'pass_yd pass_td pass_int'),
    perGame('RUSH', 'rush_yd', 'rush_att rush_yd rush_td'),
    perGame('REC', 'rec_yd', 'rec rec_tgt rec_yd rec_td'),
  ],
  mlb: [
    { ...total('BA', 'batting_average', 'batting_average hits at_bats'), label: 'BA' },
    total('RBI', 'rbis', 'rbis runs'),
    { ...total('HR', 'home_runs', 'home_runs total_bases'), label: 'HR' },
    {
      name: 'ERA',
      label: 'ERA',
      calc: (stats) => (9 * readStat(stats, 'earned_runs')) / readStat(stats, 'innings_pitched'),
      isAscending: true,
      told: 'era earned_runs innings_pitched p_strike_outs',
    },
  ],
});

/**
 * The first of those who are level. Nobody leads in what he hasn't done at all, such as a batter in
 * pitching, or has no value for, such as an average of nothing.
 */
export function findLeader(
  lines: readonly PlayerStatLine[],
  { calc, isAscending, told }: TopPerformerStat,
): PlayerStatLine | undefined {
  const keys = told.split(' ');
  const values = lines.flatMap((line) => {
    const value = calc(line.stats);
    const takesPart =
      line.player?.position !== 'TEAM' && keys.some((key) => readStat(line.stats, key));
    return takesPart && Number.isFinite(value) ? { line, value } : [];
  });
  const sign = isAscending ? 1 : -1;
  return values.sort((first, second) => sign * (first.value - second.value)).at(0)?.line;
}

/** What is told of a leader. */
export function getToldStats(
  { stats }: PlayerStatLine,
  { told, isPerGame }: TopPerformerStat,
): Record<string, number> {
  const games = (isPerGame && readStat(stats, 'gp')) || 1;
  return Object.fromEntries(
    told
      .split(' ')
      .map((key) => [
        key,
        isPerGame ? round(readStat(stats, key) / games, 1) : readStat(stats, key),
      ]),
  );
}
