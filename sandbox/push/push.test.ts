import { accountOf } from '../accounts/people';
import { findChatParent } from '../chat/kinds';
import { postMessage } from '../chat/post';
import { DAY, MINUTE } from '../clock';
import { makePick, setStatus } from '../drafts/course';
import { choosePlayer } from '../drafts/players';
import { currentPickOf, findDraft, holderOf } from '../drafts/state';
import { createTestWorld, teamOf } from '../fixtures/world';
import { promotedPairs } from '../picks/promoted_lines';
import { ask } from '../requests/kinds';
import { seasonOf } from '../sport/sports';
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
    return { type: data.type, body: data.body, ...JSON.parse(data.data ?? '{}') };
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

it('pushes a draft’s beginning, the user’s turns and its chat, as far as he wants to hear them', async () => {
  const { world, ada, ben } = test;
  const { draft_id, league_id } = test.league('Back Porch Bowl').league;
  const state = findDraft(world, draft_id!);
  const order = [ben, ada].map(({ user_id }) => `"${user_id}"`);
  await test.ask(
    ada,
    `mutation { update_draft_order(sport: "nfl", draft_id: "${draft_id}", draft_order: [${order}]) { draft_id } }`,
  );
  const choose = (allow_pn: boolean, mention_pn: boolean) =>
    state.pushSettings.set(ada.user_id, { allow_pn, mention_pn });
  const say = (text: string) =>
    postMessage(world, findChatParent(world, draft_id!)!, { author: ben, text });
  const pick = () => {
    const pickNo = currentPickOf(state)!;
    const slot = holderOf(world, state, pickNo);
    makePick(world, state, { pickNo, slot, player: choosePlayer(world, state, slot) });
  };
  const pickUntil = (pickNo: number) => {
    while (currentPickOf(state)! < pickNo) pick();
  };

  // It is no message of his.
  const { blocks } = accountOf(world, ada);
  blocks.set(ben.user_id, 0);
  setStatus(world, state, 'drafting', ben.user_id);
  blocks.clear();
  pick();
  setStatus(world, state, 'paused');
  setStatus(world, state, 'drafting');
  say('Nice');
  choose(true, false);
  say('@ada your turn');
  choose(false, true);
  say('@ada hello?');
  pickUntil(24);
  choose(true, true);
  pickUntil(27);
  say('@ada again');

  const about = { draft_id, league_id };
  expect(listPushes()).toMatchObject([
    { type: 'draft', body: 'The draft has begun.', ...about },
    { type: 'draft', body: 'You are on the clock: round 1, pick 2.', ...about },
    { type: 'draft', body: 'Nice', ...about },
    { type: 'draft', body: '@ada your turn', ...about },
    { type: 'draft', body: 'You are on the clock: round 3, pick 2.', ...about },
    { type: 'mention', body: '@ada again', ...about },
  ]);
});

it('calls to a draft that is due and waits for its commissioner', () => {
  const { draft_id } = test.league('Back Porch Bowl').league;
  const { start_time } = findDraft(test.world, draft_id!).draft;
  test.moveClock(start_time!);
  test.moveClock(start_time! + MINUTE);
  const calls = listPushes().filter((push) => push.draft_id === draft_id);
  expect(calls).toMatchObject([{ body: expect.stringContaining('start the draft') }]);
});

it('pushes each kind of message in a league unless its own switch is off', () => {
  const { world, ada, ben } = test;
  const state = test.league('Sunday Supper Club');
  const chat = { type: 'league', id: state.league.league_id } as const;
  const cases: [string, Parameters<typeof postMessage>[2]][] = [
    ['user_message_pn', { author: ben, text: 'Hello' }],
    ['allow_pn', { author: ben, text: 'Hello' }],
    ...[
      ['league_report_pn', 'league_report'],
      ['player_nickname_update', 'player_nickname_update'],
      ['team_name_update', 'team_name_update'],
      ['mascot_message', 'mascot_message'],
    ].map(([tag, type]): [string, Parameters<typeof postMessage>[2]] => [
      tag,
      { text: tag, actorId: ben.user_id, attachment: { type, data: {} } },
    ]),
  ];
  const { metadata } = state.members.get(ada.user_id)!;
  const heard = cases.map(([tag, message]) => {
    const count = (value: string) => {
      metadata[tag] = value;
      const before = listPushes().length;
      postMessage(world, chat, message);
      metadata[tag] = 'on';
      return listPushes().length - before;
    };
    return [tag, count('on'), count('off')];
  });
  expect(heard).toEqual(cases.map(([tag]) => [tag, 1, 0]));
  const before = listPushes().length;
  postMessage(world, chat, { ...cases[2][1], actorId: ada.user_id });
  expect(listPushes()).toHaveLength(before);
});

