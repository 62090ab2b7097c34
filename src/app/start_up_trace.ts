import { useState } from 'react';
import { traceFromStartUp } from '@/core/stopwatch';
import { useSafeSingleEffect } from '@/ui/hooks';

/** Reports how long the app took to its first navigator, in builds that measure. */
export function useStartUpTrace(initialRoute: string): void {
  const [stop] = useState(() => traceFromStartUp('root_navigation', 'startup_time'));
  useSafeSingleEffect(() => stop({ initial_route: initialRoute }));
}
