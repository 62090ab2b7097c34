import { showAlert } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { useIsCommish, useMyRosterId } from '../../hooks';
import { useTeam } from '../../rosters/use_team';

export interface Membership {
  isCommish: boolean;
  hasRoster: boolean;
  /** The user's team belongs to somebody else. */
  isCoOwner: boolean;
}

/** What the signed-in user is in a league. */
export function useMembership(leagueId: string): Membership {
  const userId = useAppSelector(({ auth }) => auth.user?.user_id);
  const isCommish = useIsCommish(leagueId);
  const { roster } = useTeam(leagueId, useMyRosterId(leagueId));
  const isCoOwner = !!roster?.owner_id && roster.owner_id !== userId;
  return { isCommish, hasRoster: !!roster, isCoOwner };
}

/** For everybody but a co-owner, who has no say in who else shares the team. */
export function openCoOwners(leagueId: string, { hasRoster }: Membership): void {
  const title = 'You need to be assigned a roster before you can have co-owners';
  if (hasRoster) navigateMain('EditLeagueCoOwnersScreen', { leagueId });
  else void showAlert({ title });
}
