/*
 * Narrows the sorted players to a college league group, counts the games with lines per group, and
 * reads from the store which promotions and least multiplier apply to the user. The league group
 * hooks join three sources: teams from their query, players and games from the store, and lines
 * from the line queries. While one of these is still loading, the results are empty or zero rather
 * than missing, so callers need no check of their own.
 */
import { useCallback, useEffect } from 'react';
import { isSportWithLeagueGroups } from '@/constants/league_groups';
import { type Team, TeamService } from '@/core/services';
import { useAppDispatch, useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { getSideRank, getTeamsOfGame, SIDES } from '@/rules/games';
import { hasPromoLine, type LineGroup, type WagerType } from '@/rules/picks';
import { getEligiblePromosForUser, getEligiblePromosForUserMap, type Promotion } from '@/state/dfs';
import { getCachedUserLocation, isCachedUserLocationValidForDfs } from '@/state/location';
import { getIsSelfExclusionActive } from '@/state/responsible_gaming';
import type { ById } from '@/utils/records';
import { withData } from './line_queries';
import { useLineGroupsByGameIdMap } from './line_views';
import {
  useSortedPopularPlayerIds,
  useSortedPopularPlayerIdsWithLineGroups,
} from './popular_lines';

const TOP_GROUP = 'TOP-25';
const TOP_PLACES = 25;

/**
 * Null, 0 and an empty rank count as unranked, and text that is no number fails the comparison. So
 * "25" is ranked and 26 is not.
 */
const isRanked = (rank: number | string | null | undefined) =>
  !!rank && Math.trunc(Number(rank)) <= TOP_PLACES;

/**
 * One shared object, so that a render without teams does not hand out a new record each time.
 */
const NO_TEAMS: ById<Team> = {};
const NOTHING: readonly never[] = [];

const useTeams = (sport: string) =>
  TeamService.Hooks.useTeamsBySport(sport, { enabled: !!sport }).data?.teamsMap ?? NO_TEAMS;

/** Tells which players of a college sport belong to a conference, or to the best of the poll. */
function useIsInLeagueGroup(sport: string, leagueGroup: string | null | undefined) {
  const teams = useTeams(sport);
  const players = useAppSelector(({ player }) => player.playerInfoMap[sport]);
  // This return has to stay below the two hooks, which must run on every render. Undefined tells
  // the callers not to filter at all.
  if (!leagueGroup || !isSportWithLeagueGroups(sport)) return undefined;
  return (playerId: string) => {
    // An unknown player or team ends in empty metadata: no rank and no conference, so he belongs
    // to no group.
    const { rank, conference } = teams[players?.[playerId]?.team ?? '']?.metadata ?? {};
    return leagueGroup === TOP_GROUP ? isRanked(rank) : conference === leagueGroup;
  };
}

/** The sorted players of a league group; all of them without one. */
export function useSortedPopularPlayerIdsWithLeagueGroupFilter(
  sport: string,
  wagerType?: WagerType,
  leagueGroup?: string | null,
) {
  const players = useSortedPopularPlayerIds(sport, wagerType);
  const isInGroup = useIsInLeagueGroup(sport, leagueGroup);
  const ids = players.data ?? NOTHING;
  return withData(players, isInGroup ? ids.filter(isInGroup) : ids);
}

export function useSortedPopularPlayerIdsWithLineGroupsWithLeagueGroupFilter(
  sport: string,
  wagerType?: WagerType,
  leagueGroup?: string | null,
) {
  const players = useSortedPopularPlayerIdsWithLineGroups(sport, wagerType);
  const isInGroup = useIsInLeagueGroup(sport, leagueGroup);
  const entries = players.data ?? NOTHING;
  return withData(
    players,
    isInGroup ? entries.filter(({ playerId }) => isInGroup(playerId)) : entries,
  );
}

/** League group, or "all" → how many of its games have lines. */
export function useSportLeagueGroupsToNumGamesWithLinesMap(
  sport: string,
  groupKeys: readonly string[],
): { data: Readonly<Record<string, number>> } {
  const teams = useTeams(sport);
  const games = useAppSelector(({ dfs }) => dfs.scoresForDfs[sport]);
  const { data: linesByGame } = useLineGroupsByGameIdMap(sport);
  // Each requested group starts at 0 and so appears in the result even if none of its games has
  // lines.
  const counts: Record<string, number> = Object.fromEntries(
    ['all', ...groupKeys].map((key) => [key, 0]),
  );
  for (const game of Object.values((isSportWithLeagueGroups(sport) && games) || {})) {
    if (!linesByGame?.[game.game_id]?.length) continue;
    const conferences = getTeamsOfGame(game).map((team) => teams[team]?.metadata?.conference);
    // A set, so that a game counts once per group: two teams of the same conference add 1 to it
    // and 1 to "all", not 2.
    const groups = new Set(['all', ...conferences]);
    if (SIDES.some((side) => isRanked(getSideRank(game, side)))) groups.add(TOP_GROUP);
    // Teams without a conference are passed over here. A conference that was not asked for still
    // gets its own count.
    for (const group of groups) if (group) counts[group] = (counts[group] ?? 0) + 1;
  }
  return { data: counts };
}

/** The promotions that the user may use where he is, and a way to ask for them again. */
export function useAvailablePromosForUser(): {
  availablePromos: readonly Promotion[];
  refreshAvailablePromosForUser: () => void;
} {
  const dispatch = useAppDispatch();
  const isBarred = useAppSelector(
    (state) => getIsSelfExclusionActive(state) || !isCachedUserLocationValidForDfs(state),
  );
  const promos = useAppSelector(getEligiblePromosForUserMap);
  const userId = useAppSelector(({ auth }) => auth.user?.user_id);
  const { state: region, country } = useAppSelectorShallowEqual(getCachedUserLocation);

  const refresh = useCallback(() => {
    // Without a signed-in user there is nobody to ask for, and the call does nothing.
    if (!userId) return;
    dispatch(getEligiblePromosForUser(userId, { country: country ?? '', region: region ?? '' }));
  }, [dispatch, userId, country, region]);

  const isEmpty = promos.length === 0;
  // Depends on whether the list is empty, not on the list itself: a new but still empty answer
  // does not ask again, so this cannot loop. A change of user or place makes a new refresh and
  // asks once more while the list is empty.
  useEffect(() => {
    if (isEmpty) refresh();
  }, [isEmpty, refresh]);

  // A barred user sees an empty list, though the promotions stay in the store and show again once
  // the bar is lifted.
  return { availablePromos: isBarred ? NOTHING : promos, refreshAvailablePromosForUser: refresh };
}

/** What an entry of these lines must multiply its amount by, at least; false without such a rule. */
export function useMinMultiplierForParlay(lineGroups: readonly LineGroup[]): number | false {
  const least = useAppSelector(({ preference }) =>
    hasPromoLine(lineGroups)
      ? preference.appInfo?.min_promo_parlay_multiplier
      : preference.appInfo?.min_parlay_multiplier,
  );
  // A missing or zero setting gives false, and a setting sent as text becomes a number.
  return least ? Number(least) : false;
}
