import { type FieldsByPosition, PlayerStatFields, TeamStatFields } from '@/rules/stats';
import type { ById } from '@/utils/records';

const NOT_OFFERED = ['score', 'snp_pct'];

const PASSING = ['Pass', 'Offense'];
const DEFENDING = ['DEF'];

const TEAM_GROUPS: ById<readonly string[] | undefined> = {
  QB: PASSING,
  WR: PASSING,
  TE: PASSING,
  RB: ['Rush', 'Offense'],
  K: ['K', 'Offense'],
  DEF: DEFENDING,
  DL: DEFENDING,
  DB: DEFENDING,
  LB: DEFENDING,
};

/** The keys of the statistics from which a position's columns are chosen. */
export function getFieldsForPosition(sport: string, position: string) {
  const fields = PlayerStatFields[sport] ?? {};
  return {
    playerFields: Object.keys(fields).filter(
      (key) => fields[key]?.matchingPositions.has(position) && !NOT_OFFERED.includes(key),
    ),
    teamFields: Object.keys(TeamStatFields).filter((key) =>
      TEAM_GROUPS[position]?.includes(TeamStatFields[key]?.group ?? ''),
    ),
  };
}

/** The positions whose players would show no statistic at all. */
export const validatePositions = (positions: readonly string[], selected: FieldsByPosition) =>
  positions.filter((position) => !selected[position]?.player.length);
