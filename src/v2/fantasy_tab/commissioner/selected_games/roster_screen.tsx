import { CollapsingTitleScreen, useAppNavigation } from '@/navigation';
import { useLeagueRound } from '../../hooks';
import { TeamRows } from '../team_rows';

export function EditNbaLeagueSelectedGameRosterScreen({ leagueId }: { leagueId: string }) {
  const navigation = useAppNavigation();
  return (
    <CollapsingTitleScreen
      subtitle={`Week ${useLeagueRound(leagueId)}`}
      title="Edit Selected Games"
    >
      <TeamRows
        leagueId={leagueId}
        onPress={({ roster_id: rosterId }) =>
          navigation.navigate('EditNbaLeagueSelectedGamePlayerScreen', { leagueId, rosterId })
        }
      />
    </CollapsingTitleScreen>
  );
}
