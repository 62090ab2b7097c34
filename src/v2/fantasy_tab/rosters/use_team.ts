import { useAppSelectorShallowEqual } from '@/core/store';
import type { LeagueUser, Roster } from '@/state/league';

/** A team's record and its owner, as far as the store holds them. */
export const useTeam = (leagueId: string, rosterId: number | undefined) =>
  useAppSelectorShallowEqual(({ league }): { roster?: Roster; owner?: LeagueUser } => {
    const roster = league.rostersInLeagueMap[leagueId]?.[rosterId ?? ''];
    return { roster, owner: league.usersInLeagueMap[leagueId]?.[roster?.owner_id ?? ''] };
  });
