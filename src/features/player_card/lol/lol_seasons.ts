import { type RootState, useAppSelectorShallowEqual } from '@/core/store';
import { hasTeamPlayed } from '@/rules/games';
import { getScoresForRound } from '@/state/score';
import { getServerTime } from '@/utils/server_time';

interface SeasonsOf {
  sport: string;
  leagueId?: string;
  /** The player's club, as far as it is known. */
  team?: string;
}

export interface LolSeasons {
  /** The split whose figures come first. */
  shown: string;
  /** Follows it where there is room. */
  previous?: string;
}

/** Until a player's club has played in a new split, there is only the one before to look at. */
export function getLolSeasons(
  state: RootState,
  { sport, leagueId = '', team }: SeasonsOf,
): LolSeasons {
  const { season = '', previous_season, season_start_date: start } = state.sportInfo[sport] ?? {};
  const week = state.league.leaguesMap[leagueId]?.settings.leg ?? 1;
  if (week > 1 || !previous_season) return { shown: season, previous: previous_season };
  const games = getScoresForRound(state, { sport, season, week });
  const hasBegun =
    team && games.length > 0
      ? team in hasTeamPlayed(games, sport, getServerTime())
      : !start || Date.parse(start) <= getServerTime();
  return hasBegun ? { shown: season, previous: previous_season } : { shown: previous_season };
}

export const useLolSeasons = (of: SeasonsOf) =>
  useAppSelectorShallowEqual((state) => getLolSeasons(state, of));
