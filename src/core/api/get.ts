import { buildQueryText, getBaseApiUrl, type QueryParams } from './addresses';
import { NETWORK_ERROR, readBodyErrors, readFailure, toReadable } from './failures';
import type { Answered } from './request';
import type { HttpResponse } from './request_client';
import { AnonymousRequestClient, LegacyRequestClient, withoutQuery } from './request_clients';
import type { AnyBody, Failure, TaggedResponse } from './types';

/** The body and tag of an answer, and whether the caller's tag still holds. */
export function readTaggedAnswer(answer: HttpResponse, etag?: string | null): TaggedResponse {
  const { etag: answeredTag } = answer.headers;
  // "Not modified" is a match by itself: browsers may hide the tag of another host's answer.
  const etagsMatch = answer.status === 304 || (Boolean(etag) && answeredTag === etag);
  if (answer.status === 304) return { data: undefined, etagsMatch, etag: answeredTag };
  const data = readBodyErrors(answer, '[GET] error!');
  const { errors, errors_with_code } = data ?? {};
  return { data, etagsMatch, etag: answeredTag, errors, errors_with_code };
}

/**
 * Reads an address of the platform. Called with an entity tag, even an empty one, it resolves to
 * `{ data, etagsMatch, etag }`; called without, to the bare body.
 */
export function get<Body = AnyBody>(
  url: string,
  params?: QueryParams,
): Promise<Body & Partial<Failure>>;
export function get<Body = AnyBody>(
  url: string,
  params: QueryParams | undefined,
  etag: string | null,
): Promise<TaggedResponse<Body>>;
export async function get(url: string, params?: QueryParams, etag?: string | null) {
  try {
    const answer = await LegacyRequestClient.get(`${url}${buildQueryText(params)}`, { etag });
    if (!answer) return { errors: [NETWORK_ERROR] };
    const tagged = readTaggedAnswer(answer, etag);
    if (!tagged.data && !tagged.etagsMatch) console.log('[API] response is null');
    if (etag === undefined) return tagged.data;
    console.log(`[API] etag ${etag} matches: ${tagged.etagsMatch}`, withoutQuery(url));
    return tagged;
  } catch (failure) {
    return readFailure(failure);
  }
}

/**
 * Reads a path of the API, as a request for `serverOperation`. A bare text in place of the records,
 * as proxies and broken connections leave one, counts as no answer.
 *
 *     request: () => read<DepthChart>(pathOf`/players/${sport}/${team}/depth_chart`),
 */
export async function read<Body = AnyBody>(
  path: string,
  params?: QueryParams,
  etag = '',
): Promise<TaggedResponse<Body>> {
  const answer = await get<Body>(`${getBaseApiUrl()}${path}`, params, etag);
  return typeof answer.data === 'string' ? { errors: [NETWORK_ERROR] } : toReadable(answer);
}

/** Reads an address that must not learn who asks: an outside service's, or another environment's. */
export async function readAnonymously<Body>(url: string): Promise<Answered<Body>> {
  try {
    const answer = await AnonymousRequestClient.get(url);
    return answer ? readTaggedAnswer(answer) : { errors: [NETWORK_ERROR] };
  } catch (failure) {
    return toReadable(readFailure(failure));
  }
}
