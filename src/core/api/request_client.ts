import { recordRequest } from '@/core/analytics/session_recording';
import { Duration } from '@/utils/duration';
import type { AnyBody, HttpAnswer } from './types';

/** Milliseconds after which a request is given up. Tests shorten them. */
export const requestTimeLimits = {
  POST: Duration.seconds(15),
  /** For a change that may not be made again before it is known what has become of it. */
  patient: Duration.minutes(3),
  /** A sport's players are several megabytes. */
  GET: Duration.seconds(45),
  HEAD: Duration.seconds(15),
  upload: Duration.minutes(5),
};

export interface RequestSettings {
  /** Entity tag of the answer that the caller holds. */
  etag?: string | null;
  /** Takes the place of the usual time limit. */
  timeout?: number;
  /** Goes on although a browser's page closes. */
  outlastsPage?: boolean;
}

export interface HttpRequest extends RequestSettings {
  method: 'GET' | 'HEAD' | 'POST';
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
    /** It ran into its time limit. */
    readonly isTimeout = false,
  ) {
    super(message);
  }
}

/**
 * A browser gives up what a page has under way as it closes, unless told otherwise. Of all requests
 * together it takes 64 KB in this way, and refuses what goes beyond: that is sent as usual.
 */
const MOST_TO_OUTLAST = 48_000;

let outlasting = 0;

/** Gives what takes the request off the count again; nothing if it has to go with its page. */
function outlastPage({ body = '', outlastsPage }: HttpRequest): (() => void) | undefined {
  const size = outlastsPage ? new TextEncoder().encode(body).length : 0;
  if (!size || outlasting + size > MOST_TO_OUTLAST) return undefined;
  outlasting += size;
  return () => {
    outlasting -= size;
  };
}

/** A timer that is later than this has slept, with the device or behind a long task. */
const OVERSLEPT = 500;
/** For the answers that have come in the meantime, which are taken in only after the timer. */
const WAKING_TIME = Duration.seconds(3);

/** Calls back after that time, unless the function that it returns is called before. */
function limitTime(limit: number, giveUp: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const wait = (time: number) => {
    const end = Date.now() + time;
    timer = setTimeout(() => {
      if (Date.now() - end > OVERSLEPT) wait(WAKING_TIME);
      else giveUp();
    }, time);
  };
  wait(limit);
  return () => clearTimeout(timer);
}

type Outcome = HttpResponse | undefined;

/** What becomes of each outcome; a failure that a rule does not settle is thrown on. */
interface ResponseRule {
  onAnswer: (answer: Outcome) => Outcome;
  onFailure: (failure: unknown) => Outcome;
}

const underWay = new Set<() => void>();

let abandonments = 0;

/** Gives up all requests that are under way: what they answer belongs to a session that is over. */
export function abandonRequests(): void {
  abandonments += 1;
  for (const giveUp of [...underWay]) giveUp();
}

/** For each request, whichever way it goes. What it gives says that the request has ended. */
export function noteUnderWay(giveUp: () => void): () => void {
  underWay.add(giveUp);
  return () => void underWay.delete(giveUp);
}

/** Tells later whether requests have been given up since: then one that still waits must not leave. */
export function watchForAbandonment(): () => boolean {
  const before = abandonments;
  return () => abandonments !== before;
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
  let isTimeout = false;
  const stopClock = limitTime(timeout, () => {
    isTimeout = true;
    controller.abort();
  });
  const noteEnd = noteUnderWay(() => controller.abort());
  const noLongerOutlasts = outlastPage(request);
  try {
    const { signal } = controller;
    const keepalive = !!noLongerOutlasts;
    const answer = await fetch(url, { method, headers, body, signal, keepalive });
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
    throw new RequestFailure(String(error), request, undefined, isTimeout);
  } finally {
    noLongerOutlasts?.();
    noteEnd();
    stopClock();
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

  /** Asks only whether there is something at the address. */
  head(url: string, settings?: RequestSettings): Promise<Outcome> {
    return this.send({ ...settings, method: 'HEAD', url, headers: {} });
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
