/*
 * Describes the reads behind the picks lines: for each it ties a cache key to a path, freshness
 * rules and a step that shapes the answer. Most go through describeList, whose transformer hands
 * the fresh body and the held data to `keep` and stores the result. The two promotion reads go
 * through describeQuery with a prepared query instead. Reading the first sport's lines also writes
 * to a second entry, that sport's own, through the writers.
 */
import type { QueryKey } from '@tanstack/react-query';
import { ApiClient, getBaseApiUrl, pathOf, prepareQuery, type QueryParams } from '@/core/api';
import { describeQuery, type FreshnessRules, inMinutes, type ServiceQuery } from '@/core/services';
import { appStore } from '@/core/store';
import {
  getSquadSports,
  type InGameLineGroupsMap,
  type LineGroup,
  type PickPercentagesMap,
  preProcessInGameLineGroups,
  preProcessLineGroups,
  preProcessPickPercentages,
  type SportLines,
} from '@/rules/picks';
import {
  attachUserTierQueryParamHelper,
  getDayWindow,
  getInGameSquadSports,
  getLeagueParlaysQuery,
  linePromotionsField,
  promotedLinesField,
} from '@/state/dfs';
import { isFeatureEnabled } from '@/state/preference';
import { Duration } from '@/utils/duration';
import { type GameName, Keys } from './keys';
import { onGetLinesForFirstSportSuccess } from './writers';

interface ReadOptions<Data> {
  /** Made when the request leaves, so that its dates are those of that day. */
  getParams?: () => QueryParams;
  /** What is kept of an answer, given what is kept now. */
  keep: (body: unknown, held: Data | undefined) => Data;
}

/**
 * The same key goes to the cache and to the request builder, so the held data given to `keep`
 * belongs to the entry being filled.
 */
const describeList = <Data>(
  queryKey: QueryKey,
  path: string,
  options: FreshnessRules<Data>,
  { getParams, keep }: ReadOptions<Data>,
): ServiceQuery<Data> => ({
  queryKey,
  // Parameters are made inside this function, so a refetch days later asks for a new day window,
  // not the one from when the query was described.
  queryFn: () =>
    ApiClient.QueryBuilder.get<Data>(
      `${getBaseApiUrl()}${path}`,
      { params: getParams?.() },
      {
        queryKey,
        // Only `data` is replaced; the entry's other fields pass through. getHeld is called when
        // the answer is transformed, not when the request leaves.
        transformer: (entry, getHeld) => ({ ...entry, data: keep(entry.data, getHeld()?.data) }),
      },
    ).queryFn(),
  options,
});

/**
 * Later spreads win, so the day window and `dynamic` override equal names in `params`. With the
 * feature off, `false` is spread, which adds nothing, and testmode is left out.
 */
const getLineParams = (days: number, params: QueryParams) =>
  attachUserTierQueryParamHelper(
    {
      ...params,
      ...getDayWindow(days),
      dynamic: true,
      ...(isFeatureEnabled('popularity_sort_test', true) && { testmode: 1 }),
    },
    appStore.getState(),
  );

/**
 * Neither lines key carries the day count, so answers for different counts land in the same entry.
 */
const DAYS_AHEAD = 7;

/** The lines of the first sport that has any. They also become that sport's own. */
const getLinesForFirstSportQuery = (days = DAYS_AHEAD) =>
  describeList<readonly LineGroup[]>(
    Keys.getLinesForFirstSportKey(),
    '/lines/available',
    inMinutes(5),
    {
      // Sports go as one string in their given order: nba and nfl become "nba,nfl". The query for
      // a single sport sends an array instead.
      getParams: () => getLineParams(days, { first_sport: getSquadSports().join(',') }),
      keep: (body) => {
        // A body that is not an array counts as no lines. The cast checks nothing inside the
        // array.
        const groups = Array.isArray(body) ? (body as LineGroup[]) : [];
        // Not awaited: the groups are returned at once, and the sport's own entry is written after
        // its running requests are cancelled. An empty list writes nothing there.
        onGetLinesForFirstSportSuccess(groups);
        return groups;
      },
    },
  );

const getLinesForSportQuery = (sport: string, days = DAYS_AHEAD) =>
  describeList<SportLines>(Keys.getLinesForSportKey(sport), '/lines/available', inMinutes(1, 2), {
    getParams: () => getLineParams(days, { sports: [sport] }),
    // The third argument, which live updates set to true, is left out here because this is a whole
    // answer.
    keep: (body, held) => preProcessLineGroups(body, held),
  });

const getInGameLineGroupsForGameQuery = (game: GameName) =>
  describeList<InGameLineGroupsMap>(
    Keys.getInGameLineGroupsForGameKey(game),
    pathOf`/line_groups/in_game/${game.sport}/${game.seasonType}/${game.season}/game/${game.gameId}`,
    { staleTime: 0, gcTime: Duration.minutes(15) },
    { keep: (body, held) => preProcessInGameLineGroups(body, held, false, getInGameSquadSports()) },
  );

const getLineRostersQuery = (game: GameName) =>
  describeList<unknown>(
    Keys.getLineRostersKey(game),
    pathOf`/line_rosters/${game.sport}/${game.seasonType}/${game.season}/game/${game.gameId}`,
    inMinutes(15),
    { keep: (body) => body },
  );

const SHARES_RULES = {
  ...inMinutes(15),
  // While something observes the query it is asked again each 15 minutes, even if the screen never
  // remounts.
  refetchInterval: () => Duration.minutes(15),
};

const getOverUnderPickPercentagesByDateQuery = (
  sport: string,
  seasonType: string,
  season: string,
  date: string,
) =>
  describeList<PickPercentagesMap>(
    Keys.getOverUnderPickPercentagesByDateKey(sport, seasonType, season, date),
    pathOf`/lines/picks/${sport}/${seasonType}/${season}/date/${date}`,
    SHARES_RULES,
    { keep: (body) => preProcessPickPercentages(body) },
  );

const getOverUnderPickPercentagesByWeekQuery = (
  sport: string,
  seasonType: string,
  season: string,
  week: number,
) =>
  describeList<PickPercentagesMap>(
    Keys.getOverUnderPickPercentagesByWeekKey(sport, seasonType, season, week),
    pathOf`/lines/picks/${sport}/${seasonType}/${season}/week/${week}`,
    SHARES_RULES,
    { keep: (body) => preProcessPickPercentages(body, week) },
  );

const getMyPromoLinesMap = () =>
  describeQuery(
    Keys.getMyPromoLinesMapKey(),
    prepareQuery('available_line_promotions', { promotions: linePromotionsField() }),
    inMinutes(1, 2),
  );

const getActivePromoLinesQuery = () =>
  describeQuery(
    Keys.getActivePromoLinesKey(),
    prepareQuery('active_promotional_lines', { lines: promotedLinesField() }),
    inMinutes(1, 2),
  );

/** What can be asked about lines, and how long each answer stands. */
export const QueryGenerators = {
  getLinesForFirstSportQuery,
  getLinesForSportQuery,
  getInGameLineGroupsForGameQuery,
  getLineRostersQuery,
  getOverUnderPickPercentagesByDateQuery,
  getOverUnderPickPercentagesByWeekQuery,
  getMyPromoLinesMap,
  getActivePromoLinesQuery,
  getLeagueParlaysQuery,
};
