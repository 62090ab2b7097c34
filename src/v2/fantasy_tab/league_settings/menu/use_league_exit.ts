import { useState } from 'react';
import { navigateMain } from '@/navigation';
import { type Sending, useSending } from '@/ui/hooks';

/** For what takes a league out of the user's list: it ends there. */
export function useLeagueExit() {
  const { loading, send } = useSending();
  const [hasLeft, setHasLeft] = useState(false);
  const leave = (sending: Omit<Sending, 'onSuccess'>) =>
    send({
      ...sending,
      onSuccess: () => {
        setHasLeft(true);
        navigateMain('LeaguesIndexScreen');
      },
    });
  return { isLeaving: loading || hasLeft, loading, leave };
}

export type LeagueExit = ReturnType<typeof useLeagueExit>;
