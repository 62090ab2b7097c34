import { type Query as CacheQuery, type UseQueryOptions, useQuery } from '@tanstack/react-query';
import type { Query, ServiceCacheEntry } from '@/core/api';
import { ApiClient } from '@/core/api';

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

/** Makes sure that a body is a list; the text is the error of one that is not. */
export const expectList = (text: string) => (body: unknown) =>
  Array.isArray(body) ? undefined : text;
