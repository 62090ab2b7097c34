/*
 * Gives screens the scores of a date, week, season or single game, and merges live updates into
 * the cached lists. The hooks read with the descriptions from `scoreQueries`, and `update` finds
 * the same entries through `scoreKeys`. A game is recognised by an id joined from sport, season
 * type, season and game id, both in the merge and when one game is picked from a list.
 */
import { type UseQueryResult, useQueries } from '@tanstack/react-query';
import { ApiClient, type ServiceCacheEntry } from '@/core/api';
import { useAppSelector } from '@/core/store';
import { mergeLiveRecords } from './live_records';
import { type Score, scoreKeys, scoreQueries } from './score_queries';
import { type QueryOptions, sumUpRequests, useServiceQuery } from './service_query';

type ScoreOptions<Selected = ServiceCacheEntry<Score[]>> = QueryOptions<Score[], Selected>;

/** Names the games to read: those of a date, or else those of a week. */
interface ScorePeriod {
  week?: number;
  date?: string;
}

const getFullyQualifiedId = (sport: string, seasonType: string, season: string, gameId: string) =>
  [sport, seasonType, season, gameId].join('_');

const getFullyQualifiedIdFromScore = ({ sport, season_type, season, game_id }: Score) =>
  getFullyQualifiedId(sport, season_type, season, game_id);

/**
 * Undoes the joining. What follows the third underscore belongs to the game id, so "s_t_1_a_b"
 * gives the game id "a_b"; the first three parts must not contain an underscore themselves.
 */
function getInfoFromFullyQualifiedGameId(id: string) {
  const [sport, seasonType, season, ...gameId] = id.split('_');
  return { sport, seasonType, season, gameId: gameId.join('_') };
}

const update = (batch: readonly Score[]): Promise<void> =>
  mergeLiveRecords(batch, {
    getId: getFullyQualifiedIdFromScore,
    getAge: ({ last_updated }) => last_updated,
    // One score can stand in three lists, by date, season and week, and each has to receive the
    // update, or screens would show different scores for the same game.
    getKeys: ({ sport, season_type, season, week, date }) => [
      scoreKeys.getScoresByDateKey(sport, date),
      scoreKeys.getScoresBySeasonKey(sport, season_type, season),
      scoreKeys.getScoresByWeekKey(sport, season_type, season, week),
    ],
  });

const useIsCurrentWeek = (sport: string, seasonType: string, season: string, week?: number) =>
  useAppSelector(({ sportInfo }) => {
    const calendar = sportInfo[sport];
    // Before the sport's calendar is in the store no week is current, which only means the longer
    // stale time.
    if (!calendar) return false;
    const { season_type, season: running, week: present } = calendar;
    return season_type === seasonType && running === season && present === week;
  });

function useScoresByWeekOrDate<Selected = ServiceCacheEntry<Score[]>>(
  sport: string,
  seasonType: string,
  season: string,
  { week, date }: ScorePeriod,
  options?: ScoreOptions<Selected>,
) {
  // Called even when a date is given and the result goes unused, because hooks must run in the
  // same order at each render.
  const isCurrentWeek = useIsCurrentWeek(sport, seasonType, season, week);
  // A date wins over a week. With neither, week 0 is requested.
  const query = date
    ? scoreQueries.getScoresByDateQuery(sport, date)
    : scoreQueries.getScoresByWeekQuery(sport, seasonType, season, week ?? 0, isCurrentWeek);
  return useServiceQuery(query, options);
}

/** The games that several sports have on one day, in the order of the sports. */
function useScoresOfSports(sports: readonly string[], date: string, { enabled = true } = {}) {
  const queries = sports.map((sport) => {
    const { queryKey, queryFn, options } = scoreQueries.getScoresByDateQuery(sport, date);
    // All freshness rules come along, so each sport is polled by its own live games. `enabled`
    // holds for all sports alike.
    return { queryKey, queryFn, ...(options as QueryOptions<Score[]>), enabled };
  });
  return useQueries({ queries, combine: joinGames }, ApiClient.Client);
}

/**
 * The results come in the order of the queries, which keeps the games in the order of the sports.
 * A sport that has not answered adds nothing.
 */
const joinGames = (results: UseQueryResult<ServiceCacheEntry<Score[]>>[]) => ({
  games: results.flatMap(({ data }) => data?.data ?? []),
  ...sumUpRequests(results),
});

/** The scores of games, as screens read them and live updates change them. */
export const ScoreService = {
  Identify: {
    getFullyQualifiedId,
    getFullyQualifiedIdFromScore,
    getInfoFromFullyQualifiedGameId,
  },
  Cache: { Keys: scoreKeys, update },
  QueryGenerators: scoreQueries,
  Hooks: {
    useScoresByDate: (sport: string, date: string, options?: ScoreOptions) =>
      useServiceQuery(scoreQueries.getScoresByDateQuery(sport, date), options),

    useScoresOfSports,

    useScoresBySeason: (
      sport: string,
      seasonType: string,
      season: string,
      options?: ScoreOptions,
    ) => useServiceQuery(scoreQueries.getScoresBySeasonQuery(sport, seasonType, season), options),

    useScoresByWeek: (
      sport: string,
      seasonType: string,
      season: string,
      week: number,
      options?: ScoreOptions,
    ) => useScoresByWeekOrDate(sport, seasonType, season, { week }, options),

    useScoresByWeekOrDate,

    /** The one score of a game; only its own changes draw the caller again. */
    useScoreForGame: (
      sport: string,
      seasonType: string,
      season: string,
      gameId: string,
      period: ScorePeriod,
      options?: ScoreOptions<Score | undefined>,
    ) => {
      const id = getFullyQualifiedId(sport, seasonType, season, gameId);
      return useScoresByWeekOrDate<Score | undefined>(sport, seasonType, season, period, {
        ...options,
        // Gives undefined when the list lacks the game. It comes after the caller's options and so
        // replaces a `select` among them. React Query compares the picked score with the last one,
        // so changes to other games in the list do not reach the caller.
        select: ({ data }) => data.find((score) => getFullyQualifiedIdFromScore(score) === id),
      });
    },
  },
};
