/*
 * Builds the store operations that read games and report them as score actions. Reads by week and
 * by date go through scoresRequest, the REST read goes through a cached path, and the read of a
 * season or week takes its query from ScoreService. A completed action carries the sport and
 * season or date it was asked for beside the games, which the reducer then files. A failure
 * becomes an action of its own type.
 */
import { ApiClient, cachedRead, getQueryErrors, pathOf } from '@/core/api';
import { ScoreService } from '@/core/services';
import { type ActionOf, type Operation, type Outcome, serverOperation } from '@/core/store';
import { Duration } from '@/utils/duration';
import { scoresRequest } from '../requests';
import { getWeekLists } from '../state';
import type { Game } from '../types';

type Season = [sport: string, seasonType: string, season: string];

/** The games of a week; without one, of the whole season. */
export const scoresByWeek = (...[sport, seasonType, season, week]: [...Season, week?: number]) =>
  serverOperation({
    request: () => scoresRequest({ sport, season_type: seasonType, season, week }),
    // An undefined answer counts as no games. If a week was asked for, the reducer still marks it
    // as held.
    completed: (scores = []) => ({
      type: 'score/GET_SCORES_BY_WEEK_COMPLETED',
      scores,
      sport,
      seasonType,
      season,
      options: { week },
    }),
    failed: { type: 'score/GET_SCORES_BY_WEEK_ERRORS' },
  });

export const getScoresByDate = (...[sport, seasonType, season, date]: [...Season, date: string]) =>
  serverOperation({
    request: () => scoresRequest({ sport, season_type: seasonType, season, date }),
    completed: (scores = []) => ({
      type: 'score/GET_SCORES_BY_DATE_COMPLETED',
      scores,
      sport,
      seasonType,
      season,
      date,
    }),
    failed: { type: 'score/GET_SCORES_BY_DATE_ERROR' },
  });

interface Day {
  sport: string;
  date: string;
  /** Asks however lately the last answer came; an unchanged one is still not sent again. */
  forceRefresh?: boolean;
}

/**
 * With forceRefresh the cache time passed on is 0 minutes in place of 2, under the same path of
 * sport and date.
 */
export const getScoresByDateRest = ({ sport, date, forceRefresh }: Day) =>
  cachedRead({
    type: 'score/GET_SCORES_BY_DATE_REST_COMPLETED',
    path: [sport, date],
    minutes: forceRefresh ? 0 : 2,
    url: pathOf`/scores/${sport}/date/${date}`,
    // Anything but an array counts as no games. Games whose metadata status is 'unnecessary' are
    // dropped here, before the store sees them; a game without metadata stays.
    payload: (games: Game[]) => ({
      scores: (Array.isArray(games) ? games : []).filter(
        ({ metadata }) => metadata?.status !== 'unnecessary',
      ),
      sport,
      date,
    }),
    failed: {
      type: 'score/GET_SCORES_BY_DATE_REST_ERROR',
      errors: ['Could not fetch game scores'],
    },
  });

/** A season or one of its weeks, from the same entry of the query cache as the scores tab reads. */
export function getAllScores(...[sport, seasonType, season, week]: [...Season, week?: number]) {
  const { getScoresBySeasonQuery, getScoresByWeekQuery } = ScoreService.QueryGenerators;
  const operation: Operation = async (dispatch, getState) => {
    // With the calendar at week 9, asking for 9 gives true and a stale time of 2 minutes, asking
    // for 8 gives false and 5 minutes. A whole season, or a sport without a calendar entry, is
    // never current.
    const isCurrent = week !== undefined && week === getState().sportInfo[sport]?.week;
    const query =
      week === undefined
        ? getScoresBySeasonQuery(sport, seasonType, season)
        : getScoresByWeekQuery(sport, seasonType, season, week, isCurrent);
    const staleTime = Duration.minutes(isCurrent ? 2 : 5);
    try {
      const { data: scores } = await ApiClient.query(query, { staleTime });
      const place = { sport, season, seasonType, week };
      return dispatch({ type: 'score/GET_ALL_SCORES_COMPLETED', ...place, scores });
    } catch (failure) {
      // An error that dispatch itself throws above lands here too, since it is called inside the
      // try.
      const errors = getQueryErrors(failure);
      return dispatch({ type: 'score/GET_ALL_SCORES_ERROR', errors });
    }
  };
  return operation as Operation<Promise<Outcome<'score/GET_ALL_SCORES_COMPLETED'>>>;
}

/** These two ask nobody: their actions tell a caller outside of any view what is held. */
export const getLocalScoreIdsData =
  (sport: string, weekKey: string): Operation<ActionOf<'score/GET_LOCAL_SCORES_IDS_DATA'>> =>
  (dispatch, getState) => {
    // A week without a list gives an empty array, so scoreIds is never undefined.
    const scoreIds = getWeekLists(getState().score, sport)[weekKey] ?? [];
    return dispatch({ type: 'score/GET_LOCAL_SCORES_IDS_DATA', sport, scoreIds });
  };

export const getLocalScoresMapData =
  (): Operation<ActionOf<'score/GET_LOCAL_SCORES_MAP_DATA'>> => (dispatch, getState) =>
    dispatch({ type: 'score/GET_LOCAL_SCORES_MAP_DATA', scoresMap: getState().score.scoresMap });
