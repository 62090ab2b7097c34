import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store';
import { subscribeToNetwork } from '@/platform/network';
import { updateNetworkState } from '@/state/network';
import { connection } from '../connection';

/** Draws nothing. The device knows its network, but only the platform's answers tell that it is there. */
export function NetworkListener() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    let type = 'unknown';
    const tell = () =>
      void dispatch(
        updateNetworkState({
          type,
          isInternetReachable: connection.isOnline(),
          isInDoubt: connection.isInDoubt(),
        }),
      );
    const subscriptions = [
      connection.subscribe(tell),
      subscribeToNetwork((network) => {
        type = network.type;
        tell();
      }),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, [dispatch]);
  return null;
}
