import { navigateMain } from '@/navigation';

export const openTeam = (leagueId: string, rosterId: number, userId?: string | null): void =>
  navigateMain('LeagueRosterScreen', { leagueId, rosterId, userId });
