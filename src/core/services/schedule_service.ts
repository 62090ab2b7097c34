/*
 * Reads the days on which a sport has games in a season, for one sport or for several at once.
 * Both hooks use the same description of the request, so they share cache entries. The one for
 * several sports runs a query for each and merges the answers into one list with a common state.
 */
import { type UseQueryResult, useQueries } from '@tanstack/react-query';
import { ApiClient, pathOf, type ServiceCacheEntry } from '@/core/api';
import {
  type DataOptions,
  describeRead,
  inMinutes,
  sumUpRequests,
  useServiceData,
  wholeAnswer,
} from './service_query';

const getSeasonScheduleDatesBySportKey = (sport: string, season: string) => [
  'schedule',
  sport,
  season,
  'dates',
];

const getSeasonScheduleDatesBySport = (sport: string, season: string) =>
  describeRead<string[]>(
    getSeasonScheduleDatesBySportKey(sport, season),
    pathOf`/schedule/${sport}/${season}/dates`,
    inMinutes(60, 65),
  );

function useSeasonScheduleDatesBySport(
  sport: string,
  season: string,
  options?: DataOptions<string[]>,
) {
  return useServiceData(getSeasonScheduleDatesBySport(sport, season), wholeAnswer, options);
}

interface SportSeason {
  sport: string;
  season: string;
}

/** The days on which any of several sports has games, in no order. */
function useScheduleDatesOfSports(seasons: readonly SportSeason[], { enabled = true } = {}) {
  const queries = seasons.map(({ sport, season }) => {
    const { queryKey, queryFn, options } = getSeasonScheduleDatesBySport(sport, season);
    const { staleTime, gcTime } = options;
    return { queryKey, queryFn, staleTime, gcTime, enabled };
  });
  // `joinDates` stands outside the hook so that it is the same function at each render; React
  // Query then joins again only when a result changes.
  return useQueries({ queries, combine: joinDates }, ApiClient.Client);
}

/**
 * A day that several sports share is listed once: three days and two days with one in common give
 * four. A sport without an answer adds none, so the list may be incomplete while `isPending` is
 * true.
 */
const joinDates = (results: UseQueryResult<ServiceCacheEntry<string[]>>[]) => ({
  dates: [...new Set(results.flatMap(({ data }) => data?.data ?? []))],
  ...sumUpRequests(results),
});

/** The days of a season that have games, as YYYY-MM-DD. */
export const ScheduleService = {
  Cache: { Keys: { getSeasonScheduleDatesBySportKey } },
  QueryGenerators: { getSeasonScheduleDatesBySport },
  Hooks: { useSeasonScheduleDatesBySport, useScheduleDatesOfSports },
};
