import { useAppNavigation } from '@/navigation';
import { useLeagueRound } from '../../hooks';
import { TeamRows } from '../team_rows';
import { ToolPage } from '../tool_page';

export function EditNbaLeagueSelectedGameRosterScreen({ leagueId }: { leagueId: string }) {
  const navigation = useAppNavigation();
  return (
    <ToolPage subtitle={`Week ${useLeagueRound(leagueId)}`} title="Edit Selected Games">
      <TeamRows
        leagueId={leagueId}
        onPress={({ roster_id: rosterId }) =>
          navigation.navigate('EditNbaLeagueSelectedGamePlayerScreen', { leagueId, rosterId })
        }
      />
    </ToolPage>
  );
}
