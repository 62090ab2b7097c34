import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { syncUserAppInstanceInfo } from '@/state/misc';

/** Reports this installation once a session; a renewed token is still the same session. */
export function AppDataSyncHandler() {
  const dispatch = useAppDispatch();
  const hasToken = useAppSelector((state) => Boolean(state.auth.token));
  useEffect(() => {
    if (hasToken) dispatch(syncUserAppInstanceInfo());
  }, [dispatch, hasToken]);
  return null;
}
