import { type BySport, isFootball } from '@/constants/sports';
import type { Score } from '@/core/services';
import { getNhlPeriodLabel, getOvertimeLabel } from './period_labels';
import { findSidePoints, readSide, type Side } from './sides';

interface BoxScoreSide {
  /** Missing until an earlier game has decided who plays. */
  team?: string;
  /** Period by period. */
  points: readonly (number | undefined)[];
  total?: number;
}

export interface BoxScoreTable {
  periods: readonly string[];
  totalLabel: string;
  away: BoxScoreSide;
  home: BoxScoreSide;
}

interface Periods {
  least: number;
  label(period: number, seasonType: string): string | undefined;
  totalLabel: string;
}

const PERIODS: BySport<Periods> = {
  nba: { least: 4, label: (n) => getOvertimeLabel(n, 4) ?? `Q${n}`, totalLabel: 'TOT' },
  cbb: { least: 2, label: (n) => getOvertimeLabel(n, 2) ?? `H${n}`, totalLabel: 'TOT' },
  mlb: { least: 9, label: String, totalLabel: 'T' },
  nhl: { least: 3, label: getNhlPeriodLabel, totalLabel: 'TOT' },
};

const QUARTERS = ['quarter1', 'quarter2', 'quarter3', 'quarter4'];

const describeSide = (game: Score, side: Side, points: BoxScoreSide['points']): BoxScoreSide => ({
  team: readSide(game, side).team,
  points,
  // Some records hold a 0 before anything has been played.
  total: game.status === 'pre_game' ? undefined : findSidePoints(game, side),
});

/** A game's points by period; nothing for a sport that isn't told so. */
export function describeBoxScore(game: Score): BoxScoreTable | undefined {
  const { sport, season_type: seasonType, metadata } = game;
  if (isFootball(sport)) {
    const fields = metadata?.is_overtime ? [...QUARTERS, 'overtime'] : QUARTERS;
    const read = (side: Side) =>
      fields.map((field) => metadata?.[`${side}_score_${field}`] ?? undefined);
    return {
      periods: fields.map((_, index) => getOvertimeLabel(index + 1, 4) ?? `Q${index + 1}`),
      totalLabel: 'TOT',
      away: describeSide(game, 'away', read('away')),
      home: describeSide(game, 'home', read('home')),
    };
  }
  const rules = PERIODS[sport];
  if (!rules) return undefined;
  const scoringOf = (side: Side) => readSide(game, side).scoring ?? [];
  const length = Math.max(rules.least, scoringOf('away').length, scoringOf('home').length);
  const numbers = Array.from({ length }, (_, index) => index + 1);
  const read = (side: Side) => {
    const scoring = scoringOf(side);
    return numbers.map((number) => scoring[number - 1]?.points ?? scoring[number - 1]?.runs);
  };
  return {
    periods: numbers.map((number) => rules.label(number, seasonType) ?? ''),
    totalLabel: rules.totalLabel,
    away: describeSide(game, 'away', read('away')),
    home: describeSide(game, 'home', read('home')),
  };
}
