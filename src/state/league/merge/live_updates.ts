import type { PlayerStatLine } from '@/state/player';
import { withEntry } from '@/utils/records';
import type { LeagueState } from '../state';

/** Marks the rosters whose players' statistics have changed, and no others. */
export function fileLiveStats(state: LeagueState, lines: readonly PlayerStatLine[]): LeagueState {
  let updates = state.statAndScoreUpdatesInLeagueMap;
  for (const line of lines) {
    const holders = state.curPlayerRosterInLeagueMap[line.player_id] ?? {};
    for (const [leagueId, rosterIds] of Object.entries(holders)) {
      for (const rosterId of rosterIds) {
        const inLeague = updates[leagueId] ?? {};
        const stats = withEntry(inLeague[rosterId]?.stats ?? {}, line.player_id, line);
        updates = withEntry(updates, leagueId, withEntry(inLeague, rosterId, { stats }));
      }
    }
  }
  return { ...state, statAndScoreUpdatesInLeagueMap: updates };
}
