import type { RootState } from '@/core/store';

/** The season to judge players and defences by: until a week has been played, the last one. */
export function getFiguresSeason({ sportInfo }: RootState, sport: string, season: string): string {
  const { week = 1, season_type: type, previous_season: previous } = sportInfo[sport] ?? {};
  return ((week <= 1 || type === 'pre') && previous) || season;
}
