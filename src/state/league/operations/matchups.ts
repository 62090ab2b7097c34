/*
 * Loads the weekly matchups of a league and lets them be corrected: custom points, opponents and
 * recalculated scores. Reading one round goes through a cached query, while several rounds are
 * fetched in a single query with a field for each. The corrections put no new matchups into their
 * own actions; they leave that to the team reload, which is limited to a round where the change
 * is.
 */
import { cachedQuery, prepareQuery, sendQuery } from '@/core/api';
import { type Operation, type Outcome, serverOperation } from '@/core/store';
import { askForLineups, watchLineups } from '@/state/ask_for_lineups';
import { Duration } from '@/utils/duration';
import * as requests from '../requests/matchups';
import { reloadTeams } from './reloads';
import { readRounds, roundFields } from './rounds';

/**
 * League and round are both in the key, so each round is cached by itself. Forcing sets only the
 * stale time to 0; the key stays the same, so a forced call and an ordinary one share an entry.
 */
export const getMatchupLegs = (leagueId: string, round: number, isForced = false) =>
  cachedQuery({
    query: prepareQuery('matchup_legs', { matchups: requests.matchupLegsField(leagueId, round) }),
    queryKey: ['matchup_legs', leagueId, round],
    staleTime: isForced ? 0 : Duration.minutes(5),
    cacheTime: Duration.minutes(5),
    watch: watchLineups,
    // The default covers a missing field only: undefined becomes an empty list, but null would
    // pass through.
    completed: ({ matchups = [] }) => ({
      type: 'league/GET_MATCHUP_LEGS_COMPLETED',
      matchups,
      round,
      leagueId,
    }),
    failed: { type: 'league/GET_MATCHUP_LEGS_ERROR' },
  });

/**
 * Written as a thunk and not as a bare server operation because `askForLineups` needs `getState`.
 */
export const getMultipleMatchupLegs =
  (
    leagueId: string,
    rounds: readonly number[],
    sport?: string,
  ): Operation<Promise<Outcome<'league/GET_MULTIPLE_MATCHUP_LEGS_COMPLETED'>>> =>
  (dispatch, getState) =>
    dispatch(
      serverOperation({
        // `roundFields` makes the query's fields from `rounds`, so all the rounds travel in one
        // request.
        request: () =>
          askForLineups(getState, () =>
            sendQuery(
              'get_multiple_matchup_legs',
              roundFields(rounds, (round) => requests.matchupLegsField(leagueId, round)),
            ),
          ),
        // `readRounds` must get the same `rounds` that built the query, as it finds the matchups
        // in the answer by them. An undefined answer is read as an empty object.
        completed: (data = {}) => ({
          type: 'league/GET_MULTIPLE_MATCHUP_LEGS_COMPLETED',
          leagueId,
          rounds,
          matchups: readRounds(data, rounds),
          sport,
        }),
        failed: { type: 'league/GET_MULTIPLE_MATCHUP_LEGS_ERROR' },
      }),
    );

/**
 * Asks for the raw legs, unlike the loaders above, and stores them under an action of their own,
 * so the commissioner's editing doesn't mix with the matchups on display. It sends the query
 * directly, without `askForLineups`.
 */
export const getAllMatchupLegsForCommishEdit = (leagueId: string, rounds: readonly number[]) =>
  serverOperation({
    request: () =>
      sendQuery(
        'get_all_matchup_legs',
        roundFields(rounds, (round) => requests.rawMatchupLegsField(leagueId, round)),
      ),
    completed: (data = {}) => ({
      type: 'league/GET_ALL_MATCHUP_LEGS_FOR_COMMISH_EDIT_COMPLETED',
      leagueId,
      rounds,
      matchups: readRounds(data, rounds),
    }),
    failed: { type: 'league/GET_ALL_MATCHUP_LEGS_FOR_COMMISH_EDIT_ERROR' },
  });

export const getMatchupLegsRelatedToRoster = (
  rosterId: number,
  leagueId: string,
  startRound: number,
  endRound: number,
) =>
  serverOperation({
    request: () =>
      requests.legsOfRosterRequest({
        roster_id: rosterId,
        league_id: leagueId,
        start_round: startRound,
        end_round: endRound,
      }),
    // A missing answer counts as no matchups. The action carries `endRound` but not `startRound`,
    // so the store learns only how far the range reaches.
    completed: (rosterMatchupsInLeague = []) => ({
      type: 'league/GET_MATCHUP_LEGS_RELATED_TO_ROSTER_COMPLETED',
      leagueId,
      rosterId,
      rosterMatchupsInLeague,
      endRound,
    }),
    failed: { type: 'league/GET_MATCHUP_LEGS_RELATED_TO_ROSTER_ERROR' },
  });

/** Without points the commissioner's override is taken back. */
export const updateMatchupLegCustomPoints = (
  leagueId: string,
  round: number,
  leg: number,
  rosterId: number,
  customPoints: number | null,
) =>
  serverOperation({
    // Null and 0 stay apart on the way out: 0 is an override with zero points, null removes the
    // override. A shortcut such as `customPoints || null` would lose that difference.
    request: () =>
      requests.customPointsRequest({
        league_id: leagueId,
        round,
        leg,
        roster_id: rosterId,
        custom_points: customPoints,
      }),
    completed: () => ({ type: 'league/UPDATE_MATCHUP_LEG_CUSTOM_POINTS_COMPLETED' }),
    failed: { type: 'league/UPDATE_MATCHUP_LEG_CUSTOM_POINTS_ERROR' },
    reload: reloadTeams(leagueId, round),
  });

/** Rosters and their matchups, in one order. */
export const updateOpponents = (
  leagueId: string,
  round: number,
  leg: number,
  rosterIds: readonly number[],
  matchupIds: readonly number[],
) =>
  serverOperation({
    // The two lists belong together by position: rosters [3, 7] with matchups [1, 1] put both
    // teams into matchup 1. Sorting or filtering one list alone would assign teams wrongly, and
    // their lengths aren't compared here.
    request: () =>
      requests.updateOpponentsRequest({
        league_id: leagueId,
        round,
        leg,
        roster_ids: rosterIds,
        matchup_ids: matchupIds,
      }),
    completed: () => ({ type: 'league/UPDATE_OPPONENTS_COMPLETED' }),
    failed: { type: 'league/UPDATE_OPPONENTS_ERROR' },
    reload: reloadTeams(leagueId, round),
  });

export const randomizeOpponents = (leagueId: string) =>
  serverOperation({
    // No round is sent, so the reload isn't limited to one either.
    request: () => requests.randomizeOpponentsRequest({ league_id: leagueId }),
    completed: () => ({ type: 'league/RANDOMIZE_MATCHUPS_COMPLETED' }),
    failed: { type: 'league/RANDOMIZE_MATCHUPS_ERROR' },
    reload: reloadTeams(leagueId),
  });

export const recalculateMatchupScoring = (leagueId: string, round: number) =>
  serverOperation({
    request: () => requests.recalculateScoringRequest({ league_id: leagueId, round }),
    // Holds no scores: the recalculated ones are left to the reload of this round.
    completed: () => ({ type: 'league/RECALCULATE_MATCHUP_SCORING_COMPLETED' }),
    failed: { type: 'league/RECALCULATE_MATCHUP_SCORING_ERROR' },
    reload: reloadTeams(leagueId, round),
  });
