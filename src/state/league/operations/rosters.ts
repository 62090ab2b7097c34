/*
 * Reads rosters, playoff brackets, standings and projections, and changes what a roster or a
 * league's set of rosters holds. League rosters and playoff brackets go through `cachedQuery`; the
 * other operations send their request without a query key. Every change here names `reloadTeams`
 * as its reload, so a lost answer leads to a fresh read of the league's teams. Where an answer may
 * lack its list, the default in `completed` turns it into an empty one before it reaches the
 * store.
 */
import { type CacheTimes, cachedQuery, prepareQuery, sendQuery } from '@/core/api';
import { type Operation, type Outcome, serverOperation } from '@/core/store';
import { watchLineups } from '@/state/ask_for_lineups';
import { encodeKeyValueLists } from '@/utils/key_value_lists';
import type { ById } from '@/utils/records';
import * as requests from '../requests/rosters';
import type { NumberMap } from '../types';
import { reloadTeams } from './reloads';

/**
 * `withPlayerMap` shapes the query and is also part of the key, so answers with and without the
 * map are cached apart. Anything new that alters the query has to join the key too, or one shape
 * would be served for the other.
 */
export const getLeagueRosters = (leagueId: string, withPlayerMap = false, times?: CacheTimes) =>
  cachedQuery({
    query: prepareQuery('league_rosters', {
      rosters: requests.leagueRostersField(leagueId, withPlayerMap),
    }),
    queryKey: ['league_rosters', leagueId, withPlayerMap],
    ...times,
    watch: watchLineups,
    completed: ({ rosters = [] }) => ({
      type: 'league/GET_LEAGUE_ROSTERS_COMPLETED',
      rosters,
      leagueId,
    }),
    failed: { type: 'league/GET_LEAGUE_ROSTERS_ERROR' },
  });

export const getLeaguePlayoffBracket = (leagueId: string, times?: CacheTimes) =>
  cachedQuery({
    query: prepareQuery('league_playoff_bracket', requests.playoffFields(leagueId)),
    queryKey: ['league_playoff_bracket', leagueId],
    ...times,
    // Both brackets come from one query, and each falls back to an empty list by itself: a league
    // with a main bracket but no `loserBracket` still gets the first one stored.
    completed: ({ bracket = [], loserBracket = [] }) => ({
      type: 'league/GET_LEAGUE_PLAYOFF_BRACKET_COMPLETED',
      leagueId,
      bracket,
      loserBracket,
    }),
    failed: { type: 'league/GET_LEAGUE_PLAYOFF_BRACKET_ERROR' },
  });

/** A user's rosters in every league of a season, and those he keeps on other platforms. */
export function getRostersByUser(
  season: string,
  seasonType: string,
  sport: string,
  userId: string,
) {
  // The same four values go into both fields, which keeps the two lists on one user and one
  // season.
  const userSeason = { season, seasonType, sport, userId };
  return serverOperation({
    request: () =>
      sendQuery('rosters_by_user', {
        rostersByUser: requests.rostersByUserField(userSeason),
        syncedRosters: requests.syncedRostersField(userSeason),
      }),
    // `data` may be missing as a whole or in part; either list then becomes empty, and the other
    // is kept.
    completed: (data) => ({
      type: 'league/GET_ROSTERS_BY_USER_COMPLETED',
      rostersByUser: data?.rostersByUser ?? [],
      syncedRosters: data?.syncedRosters ?? [],
      userId,
    }),
    failed: { type: 'league/GET_ROSTERS_BY_USER_ERROR' },
  });
}

/** One line for each player; an empty one for a player who has none. */
export const getPlayerProjectionsForRoster = (
  leagueId: string,
  week: number,
  playerIds: readonly string[],
  sport: string,
  season: string,
) =>
  serverOperation({
    // Each player's id is the name of his field in a single request, which is what lets the answer
    // be read back by id below.
    request: () =>
      sendQuery(
        'get_player_stats',
        Object.fromEntries(
          playerIds.map((id) => [id, requests.projectionField(id, sport, season, week)]),
        ),
      ),
    // Walks over the ids that were asked for, not over the answer. With ids 10 and 11 and an
    // answer for 10 alone, `stats` holds the line of 10 and `{}` for 11, so a player without a
    // projection differs from one never asked for.
    completed: (lines = {}) => ({
      type: 'league/GET_PLAYER_STATS_COMPLETED',
      stats: Object.fromEntries(playerIds.map((id) => [id, lines[id] ?? {}])),
      leagueId,
    }),
    failed: { type: 'league/GET_PLAYER_STATS_ERROR' },
  });

/** Rows that came stand, whatever errors came beside them. */
export function getRosterStandings(
  leagueId: string,
  round: number,
): Operation<Promise<Outcome<'league/GET_ROSTER_STANDINGS_COMPLETED'>>> {
  // Dispatches its two outcomes by hand, because the choice depends on `data` alone and errors
  // beside it must not turn the result into a failure.
  return async (dispatch) => {
    const { data, errors = [] } = await requests.rosterStandingsRequest({
      league_id: leagueId,
      round,
    });
    // An empty list of rows is truthy and counts as success. Only an answer without data leads to
    // the error action, whose `errors` is then at least an empty list.
    return data
      ? dispatch({ type: 'league/GET_ROSTER_STANDINGS_COMPLETED', data })
      : dispatch({ type: 'league/GET_ROSTER_STANDINGS_ERROR', errors });
  };
}

