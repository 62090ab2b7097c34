import { useEffect } from 'react';
import { logException } from '@/core/crash';
import { useAppDispatch } from '@/core/store';
import { findProxiedLocation } from '@/state/dfs';

/** Draws nothing: finds the region of the device's network, where it isn't known yet. */
export function LocationEligibilityLoader() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(findProxiedLocation()).catch(logException);
  }, [dispatch]);
  return null;
}
