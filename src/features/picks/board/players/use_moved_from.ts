import { useEffect, useState } from 'react';

const TIME_TO_SEE = 3000;

/** What a line's value was, for the few seconds after it has moved. */
export function useMovedFrom(key: string, value: number | undefined): number | undefined {
  const [seen, setSeen] = useState<{ key: string; value?: number; before?: number }>({
    key,
    value,
  });
  if (seen.key !== key || seen.value !== value) {
    setSeen({ key, value, before: seen.key === key ? seen.value : undefined });
  }
  const isMoved = seen.before !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each move is shown for as long
  useEffect(() => {
    if (!isMoved) return;
    const timer = setTimeout(
      () => setSeen((held) => ({ ...held, before: undefined })),
      TIME_TO_SEE,
    );
    return () => clearTimeout(timer);
  }, [isMoved, seen.key, seen.value]);
  return seen.key === key && seen.value === value ? seen.before : undefined;
}