it('pushes reactions and answers to a message in a topic, but only its first answers', async () => {
  const { world, ada, ben } = test;
  const { topic_id } = [...world.topics.values()].find(({ channel_id }) =>
    [ada, ben].every(({ user_id }) => world.channels.get(channel_id)?.members.has(user_id)),
  )!;
  const chat = findChatParent(world, topic_id)!;
  const { message_id } = postMessage(world, chat, { author: ada, text: 'What a game' });
  const answer = { type: 'reply', data: { messageId: message_id, displayName: 'ada' } };
  const react = (person: typeof ada) =>
    test.ask(
      person,
      `mutation { create_reaction(parent_id: "${topic_id}", message_id: "${message_id}", reaction: "fire") { reaction } }`,
    );
  await react(ada);
  await react(ben);
  for (let count = 0; count < 7; count += 1)
    postMessage(world, chat, { author: ben, text: 'Yes', attachment: answer });
  expect(listPushes().map(({ type }) => type)).toEqual([
    'reaction',
    ...Array(5).fill('topic_reply'),
  ]);
});

it('pushes what a game day brings for the user’s teams, unless that kind is switched off', () => {
  const { world, ada } = test;
  const state = test.league('Sunday Supper Club');
  const season = seasonOf(world, state.league)!;
  const isComing = (id: string) =>
    season.gamesOf(id, season.week).some(({ status }) => status === 'pre_game');
  const playerId = teamOf(state, ada).starters.find(isComing)!;
  const player = season.players.get(playerId)!;
  const [game] = season.gamesOf(playerId, season.week);
  const promoted = season.findGame(promotedPairs(world)[0].usual.game_id)!;
  const metadata = {
    is_scoring_play: true,
    description: 'Touchdown!',
    play_stats: [{ player_id: playerId }],
  };
  const cases: [string, () => void, string][] = [
    [
      'allow_pn_player_inactive_starter',
      () => world.tell('games_near', { season, games: [game] }),
      'In your lineup, but not playing',
    ],
    [
      'allow_pn_player_injury_status',
      () => world.tell('injuries_changed', { season, players: [player] }),
      'Now out',
    ],
    [
      'allow_pn_gamestart',
      () => world.tell('games_changed', { season, games: [game], players: [] }),
      'Game time for',
    ],
    [
      'allow_pn_scoring',
      () => world.tell('play_made', { season, game, play: { metadata } as never }),
      'Touchdown!',
    ],
    [
      'dfs_marketing_pn',
      () => world.tell('games_near', { season, games: [promoted] }),
      'until his game begins',
    ],
  ];
  player.injury_status = 'Out';
  game.status = 'in_game';
  const heard = (text: string) => listPushes().filter(({ body }) => body.includes(text)).length;
  for (const [name, happen, text] of cases) {
    const type_id = ada.user_id;
    const { preferences } = accountOf(world, ada);
    preferences.set(`${type_id}_${name}`, { name, value: 'off', type_id });
    happen();
    expect([name, heard(text)]).toEqual([name, 0]);
    preferences.clear();
    happen();
    expect([name, heard(text)]).toEqual([name, 1]);
  }
});

it('has questionable players cleared before their games, as the clock brings them', () => {
  test.moveClock(test.world.now() + 3 * DAY);
  const types = listPushes().map(({ type, body }) => (type === 'player' ? body : type));
  expect(types).toContain('gamestart');
  expect(types).toContainEqual(expect.stringMatching(/^Now cleared to play: /));
});
