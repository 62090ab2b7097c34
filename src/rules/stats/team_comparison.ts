import type { PlayerStatLine } from '@/core/services';
import { sumBy } from '@/utils/numbers';
import { readStat } from './tables';

export interface ComparedStat {
  name: string;
  /** What the bars measure. */
  value: number;
  detail?: string;
}

const perTry = (value: number, tries: number, unit: string) =>
  tries ? `${(value / tries).toFixed(1)} ${unit}` : undefined;

/** What a football club has done in a game, added up from its players' lines. */
export function sumUpFootballTeam(lines: readonly PlayerStatLine[]): ComparedStat[] {
  const sum = (...keys: string[]) =>
    sumBy(lines, ({ stats }) => sumBy(keys, (key) => readStat(stats, key)));
  const [passYards, rushYards, passes, carries] = [
    sum('pass_yd'),
    sum('rush_yd'),
    sum('pass_att'),
    sum('rush_att'),
  ];
  const [interceptions, fumbles, kicks] = [sum('pass_int'), sum('fum_lost'), sum('fga')];
  const yards = passYards + rushYards;
  return [
    {
      name: 'Total yards',
      value: yards,
      detail: perTry(yards, passes + carries + sum('pass_sack'), 'a play'),
    },
    {
      name: 'Passing yards',
      value: passYards,
      detail: passes ? `${sum('pass_cmp')}/${passes}` : undefined,
    },
    { name: 'Rushing yards', value: rushYards, detail: perTry(rushYards, carries, 'a carry') },
    { name: 'Field goals', value: sum('fgm'), detail: kicks ? `of ${kicks}` : undefined },
    {
      name: 'Turnovers',
      value: interceptions + fumbles,
      detail: interceptions ? `${interceptions} INT` : undefined,
    },
    { name: 'Times sacked', value: sum('pass_sack') },
  ];
}
