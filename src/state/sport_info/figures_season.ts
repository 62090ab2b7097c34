import type { RootState } from '@/core/store';

/** The season to judge players and defences by: until a week has been played, the last one. */
export function getFiguresSeason({ sportInfo }: RootState, sport: string, season: string): string {
  const { week = 1, season_type: type, previous_season: previous } = sportInfo[sport] ?? {};
  const isEarly = type === 'off' || type === 'pre' || (type === 'regular' && week <= 1);
  return (isEarly && previous) || season;
}
