import { gather } from '@/utils/time_windows';

/** The outside services that are told what happens. */
export type AnalyticsDestination =
  | 'amplitude'
  | 'firebase'
  | 'facebook'
  | 'branch'
  | 'singular'
  | 'braze'
  | 'logRocket'
  | 'intercom';

export interface ServiceConnection {
  address: string;
  key: string;
}

export interface AnalyticsEntry {
  destination: AnalyticsDestination;
  /** What is no event but a call of the service, such as "$set_user_id", begins with "$". */
  event: string;
  properties: Record<string, unknown>;
}

const RECORD_SIZE = 200;
const BATCH_TIME = 1000;

const entries: AnalyticsEntry[] = [];
let sessionId: string | undefined;

type Delivery = AnalyticsEntry & ServiceConnection & { time: number };

/** What doesn't get through is dropped: no service is worth an error or a second try. */
function deliver(deliveries: Delivery[]): void {
  const addressOf = ({ address, key }: Delivery) => `${address}?key=${encodeURIComponent(key)}`;
  for (const address of new Set(deliveries.map(addressOf))) {
    const calls = deliveries
      .filter((delivery) => addressOf(delivery) === address)
      .map(({ event, properties, time }) => ({ event, properties, time }));
    const body = JSON.stringify({ sessionId, calls });
    fetch(address, { method: 'POST', body }).catch(() => undefined);
  }
}

const deliverSoon = gather(BATCH_TIME, deliver);

/** The one recorder: sends to a service that is connected, and keeps the latest for tests to read. */
export function record(entry: AnalyticsEntry, connection?: ServiceConnection): void {
  sessionId ??= String(Date.now());
  entries.push(entry);
  if (entries.length > RECORD_SIZE) entries.shift();
  if (connection) deliverSoon({ ...entry, ...connection, time: Date.now() });
}

export const getRecordedEvents = (): readonly AnalyticsEntry[] => entries;

/** The time at which the session's first event was recorded; nothing before it. */
export const getSessionId = (): string | undefined => sessionId;
