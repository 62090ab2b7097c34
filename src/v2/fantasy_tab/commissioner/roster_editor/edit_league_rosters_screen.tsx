import { openGlobalModal } from '@/core/message_bus';
import { CollapsingTitleScreen } from '@/navigation';
import { useLeagueValue } from '../../hooks';
import { TeamRows } from '../team_rows';

export function EditLeagueRostersScreen({ leagueId }: { leagueId: string }) {
  const round = useLeagueValue(leagueId, (league) => league?.settings.leg || 1);
  return (
    <CollapsingTitleScreen title="Edit Rosters">
      <TeamRows
        leagueId={leagueId}
        onPress={(roster, rosterUser) =>
          openGlobalModal({
            modal: 'commissioner_edit_roster',
            modalPosition: 'bottom',
            modalParams: { leagueId, round, roster, rosterUser },
          })
        }
      />
    </CollapsingTitleScreen>
  );
}
