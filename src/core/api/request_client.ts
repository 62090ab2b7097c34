import { recordRequest } from '@/core/analytics/session_recording';
import { Duration } from '@/utils/duration';
import type { AnyBody, HttpAnswer } from './types';

/** Milliseconds after which a request is given up. Tests shorten them. */
export const requestTimeLimits = {
  POST: Duration.seconds(15),
  /** A sport's players are several megabytes. */
  GET: Duration.seconds(45),
  upload: Duration.minutes(5),
};

export interface RequestSettings {
  /** Entity tag of the answer that the caller holds. */
  etag?: string | null;
  /** Takes the place of the usual time limit. */
  timeout?: number;
}

export interface HttpRequest extends RequestSettings {
  method: 'GET' | 'POST';
  url: string;
  headers: Record<string, string>;
  body?: string;
  /** Says nothing of the session or the device, even to a host of the platform. */
  isAnonymous?: boolean;
  sentAt?: number;
}

export interface HttpResponse extends HttpAnswer {
  /** Their names are in small letters. */
  headers: Record<string, string>;
  request: HttpRequest;
}

/** A request that went wrong. Without a `response`, nobody answered it. */
export class RequestFailure extends Error {
  constructor(
    message: string,
    readonly request: HttpRequest,
    readonly response?: HttpResponse,
  ) {
    super(message);
  }
}

type Outcome = HttpResponse | undefined;

/** What becomes of each outcome; a failure that a rule does not settle is thrown on. */
interface ResponseRule {
  onAnswer: (answer: Outcome) => Outcome;
  onFailure: (failure: unknown) => Outcome;
}

const underWay = new Set<AbortController>();

/** Gives up all requests that are under way: what they answer belongs to a session that is over. */
export function abandonRequests(): void {
  for (const controller of underWay) controller.abort();
}

export function parseBody(text: string, type = ''): AnyBody {
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch (error) {
    // When the connection breaks halfway, phones hand over the part that had arrived.
    if (type.includes('json')) throw error;
    return text;
  }
}

async function exchange(request: HttpRequest): Promise<HttpResponse> {
  const { url, method, headers, body, timeout = requestTimeLimits[method] } = request;
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeout);
  underWay.add(controller);
  try {
    const answer = await fetch(url, { method, headers, body, signal: controller.signal });
    const answerHeaders: Record<string, string> = Object.fromEntries(answer.headers);
    const text = await answer.text();
    // Phones may deliver a body all the same.
    if (controller.signal.aborted) throw new Error('Given up');
    return {
      status: answer.status,
      statusText: answer.statusText,
      headers: answerHeaders,
      data: parseBody(text, answerHeaders['content-type']),
      request,
    };
  } catch (error) {
    throw new RequestFailure(String(error), request);
  } finally {
    underWay.delete(controller);
    clearTimeout(timer);
  }
}

/** Sends requests by the rules that it was given, each kind in the order of its adding. */
export class RequestClient {
  private readonly requestRules: ((request: HttpRequest) => void)[] = [];
  private readonly responseRules: ResponseRule[] = [];

  /** May get a refused request a second chance: true once the reason for the refusal is gone. */
  constructor(private readonly settleRefusal: (refusal: HttpResponse) => boolean = () => false) {}

  /** The rule may complete each request before it is sent. */
  addRequestRule(rule: (request: HttpRequest) => void): void {
    this.requestRules.push(rule);
  }

  addResponseRule(rule: ResponseRule): void {
    this.responseRules.push(rule);
  }

  get(url: string, settings?: RequestSettings): Promise<Outcome> {
    return this.send({ ...settings, method: 'GET', url, headers: {} });
  }

  post(url: string, body: object, settings?: RequestSettings): Promise<Outcome> {
    return this.send({ ...settings, method: 'POST', url, headers: {}, body: JSON.stringify(body) });
  }

  private send(request: HttpRequest): Promise<Outcome> {
    return this.responseRules.reduce<Promise<Outcome>>(
      (outcome, { onAnswer, onFailure }) => outcome.then(onAnswer, onFailure),
      this.prepareAndSend(request),
    );
  }

  private async prepareAndSend(given: HttpRequest, isRepeat = false): Promise<HttpResponse> {
    const request = { ...given, headers: {} };
    for (const rule of this.requestRules) rule(request);
    request.sentAt = Date.now();
    const response = await exchange(request);
    recordRequest(request.method, request.url, response.status);
    if (response.status >= 200 && response.status < 300) return response;
    if (!isRepeat && this.settleRefusal(response)) return this.prepareAndSend(given, true);
    throw new RequestFailure(`Status ${response.status}`, request, response);
  }
}
