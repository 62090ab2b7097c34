import { useAppSelector } from '@/core/store';
import { getOwnerName } from '@/rules/trades';

/** A team by its owner, under a name that no other team of the league has. */
export const useOwnerName = (leagueId: string, rosterId: number) =>
  useAppSelector(({ league }) =>
    getOwnerName(rosterId, league.rostersInLeagueMap[leagueId], league.usersInLeagueMap[leagueId]),
  );
