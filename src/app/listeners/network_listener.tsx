import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store';
import { subscribeToNetwork } from '@/platform/network';
import { updateNetworkState } from '@/state/network';

export function NetworkListener() {
  const dispatch = useAppDispatch();
  useEffect(() => subscribeToNetwork((state) => dispatch(updateNetworkState(state))), [dispatch]);
  return null;
}
