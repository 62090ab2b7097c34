import { useState } from 'react';
import { getTimeSinceStartup, shouldLogPerfMetrics } from '@/core/stopwatch';
import { startTrace } from '@/platform/crash_reports';
import { useSafeSingleEffect } from '@/ui/hooks';

/** A start that took longer was interrupted, and would only spoil the figures. */
const LONGEST_START = 20_000;

/** Reports how long the app took to its first navigator, in builds that measure. */
export function useStartUpTrace(initialRoute: string): void {
  const [trace] = useState(() =>
    shouldLogPerfMetrics() ? startTrace('root_navigation') : undefined,
  );
  useSafeSingleEffect(() => {
    const time = getTimeSinceStartup();
    trace?.stop({
      attributes: { initial_route: initialRoute },
      metrics: time < LONGEST_START ? { startup_time: time } : {},
    });
  });
}
