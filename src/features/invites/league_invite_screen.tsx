import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getFriends, listMyFriends } from '@/state/friend';
import { getUsersInLeague } from '@/state/league';
import { InvitePage } from './invite_page';

/** Friends, contacts and everybody else who could join a league. */
export function LeagueInviteScreen({ leagueId }: { leagueId: string }) {
  const dispatch = useAppDispatch();
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  const members = useAppSelector((state) => state.league.usersInLeagueMap[leagueId]);
  const friends = useAppSelector(getFriends);
  useEffect(() => {
    dispatch(listMyFriends());
    dispatch(getUsersInLeague(leagueId));
  }, [dispatch, leagueId]);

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
