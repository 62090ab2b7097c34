/*
 * Fills the shared invite page for one league from the store, and loads the friends and the
 * members when they are missing. The page is drawn at once, so the heading and the direct-invite
 * setting have to cope with a league that isn't in the store yet.
 */
import { useAppSelector } from '@/core/store';
import { getFriends, listAllFriends } from '@/state/friend';
import { getUsersInLeague } from '@/state/league';
import { useLoadWhenMissing } from '@/ui/hooks';
import { InvitePage } from './invite_page';

/** Friends, contacts and everybody else who could join a league. */
export function LeagueInviteScreen({ leagueId }: { leagueId: string }) {
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  const members = useAppSelector((state) => state.league.usersInLeagueMap[leagueId]);
  const friends = useAppSelector(getFriends);
  useLoadWhenMissing('friends', (dispatch) => dispatch(listAllFriends()));
  // The key carries the league's id because members differ by league, while the friends above are
  // the same for all.
  useLoadWhenMissing(`members ${leagueId}`, (dispatch) => dispatch(getUsersInLeague(leagueId)));

  return (
    <InvitePage
      friends={friends}
      heading={league?.name ?? 'Your league'}
      hint="Share the link, or pick who should play."
      inviteType="league_invite"
      inviteTypeId={leagueId}
      isDirectInviteOnly={!!league?.settings.commissioner_direct_invite}
      isSearchUsers
      sport={league?.sport}
      title={league?.sport === 'lounge' ? 'Invite to squad' : 'Invite to league'}
      usersInLeagueMap={members}
    />
  );
}
