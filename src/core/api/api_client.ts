import { CancelledError, type FetchQueryOptions, type QueryKey } from '@tanstack/react-query';
import { buildQueryText, type QueryParams } from './addresses';
import { ApiClientError, NETWORK_ERROR, readFailure, toReadable } from './failures';
import { readTaggedAnswer } from './get';
import { postOperation, type Variables } from './graphql';
import { Client, getUniqueIdentifier, type ServiceCacheEntry } from './query_cache';
import { type HttpResponse, RequestFailure } from './request_client';
import { StrictRequestClient } from './request_clients';
import type { AnyBody } from './types';

async function rejectReadably<Answer>(request: Promise<Answer>): Promise<Answer> {
  try {
    return await request;
  } catch (failure) {
    const status = failure instanceof RequestFailure && failure.response?.status;
    const hasAnswer = status && status !== 408;
    const isTimeout = failure instanceof RequestFailure && failure.isTimeout;
    throw new ApiClientError(
      hasAnswer ? toReadable(readFailure(failure)).errors : [NETWORK_ERROR],
      isTimeout,
    );
  }
}

const buildEntry = <Data>(key: QueryKey, data: Data, etag?: string): ServiceCacheEntry<Data> => ({
  id: getUniqueIdentifier(),
  key,
  data,
  etag,
  lastFetchedAt: Date.now(),
});

/** What the query cache needs to fetch: a key and a function. */
export interface Query<Data> {
  queryKey: QueryKey;
  queryFn: () => Promise<ServiceCacheEntry<Data>>;
}

/** Makes what is cached of a fresh entry; it may look at the entry that was cached until now. */
export type Transformer<Data> = (
  entry: ServiceCacheEntry<AnyBody>,
  getHeld: () => ServiceCacheEntry<Data> | undefined,
) => ServiceCacheEntry<Data>;

interface EntrySettings<Data> {
  queryKey: QueryKey;
  transformer?: Transformer<Data>;
}

function takeAnswer<Data>(settings: EntrySettings<Data>, data: AnyBody, etag?: string) {
  const { queryKey, transformer } = settings;
  const entry = buildEntry<Data>(queryKey, data, etag);
  return transformer ? transformer(entry, () => Client.getQueryData(queryKey)) : entry;
}

interface RestSettings<Data> extends EntrySettings<Data> {
  /** Gives a text when the body is not what it should be. */
  responseValidator?: (body: AnyBody) => string | undefined;
}

function buildRestQuery<Body = AnyBody>(
  url: string,
  { params }: { params?: QueryParams },
  settings: RestSettings<Body>,
): Query<Body> {
  const { queryKey, responseValidator } = settings;
  const queryFn = async () => {
    const held = Client.getQueryData<ServiceCacheEntry<Body>>(queryKey);
    const request = StrictRequestClient.get(`${url}${buildQueryText(params)}`, {
      etag: held?.etag,
    });
    // Without an answer this client rejects.
    const answer = (await rejectReadably(request)) as HttpResponse;
    if (answer.status === 304 && held) return buildEntry(queryKey, held.data, held.etag);

    const { data, etag, errors } = readTaggedAnswer(answer);
    if (errors) throw new ApiClientError(errors);
    const fault = responseValidator?.(data);
    if (fault) throw new ApiClientError([fault]);
    if (data === undefined || typeof data === 'string') throw new ApiClientError([NETWORK_ERROR]);
    return takeAnswer(settings, data, etag);
  };
  return { queryKey, queryFn };
}

function buildGraphQLQuery<Data = AnyBody>(
  text: string,
  variables: Variables,
  settings: EntrySettings<Data>,
  { timeout }: { timeout?: number } = {},
): Query<Data> {
  const queryFn = async () => {
    const request = postOperation(StrictRequestClient, text, variables, { timeout });
    const { data, errors } = (await rejectReadably(request)) ?? { errors: [NETWORK_ERROR] };
    if (errors || !data) throw new ApiClientError(errors ?? [NETWORK_ERROR]);
    return takeAnswer(settings, data);
  };
  return { queryKey: settings.queryKey, queryFn };
}

async function fetchEntry<Data>(
  options: FetchQueryOptions<ServiceCacheEntry<Data>>,
): Promise<ServiceCacheEntry<Data>> {
  try {
    // Only screens that wait for an answer repeat a request.
    return await Client.fetchQuery({ retry: false, ...options });
  } catch (failure) {
    // The cache was emptied meanwhile: for the caller that is a request without an answer.
    throw failure instanceof CancelledError ? new ApiClientError([NETWORK_ERROR]) : failure;
  }
}

interface QueryOverrides {
  /** 0 fetches in any case. */
  staleTime?: number;
  gcTime?: number;
  retry?: number | boolean;
}

/** Runs a description of a service once, through the cache. Overrides go before its own rules. */
function runQuery<Data>(
  { options, ...description }: Query<Data> & { options?: object },
  overrides: QueryOverrides = {},
): Promise<ServiceCacheEntry<Data>> {
  return fetchEntry({ ...description, ...options, ...overrides });
}

export interface CacheTimes {
  /** Milliseconds for which an answer counts as fresh. */
  staleTime?: number;
  /** Milliseconds for which an answer is kept. */
  cacheTime?: number;
}

export interface CachedAnswer<Data> {
  data: Data;
  /** The answer came from the cache: whoever fetched it has dealt with it already. */
  __cached: boolean;
}

async function runCached<Data>(
  { queryKey, queryFn }: Query<Data>,
  { staleTime = 0, cacheTime = 0 }: CacheTimes,
): Promise<CachedAnswer<Data>> {
  let isFetched = false;
  const entry = await fetchEntry({
    queryKey,
    queryFn: () => {
      isFetched = true;
      return queryFn();
    },
    staleTime,
    gcTime: cacheTime,
  });
  return { data: entry.data, __cached: !isFetched };
}

export const ApiClient = {
  Client,
  getUniqueIdentifier,
  query: runQuery,

  get: <Body = AnyBody>(
    url: string,
    { params }: { params?: QueryParams } = {},
    { queryKey = ['get', url, params], ...times }: { queryKey?: QueryKey } & CacheTimes = {},
  ) => runCached(buildRestQuery<Body>(url, { params }, { queryKey }), times),

  GraphQL: {
    query: <Data = AnyBody>(
      text: string,
      variables: Variables,
      { queryKey, ...times }: { queryKey: QueryKey } & CacheTimes,
    ) => runCached(buildGraphQLQuery<Data>(text, variables, { queryKey }), times),
  },

  /** Descriptions that hooks and `ApiClient.query` take. */
  QueryBuilder: {
    get: buildRestQuery,
    GraphQL: { query: buildGraphQLQuery },
  },
};
