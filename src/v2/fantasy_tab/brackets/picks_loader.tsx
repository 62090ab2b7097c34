import { useState } from 'react';
import { getTournamentPicks } from '@/state/league';
import { AppStateHandler } from '@/ui/conditions';
import { useLoadWhenMissing } from '@/ui/hooks';

interface PicksLoaderProps {
  leagueId: string;
  rosterId: number;
  /** Held picks are asked for again only when the app comes back to the front. */
  areHeld?: boolean;
}

/** Loads an entry's picks, and with them what they have earned meanwhile. */
export function PicksLoader({ leagueId, rosterId, areHeld = false }: PicksLoaderProps) {
  const [returns, setReturns] = useState(0);
  useLoadWhenMissing(
    `picks/${leagueId}/${rosterId}/${returns}`,
    (dispatch) => dispatch(getTournamentPicks(leagueId, rosterId)),
    !areHeld || returns > 0,
  );
  return <AppStateHandler onComingBackFromBackground={() => setReturns(returns + 1)} />;
}
