import { useAppSelector } from '@/core/store';
import { getItemTypes, getMyItems } from '@/state/iap';
import { useDidUpdateEffect, useLoadWhenMissing } from '@/ui/hooks';

/** Draws nothing: refreshes the owned items and the catalogue whenever the app is in front. */
export function IapDataLoader() {
  const isActive = useAppSelector(({ nativeUI }) => nativeUI.appState === 'active');
  const userId = useAppSelector(({ auth }) => auth.user?.user_id);
  const { retry } = useLoadWhenMissing(
    `items of ${userId}`,
    (dispatch) => Promise.all([dispatch(getMyItems()), dispatch(getItemTypes())]),
    isActive && !!userId,
  );
  useDidUpdateEffect(() => isActive && retry(), [isActive]);
  return null;
}
