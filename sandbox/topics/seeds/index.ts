import { serializeShareData } from '@/rules/sharing/share_data';
import { SEEDED } from '../../channels/seeds';
import { type ChannelState, rolesOf } from '../../channels/state';
import { postMessage } from '../../chat/post';
import { showInChat } from '../../chat/seeds/showcase';
import { chatOf } from '../../chat/state';
import { HOUR, MINUTE } from '../../clock';
import type { World } from '../../domain';
import { createRandom } from '../../random';
import { fullName } from '../../sport/players';
import { findSport, presentSeason, SPORTS } from '../../sport/sports';
import { topicChat } from '../chat';
import { addTopic, markPushed, topicRecord } from '../state';
import { DAILY_THREADS, POSTS, type Post } from './posts';

/** The positions that people talk about. */
const STARS = ['QB', 'RB', 'WR', 'PG', 'SF'];
const DAYS_OF_THREADS = 27;
const FIRST_FAN = 10;
const BETWEEN_LINES = 9 * MINUTE;

function drawPlayer(world: World, { channel }: ChannelState, random: () => number) {
  const season = presentSeason(world, findSport(channel.sport ?? undefined) ?? SPORTS[0]);
  const healthy = [...season.players.values()].filter(
    (player) => player.team && !player.injury_status && STARS.includes(player.position),
  );
  return healthy[Math.floor(random() * healthy.length)];
}

function seedPost(world: World, state: ChannelState, post: Post): void {
  const people = [...world.people.values()];
  const random = createRandom(post.title + post.hoursAgo);
  const created = world.setup.now - post.hoursAgo * HOUR;
  const player = post.title.includes('{player}') ? drawPlayer(world, state, random) : undefined;
  const topic = addTopic(world, state, people[post.author ?? -1], {
    title: post.title
      .replace('{player}', player ? fullName(player) : '')
      .replace('{content}', world.contentUrl),
    created,
    channel_tags: post.tag ? [post.tag] : [],
    player_tags: player ? [`${player.sport}-${player.player_id}`] : [],
    upvotes: Math.floor(random() * (post.talk ? 60 : 8)),
    ...(post.is && { [post.is]: true }),
  });
  if (post.pushedBy !== undefined) markPushed(topic, people[post.pushedBy]);

  const chat = topicChat(world, topic.topic_id)!;
  for (const [line, [place, text, fate]] of (post.talk ?? []).entries()) {
    const author = people[place];
    const { message_id: messageId, reactors } = postMessage(world, chat, {
      author,
      text,
      pinned: fate === 'pinned',
      created: created + (line + 1) * BETWEEN_LINES,
      author_role_id: rolesOf(state, author.user_id).find((role) => !role.is_default)?.role_id,
    });
    chatOf(world, chat.id).readMarks.set(author.user_id, messageId);
    const fans = fate === 'hot' ? people.slice(FIRST_FAN, FIRST_FAN + place + 2) : [];
    reactors.push(...fans.map(({ user_id }) => ({ reaction: 'fire', reactor_id: user_id })));
  }
  if (!post.isShared) return;
  const tag = state.tags.find((one) => one.tag === post.tag);
  const data = serializeShareData(topicRecord(world, topic), { channel: state.channel, tag });
  showInChat(world, 'topic', 'They are talking about my guy', { type: 'share', data });
}

export function seedTopics(world: World): void {
  const threads = Array.from({ length: DAYS_OF_THREADS }, (_, day) => ({
    hoursAgo: 24 * day + 11,
    title: DAILY_THREADS[day % DAILY_THREADS.length],
  }));
  const posts = { ...POSTS, football: [...POSTS.football, ...threads] };
  for (const [key, ofChannel] of Object.entries(posts)) {
    const state = world.channels.get(SEEDED[key as keyof typeof SEEDED]);
    if (state) for (const post of ofChannel) seedPost(world, state, post);
  }
}
