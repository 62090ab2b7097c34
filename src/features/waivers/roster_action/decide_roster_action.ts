import type { RootState } from '@/core/store';
import {
  getIsAllowPickupPlayers,
  getIsShowLeagueTrade,
  getLeagueOwnedPlayers,
  getUserRosterIds,
} from '@/state/league';
import { getOwnClaimsFor } from '../own_team';
import { getWaiverStatus } from '../waiver_status';

export type RosterAction = 'drop' | 'trade' | 'claimed' | 'claim' | 'add';

export interface RosterDecision {
  action: RosterAction;
  isAllowed: boolean;
  /** The team that has him. */
  rosterId?: number;
  /** Of a player without an owner. */
  status?: string;
  /** The weekday on which his waivers clear. */
  clearDay?: string;
}

/** What the user can do about a player in a league; nothing in a league that isn't held. */
export function decideRosterAction(
  state: RootState,
  leagueId: string,
  playerId: string,
  team?: string | null,
): RosterDecision | undefined {
  const league = state.league.leaguesMap[leagueId];
  if (!league) return undefined;
  const ownIds = getUserRosterIds(state, leagueId, state.auth.user?.user_id);
  const owner = getLeagueOwnedPlayers(state, leagueId)[playerId];
  if (owner) {
    const { roster_id: rosterId, user_id: userId } = owner;
    if (ownIds.includes(rosterId)) return { action: 'drop', isAllowed: true, rosterId };
    // A team without an owner has nobody to answer an offer.
    const isAllowed = !!userId && getIsShowLeagueTrade(state, leagueId);
    return { action: 'trade', isAllowed, rosterId };
  }
  const { status, waiverClearDateText } = getWaiverStatus(state, leagueId, playerId, team);
  if (!getIsAllowPickupPlayers(state, leagueId) || status === 'locked') {
    return { action: 'add', isAllowed: false, status };
  }
  const clearDay = status === 'waiver' ? waiverClearDateText : undefined;
  const isClaimed = getOwnClaimsFor(state, leagueId, playerId).length > 0;
  const action = status === 'waiver' ? 'claim' : 'add';
  return { action: isClaimed ? 'claimed' : action, isAllowed: true, status, clearDay };
}
