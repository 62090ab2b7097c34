import { useAppSelector } from '@/core/store';
import { useIsWindowLow } from '@/ui/hooks';

/** On a small phone, and on a turned one, where the players have only a half of the window. */
export function useAreCardsNarrow(): boolean {
  const isLow = useIsWindowLow();
  return useAppSelector(({ device }) => device.isSmallScreen) || isLow;
}
