/*
 * Shows the teams of a league with those members who have none named in the subtitle, and opens
 * the editing sheet for a pressed team. The press handler is passed to the rows only for a
 * commissioner, so for others the same list is there just to read.
 */
import { openGlobalModal } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { CollapsingTitleScreen } from '@/navigation';
import { getUsersWithoutRoster, type LeagueUser, type Roster } from '@/state/league';
import { TeamRows } from '../../commissioner/team_rows';
import { useIsCommish } from '../../hooks';

/** Who runs which team. A commissioner gives a team to a member, or takes it away. */
export function EditLeagueMembersAssignScreen({ leagueId }: { leagueId: string }) {
  const isCommish = useIsCommish(leagueId);
  const userId = useAppSelector(({ auth }) => auth.user?.user_id);
  const usersWithoutRoster = useAppSelector((state) => getUsersWithoutRoster(state, leagueId));
  // Two free members give "ada, ben"; none give an empty string, which switches the subtitle to
  // its other text.
  const names = usersWithoutRoster.map(({ display_name: name }) => name).join(', ');

  // A team without an owner comes without a user, and that absence makes the sheet offer the free
  // members instead of the owner's buttons.
  const edit = ({ roster_id: rosterIdSelected }: Roster, user?: LeagueUser) =>
    openGlobalModal({
      modal: 'league_member_edit',
      modalPosition: 'bottom',
      modalParams: { leagueId, rosterIdSelected, user, usersWithoutRoster, commishUserId: userId },
    });
  return (
    <CollapsingTitleScreen
      subtitle={names ? `Without a team: ${names}` : 'Every member has a team.'}
      title={isCommish ? 'Assign Members' : 'Members'}
    >
      <TeamRows leagueId={leagueId} onPress={isCommish ? edit : undefined} />
    </CollapsingTitleScreen>
  );
}
