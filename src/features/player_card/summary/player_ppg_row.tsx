/*
 * Shows a season's fantasy points per game. useSeasonLine supplies the line of totals, getTotals
 * picks the scorings that suit the sport and league, and each total is divided by the games
 * played.
 */
import { isIdp } from '@/rules/league';
import { calcScore, formatPoints } from '@/rules/scoring';
import type { PlayerStatLine } from '@/state/player';
import { Figures } from './figures';
import { type SeasonRowProps, useSeasonLine } from './use_season_line';

type Total = readonly [label: string, points: number | undefined];

/** The season's points by the two scorings nearest to the league's, the nearer first. */
function getTotals(line: PlayerStatLine | undefined, props: SeasonRowProps): Total[] {
  const { sport, scoringSettings: scoring, isPicks } = props;
  const stats = line?.stats ?? {};
  // Asked before the sport is, so a defender gets his own single total under any scoring.
  if (isIdp(line?.player?.position ?? '')) return [['PTS', stats.pts_idp]];
  if (sport === 'nba' && scoring) return [['FPTS', calcScore(sport, stats, scoring)]];
  if (sport !== 'nfl') return [];
  if (isPicks) return [['FPTS', stats.pts_ppr]];
  const full: Total = ['PPR', stats.pts_ppr];
  const half: Total = ['HALF-PPR', stats.pts_half_ppr];
  // Settings without a value for catches count as 0, but no settings at all count as 1. So 0.25
  // gives STD and PPR, 0.5 gives HALF-PPR and PPR, and 1 gives PPR and HALF-PPR.
  const perCatch = scoring ? (scoring.rec ?? 0) : 1;
  if (perCatch < 0.5) return [['STD', stats.pts_std], full];
  return perCatch === 0.5 ? [half, full] : [full, half];
}

/** His fantasy points per game in a season. */
export function PlayerPpgRow(props: SeasonRowProps) {
  const line = useSeasonLine(props);
  const games = line?.stats.gp;
  // A dash means that no games are known; games without points show a formatted zero.
  const figures = getTotals(line, props).map(([label, points]): [string, string] => [
    label,
    games ? formatPoints((points || 0) / games) : '-',
  ]);
  return <Figures figures={figures} />;
}
