import { type UseQueryResult, useQueries } from '@tanstack/react-query';
import { weakMapMemoize } from 'reselect';
import { ApiClient, type ServiceCacheEntry } from '@/core/api';
import {
  type DataOptions,
  type QueryOptions,
  type ServiceQuery,
  useServiceData,
  useServiceQuery,
  wholeAnswer,
} from '@/core/services';
import { type RootState, useAppSelector } from '@/core/store';
import { getGameDay } from '@/rules/games';
import {
  type InGameLineGroupsMap,
  indexPromotions,
  type LineGroup,
  type LinePromotion,
  type MyPromoLinesMap,
  type Parlay,
  type PickPercentagesMap,
  type SportLines,
} from '@/rules/picks';
import { getEnabledPicksSports, getInGameSquadSports, getLeagueParlaysQuery } from '@/state/dfs';
import { indexBy } from '@/utils/records';
import { type GameName, Keys } from './keys';
import { QueryGenerators } from './queries';

/** A query's state for callers that show its data; what they don't read doesn't draw them again. */
export interface LinesState<Data> {
  data: Data;
  readonly isLoading: boolean;
  readonly isFetching: boolean;
  readonly isError: boolean;
  refetch: () => Promise<unknown>;
}

/** The state of a source, with what was made of its data. */
export const withData = <Data>(
  source: Omit<LinesState<unknown>, 'data'>,
  data: Data,
): LinesState<Data> => ({
  data,
  get isLoading() {
    return source.isLoading;
  },
  get isFetching() {
    return source.isFetching;
  },
  get isError() {
    return source.isError;
  },
  refetch: () => source.refetch(),
});

type Entry<Data> = ServiceCacheEntry<Data>;

/** Runs one kind of query for several things at once. */
function useServiceQueries<Data, Selected = Entry<Data>>(
  queries: readonly ServiceQuery<Data>[],
  options?: QueryOptions<Data, Selected>,
): UseQueryResult<Selected>[] {
  const described = queries.map(({ queryKey, queryFn, options: rules }) => ({
    queryKey,
    queryFn,
    ...(rules as QueryOptions<Data, Selected>),
    ...options,
  }));
  return useQueries({ queries: described }, ApiClient.Client) as UseQueryResult<Selected>[];
}

const ALL_STAR_DAYS = 14;

/** The week before the all-star game has none: the next games lie two weeks ahead. */
const getIsAllStarSeason = ({ sportInfo }: RootState) => sportInfo.nfl?.season_type === 'star';

const useIsAllStarSeason = () => useAppSelector(getIsAllStarSeason);

const getLinesQuery = (sport: string, isAllStarSeason: boolean) =>
  QueryGenerators.getLinesForSportQuery(
    sport,
    sport === 'nfl' && isAllStarSeason ? ALL_STAR_DAYS : undefined,
  );

/** Asks the server once for the lines of now, where no view shows them. */
export const readLinesForSport = (sport: string, state: RootState) =>
  ApiClient.query(getLinesQuery(sport, getIsAllStarSeason(state)), { staleTime: 0 });

interface SportInput<Selected> {
  sport: string | undefined;
  queryConfig?: QueryOptions<SportLines, Selected>;
}

export function useLinesForSport<Selected = Entry<SportLines>>({
  sport = '',
  queryConfig,
}: SportInput<Selected>) {
  return useServiceQuery(getLinesQuery(sport, useIsAllStarSeason()), {
    ...queryConfig,
    enabled: !!sport && queryConfig?.enabled !== false,
  });
}

interface SportsInput {
  sports: readonly string[];
  queryConfig?: QueryOptions<SportLines>;
}

export function useLinesForSports({ sports, queryConfig }: SportsInput) {
  const isAllStarSeason = useIsAllStarSeason();
  return useServiceQueries(
    sports.map((sport) => getLinesQuery(sport, isAllStarSeason)),
    queryConfig,
  );
}

const isPlayedLive = ({ sport, gameId }: GameName, sports = getInGameSquadSports()) =>
  !!gameId && sports.includes(sport);

/** The games of an entry that are being played, and have lines of their own now. */
export function listLiveGames({ legs }: Parlay): GameName[] {
  const games = new Map<string, GameName>();
  for (const { line } of legs ?? []) {
    if (line?.score?.status !== 'in_game') continue;
    const { sport, season, season_type: seasonType, game_id: gameId } = line;
    games.set(`${sport} ${gameId}`, { sport, season, seasonType, gameId });
  }
  return [...games.values()].filter((game) => isPlayedLive(game));
}

export function useLineRostersForGame({
  queryConfig,
  ...game
}: GameName & { queryConfig?: DataOptions<unknown> }) {
  const sports = useAppSelector(getInGameSquadSports);
  return useServiceData(QueryGenerators.getLineRostersQuery(game), wholeAnswer, {
    ...queryConfig,
    enabled: isPlayedLive(game, sports) && queryConfig?.enabled !== false,
  });
}

