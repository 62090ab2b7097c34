import { KEYS, localize } from '@/core/localisation';
import { apiHooks } from './hooks';
import { type HttpResponse, RequestFailure } from './request_client';
import { isPlatformAddress } from './trusted_hosts';
import type { AnyBody, Failure, HttpAnswer, ServerError } from './types';

export const NETWORK_ERROR = 'Network Error';

const BARE_STATUS = 'API error response';

/** Stands in where the server gives no reason. */
const sayUnexplained = () => localize(KEYS.feedback.unexplained);

/** A failure as people may read it: a bare status is for the record. */
export const toReadable = <Result extends Partial<Failure>>(result: Result): Result =>
  result.errors?.some((text) => text.startsWith(BARE_STATUS))
    ? { ...result, errors: [sayUnexplained()] }
    : result;

/** What to tell people of a failure: the server's sentences, and one for what has none. */
export const toReasons = (errors: readonly string[]): string[] =>
  (errors.length ? errors : ['']).map((text) =>
    text === NETWORK_ERROR ? localize(KEYS.loginScreen.offline) : text || sayUnexplained(),
  );

const readMessage = (error: ServerError | null) => toText(error?.message);

const toText = (message: unknown) => (typeof message === 'string' ? message : sayUnexplained());

/** Why a query failed: `error.errors` are texts to show, `error.message` is the first of them. */
export class ApiClientError extends Error {
  readonly error: { message: string; errors: string[] };

  constructor(
    errors: string[],
    /** The server kept silent up to the time limit: to ask again would double the wait. */
    readonly isTimeout = false,
  ) {
    super(errors[0]);
    this.error = { message: errors[0], errors };
  }
}

/** Why a query failed, in texts to show; none for a fault of another kind. */
export const getQueryErrors = (failure: unknown): string[] =>
  failure instanceof ApiClientError ? failure.error.errors : [];

/** The texts that may be shown for the server's errors. */
export const parseApiErrorMessage = (errors: readonly ServerError[] = []): string[] =>
  errors
    .map(readMessage)
    .map((message) => (message.includes('Error:') ? (message.split(': ')[1] ?? message) : message));

const toHttpAnswer = ({ request: _secret, ...answer }: HttpResponse): HttpAnswer => answer;

/**
 * Tells the session module of a fresh token, or of its end. Only the platform may do so, and only
 * about the session that the request was sent in: a late answer says nothing about the next one.
 */
function announceUnauthorized(answer: HttpResponse): void {
  const sentToken = answer.request.headers.Authorization;
  const isSameSession = sentToken === (apiHooks.getToken() || undefined);
  if (isSameSession && isPlatformAddress(answer.request.url)) {
    apiHooks.onUnauthorized(toHttpAnswer(answer));
  }
}

/** The latest renewal: what had left with the old token is still refused, and may be repeated too. */
const renewal = { old: '', fresh: '' };

/** Takes the fresh token that a refusal brings. True when there is one, and so a reason to repeat. */
export function renewSession(refusal: HttpResponse): boolean {
  const { status, data, request } = refusal;
  const sentToken = request.headers.Authorization;
  if (status !== 401 || !data?.token || !sentToken) return false;
  if (sentToken === apiHooks.getToken()) {
    announceUnauthorized(refusal);
    Object.assign(renewal, { old: sentToken, fresh: data.token });
  }
  return sentToken === renewal.old && apiHooks.getToken() === renewal.fresh;
}

const ANNOUNCEMENTS: Record<number, (answer: HttpResponse) => void> = {
  401: announceUnauthorized,
  403: () => apiHooks.onForbidden(sayUnexplained()),
  500: (answer) => apiHooks.onServerError(toHttpAnswer(answer)),
};

function getErrorTexts(errors: unknown, { status, statusText }: HttpResponse): string[] {
  if (Array.isArray(errors)) return errors.map(readMessage);
  if (errors && typeof errors === 'object') return Object.values(errors).flat().map(toText);
  if (typeof errors === 'string') return [errors];
  // The app has said so already, and a caller that shows its error must not say anything worse.
  return [status === 403 ? sayUnexplained() : `${BARE_STATUS} ${statusText}`];
}

/** The server, or a gateway before it, has given up amid the request: it may have been carried out. */
export const isGivenUp = (status = 0) => status === 408 || status >= 500;

/** Turns a failed request into a value, and tells the app what concerns all of it. */
export function readFailure(failure: unknown): Failure {
  if (!(failure instanceof RequestFailure) || !failure.response) {
    console.log('[API ERROR]', failure instanceof Error ? failure.name : 'unknown');
    throw failure;
  }
  const answer = failure.response;
  ANNOUNCEMENTS[answer.status]?.(answer);
  const rawErrors = answer.data?.errors;
  const errors = getErrorTexts(rawErrors, answer);
  console.log('[API GRAPHQL ERROR]', errors);
  // Whoever has given up refuses nothing, whatever records he sends.
  return { errors, errors_with_code: (!isGivenUp(answer.status) && rawErrors) || null };
}

/** Makes the errors of a body readable; a fresh token beside them renews the session. */
export function readBodyErrors(answer: HttpResponse, logLine: string): AnyBody {
  const body = answer.data;
  if (!body?.errors) return body;
  console.log(logLine, body.errors);
  if (body.token) announceUnauthorized(answer);
  const errors = Array.isArray(body.errors)
    ? parseApiErrorMessage(body.errors)
    : getErrorTexts(body.errors, answer);
  return { ...body, errors, errors_with_code: body.errors };
}
