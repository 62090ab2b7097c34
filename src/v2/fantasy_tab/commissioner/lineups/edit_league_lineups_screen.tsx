/*
 * Lists a league's teams and opens the lineup editor for the one pressed, passing on the league's
 * and the roster's ids.
 */
import { CollapsingTitleScreen, useAppNavigation } from '@/navigation';
import { TeamRows } from '../team_rows';

export function EditLeagueLineupsScreen({ leagueId }: { leagueId: string }) {
  const navigation = useAppNavigation();
  return (
    <CollapsingTitleScreen title="Edit lineups">
      <TeamRows
        leagueId={leagueId}
        onPress={({ roster_id: rosterId }) =>
          navigation.navigate('EditTeamLineupScreen', { leagueId, rosterId })
        }
      />
    </CollapsingTitleScreen>
  );
}
