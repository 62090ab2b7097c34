import { useAppSelector } from '@/core/store';
import { getItemTypes, getMyItems } from '@/state/iap';
import { isAppInFront } from '@/state/native_ui';
import { useDidUpdateEffect, useLoadWhenMissing } from '@/ui/hooks';

/** Draws nothing: refreshes the owned items and the catalogue whenever the app is in front. */
export function IapDataLoader() {
  const isInFront = useAppSelector(isAppInFront);
  const userId = useAppSelector(({ auth }) => auth.user?.user_id);
  const { retry } = useLoadWhenMissing(
    `items of ${userId}`,
    (dispatch) => Promise.all([dispatch(getMyItems()), dispatch(getItemTypes())]),
    isInFront && !!userId,
  );
  useDidUpdateEffect(() => isInFront && retry(), [isInFront]);
  return null;
}
