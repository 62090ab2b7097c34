import { useAppSelector } from '@/core/store';
import { myEvents } from '@/state/event';
import { isAppInFront } from '@/state/native_ui';
import { useDidUpdateEffect, useLoadWhenMissing } from '@/ui/hooks';

/** Draws nothing: fetches the user's managed-league events whenever there may be news of them. */
export function LeagueGroupEventsLoader() {
  const count = useAppSelector(({ auth }) => auth.user?.notifications?.league_group_events ?? 0);
  // What is held may be over: a count that has fallen to nothing is news too.
  const areHeld = useAppSelector(({ event }) => !!event.myEventsMap.league_group);
  const isInFront = useAppSelector(isAppInFront);
  const { retry } = useLoadWhenMissing(
    `${count} league group events`,
    (dispatch) => dispatch(myEvents('league_group')),
    (count > 0 || areHeld) && isInFront,
  );
  useDidUpdateEffect(() => isInFront && retry(), [isInFront]);
  return null;
}
