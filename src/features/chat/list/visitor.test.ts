import { SEEDED } from '@sandbox/channels/seeds';
import { newestFirst } from '@sandbox/topics/state';
import { appStore } from '@/core/store';
import { getChannelMeta, leaveChannel } from '@/state/channel';
import { CHAT_KEY, SyncStorage } from '@/state/comment';
import { getWritingRight } from '@/state/role';
import { liveSession } from '@/test/live_session';
import { submitMessage } from './sending';

const demo = liveSession();
const { dispatch, getState } = appStore;
const { football: channelId } = SEEDED;

it('joins a channel with a visitor’s answer, and keeps the answer when that is refused', async () => {
  await dispatch(getChannelMeta(channelId));
  await dispatch(leaveChannel(channelId));
  const right = () => getWritingRight(getState(), channelId);
  expect(right()).toBe('after joining');
  const topic = [...demo.world.topics.values()]
    .filter((one) => one.channel_id === channelId)
    .sort(newestFirst)[0];
  const place = { chatType: 'topic', parentId: topic.topic_id, channelId } as const;
  const held = () =>
    Object.values(SyncStorage.get(CHAT_KEY(topic.topic_id)).comments).map((one) => [
      one.text,
      !!one.message_id,
    ]);

  await demo.control('refuse', { operation: 'join_channel' });
  await dispatch(submitMessage(place, { text: 'First!' }));
  expect([held(), right()]).toEqual([[['First!', false]], 'after joining']);

  await dispatch(submitMessage(place, { text: 'Second' }));
  expect(held()).toContainEqual(['Second', true]);
  expect(right()).toBe('now');
});
