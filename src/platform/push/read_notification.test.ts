import type { Notification } from 'expo-notifications';
import { readNotification } from './read_notification';

const data = { type: 'dm', target_user_id: '7', data: '{"dm_id":"4"}' };

it.each<[string, object, object | null, object]>([
  [
    'sent to an iPhone',
    { title: 'ben', body: 'Hello', data: null },
    { type: 'push', payload: { ...data, badge_count: 3, aps: { alert: 'ben', badge: 3 } } },
    { ...data, badge_count: '3', title: 'ben', body: 'Hello' },
  ],
  [
    'sent to an Android phone',
    { title: 'ben', body: 'Hello', data: {} },
    { type: 'push', remoteMessage: { data } },
    data,
  ],
  ['that Android itself had shown', { data }, { type: 'push', channelId: null }, data],
  ['of the app itself', { title: 'ben', data }, null, data],
])('finds the data of a notification %s', (_, content, trigger, expected) => {
  const notification = { date: 0, request: { identifier: '1', content, trigger } };
  expect(readNotification(notification as unknown as Notification).data).toEqual(expected);
});
