/*
 * Describes the requests for plays, either of one game or of a sport's week, and keeps their
 * cached lists up to date. Screens read through the hooks, while `update` writes live plays into
 * the same entries, found by the keys that the queries use. A week is read twice, as a long list
 * that is seldom fetched and a short one that is polled, and the hook joins both into one list.
 */
import dayjs from 'dayjs';
import { useMemo } from 'react';
import { ApiClient, getBaseApiUrl, pathOf, type ServiceCacheEntry } from '@/core/api';
import { getNow } from '@/utils/dates';
import { Duration } from '@/utils/duration';
import { keepNewest, mergeLiveRecords } from './live_records';
import type { Play } from './play_record';
import { expectList, type QueryOptions, type ServiceQuery, useServiceQuery } from './service_query';

type RecentVariant = 'full' | 'tail';

const KEPT_FOR = Duration.minutes(30);

const getUniqueIdFromPlay = ({ play_id }: Play) => String(play_id);

/**
 * Shared by the live merge and the joining of the week's lists, so both tell plays apart in the
 * same way: the ids 7 and "7" are one play.
 */
const playRules = { getId: getUniqueIdFromPlay, getAge: ({ sequence }: Play) => sequence };

const playKeys = {
  getPlaysByGameIdKey: (sport: string, seasonType: string, season: string, gameId: string) => [
    'plays',
    sport,
    seasonType,
    season,
    'game',
    gameId,
  ],
  getRecentPlaysBySportKey: (
    sport: string,
    seasonType: string,
    season: string,
    week: number,
    variant: RecentVariant,
  ) => ['plays', sport, seasonType, season, week, variant],
};

/**
 * Compares the starts of days: a play of today gives 0 hours and counts, while one of yesterday
 * gives 24 on an ordinary day and does not. A missing entry or an empty list gives false.
 */
const hasPlaySince = (startOfToday: dayjs.Dayjs, entry?: ServiceCacheEntry<Play[]>): boolean =>
  Boolean(
    entry?.data.some(({ time }) => startOfToday.diff(dayjs(time).startOf('day'), 'hour') < 24),
  );

function getPlaysByGameIdQuery(
  sport: string,
  seasonType: string,
  season: string,
  gameId: string,
): ServiceQuery<Play[]> {
  const startOfToday = getNow().startOf('day');
  return {
    ...ApiClient.QueryBuilder.get<Play[]>(
      `${getBaseApiUrl()}${pathOf`/plays/${sport}/${seasonType}/${season}/game/${gameId}`}`,
      { params: { limit: 0 } },
      {
        queryKey: playKeys.getPlaysByGameIdKey(sport, seasonType, season, gameId),
        responseValidator: expectList('Plays by game id data is not an array'),
      },
    ),
    options: {
      staleTime: 0,
      gcTime: KEPT_FOR,
      // False turns the timer off, so a game without a play of today is not polled.
      refetchInterval: ({ state }) =>
        hasPlaySince(startOfToday, state.data) && Duration.seconds(15),
    },
  };
}

/** The whole week is fetched now and then, its latest plays all the time. */
const RECENT_PLAYS = {
  full: { limit: 3000, staleTime: Duration.minutes(5) },
  tail: { limit: 100, staleTime: Duration.seconds(10) },
};

function getRecentPlaysQuery(
  sport: string,
  seasonType: string,
  season: string,
  week: number,
  variant: RecentVariant,
): ServiceQuery<Play[]> {
  const { limit, staleTime } = RECENT_PLAYS[variant];
  return {
    ...ApiClient.QueryBuilder.get<Play[]>(
      `${getBaseApiUrl()}${pathOf`/plays/${sport}/recent`}`,
      { params: { season_type: seasonType, season, week, limit } },
      {
        queryKey: playKeys.getRecentPlaysBySportKey(sport, seasonType, season, week, variant),
        responseValidator: expectList('Recent plays data is not an array'),
      },
    ),
    options: {
      staleTime,
      gcTime: KEPT_FOR,
      // Only the short list is polled. The full one relies on its stale time, which spares
      // fetching up to 3000 plays every 30 seconds.
      refetchInterval: ({ state }) =>
        variant === 'tail' &&
        hasPlaySince(getNow().startOf('day'), state.data) &&
        Duration.seconds(30),
    },
  };
}

const update = (batch: readonly Play[]): Promise<void> =>
  mergeLiveRecords(batch, {
    ...playRules,
    // Each play names the entries it belongs to by its own fields. These have to equal what the
    // hooks are called with, type included: a week of 3 and one of "3" make different keys.
    getKeys: ({ sport, season_type, season, week, game_id }) => [
      playKeys.getPlaysByGameIdKey(sport, season_type, season, game_id),
      playKeys.getRecentPlaysBySportKey(sport, season_type, season, week, 'tail'),
      playKeys.getRecentPlaysBySportKey(sport, season_type, season, week, 'full'),
    ],
    isOrdered: true,
  });

/** The plays of games, as screens read them and live updates add to them. */
export const PlayService = {
  Identify: { getUniqueIdFromPlay },
  Cache: { Keys: playKeys, update },
  Hooks: {
    usePlaysByGameId: (
      sport: string,
      seasonType: string,
      season: string,
      gameId: string,
      options?: QueryOptions<Play[]>,
    ) => useServiceQuery(getPlaysByGameIdQuery(sport, seasonType, season, gameId), options),

    useRecentPlayBySportAndWeek: (
      sport: string,
      seasonType: string,
      season: string,
      week: number,
      options?: QueryOptions<Play[]>,
    ) => {
      const getQuery = (variant: RecentVariant) =>
        getRecentPlaysQuery(sport, seasonType, season, week, variant);
      const recentPlaysFullResult = useServiceQuery(getQuery('full'), options);
      const recentPlaysTailResult = useServiceQuery(getQuery('tail'), options);
      const tail = recentPlaysTailResult.data?.data;
      const full = recentPlaysFullResult.data?.data;
      // Either list may be missing, so plays appear as soon as one of them has answered. The join
      // runs again only when one of the two lists is replaced.
      const plays = useMemo(
        () => keepNewest([...(tail ?? []), ...(full ?? [])], playRules),
        [tail, full],
      );
      return { plays, recentPlaysFullResult, recentPlaysTailResult };
    },
  },
};
