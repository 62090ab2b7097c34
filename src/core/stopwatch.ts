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
