/*
 * Joins the squad, its member ids and their records from the store into one result, and loads the
 * members when they are missing.
 */
import { useAppSelector } from '@/core/store';
import { getUsersInLeague } from '@/state/league';
import { useLoadWhenMissing } from '@/ui/hooks';
import { counted } from '@/utils/text';

/**
 * One shared array, because a new `[]` from the selector would differ at each call and render the
 * component again after unrelated store changes.
 */
const NOBODY: readonly string[] = [];

/** A squad with its members, and what the signed-in one may do. */
export function useSquad(leagueId: string) {
  const squad = useAppSelector(({ league }) => league.leaguesMap[leagueId]);
  const memberIds = useAppSelector(({ league }) => league.userIdsInLeague[leagueId] ?? NOBODY);
  const records = useAppSelector(({ league }) => league.usersInLeagueMap[leagueId]);
  const ownId = useAppSelector(({ auth }) => auth.user?.user_id ?? '');
  useLoadWhenMissing(`members of squad ${leagueId}`, (load) => load(getUsersInLeague(leagueId)));
  // Needs the user's own record, so it is false until the members are loaded.
  const isCaptain = records?.[ownId]?.is_owner === true;
  return {
    squad,
    ownId,
    memberIds,
    members: memberIds.flatMap((id) => records?.[id] ?? []),
    isCaptain,
    isAllowInvite: isCaptain || !squad?.settings.commissioner_direct_invite,
  };
}

/** Whoever reads it is one of the members. */
export const countFriends = (members: number) =>
  members > 1 ? `You and ${counted(members - 1, 'friend')}` : 'Only you so far';
