import { ask } from '@/core/message_bus';
import type { RootState } from '@/core/store';
import { isStartingSlot } from '@/rules/league';
import {
  getNbaLockInModeDataForPlayer,
  getNbaPlayerScoreIdsForTeam,
  type Player,
} from '@/state/player';
import { getNbaWeekKey } from '@/state/score';
import type { RosterSlotItem } from '../roster_sections';

interface LeagueWeek {
  leagueId: string;
  week: number;
}

/** A player's games of the week; nothing outside basketball's lock-in mode. */
function getLockInGameIds(state: RootState, { leagueId, week }: LeagueWeek, player?: Player) {
  const { sport, season, settings } = state.league.leaguesMap[leagueId] ?? {};
  if (sport !== 'nba' || !settings.game_mode || !player) return undefined;
  const teamGameIds =
    state.score.nbaScoreIdsForTeam[getNbaWeekKey(season, week)]?.[player.team ?? ''];
  return getNbaPlayerScoreIdsForTeam(state, week, season, player.player_id, teamGameIds);
}

/** Whether a move takes somebody out of the lineup whose game could still be locked in. */
export function givesUpLockIn(
  state: RootState,
  week: LeagueWeek,
  rows: readonly [RosterSlotItem, RosterSlotItem],
): boolean {
  const starting = rows.filter(({ slotPosition }) => isStartingSlot(slotPosition));
  const gameIds = starting.length === 1 && getLockInGameIds(state, week, starting[0].player);
  if (!gameIds) return false;
  const data = getNbaLockInModeDataForPlayer(state, week.leagueId, starting[0].playerId, gameIds);
  return !!(data.canLockInGameId || data.inProgressGameId);
}

export const confirmGivingUpLockIn = () =>
  ask({
    title: 'Are you sure?',
    message:
      "You will no longer be able to lock in this player's game once you move them to the bench.",
  });
