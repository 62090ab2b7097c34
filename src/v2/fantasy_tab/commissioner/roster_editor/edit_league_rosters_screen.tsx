import { LEAGUE_STATUS } from '@/constants/league';
import { openGlobalModal } from '@/core/message_bus';
import { CollapsingTitleScreen, useAppNavigation } from '@/navigation';
import { checkIsKeeperLeague } from '@/rules/league';
import { RowButton } from '@/ui/buttons';
import { useLeagueRound, useLeagueValue } from '../../hooks';
import { TeamRows } from '../team_rows';

export function EditLeagueRostersScreen({ leagueId }: { leagueId: string }) {
  const { navigate } = useAppNavigation();
  const week = useLeagueRound(leagueId);
  const hasKeepers = useLeagueValue(
    leagueId,
    (league) => league?.status === LEAGUE_STATUS.PRE_DRAFT && checkIsKeeperLeague(league),
  );
  return (
    <CollapsingTitleScreen title="Edit Rosters">
      <TeamRows
        leagueId={leagueId}
        renderRight={
          hasKeepers
            ? ({ roster_id: rosterId }, subject) => (
                <RowButton
                  onPress={() => navigate('EditLeagueKeepersScreen', { leagueId, rosterId })}
                  subject={subject}
                  text="KEEPERS"
                />
              )
            : undefined
        }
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