export const setRosterKeepers = (leagueId: string, rosterId: number, keepers: readonly string[]) =>
  serverOperation({
    request: () =>
      requests.setKeepersRequest({ league_id: leagueId, roster_id: rosterId, keepers }),
    // `rosterId` travels beside the answer, so the action names the changed roster even if no
    // roster came back.
    completed: (roster) => ({
      type: 'league/UPDATE_ROSTER_KEEPERS_COMPLETED',
      roster,
      leagueId,
      rosterId,
    }),
    failed: { type: 'league/UPDATE_ROSTER_KEEPERS_ERROR' },
    reload: reloadTeams(leagueId),
  });

export const updateRosterSettings = (leagueId: string, rosterId: number, settings: NumberMap) =>
  serverOperation({
    // The settings are spread out as key and value lists under the prefix `settings`, beside the
    // ids that say which roster they belong to.
    request: () =>
      requests.updateRosterSettingsRequest({
        league_id: leagueId,
        roster_id: rosterId,
        ...encodeKeyValueLists('settings', settings),
      }),
    completed: (roster) => ({ type: 'league/UPDATE_ROSTER_SETTINGS_COMPLETED', leagueId, roster }),
    failed: { type: 'league/UPDATE_ROSTER_SETTINGS_ERROR' },
    reload: reloadTeams(leagueId),
  });

export const updateRosterMetadata = (
  leagueId: string,
  rosterId: number,
  metadata: Readonly<Record<string, string>>,
) =>
  serverOperation({
    request: () =>
      requests.updateRosterMetadataRequest({
        league_id: leagueId,
        roster_id: rosterId,
        ...encodeKeyValueLists('metadata', metadata),
      }),
    completed: (roster) => ({ type: 'league/UPDATE_ROSTER_METADATA_COMPLETED', leagueId, roster }),
    failed: { type: 'league/UPDATE_ROSTER_METADATA_ERROR' },
    reload: reloadTeams(leagueId),
  });

export const updateTiebreaker = (leagueId: string, rosterId: number, tiebreaker: number) =>
  serverOperation({
    request: () =>
      requests.updateTiebreakerRequest({ league_id: leagueId, roster_id: rosterId, tiebreaker }),
    // The answer is not used: the action carries the tiebreaker that was sent, so the store takes
    // over the caller's value.
    completed: () => ({
      type: 'league/UPDATE_ROSTER_TIEBREAKER_COMPLETED',
      leagueId,
      rosterId,
      tiebreaker,
    }),
    failed: { type: 'league/UPDATE_ROSTER_TIEBREAKER_ERROR' },
    reload: reloadTeams(leagueId),
  });

export const configureDivisionsForRosters = (
  leagueId: string,
  divisionByRoster: ById<number> = {},
) =>
  serverOperation({
    // The two lists are paired by position, which holds because keys and values of one object come
    // in the same order. `{ 3: 1, 5: 2 }` becomes ids [3, 5] and divisions [1, 2]. Object keys are
    // strings, hence the conversion to numbers; without an argument both lists are empty.
    request: () =>
      requests.configureDivisionsRequest({
        league_id: leagueId,
        roster_ids: Object.keys(divisionByRoster).map(Number),
        roster_divisions: Object.values(divisionByRoster),
      }),
    // Both division actions call the league `league_id`, unlike the other actions here, which say
    // `leagueId`. A reducer has to read the name as it is spelled.
    completed: (rosters = []) => ({
      type: 'league/CONFIGURE_DIVISIONS_FOR_ROSTERS_COMPLETED',
      league_id: leagueId,
      rosters,
    }),
    failed: { type: 'league/CONFIGURE_DIVISIONS_FOR_ROSTERS_ERROR' },
    reload: reloadTeams(leagueId),
  });

export const removeDivisionsForRosters = (leagueId: string) =>
  serverOperation({
    request: () => requests.removeDivisionsRequest({ league_id: leagueId }),
    completed: (rosters = []) => ({
      type: 'league/REMOVE_DIVISIONS_FOR_ROSTERS_COMPLETED',
      league_id: leagueId,
      rosters,
    }),
    failed: { type: 'league/REMOVE_DIVISIONS_FOR_ROSTERS_ERROR' },
    reload: reloadTeams(leagueId),
  });

/** Roster ids and their ranks, in one order; ranks of 0 bring the earned order back. */
export const updateLeagueCustomStandings = (
  leagueId: string,
  rosterIds: readonly number[],
  ranks: readonly number[],
) =>
  serverOperation({
    // Rank i belongs to roster i, so the caller must pass lists of equal length: ids [4, 2] with
    // ranks [1, 2] give roster 4 rank 1 and roster 2 rank 2. The lists are sent as they come,
    // without sorting.
    request: () =>
      requests.customStandingsRequest({
        league_id: leagueId,
        k_rank_map: rosterIds,
        v_rank_map: ranks,
      }),
    completed: (rosters = []) => ({
      type: 'league/UPDATE_LEAGUE_CUSTOM_STANDINGS_COMPLETED',
      leagueId,
      rosters,
    }),
    failed: { type: 'league/UPDATE_LEAGUE_CUSTOM_STANDINGS_ERROR' },
    reload: reloadTeams(leagueId),
  });
