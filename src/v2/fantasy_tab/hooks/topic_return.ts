import { useAppSelector } from '@/core/store';
import { useDidUpdateEffect } from '@/ui/hooks';

/** A league's topic that is joined again was away: what happened meanwhile has not been heard. */
export function useOnTopicReturn(leagueId: string, onReturn: () => void): void {
  const joins = useAppSelector(({ league }) => league.topicJoins[leagueId] ?? 0);
  useDidUpdateEffect(() => {
    if (joins > 1) onReturn();
  }, [joins]);
}
