/*
 * Builds the cache keys and requests for a sport's scores by date, week or season, together with
 * the rules for fetching them again. Those rules look at the cached games themselves: as long as
 * one of them is live the entry is polled, and otherwise it rests until it is stale.
 */
import dayjs from 'dayjs';
import { ApiClient, getBaseApiUrl, pathOf, type ServiceCacheEntry } from '@/core/api';
import { getNow } from '@/utils/dates';
import { Duration } from '@/utils/duration';
import { isRecent } from '@/utils/is_recent';
import { getServerTime } from '@/utils/server_time';
import { expectList, type FreshnessRules, type ServiceQuery } from './service_query';

/** A game's score, as far as the services read it. */
export interface Score {
  sport: string;
  season_type: string;
  season: string;
  week: number;
  date: string;
  game_id: string;
  /** "pre_game", "in_game" or others. */
  status: string;
  /** Milliseconds since the epoch. */
  start_time: number;
  last_updated: number;
  // biome-ignore lint/suspicious/noExplicitAny: what else a score holds differs by sport
  [field: string]: any;
}

type ScoreQuery = ServiceQuery<Score[]>;

const KEPT_FOR = Duration.minutes(30);

/**
 * The season's key is the beginning of its weeks' keys, so React Query's matching by prefix
 * reaches the weeks as well unless an exact match is asked for.
 */
export const scoreKeys = {
  getScoresByDateKey: (sport: string, date: string) => ['scores', sport, 'date', date],
  getScoresBySeasonKey: (sport: string, seasonType: string, season: string) => [
    'scores',
    sport,
    seasonType,
    season,
  ],
  getScoresByWeekKey: (sport: string, seasonType: string, season: string, week: number) => [
    'scores',
    sport,
    seasonType,
    season,
    week,
  ],
};

/**
 * A game still marked "pre_game" counts as live once its start has passed. Without this, polling
 * would not begin for a list that was fetched before the game.
 */
const isLive = (entry?: ServiceCacheEntry<Score[]>): boolean =>
  Boolean(
    entry?.data.some(
      ({ status, start_time }) =>
        status === 'in_game' || (status === 'pre_game' && start_time <= getServerTime()),
    ),
  );

/**
 * Returns a function because React Query asks again as the entry changes: polling ends by itself
 * when no game in it is live.
 */
const pollWhileLive =
  (interval: number): FreshnessRules<Score[]>['refetchInterval'] =>
  ({ state }) =>
    isLive(state.data) && interval;

/** Live scores that are older than a moment are fetched anew even while they count as fresh. */
const refetchLive: FreshnessRules<Score[]>['refetchOnMount'] = ({ state: { data } }) =>
  data && isLive(data) && !isRecent(data.lastFetchedAt, Duration.seconds(15)) ? 'always' : true;

const buildQuery = (
  queryKey: readonly unknown[],
  path: string,
  options: FreshnessRules<Score[]>,
): ScoreQuery => ({
  ...ApiClient.QueryBuilder.get<Score[]>(
    `${getBaseApiUrl()}${path}`,
    {},
    { queryKey, responseValidator: expectList('Scores data is not an array') },
  ),
  options,
});

/**
 * With a live game, an entry fetched 40 seconds ago is fetched again on mount or focus, although
 * it is fresh for five minutes or more. Without one, the stale time decides.
 */
const getLiveRules = (isCurrent: boolean): FreshnessRules<Score[]> => ({
  staleTime: Duration.minutes(isCurrent ? 5 : 15),
  gcTime: KEPT_FOR,
  refetchInterval: pollWhileLive(Duration.seconds(30)),
  refetchOnMount: refetchLive,
  refetchOnWindowFocus: refetchLive,
});

/** A day's last games end in the night: until two o'clock yesterday counts as current too. */
const isCurrentDate = (date: string) => getNow().diff(dayjs(date).startOf('day'), 'hour') < 26;

export const scoreQueries = {
  // At 01:59 on the following day a date lies 25 full hours back and is still current; at 02:00 it
  // is 26 and no longer is. Days to come give negative hours and count as current.
  getScoresByDateQuery: (sport: string, date: string): ScoreQuery =>
    buildQuery(
      scoreKeys.getScoresByDateKey(sport, date),
      pathOf`/scores/${sport}/date/${date}`,
      getLiveRules(isCurrentDate(date)),
    ),

  getScoresBySeasonQuery: (sport: string, seasonType: string, season: string): ScoreQuery =>
    buildQuery(
      scoreKeys.getScoresBySeasonKey(sport, seasonType, season),
      pathOf`/scores/${sport}/${seasonType}/${season}`,
      {
        staleTime: Duration.minutes(10),
        gcTime: KEPT_FOR,
        refetchInterval: pollWhileLive(Duration.minutes(5)),
      },
    ),

  // `isCurrentWeek` changes only the stale time and is not in the key, so callers that differ in
  // it still share one entry.
  getScoresByWeekQuery: (
    sport: string,
    seasonType: string,
    season: string,
    week: number,
    isCurrentWeek = false,
  ): ScoreQuery =>
    buildQuery(
      scoreKeys.getScoresByWeekKey(sport, seasonType, season, week),
      pathOf`/scores/${sport}/${seasonType}/${season}/${week}`,
      getLiveRules(isCurrentWeek),
    ),
};
