import { useAppNavigation } from '@/navigation';
import { TeamRows } from '../team_rows';
import { ToolPage } from '../tool_page';

export function EditLeagueLineupsScreen({ leagueId }: { leagueId: string }) {
  const navigation = useAppNavigation();
  return (
    <ToolPage title="Edit lineups">
      <TeamRows
        leagueId={leagueId}
        onPress={({ roster_id: rosterId }) =>
          navigation.navigate('EditTeamLineupScreen', { leagueId, rosterId })
        }
      />
    </ToolPage>
  );
}
