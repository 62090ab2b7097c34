import { useAppSelector } from '@/core/store';
import { myEvents } from '@/state/event';
import { isAppInFront } from '@/state/native_ui';
import { useDidUpdateEffect, useLoadWhenMissing } from '@/ui/hooks';

/** Draws nothing: fetches the user's managed-league events whenever there may be news of them. */
export function LeagueGroupEventsLoader() {
  const count = useAppSelector(({ auth }) => auth.user?.notifications?.league_group_events ?? 0);
  const isInFront = useAppSelector(isAppInFront);
  const { retry } = useLoadWhenMissing(
    `${count} league group events`,
    (dispatch) => dispatch(myEvents('league_group')),
    count > 0 && isInFront,
  );
  useDidUpdateEffect(() => isInFront && retry(), [isInFront]);
  return null;
}
