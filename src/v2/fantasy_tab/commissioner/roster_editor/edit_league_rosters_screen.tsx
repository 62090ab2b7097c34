/*
 * Lists a league's teams and opens the roster editor as a global modal for the one that is
 * pressed. The week, the roster and its owner are handed over as they stand at the press; the
 * modal gets them as parameters.
 */
import { openGlobalModal } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { CollapsingTitleScreen, useAppNavigation } from '@/navigation';
import { getIsAwaitingKeepers } from '@/state/league';
import { RowButton } from '@/ui/buttons';
import { useLeagueRound } from '../../hooks';
import { TeamRows } from '../team_rows';

export function EditLeagueRostersScreen({ leagueId }: { leagueId: string }) {
  const { navigate } = useAppNavigation();
  const week = useLeagueRound(leagueId);
  // While keepers are awaited, each row also gets a button to the screen for that team's keepers.
  // A press on the row itself opens the editor in either case.
  const hasKeepers = useAppSelector((state) => getIsAwaitingKeepers(state, leagueId));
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
