import { useEffect, useState } from 'react';
import { getIsRehydrated, useAppDispatch, useAppSelector } from '@/core/store';
import { NotificationManager, syncRefreshedToken } from '@/notifications';
import type { NotificationPayload } from '@/state/notification';
import { useMessageBus } from '@/ui/hooks';

/** Hears of pushes from the start on. An opened one waits until the store has been read back. */
export function PushListener() {
  const dispatch = useAppDispatch();
  const [opened, setOpened] = useState<NotificationPayload>();
  const due = useAppSelector((state) => (opened && getIsRehydrated(state) ? opened : undefined));

  useMessageBus(
    (stream) =>
      stream
        .filter(({ type }) => type === 'background_notification')
        .subscribe(({ value }) => setOpened(value.notification.payload)),
    [],
  );
  useEffect(() => {
    if (!due) return;
    dispatch({ type: 'notification/NOTIFICATION_ON_OPENED', data: due });
    setOpened(undefined);
  }, [dispatch, due]);

  return <NotificationManager onTokenRefresh={syncRefreshedToken} />;
}
