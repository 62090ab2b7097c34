import type { Notification } from 'expo-notifications';
import type { PushNotification } from './types';

/** Of a message that came over the network. */
export const getRemoteTrigger = ({ request: { trigger } }: Notification) =>
  trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined;

const toTexts = (payload: Record<string, unknown>): PushNotification['data'] =>
  Object.fromEntries(
    Object.entries(payload).map(([name, value]) => [
      name,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  );

/** On iOS the message's data stand beside what the system itself reads, its `aps`. */
function readPayload(notification: Notification): PushNotification['data'] | undefined {
  const payload = getRemoteTrigger(notification)?.payload;
  if (!payload) return undefined;
  const { aps, ...data } = payload;
  const { title, body } = notification.request.content;
  return { ...(title && { title }), ...(body && { body }), ...toTexts(data) };
}

/** The data of Android's messages are texts already, and so are those of the app's own. */
export function readNotification(notification: Notification): PushNotification {
  const { title, body, data } = notification.request.content;
  const sent = getRemoteTrigger(notification)?.remoteMessage?.data ?? readPayload(notification);
  return { title, body, data: (sent ?? data ?? {}) as PushNotification['data'] };
}
