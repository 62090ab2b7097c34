import { SEEDED } from '@sandbox/channels/seeds';
import { waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { initializeApp } from '@/state/bootstrap';
import { createReceipt } from '@/state/read_receipt';
import { getPermissions } from '@/state/role';
import { endSession } from '@/state/session';
import { loadTopics } from '@/state/topic';
import { liveSession } from '@/test/live_session';
import * as channels from '.';

const demo = liveSession();
const { dispatch, getState } = appStore;
const { football, trades, basketball, advice, backRoom } = SEEDED;
const refused = { errors: [expect.any(String)] };

const held = (id: string) => getState().channel.channelsMap[id];
const names = () => getState().channel.channels.map((id) => held(id).name);
const tagsOf = (id: string) => getState().channel.channelTags[id].map(({ name }) => name);
const JOINED = ['Football', 'Trade talk', 'Sunday mornings', 'Breaking news'];

it('knows the joined channels from the start, keeps them through a failure, and not after sign-out', async () => {
  expect(names()).toEqual(JOINED);
  const before = getState().channel;
  await dispatch(initializeApp(true));
  await demo.control('refuse', { operation: 'joined_channels', message: 'No' });
  expect(await dispatch(channels.myChannels())).toMatchObject({ errors: ['No'] });
  expect(getState().channel).toBe(before);

  await dispatch(channels.getChannelMeta(football));
  await dispatch(loadTopics(football));
  await endSession(dispatch);
  const { channel, role, topic, inbox } = getState();
  expect(JSON.stringify({ channel, role, topic, inbox })).not.toMatch(/\d{18}/);
});

it('joins at a place, gains the right to write, and loses it by leaving', async () => {
  await demo.followOwnTopic();
  await dispatch(channels.getChannelMeta(basketball));
  expect(getPermissions(getState(), basketball)).toEqual({});

  await dispatch(channels.joinChannel(basketball, 0));
  await dispatch(channels.joinChannels([advice, football]));
  expect(names()).toEqual(['Basketball', ...JOINED, 'Fantasy advice']);
  expect(getState().channel.justJoinedChannelsMap[basketball]).toBe(true);
  expect(getPermissions(getState(), basketball).message_create).toBe(true);
  await dispatch(channels.myChannels());
  expect(names()).toEqual(['Basketball', ...JOINED, 'Fantasy advice']);

  await dispatch(channels.leaveChannel(basketball));
  expect(getPermissions(getState(), basketball)).toEqual({});
  await demo.askAs('ada', `mutation { leave_channel(channel_id: "${advice}") { name } }`);
  await waitFor(() => expect(names()).toEqual(JOINED));
  expect(await dispatch(channels.joinChannel(backRoom))).toMatchObject(refused);
});

it('finds out what became of a join whose answer was lost', async () => {
  await demo.control('lose', { operation: 'join_channel' });
  expect(await dispatch(channels.joinChannel(advice))).toMatchObject({ isLost: true });
  expect(names()).toContain('Fantasy advice');
});

it('offers public channels, and asks for them once', async () => {
  await dispatch(channels.getTrendingChannels(12));
  expect(channels.getChannel(getState(), basketball)?.name).toBe('Basketball');
  expect(getState().channel.trendingChannels).not.toContain(backRoom);
  await demo.control('refuse', { operation: 'trending_channels' });
  expect((await dispatch(channels.getTrendingChannels(12))).channels).toHaveLength(8);
  expect(await dispatch(channels.getTrendingChannels())).toMatchObject(refused);
  expect((await dispatch(channels.getChannelsByParent(football))).channels).toHaveLength(2);
});

it('loads tags and roles only for the channels that lack them', async () => {
  expect(await dispatch(channels.getChannelMeta(''))).toBeUndefined();
  await dispatch(channels.getChannelMeta(football));
  const all = await dispatch(channels.getMetadataForChannels());
  expect(all).not.toHaveProperty(['channelTags', football]);
  expect(await dispatch(channels.getMetadataForChannels())).toBeUndefined();
  expect(await dispatch(channels.getChannelMeta(SEEDED.sundays))).toBeUndefined();

  const state = getState();
  expect(state.role.userRoles[trades].map(({ name }) => name)).toEqual(['Admin', 'Member']);
  expect(channels.getChannelTag(state, trades, 'question')?.name).toBe('Questions');
  expect(channels.getChannelTag(state, trades, 'injury')).toBeUndefined();
  expect(channels.getChannelTag(state, SEEDED.sundays, 'injury')).toEqual({});
});

it('creates, edits and deletes a channel and its tags', async () => {
  await demo.followOwnTopic();
  const { channel } = await dispatch(channels.createChannel({ name: 'Kickers', isPrivate: true }));
  const id = channel!.channel_id;
  await dispatch(channels.getChannelMeta(id));
  await dispatch(channels.updateChannel({ ...channel!, name: 'Kickers only' }));
  await dispatch(channels.createChannelTag(id, '00CEB8', '', 'Wind', 'wind'));
  await dispatch(channels.createChannelTag(id, '00CEB8', '', 'Ice', 'ice'));
  await dispatch(channels.updateChannelTag('wind', id, '58A7FF', '', 'Weather', 'wind'));
  await dispatch(channels.deleteChannelTag(id, 'ice'));
  expect([names(), tagsOf(id)]).toEqual([[...JOINED, 'Kickers only'], ['Weather']]);
  await dispatch(channels.deleteChannel(id));
  expect(names()).toEqual(JOINED);

  expect(await dispatch(channels.updateChannel(held(football)))).toMatchObject(refused);
  expect(await dispatch(channels.deleteChannel(football))).toMatchObject(refused);
});

it('follows what an admin does elsewhere, and keeps the user’s own star', async () => {
  await Promise.all([demo.followChannel(football), dispatch(channels.getChannelMeta(football))]);
  await dispatch(channels.updateChannelFavorite(football, true));
  const asAdmin = (name: string, rest = '') =>
    demo.askAs('carlawinslow', `mutation { ${name}(channel_id: "${football}" ${rest}) { name } }`);

  await asAdmin('update_channel', 'name: "Gridiron"');
  await asAdmin('delete_channel_tag', 'tag: "breaking"');
  await waitFor(() => expect(tagsOf(football)).not.toContain('Breaking news'));
  expect(held(football)).toMatchObject({ name: 'Gridiron', is_favorite: true });
  await asAdmin('delete_channel');
  await waitFor(() => expect(names()).toEqual(JOINED.slice(1)));
});

it('moves the mark among the topics forward, also while that among the messages stays', async () => {
  const { topics } = await dispatch(loadTopics(football));
  const [, newest, older, oldest] = topics!.map((topic) => topic.topic_id);
  for (const topicId of [older, newest, oldest]) {
    const mark = held(football).last_message_read_id!;
    await dispatch(createReceipt('channel', football, mark, null, topicId));
  }
  expect(held(football).last_topic_read_id).toBe(newest);
  expect((await dispatch(channels.myChannels())).channels?.[0].last_topic_read_id).toBe(newest);
});
