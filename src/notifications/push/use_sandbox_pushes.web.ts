import { useEffect } from 'react';
import { AppState } from 'react-native';
import { mainSocket } from '@/core/realtime';
import { useAppSelector } from '@/core/store';
import { pushDevice } from '@/platform/push/services.web';

/** A page has no push service: the sandbox sends what is meant for its token on the user's topic. */
export function useSandboxPushes(): void {
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  const ownToken = useAppSelector((state) => state.notification.fbToken);
  useEffect(() => {
    if (!userId || !ownToken) return;
    const channel = mainSocket.openChannel(`user:${userId}`);
    channel.on('push', ({ token, data }) => {
      if (token === ownToken) pushDevice.deliver({ data }, AppState.currentState === 'active');
    });
    channel.join();
    return () => channel.leave();
  }, [userId, ownToken]);
}
