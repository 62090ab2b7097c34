import { accountOf } from '../accounts/people';
import { findChatParent } from '../chat/kinds';
import { postMessage } from '../chat/post';
import { createTestWorld } from '../fixtures/world';
import { ask } from '../requests/kinds';
import { addTopic } from '../topics/state';

let test: ReturnType<typeof createTestWorld>;
beforeEach(() => {
  test = createTestWorld();
  accountOf(test.world, test.ada).pushTokens.set('phone', {} as never);
});
afterEach(() => test.stop());

const listPushes = () =>
  test.events.flatMap(({ event, payload }) => {
    if (event !== 'push') return [];
    const { data } = payload as { data: Record<string, string> };
    return { type: data.type, ...JSON.parse(data.data) };
  });

it('pushes of a topic only the message that names the user, with the ids that lead to it', () => {
  const { world, ada, ben } = test;
  const { topic_id, channel_id } = [...world.topics.values()].find((topic) =>
    world.channels.get(topic.channel_id)?.members.has(ada.user_id),
  )!;
  const say = (text: string) =>
    postMessage(world, findChatParent(world, topic_id)!, { author: ben, text });
  say('What a game');
  const { message_id } = say('@ada did you see that?');
  expect(listPushes()).toMatchObject([
    { type: 'mention', topic_id, channel_id, message: { message_id } },
  ]);
});

it('pushes what is new in a channel to those who want to hear of it', () => {
  const { world, ada, ben } = test;
  const state = [...world.channels.values()].find(({ members }) => members.has(ada.user_id))!;
  const id = state.channel.channel_id;
  const choose = (name: string, value: string) =>
    accountOf(world, ada).preferences.set(`${id}_${name}`, { name, value, type_id: id });
  const post = (title: string) => {
    const topic = addTopic(world, state, ben, { title });
    world.tell('topic_created', { topic });
    return { topic_id: topic.topic_id };
  };
  post('Unheard');
  choose('new_topic_pn', 'on');
  const heard = post('Heard');
  choose('allow_pn', 'off');
  post('Silenced');
  expect(listPushes()).toMatchObject([heard]);
});

it('pushes a request once, however often it is made, and none of the seeded ones', () => {
  const { world, ada } = test;
  const requester = [...world.people.values()].at(-2)!;
  const parties = { requester, requestee: ada, typeId: requester.user_id };
  ask(world, 'friend', parties);
  ask(world, 'friend', parties);
  expect(listPushes()).toMatchObject([{ type: 'request', request_type: 'friend' }]);
});
