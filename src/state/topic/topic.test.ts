import { SEEDED } from '@sandbox/channels/seeds';
import { waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { watchChannel } from '@/state/channel';
import { createMessage } from '@/state/comment';
import { localFloatiesState } from '@/state/floaties';
import { createReceipt } from '@/state/read_receipt';
import { isSubscribed, subscribeToTopic, unsubscribeFromTopic } from '@/state/subscription';
import { blockUser } from '@/state/user';
import { liveSession } from '@/test/live_session';
import * as topics from '.';

const demo = liveSession();
const { dispatch, getState } = appStore;
// Ada moderates the first, and is a plain member of the second.
const { football, sundays, news, basketball, backRoom } = SEEDED;
const refused = { errors: [expect.any(String)] };

const views = (channelId = football) => topics.getTopicsData(getState(), channelId);
const held = (id: string) => getState().topic.topicsMap[id];
const idsOf = (list: readonly topics.Topic[]) => list.map((topic) => topic.topic_id);
const seeded = (words: string) =>
  [...demo.world.topics.values()].find(({ title }) => title.includes(words))!.topic_id;
const change = (person: string, channelId: string, name: string, rest: string, selection = '') =>
  demo.askAs(person, `mutation { ${name}(channel_id: "${channelId}", ${rest}) ${selection} }`);

const FIRST_PAGES: topics.TopicPageOptions[] = [{}, { showHidden: true }, { showShadowed: true }];

it.each([[FIRST_PAGES], [FIRST_PAGES.toReversed()]])(
  'pages to a channel’s end without a gap, whichever first page comes last',
  async (pages) => {
    for (const options of pages) await dispatch(topics.loadTopics(football, options));
    expect(idsOf(views().privateTopics)).toEqual([seeded('Moderators')]);
    while (getState().topic.paginationStatus[football]) {
      const before = views().latestTopics.at(-1)?.topic_id;
      await dispatch(topics.loadTopics(football, { before }));
    }
    const [pinned, shadowed, ...open] = idsOf(views().latestTopics);
    expect([pinned, shadowed]).toEqual([seeded('Welcome'), seeded('GUARANTEED')]);
    expect(open).toHaveLength(32);
    expect(open).toEqual(open.toSorted().reverse());
  },
);

it('puts the hottest after the pinned, and redraws for nothing else', async () => {
  await dispatch(topics.loadTopics(football));
  await dispatch(topics.loadTrendingChannelTopics(football));
  const before = views();
  const [first, second] = before.trendingTopics;
  expect([first.pinned, second.num_messages! > 0]).toEqual([true, true]);
  expect(before.trendingTopics).toHaveLength(33);
  expect(localFloatiesState[second.topic_id]).toBe(second.upvotes);

  await dispatch(topics.loadTopics(football));
  await dispatch(topics.loadTopics(sundays));
  await demo.control('refuse', { operation: 'load_topics' });
  expect(await dispatch(topics.loadTopics(football))).toMatchObject(refused);
  expect(views()).toBe(before);

  await dispatch(topics.deleteTopic(second.topic_id, football));
  expect(idsOf(views().trendingTopics)).not.toContain(second.topic_id);
});

it('hands a cached page to its caller alone', async () => {
  const onResult = jest.fn();
  const load = topics.loadTopics(sundays, {}, { cacheTime: 60_000, staleTime: 60_000 }, onResult);
  await dispatch(load);
  const { topic } = await dispatch(topics.createTopic(sundays, 'Snow games'));
  expect(await dispatch(load)).toMatchObject({ cached: true });
  expect(onResult.mock.calls.map(([cached]) => cached)).toEqual([false, true]);
  expect(views(sundays).latestTopics[0]).toEqual(topic);
});

it('fills the feed with open topics, each once', async () => {
  await dispatch(topics.loadTrendingTopics([news], 2));
  await dispatch(topics.loadLatestTopics([news, football], 100));
  await dispatch(topics.loadTopicFeed([news, basketball, backRoom, '252000000000000000'], 50));
  await dispatch(topics.deleteTopic(seeded('on a tear'), football));
  const feed = topics.getMyFeedTopicsData(getState());
  expect(feed.trendingOtherTopics).toHaveLength(4);
  expect(feed.latestTopics).toHaveLength(35);
  expect(feed.latestTopics[0].pushed_by?.display_name).toBe('felixtamblyn');
});

it('writes, tags, pins, pushes and deletes a topic', async () => {
  const data = { url: 'https://x.example/a.png', width: 4 };
  const attachment = { type: 'photo', data } as const;
  const { topic } = await dispatch(topics.createTopic(football, 'Hi @ben', { attachment }));
  const id = topic!.topic_id;
  const [sport, playerId] = demo.world.topics.get(seeded('on a tear'))!.player_tags[0].split('-');
  await dispatch(topics.changeTopicTitle(id, football, 'Hello @ben'));
  await dispatch(topics.updateChannelTags(id, football, ['injury', 'question']));
  await dispatch(topics.addChannelTag(id, football, 'analysis'));
  await dispatch(topics.removeChannelTag(id, football, 'injury'));
  await dispatch(topics.pushTopic(id, football, 'question'));
  await dispatch(topics.addPlayerTag(playerId, sport, id, football));
  await dispatch(topics.addPlayerTag('nobody', sport, id, football));
  await dispatch(topics.pinTopic(id, football));
  expect(views().pinnedTopics).toMatchObject([
    {
      title: 'Hello <@ben>',
      attachment: { data: { width: '4' } },
      channel_tags: ['question', 'analysis'],
      player_tags: [`nfl-${playerId}`],
      pushed_by: { display_name: 'ada' },
    },
  ]);
  await dispatch(topics.removePlayerTag(playerId, sport, id, football));
  await dispatch(topics.unpinTopic(id, football));
  expect(held(id)).toMatchObject({ pinned: false, player_tags: null });

  await demo.control('lose', { operation: 'delete_topic' });
  expect(await dispatch(topics.deleteTopic(id, football))).toMatchObject({ isLost: true });
  expect(views().latestTopics).toEqual([]);
});

it('leaves moderation to moderators', async () => {
  const id = seeded('superstition');
  const { pinTopic, deleteTopic, shadowTopic, pushTopic } = topics;
  for (const moderate of [pinTopic, deleteTopic, shadowTopic, pushTopic]) {
    expect(await dispatch(moderate(id, sundays) as never)).toMatchObject(refused);
    // Nor by naming a channel in which one is a moderator.
    expect(await dispatch(moderate(id, football) as never)).toMatchObject(refused);
  }
  expect(await dispatch(topics.changeTopicTitle(id, sundays, 'Mine'))).toMatchObject(refused);
  expect(await dispatch(topics.createTopic(news, 'Rumour'))).toMatchObject(refused);

  const { data } = await demo.askAs(
    'ben',
    `{ hidden: topics(channel_id: "${football}", show_hidden: true) { title }
       shadowed: topics(channel_id: "${football}", show_shadowed: true) { title }
       messages(parent_id: "${seeded('Moderators')}") { text } }`,
  );
  expect(data).toEqual({ hidden: [], shadowed: [], messages: null });

  const roleId = demo.world.channels.get(sundays)!.roles[0].role_id;
  const forged = {
    text: 'Obey',
    clientId: 'x',
    parentId: id,
    parentType: 'topic',
    roleId,
  } as const;
  expect((await dispatch(createMessage(forged))).message).toMatchObject({ author_role_id: null });
});

it('follows what others do in the channel on screen', async () => {
  const leave = dispatch(watchChannel(sundays));
  await Promise.all([demo.followChannel(sundays), dispatch(topics.loadTopics(sundays))]);

  const { data } = await change('ben', sundays, 'create_topic', 'title: "Wind"', '{ topic_id }');
  const id = data.create_topic.topic_id;
  const reply = `parent_type: "topic", parent_id: "${id}", text: "Gusts", client_id: "g"`;
  await change('ben', sundays, 'create_message', reply, '{ text }');
  await change('ben', sundays, 'shadow_topic', `topic_id: "${seeded('superstition')}"`);
  await waitFor(() => expect(idsOf(views(sundays).latestTopics)).toEqual([id]));
  const { last_message_id: messageId, ...topic } = held(id);
  expect(topic.num_messages).toBe(1);
  expect(getState().channel.channelsMap[sundays]).toMatchObject({
    last_topic_id: id,
    last_message_id: messageId,
  });
  await dispatch(createReceipt('topic', id, messageId!, sundays));
  expect(held(id).last_read_id).toBe(messageId);

  // Whom the user has blocked isn't counted again with the next change of the topic.
  await dispatch(blockUser(demo.idOf('ben')));
  await change(
    'ben',
    sundays,
    'change_topic_title',
    `topic_id: "${id}", title: "Storm"`,
    '{ title }',
  );
  await waitFor(() => expect(held(id)).toMatchObject({ title: 'Storm', num_messages: 0 }));
  leave();
});

it('remembers who follows a topic', async () => {
  const [id, ada, ben] = [seeded('on a tear'), demo.idOf('ada'), demo.idOf('ben')];
  const follows = (userId: string) => getState().subscription.subscribed[`${userId}_${id}`];
  await dispatch(isSubscribed(id));
  expect([follows(ada), follows(ben)]).toEqual([false, undefined]);
  await dispatch(subscribeToTopic(football, id, [ada, ben]));
  expect(await dispatch(isSubscribed(id))).toMatchObject({ isSubscribed: true });
  await dispatch(unsubscribeFromTopic(id));
  expect([follows(ada), follows(ben)]).toEqual([false, true]);
  const ofOthers = subscribeToTopic(sundays, seeded('superstition'), [ben]);
  expect(await dispatch(ofOthers)).toMatchObject(refused);
});

it('names the source of podcasts and videos only', () => {
  const { podcastChannelId, videoChannelId } = topics.TOPIC_CONSTANTS;
  const embed = {
    type: 'url',
    data: { podcast: { name: 'The\tLong Snap' } },
    youtube: { channel: 'Film Room' },
  };
  const sources = [podcastChannelId, videoChannelId, football].map((id) =>
    topics.getTopicSource({ channel_id: id, title_map: { link: embed as never } }),
  );
  expect(sources).toEqual(['thelongsnap', 'filmroom', null]);
});
