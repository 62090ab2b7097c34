import { withEntry } from '@/utils/records';
import type { LeagueState } from '../state';
import type { ManualLeagueHistory } from '../types';

const isSameSeason = (first: ManualLeagueHistory, second: ManualLeagueHistory) =>
  Number.parseInt(first.season, 10) === Number.parseInt(second.season, 10);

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
  const isKnown = seasons.some((season) => isSameSeason(season, saved));
  return setHistory(
    state,
    leagueId,
    isKnown
      ? seasons.map((season) => (isSameSeason(season, saved) ? saved : season))
      : [...seasons, saved],
  );
}

export function removeSeason(
  state: LeagueState,
  leagueId: string,
  removed: ManualLeagueHistory,
): Partial<LeagueState> {
  const seasons = state.manualLeagueHistoryMap[leagueId] ?? [];
  return setHistory(
    state,
    leagueId,
    seasons.filter((season) => !isSameSeason(season, removed)),
  );
}
