import { useState } from 'react';
import { useLeagueRound, useMyRosterId } from '../hooks';
import { useSelectedWeek } from './weeks/week_events';

/** Which matchup a league's tab shows: the chosen week's, and in it the user's own at first. */
export function useShownMatchup(leagueId: string) {
  const week = useSelectedWeek('matchup', useLeagueRound(leagueId));
  const myRosterId = useMyRosterId(leagueId);
  // Another week has other pairings, and begins with the user's own again.
  const [chosen, setChosen] = useState<{ week: number; rosterId: number }>();
  if (chosen && chosen.week !== week) setChosen(undefined);
  return {
    week,
    rosterId1: chosen?.rosterId ?? myRosterId,
    onChangeRosterId: (rosterId: number) => setChosen({ week, rosterId }),
  };
}
