import { useEffect, useState } from 'react';
import { logException } from '@/core/crash';
import { mayLeadAway } from '@/core/prompts';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { type NotificationPayload, resetNotification } from '@/state/notification';
import { useTimeout } from '@/ui/hooks';
import { routeNotification } from './route_notification';

/** Lets the navigators come up, and return to where the user was, before they are moved. */
const READY_DELAY = 500;

async function follow(payload: NotificationPayload): Promise<void> {
  if (await mayLeadAway()) await routeNotification(payload);
}

/** Beside the main stack: leads to what the opened notification is about, once. */
export function useNotificationDeepLinking(): void {
  const dispatch = useAppDispatch();
  const payload = useAppSelector((state) => state.notification.payload);
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  const [isReady, setIsReady] = useState(false);
  useTimeout(() => setIsReady(true), READY_DELAY);

  useEffect(() => {
    if (!isReady || Object.keys(payload).length === 0) return;
    // It may have been opened before somebody else signed in.
    const isOwn = (payload.data?.target_user_id ?? userId) === userId;
    if (isOwn) follow(payload).catch(logException);
    dispatch(resetNotification());
  }, [dispatch, isReady, payload, userId]);
}
