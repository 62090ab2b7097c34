import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getItemTypes, getMyItems } from '@/state/iap';

/** Draws nothing: refreshes the owned items and the catalogue whenever the app is in front. */
export function IapDataLoader() {
  const dispatch = useAppDispatch();
  const isActive = useAppSelector(({ nativeUI }) => nativeUI.appState === 'active');
  const userId = useAppSelector(({ auth }) => auth.user?.user_id);
  useEffect(() => {
    if (!isActive || !userId) return;
    dispatch(getMyItems());
    dispatch(getItemTypes());
  }, [isActive, userId, dispatch]);
  return null;
}
