import { CollapsingTitleScreen } from '@/navigation';
import { TeamRoster } from '../../rosters/team/team_roster';
import { useShownWeek } from '../../rosters/team/use_shown_week';
import { useOwnerName } from '../../rosters/use_owner_name';

/** Any team's lineup of any week, open also where it is closed to its owner. */
export function EditTeamLineupScreen({
  leagueId,
  rosterId,
}: {
  leagueId: string;
  rosterId: number;
}) {
  const name = useOwnerName(leagueId, rosterId);
  const week = useShownWeek(leagueId);
  return (
    <CollapsingTitleScreen title={`Editing ${name}'s lineup`}>
      <TeamRoster {...week} isCommishForceUpdate leagueId={leagueId} rosterId={rosterId} />
    </CollapsingTitleScreen>
  );
}
