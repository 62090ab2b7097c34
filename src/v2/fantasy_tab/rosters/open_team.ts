import { pushMain } from '@/navigation';

/** Opens a team in the given week, else in the league's present one. */
export const openTeam = (leagueId: string, rosterId: number, { week }: { week?: number } = {}) =>
  pushMain('LeagueRosterScreen', { leagueId, rosterId, week });
