import { navigateMain } from '@/navigation';

/** Shows a week's matchup on a screen of its own, with the given team on the left. */
export const openMatchup = (leagueId: string, week: number, rosterId1: number): void =>
  navigateMain('LeagueMatchupScreen', {
    leagueId,
    rosterId1,
    week,
  });
