/*
 * Sets, saves and removes seasons in a league's list, where isSameSeason decides which entries
 * match. Each function returns only the changed map, for the caller to merge into the state.
 */
import { isSameSeason } from '@/rules/history';
import { withEntry } from '@/utils/records';
import type { LeagueState } from '../state';
import type { ManualLeagueHistory } from '../types';

export function setHistory(
  state: LeagueState,
  leagueId: string,
  seasons: readonly ManualLeagueHistory[] = [],
): Partial<LeagueState> {
  return { manualLeagueHistoryMap: withEntry(state.manualLeagueHistoryMap, leagueId, seasons) };
}

export function saveSeason(
  state: LeagueState,
  leagueId: string,
  saved: ManualLeagueHistory,
): Partial<LeagueState> {
  const seasons = state.manualLeagueHistoryMap[leagueId] ?? [];
  // A known season is replaced where it stands and a new one goes to the end: saving B into [A, B]
  // gives [A, new B].
  const isKnown = seasons.some((held) => isSameSeason(held.season, saved.season));
  return setHistory(
    state,
    leagueId,
    isKnown
      ? seasons.map((held) => (isSameSeason(held.season, saved.season) ? saved : held))
      : [...seasons, saved],
  );
}

export function removeSeason(
  state: LeagueState,
  leagueId: string,
  removed: ManualLeagueHistory,
): Partial<LeagueState> {
  const seasons = state.manualLeagueHistoryMap[leagueId] ?? [];
  // Only the season is compared, so the other fields of removed need not match the held entry.
  return setHistory(
    state,
    leagueId,
    seasons.filter((held) => !isSameSeason(held.season, removed.season)),
  );
}
