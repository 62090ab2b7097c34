import { navigateMain } from '@/navigation';

/** Opens a team in the given week, else in the league's present one. */
export const openTeam = (leagueId: string, rosterId: number, { week }: { week?: number } = {}) =>
  navigateMain('LeagueRosterScreen', { leagueId, rosterId, week });