/** Without `enabled` it only reads what somebody else has loaded. */
export function useInGameLineGroupsForGame<Selected = InGameLineGroupsMap>({
  queryConfig,
  ...game
}: GameName & { queryConfig?: DataOptions<InGameLineGroupsMap, InGameLineGroupsMap, Selected> }) {
  const sports = useAppSelector(getInGameSquadSports);
  return useServiceData(QueryGenerators.getInGameLineGroupsForGameQuery(game), wholeAnswer, {
    ...queryConfig,
    enabled: isPlayedLive(game, sports) && queryConfig?.enabled === true,
  });
}

const NO_GROUPS: InGameLineGroupsMap = {};

/** Games never share a key. */
const joinMaps = weakMapMemoize((...maps: InGameLineGroupsMap[]): InGameLineGroupsMap => {
  const [first = NO_GROUPS, ...others] = maps;
  return others.length === 0 ? first : Object.assign({}, first, ...others);
});

export function useInGameLineGroupsForGames(
  games: readonly GameName[],
  queryConfig?: QueryOptions<InGameLineGroupsMap>,
) {
  const sports = useAppSelector(getInGameSquadSports);
  const wanted = games.filter((game) => isPlayedLive(game, sports));
  const results = useServiceQueries(
    wanted.map((game) => QueryGenerators.getInGameLineGroupsForGameQuery(game)),
    { ...queryConfig, enabled: queryConfig?.enabled === true },
  );
  return {
    results,
    /** Game → how far its lines have come. What is there outlasts a failure. */
    progress: Object.fromEntries(
      results.map(({ data, status }, index) => [wanted[index].gameId, data ? 'success' : status]),
    ),
    data: joinMaps(...results.flatMap(({ data }) => (data ? [data.data] : []))),
  };
}

/** The sports that are being played, in the order in which they are offered. */
export const useEnabledPicksSports = () => ({ data: useAppSelector(getEnabledPicksSports) });

export interface SharesInput<Selected = Entry<PickPercentagesMap>> {
  sport: string;
  season: string;
  seasonType: string;
  week?: number;
  queryConfig?: QueryOptions<PickPercentagesMap, Selected>;
}

/** How users have split: in football for a week, otherwise for today and tomorrow. */
export function usePickPercentagesForSport<Selected = Entry<PickPercentagesMap>>({
  sport,
  season,
  seasonType,
  week,
  queryConfig,
}: SharesInput<Selected>) {
  const { data: sports } = useEnabledPicksSports();
  const getByDate = (days: number) =>
    QueryGenerators.getOverUnderPickPercentagesByDateQuery(
      sport,
      seasonType,
      season,
      getGameDay(days),
    );
  const queries =
    sport === 'nfl' && week
      ? [QueryGenerators.getOverUnderPickPercentagesByWeekQuery(sport, seasonType, season, week)]
      : [getByDate(0), getByDate(1)];
  return useServiceQueries(queries, {
    ...queryConfig,
    enabled: sports.includes(sport) && queryConfig?.enabled !== false,
  });
}

const filePromotions = weakMapMemoize(({ promotions }: { promotions?: LinePromotion[] }) =>
  indexPromotions(promotions ?? []),
);

export function useMyPromoLinesMap<Selected = MyPromoLinesMap>(
  options?: DataOptions<{ promotions?: LinePromotion[] }, MyPromoLinesMap, Selected>,
) {
  return useServiceData(QueryGenerators.getMyPromoLinesMap(), filePromotions, options);
}

const NO_LINES: readonly LineGroup[] = [];

type PromotedLines = { lines?: LineGroup[] };

const listLines = ({ lines }: PromotedLines): readonly LineGroup[] => lines ?? NO_LINES;

export const readActivePromoLines = () =>
  ApiClient.Client.getQueryData<Entry<PromotedLines>>(Keys.getActivePromoLinesKey())?.data.lines;

export type PromotedLinesConfig<Selected = readonly LineGroup[]> = DataOptions<
  PromotedLines,
  readonly LineGroup[],
  Selected
>;

/** The lines on better terms, and the same lines on the usual ones. */
export function useActivePromoLines<Selected = readonly LineGroup[]>(
  queryConfig?: PromotedLinesConfig<Selected>,
) {
  return useServiceData(QueryGenerators.getActivePromoLinesQuery(), listLines, queryConfig);
}

interface LeagueInput {
  leagueId: string;
  statusFilters?: readonly string[];
  limit?: number;
}

/** A league's entries by their ids. */
export function useLeagueParlays({ leagueId, statusFilters, limit }: LeagueInput) {
  return useServiceData(getLeagueParlaysQuery(leagueId, statusFilters, limit), indexParlays);
}

const indexParlays = weakMapMemoize(
  ({
    parlays = [],
  }: Awaited<ReturnType<ReturnType<typeof getLeagueParlaysQuery>['queryFn']>>['data']) =>
    indexBy(parlays, ({ parlay_id }) => parlay_id),
);

/** The first sport with lines: that on which the board opens. Empty when there is none to be had. */
export function useInitiallySelectedSport({ enabled }: { enabled: boolean }): string | undefined {
  const { data, isError } = useServiceQuery(QueryGenerators.getLinesForFirstSportQuery(), {
    enabled,
    select: (entry) => entry.data[0]?.sport ?? '',
  });
  return data ?? (isError ? '' : undefined);
}
