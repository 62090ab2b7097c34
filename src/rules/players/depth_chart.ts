/*
 * Turns a depth chart, which maps positions to player ids, into ordered rows grouped for display,
 * with a layout chosen by sport.
 */
import { isBasketball, isFootball, isLeagueOfLegends } from '@/constants/sports';
import type { DepthChart } from '@/core/services';
import { getLolPositions } from '@/rules/lol/positions';

export interface DepthChartRow {
  position: string;
  playerIds: readonly string[];
}

export type DepthChartGroups = Partial<Record<'offense' | 'defense' | 'st', DepthChartRow[]>>;

const OFFENSE = ['QB', 'RB', 'FB', 'WR1', 'WR2', 'WR3', 'TE', 'K'];
const SPECIAL_TEAMS = ['KR', 'KO', 'PR', 'LS', 'PK', 'H', 'P'];
const OFFENSIVE_LINE = ['RT', 'RG', 'C', 'LG', 'LT'];
/**
 * Defence is whatever remains, so an offensive or special-teams key missing from these lists would
 * show up under defence.
 */
const NOT_DEFENSE = [...OFFENSE, ...SPECIAL_TEAMS, ...OFFENSIVE_LINE];
const COURT = ['PG', 'SG', 'SF', 'PF', 'C'];

/** A position that the chart lacks is listed without players; the offensive line never is. */
export function groupDepthChartPositions(
  sport: string,
  chart: DepthChart | null | undefined,
): DepthChartGroups | undefined {
  // Without a chart, the fixed rows still appear, each with no players.
  const rowsOf = (positions: string[]) =>
    positions.map((position) => ({ position, playerIds: chart?.[position] ?? [] }));
  if (isBasketball(sport)) return { offense: rowsOf(COURT) };
  if (isLeagueOfLegends(sport)) return { offense: rowsOf([...getLolPositions()]) };
  if (!isFootball(sport)) return undefined;
  // Defensive rows follow the chart's own key order; with LT, MLB, QB and P in it, only MLB is
  // left.
  const defense = Object.keys(chart ?? {}).filter((position) => !NOT_DEFENSE.includes(position));
  return { offense: rowsOf(OFFENSE), defense: rowsOf(defense), st: rowsOf(SPECIAL_TEAMS) };
}
