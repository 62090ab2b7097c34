import { useAppSelector } from '@/core/store';
import { myEvents } from '@/state/event';
import { useDidUpdateEffect, useLoadWhenMissing } from '@/ui/hooks';

/** Draws nothing: fetches the user's managed-league events whenever there may be news of them. */
export function LeagueGroupEventsLoader() {
  const count = useAppSelector(({ auth }) => auth.user?.notifications?.league_group_events ?? 0);
  const isAway = useAppSelector(({ nativeUI }) => nativeUI.appState === 'background');
  const { retry } = useLoadWhenMissing(
    `${count} league group events`,
    (dispatch) => dispatch(myEvents('league_group')),
    count > 0 && !isAway,
  );
  useDidUpdateEffect(() => isAway || retry(), [isAway]);
  return null;
}
