import { startTrace } from '@/platform/crash_reports';
import { buildSettings } from './config';

interface Watch {
  start: number;
  stops: number[];
  labels: (string | undefined)[];
}

const watches = new Map<string, Watch>();

/** Named stopwatches that live as long as the process; starting a name again begins anew. */
export const StopWatch = {
  start(name: string): void {
    watches.set(name, { start: Date.now(), stops: [], labels: [] });
  },

  track(name: string, label?: string): { sinceStart?: number; sinceLastStop?: number } {
    const watch = watches.get(name);
    if (!watch) return {};
    const now = Date.now();
    const sinceStart = now - watch.start;
    const sinceLastStop = now - (watch.stops.at(-1) ?? watch.start);
    watch.stops.push(now);
    watch.labels.push(label);
    console.log(
      `[Stop Watch] ${name} ${label ? `${label} ` : ''}- Since start: ${sinceStart / 1000}  Since last stop: ${sinceLastStop / 1000}`,
    );
    return { sinceStart, sinceLastStop };
  },

  get(name: string): Watch | undefined {
    return watches.get(name);
  },
};

/** Milliseconds since the app's first line ran. */
export const getTimeSinceStartup = (): number =>
  Date.now() - (StopWatch.get('app_boot')?.start ?? Date.now());

export const shouldLogPerfMetrics = (): boolean => buildSettings.logsPerformance;

/** A start that took longer was interrupted, and would only spoil the figures. */
const LONGEST_START = 20_000;

/** In builds that measure: gives what ends the trace, with the time since the start as its metric. */
export function traceFromStartUp(name: string, metric: string) {
  const trace = shouldLogPerfMetrics() ? startTrace(name) : undefined;
  return (attributes?: Record<string, string>) => {
    const time = getTimeSinceStartup();
    trace?.stop({ attributes, metrics: time < LONGEST_START ? { [metric]: time } : {} });
  };
}
