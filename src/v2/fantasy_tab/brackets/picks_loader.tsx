import type { ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getTournamentPicks } from '@/state/league';
import { RetryNotice } from '@/ui/feedback';
import { useLoadWhenMissing, useReturns } from '@/ui/hooks';
import { Center } from '@/ui/layout';

interface PicksLoaderProps {
  leagueId: string;
  rosterId: number;
  /** Held picks are asked for again only when the app or the network comes back. */
  areHeld?: boolean;
  /** What shows the picks. Before they are here it isn't drawn: it would look as if there were none. */
  children: ReactNode;
  /** The room that is kept for it meanwhile. */
  height?: number;
}

/** Loads an entry's picks, and with them what they have earned meanwhile. */
export function PicksLoader(props: PicksLoaderProps) {
  const { leagueId, rosterId, areHeld = false, children, height } = props;
  const returns = useReturns();
  const { hasFailed, retry } = useLoadWhenMissing(
    `picks/${leagueId}/${rosterId}/${returns}`,
    (dispatch) => dispatch(getTournamentPicks(leagueId, rosterId)),
    !areHeld || returns > 0,
  );
  const areKnown = useAppSelector(
    ({ league }) => !!league.tournamentPicksInLeague[leagueId]?.[rosterId],
  );
  if (areKnown) return children;
  return (
    <Center style={{ height }}>
      {hasFailed ? (
        <RetryNotice onPress={retry} text="The picks didn’t load. Try again" />
      ) : (
        <ActivityIndicator accessibilityLabel="Loading the picks" />
      )}
    </Center>
  );
}
