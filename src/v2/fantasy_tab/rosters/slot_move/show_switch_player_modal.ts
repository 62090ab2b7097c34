import { openGlobalModal, showToast } from '@/core/message_bus';
import type { Operation } from '@/core/store';
import { EMPTY_SLOT } from '@/rules/league';
import type { Player } from '@/state/player';
import { createRosterSectionsSelector, getLeague } from '../roster_sections';
import type { LeagueRosterPlayerSwitchModalProps } from './league_roster_player_switch_modal';
import { getMoveTargets } from './move_targets';
import { withoutUnmovable } from './played_players';
import { type EditedTeam, saveMove } from './save_move';

/** Opens the sheet with the places that the player of a slot may move to, and saves the choice. */
export function showSwitchPlayerModal(
  team: EditedTeam,
  player: Player | undefined,
  slotPosition: string,
  itemIndex: number,
): Operation<void> {
  return (dispatch, getState) => {
    const league = getLeague(getState(), team);
    const sections = createRosterSectionsSelector()(getState(), team);
    if (!league || !sections) return;

    const playerId = player?.player_id ?? EMPTY_SLOT;
    const tapped = { slotPosition, playerId, player };
    const onSelect: LeagueRosterPlayerSwitchModalProps['onSelect'] = async (
      fromId,
      fromSlot,
      toId,
      toSlot,
      toIndex,
      fromIndex,
    ) => {
      const from = { playerId: fromId, slotPosition: fromSlot, slotIndex: fromIndex };
      const to = { playerId: toId, slotPosition: toSlot, slotIndex: toIndex };
      const problem = await dispatch(saveMove(team, from, to));
      if (problem) showToast({ icon: 'error', text: problem });
    };

    const { movable, isLocked } = withoutUnmovable(
      getState(),
      team,
      tapped,
      getMoveTargets(sections, tapped, league, team.isCommishForceUpdate),
    );
    openGlobalModal({
      modal: 'league_roster_player_switch',
      modalPosition: 'bottom',
      modalParams: {
        player,
        slotPosition,
        itemIndex,
        options: movable,
        isLocked,
        onSelect,
        sport: league.sport,
        leagueId: league.league_id,
        week: team.week,
      },
    });
  };
}
