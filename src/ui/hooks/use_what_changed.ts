import { useEffect, useRef } from 'react';

/** For hunting needless renders: logs which of the named values differ from the last render. */
export function useWhatChanged(label: string, values: Record<string, unknown>): void {
  const previous = useRef<Record<string, unknown>>(undefined);
  useEffect(() => {
    const before = previous.current;
    previous.current = values;
    if (!before) {
      console.log(`[useWhatChanged] ${label} first render`);
      return;
    }
    for (const [name, value] of Object.entries(values)) {
      if (before[name] === value) continue;
      console.log(`[useWhatChanged] ${label} ${name}`, before[name], value);
    }
  });
}
