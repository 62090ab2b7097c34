import { randomText } from './random_text';

const MOST_BREADCRUMBS = 100;

export interface Breadcrumb {
  category: string;
  message: string;
  level: string;
}

export interface CrashReportUser {
  id: string;
  username?: string;
}

export interface CrashReportSettings {
  /** Project address as the crash reporter gives it: https://<key>@<host>/<project>. */
  address?: string;
  release: string;
  dist: string;
  ignoredMessages?: readonly string[];
  /** Of so many traces one is reported: 0.01 stands for one in a hundred. */
  tracesSampleRate: number;
  beforeSend?: () => void;
}

const session = {
  settings: undefined as CrashReportSettings | undefined,
  breadcrumbs: [] as (Breadcrumb & { timestamp: number })[],
  user: null as CrashReportUser | null,
  extra: {} as Record<string, unknown>,
};

const inSeconds = (milliseconds: number) => milliseconds / 1000;

/** From now on reports go out. */
export function start(settings: CrashReportSettings): void {
  session.settings = settings;
}

export function setDist(dist: string): void {
  if (session.settings) session.settings = { ...session.settings, dist };
}

export function setUser(user: CrashReportUser | null): void {
  session.user = user;
}

/** Goes with every report from now on. */
export function setExtra(name: string, value: unknown): void {
  session.extra[name] = value;
}

export function addBreadcrumb(breadcrumb: Breadcrumb): void {
  session.breadcrumbs.push({ ...breadcrumb, timestamp: inSeconds(Date.now()) });
  if (session.breadcrumbs.length > MOST_BREADCRUMBS) session.breadcrumbs.shift();
}

export function captureException(error: unknown, extra?: Record<string, unknown>): void {
  const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
  if (session.settings?.ignoredMessages?.includes(message)) return;
  const exception = { values: [{ type: name, value: message }] };
  captureEvent({ level: 'error', exception }, { ...extra, stack });
}

export function captureEvent(event: { level: string; [field: string]: unknown }, extra: object) {
  session.settings?.beforeSend?.();
  send('event', {
    ...event,
    breadcrumbs: { values: session.breadcrumbs },
    user: session.user,
    extra: { ...session.extra, ...extra },
  });
}

/** Reports how long something took that began at this time and ends now, if it is in the sample. */
export function captureTrace(name: string, operation: string, startedAt: number): void {
  const { settings } = session;
  if (!settings || Math.random() >= settings.tracesSampleRate) return;
  sendTrace(name, operation, startedAt);
}

interface TraceFacts {
  attributes?: Record<string, string>;
  metrics?: Record<string, number>;
}

/** A measurement that is reported whenever it is made. */
export function startTrace(name: string) {
  const startedAt = Date.now();
  return { stop: (facts?: TraceFacts) => sendTrace(name, 'measure', startedAt, facts) };
}

function sendTrace(name: string, operation: string, startedAt: number, facts?: TraceFacts): void {
  send('transaction', {
    type: 'transaction',
    transaction: name,
    start_timestamp: inSeconds(startedAt),
    contexts: { trace: { trace_id: randomText(16), span_id: randomText(8), op: operation } },
    tags: facts?.attributes,
    extra: facts?.metrics,
  });
}

/** A report that doesn't get through is dropped: reporting must never cause an error of its own. */
function send(type: 'event' | 'transaction', report: Record<string, unknown>): void {
  const { address, release, dist } = session.settings ?? {};
  if (!address) return;
  const { protocol, host, pathname, username } = new URL(address);
  const url = `${protocol}//${host}/api${pathname}/envelope/?sentry_version=7&sentry_key=${username}`;
  const common = {
    event_id: randomText(16),
    timestamp: inSeconds(Date.now()),
    platform: 'javascript',
    release,
    dist,
  };
  const lines = [{ event_id: common.event_id }, { type }, { ...common, ...report }];
  const body = lines.map((line) => JSON.stringify(line)).join('\n');
  fetch(url, { method: 'POST', body }).catch(() => undefined);
}
