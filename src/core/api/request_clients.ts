import { serverClock } from '@/utils/server_time';
import { renewSession } from './failures';
import { getIdentificationHeaders } from './identification';
import { type HttpResponse, RequestClient, RequestFailure } from './request_client';
import { isPlatformAddress } from './trusted_hosts';

/** Texts that a broken connection leaves in place of an answer. */
const NETWORK_FAILURE_TEXTS: unknown[] = [
  'Connection reset',
  'The network connection was lost.',
  'Software caused connection abort',
];

const JSON_HEADERS = { 'Content-Type': 'application/json', Accept: 'application/json' };

/** An address for the console: queries may hold what is nobody's business. */
export const withoutQuery = (address = '') => address.split('?')[0];

export function addRequestInterceptors(client: RequestClient): void {
  client.addRequestRule((request) => {
    try {
      Object.assign(request.headers, JSON_HEADERS);
      if (request.isAnonymous || !isPlatformAddress(request.url)) return;
      Object.assign(request.headers, getIdentificationHeaders());
      if (request.etag) request.headers['If-None-Match'] = request.etag;
    } catch (error) {
      console.log('[API error] request could not be prepared:', withoutQuery(request.url));
      throw error;
    }
  });
}

function rejectNetworkFailureText(answer?: HttpResponse): HttpResponse | undefined {
  if (!answer || !NETWORK_FAILURE_TEXTS.includes(answer.data)) return answer;
  const failure = new RequestFailure(answer.data, answer.request, { ...answer, status: 408 });
  failure.name = 'Network Error';
  throw failure;
}

/** Only of a changing request: any other may be answered from a cache, with a date of its own. */
function noteServerTime(answer?: HttpResponse): HttpResponse | undefined {
  const { method, url, sentAt } = answer?.request ?? {};
  if (method === 'POST' && url && sentAt && isPlatformAddress(url)) {
    serverClock.note(answer?.headers.date, sentAt);
  }
  return answer;
}

export function addResponseInterceptors(
  client: RequestClient,
  { throwOnNetworkError }: { throwOnNetworkError: boolean },
): void {
  client.addResponseRule({
    onAnswer: (answer) =>
      noteServerTime(throwOnNetworkError ? rejectNetworkFailureText(answer) : answer),
    onFailure: (failure) => {
      // Any other failure is one of our own making.
      if (!(failure instanceof RequestFailure)) throw failure;
      const { request, response } = failure;
      if (response?.status === 304) return response;
      const address = withoutQuery(request.url);
      if (response) console.log('[API error] server:', response.status, address);
      else console.log('[API error] network:', address);
      if (response || throwOnNetworkError) throw failure;
      return undefined;
    },
  });
}

function createClient(throwOnNetworkError: boolean): RequestClient {
  const client = new RequestClient(renewSession);
  addRequestInterceptors(client);
  addResponseInterceptors(client, { throwOnNetworkError });
  return client;
}

/** A request that gets no answer resolves with nothing. */
export const LegacyRequestClient = createClient(false);

/** A request that gets no answer rejects. */
export const StrictRequestClient = createClient(true);

/** For hosts that must not learn who asks, whatever their address. Like the first, it never rejects for want of an answer. */
export const AnonymousRequestClient = new RequestClient();
AnonymousRequestClient.addRequestRule((request) => {
  request.isAnonymous = true;
});
addRequestInterceptors(AnonymousRequestClient);
addResponseInterceptors(AnonymousRequestClient, { throwOnNetworkError: false });
