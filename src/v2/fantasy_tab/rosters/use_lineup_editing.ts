/*
 * Works out what the user may do with a team's lineup in one week and opens the dialog that moves
 * a player. A store selector gathers league, roster and rights in one pass; the hook hands the
 * rights on as `permission`, next to a callback that dispatches the dialog for a row. That
 * callback does not consult `permission` itself. The button text is made apart from this, from the
 * row alone.
 */
import { AnalyticsTracker } from '@/core/analytics';
import { KEYS, localize } from '@/core/localisation';
import { type RootState, useAppDispatch, useAppSelectorShallowEqual } from '@/core/store';
import { checkIsKeeperOrDynastyLeague, getPresentWeek } from '@/rules/league';
import { getLineupPermission, hasExpiredTaxiPlayers } from '@/rules/lineup';
import { getPlayerName } from '@/rules/players';
import { countSurplus } from '@/rules/waivers';
import { getUserRosterIds } from '@/state/league';
import { getSlotLabel } from '@/ui/positions';
import { getLeague, getRoster, getShownLeg, type RosterSlotItem } from './roster_sections';
import type { EditedTeam } from './slot_move/save_move';
import { showSwitchPlayerModal } from './slot_move/show_switch_player_modal';

export interface LineupEditing extends EditedTeam {
  /**
   * Can only take rights away: false or absent leaves the decision to the other checks.
   */
  disableEdit?: boolean;
}

/**
 * Returns one flat object because the hook compares results shallowly. A nested object built anew
 * on each run would count as a change after every store update.
 */
function readRights(state: RootState, team: LineupEditing) {
  const { leagueId, rosterId, week, useRoster } = team;
  const league = getLeague(state, team);
  const roster = getRoster(state, team);
  // Without its leg, the present lineup stands in for that of another week.
  const isStandIn = !useRoster && !getShownLeg(state, team) && week !== getPresentWeek(league);
  const numOverRosterLimit = league ? countSurplus(league, roster) : 0;
  const permission = getLineupPermission({
    ...team,
    league,
    numOverRosterLimit,
    disableEdit: team.disableEdit || isStandIn,
    hasExpiredTaxi: !!league?.settings.taxi_slots && hasExpiredTaxiPlayers(league.settings, roster),
    isKeeperOrDynastyLeague: checkIsKeeperOrDynastyLeague(league),
    isMyRoster: getUserRosterIds(state, leagueId, state.auth.user?.user_id).includes(rosterId),
  });
  return { ...permission, isStandIn, numOverRosterLimit };
}

/** Which rows of a team the user may move in a week, and the way from a row to its move. */
export function useLineupEditing(team: LineupEditing) {
  const { leagueId, rosterId, week, useRoster, isCommishForceUpdate } = team;
  const dispatch = useAppDispatch();
  const { isStandIn, numOverRosterLimit, ...permission } = useAppSelectorShallowEqual((state) =>
    readRights(state, team),
  );

  const openSlotMove = ({ player, slotPosition }: RosterSlotItem, index: number) => {
    // Picks the fields of the edit one by one, which leaves `disableEdit` behind.
    const edited = { leagueId, rosterId, week, useRoster, isCommishForceUpdate };
    dispatch(showSwitchPlayerModal(edited, player, slotPosition, index));
    AnalyticsTracker.trackEventName('swap_player_team');
  };
  return { permission, openSlotMove, isStandIn, numOverRosterLimit };
}

/** Names the button that starts a row's move. */
export function describeMove({ player, slotPosition }: RosterSlotItem): string {
  const slot = getSlotLabel(slotPosition);
  // A row without a player is an empty slot, so its button offers to fill it.
  return player
    ? localize(KEYS.roster.moveNamed, { player: getPlayerName(player), slot })
    : localize(KEYS.roster.fillSlot, { slot });
}
