/*
 * Joins a league's rosters with its members to give each a name and an avatar.
 */
import { useAppSelector } from '@/core/store';
import { getMyRosterId, getRostersInLeague } from '@/state/league';

export interface Leaguemate {
  rosterId: number;
  name: string;
  avatar?: string | null;
}

/** A league's rosters by their owners, the user's own first. */
export function useLeaguemates(leagueId = ''): Leaguemate[] {
  const rosters = useAppSelector((state) => getRostersInLeague(state, leagueId));
  const members = useAppSelector(({ league }) => league.usersInLeagueMap[leagueId]);
  const ownId = useAppSelector((state) => getMyRosterId(state, leagueId));
  const all = rosters.map(({ roster_id: rosterId, owner_id }) => {
    // A roster without an owner, or whose owner isn't held, is named by its number, such as Team
    // 5.
    const owner = members?.[owner_id ?? ''];
    return { rosterId, name: owner?.display_name ?? `Team ${rosterId}`, avatar: owner?.avatar };
  });
  // The others keep their order: with own roster 3, rosters 1, 2, 3 become 3, 1, 2.
  return [
    ...all.filter(({ rosterId }) => rosterId === ownId),
    ...all.filter(({ rosterId }) => rosterId !== ownId),
  ];
}
