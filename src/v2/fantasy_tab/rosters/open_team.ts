import { navigateMainNested } from '@/navigation';

export const openTeam = (leagueId: string, rosterId: number, userId?: string | null) =>
  navigateMainNested('LeagueRosterScreenStack', 'LeagueRosterScreen', {
    leagueId,
    rosterId,
    userId,
  });
