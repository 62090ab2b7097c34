import {
  type Query as CacheQuery,
  type QueryKey,
  type UseQueryOptions,
  type UseQueryResult,
  useQuery,
} from '@tanstack/react-query';
import {
  ApiClient,
  getBaseApiUrl,
  type PreparedOperation,
  type Query,
  type QueryParams,
  type ServiceCacheEntry,
} from '@/core/api';
import { Duration } from '@/utils/duration';

type EntryQuery<Data> = CacheQuery<ServiceCacheEntry<Data>>;

/** How long an entry stands, and when a screen that shows it fetches again. */
export interface FreshnessRules<Data> {
  staleTime: number;
  gcTime: number;
  refetchInterval?: (query: EntryQuery<Data>) => number | false;
  refetchOnMount?: (query: EntryQuery<Data>) => boolean | 'always';
  refetchOnWindowFocus?: (query: EntryQuery<Data>) => boolean | 'always';
}

export interface ServiceQuery<Data> extends Query<Data> {
  options: FreshnessRules<Data>;
}

/** What a screen may say differently, such as `enabled` or a `select` of its own. */
export type QueryOptions<Data, Selected = ServiceCacheEntry<Data>> = Partial<
  Omit<
    UseQueryOptions<ServiceCacheEntry<Data>, Error, Selected>,
    'queryKey' | 'queryFn' | 'initialData' | 'placeholderData'
  >
>;

/** Reads a service's query on a screen; the caller's options go before the service's rules. */
export function useServiceQuery<Data, Selected = ServiceCacheEntry<Data>>(
  { queryKey, queryFn, options: rules }: ServiceQuery<Data>,
  options: QueryOptions<Data, Selected> = {},
) {
  return useQuery<ServiceCacheEntry<Data>, Error, Selected>(
    { queryKey, queryFn, ...(rules as QueryOptions<Data, Selected>), ...options },
    ApiClient.Client,
  );
}

/** The same for a screen that wants the answer, or a part of it, without the entry around it. */
export function useServiceData<Data, Picked, Selected = Picked>(
  query: ServiceQuery<Data>,
  pick: (data: Data) => Picked,
  { select, ...options }: DataOptions<Data, Picked, Selected> = {},
) {
  return useServiceQuery<Data, Selected>(query, {
    ...options,
    // Without a `select` of the caller's, `Selected` is `Picked`.
    select: ({ data }) => (select ? select(pick(data)) : (pick(data) as unknown as Selected)),
  });
}

/** Here `select` gets what the hook would give without it. */
export type DataOptions<Data, Picked = Data, Selected = Picked> = Omit<
  QueryOptions<Data, Selected>,
  'select'
> & { select?: (picked: Picked) => Selected };

export const wholeAnswer = <Data>(data: Data) => data;

/** How several requests of one page stand together. */
export const sumUpRequests = (results: readonly UseQueryResult<unknown>[]) => ({
  /** One of them has yet to answer or fail. */
  isPending: results.some((result) => result.isPending),
  hasFailed: results.some((result) => result.isLoadingError),
  retry: () => {
    for (const result of results) if (result.isLoadingError) result.refetch();
  },
});

export const inMinutes = (freshFor: number, keptFor = freshFor) => ({
  staleTime: Duration.minutes(freshFor),
  gcTime: Duration.minutes(keptFor),
});

/** The description of a path of the API. */
export const describeRead = <Body>(
  queryKey: QueryKey,
  path: string,
  options: FreshnessRules<Body>,
  params?: QueryParams,
): ServiceQuery<Body> => ({
  ...ApiClient.QueryBuilder.get<Body>(`${getBaseApiUrl()}${path}`, { params }, { queryKey }),
  options,
});

/** The description of a query; its entry holds the answers under the keys of the query's fields. */
export const describeQuery = <Answers>(
  queryKey: QueryKey,
  { text, variables, readAnswers }: PreparedOperation<Answers>,
  options: FreshnessRules<Answers>,
  timeout?: number,
): ServiceQuery<Answers> => ({
  ...ApiClient.QueryBuilder.GraphQL.query<Answers>(
    text,
    variables,
    { queryKey, transformer: (entry) => ({ ...entry, data: readAnswers(entry.data) }) },
    { timeout },
  ),
  options,
});

/** Makes sure that a body is a list; the text is the error of one that is not. */
export const expectList = (text: string) => (body: unknown) =>
  Array.isArray(body) ? undefined : text;
