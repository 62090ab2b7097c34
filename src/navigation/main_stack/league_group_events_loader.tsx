import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { myEvents } from '@/state/event';

/** Draws nothing: fetches the user's managed-league events whenever there may be news of them. */
export function LeagueGroupEventsLoader() {
  const dispatch = useAppDispatch();
  const count = useAppSelector(({ auth }) => auth.user?.notifications?.league_group_events ?? 0);
  const isAway = useAppSelector(({ nativeUI }) => nativeUI.appState === 'background');
  useEffect(() => {
    if (count > 0 && !isAway) dispatch(myEvents('league_group'));
  }, [count, isAway, dispatch]);
  return null;
}
