import { openGlobalModal } from '@/core/message_bus';
import { CollapsingTitleScreen } from '@/navigation';
import { useLeagueRound } from '../../hooks';
import { TeamRows } from '../team_rows';

export function EditLeagueRostersScreen({ leagueId }: { leagueId: string }) {
  const week = useLeagueRound(leagueId);
  return (
    <CollapsingTitleScreen title="Edit Rosters">
      <TeamRows
        leagueId={leagueId}
        onPress={(roster, rosterUser) =>
          openGlobalModal({
            modal: 'commissioner_edit_roster',
            modalPosition: 'bottom',
            modalParams: { leagueId, week, roster, rosterUser },
          })
        }
      />
    </CollapsingTitleScreen>
  );
}
