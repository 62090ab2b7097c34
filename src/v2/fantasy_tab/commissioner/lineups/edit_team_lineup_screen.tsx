import { getOwnerLabel } from '@/rules/teams';
import { TeamRoster } from '../../rosters/team/team_roster';
import { useTeamWeek } from '../../rosters/team/use_team_week';
import { useTeam } from '../../rosters/use_team';
import { ToolPage } from '../tool_page';

/** Any team's lineup of any week, open also where it is closed to its owner. */
export function EditTeamLineupScreen({
  leagueId,
  rosterId,
}: {
  leagueId: string;
  rosterId: number;
}) {
  const { owner } = useTeam(leagueId, rosterId);
  const week = useTeamWeek(leagueId);
  return (
    <ToolPage title={`Editing ${getOwnerLabel(owner, rosterId)}'s lineup`}>
      <TeamRoster {...week} isCommishForceUpdate leagueId={leagueId} rosterId={rosterId} />
    </ToolPage>
  );
}
