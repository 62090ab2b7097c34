/** The outside services that events go to. */
export type AnalyticsDestination = 'amplitude' | 'firebase' | 'branch' | 'facebook' | 'braze';

export interface AnalyticsEntry {
  destination: AnalyticsDestination;
  event: string;
  properties: Record<string, unknown>;
}

const RECORD_SIZE = 200;
const entries: AnalyticsEntry[] = [];
let sessionId: string | undefined;

/** No service is connected to this build: the latest events are kept for tests to read. */
export function record(
  destination: AnalyticsDestination,
  event: string,
  properties: Record<string, unknown> = {},
): void {
  sessionId ??= String(Date.now());
  entries.push({ destination, event, properties });
  if (entries.length > RECORD_SIZE) entries.shift();
}

export const getRecordedEvents = (): readonly AnalyticsEntry[] => entries;

/** The time at which the session's first event was recorded; nothing before it. */
export const getSessionId = (): string | undefined => sessionId;
