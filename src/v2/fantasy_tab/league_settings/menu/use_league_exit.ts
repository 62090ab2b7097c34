import { useState } from 'react';
import { navigateMain } from '@/navigation';
import { type Sending, useSending } from '@/ui/hooks';

const openLeagueList = () => navigateMain('LeaguesIndexScreen');

/** For what takes a league out of the user's list: it ends there, or where `goOn` leads. */
export function useLeagueExit(goOn = openLeagueList) {
  const { loading, send } = useSending();
  const [hasLeft, setHasLeft] = useState(false);
  const leave = (sending: Omit<Sending, 'onSuccess'>) =>
    send({
      ...sending,
      onSuccess(_, isHere) {
        setHasLeft(true);
        if (isHere) goOn();
      },
    });
  return { isLeaving: loading || hasLeft, loading, leave };
}

export type LeagueExit = ReturnType<typeof useLeagueExit>;
