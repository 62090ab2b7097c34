/*
 * Fills a new world with a fixed set of channels and picks the ones a newcomer is offered. The
 * seeds name people by their place, so seedChannels has to run after the people are in the world,
 * and needs at least 30 of them for the default range. Each channel gets its roles first, then
 * members, a ban and tags. The ids in SEEDED tie the seeds, their parents and the recommendations
 * together.
 */
import { DAY } from '../clock';
import type { World } from '../domain';
import { addChannel, type Channel } from './state';

/** The app knows some of these by their ids. */
export const SEEDED = {
  news: '170000000000000000',
  advice: '170000000000000002',
  football: '250000000000000000',
  trades: '250000000000000001',
  sundays: '250000000000000002',
  backRoom: '250000000000000003',
  basketball: '251000000000000000',
  baseball: '252000000000000000',
  hockey: '253000000000000000',
};

/**
 * Name, description and color, in the order in which seedChannels takes them apart.
 */
const TAGS = {
  breaking: ['Breaking news', 'What changes a lineup today', 'FF6B81'],
  injury: ['Injuries', 'Who is out, and for how long', 'FFAE58'],
  analysis: ['Analysis', 'Numbers, and what they mean', '58A7FF'],
  question: ['Questions', 'Start, sit, keep or trade', '00CEB8'],
};

/**
 * Taken from the keys, so a misspelt tag in a seed does not compile.
 */
export type SeededTag = keyof typeof TAGS;

/** People by their places among all: 0 is ada, 1 is ben. */
interface ChannelSeed extends Partial<Channel> {
  name: string;
  admin: number;
  moderator: number;
  /** The first and the last of its members; the last is banned. */
  people?: [from: number, to: number];
  tags?: SeededTag[];
}

/**
 * The Record type demands a seed for each id in SEEDED, and the order here is the order in which
 * the channels are added.
 */
const CHANNELS: Record<keyof typeof SEEDED, ChannelSeed> = {
  football: {
    name: 'Football',
    description: 'Games, players and everything between two Sundays',
    sport: 'nfl',
    sort_order: 'trending',
    admin: 2,
    moderator: 0,
    tags: ['breaking', 'injury', 'analysis', 'question'],
  },
  trades: {
    name: 'Trade talk',
    description: 'Who wins it? Ask before you send it',
    sport: 'nfl',
    parent_id: SEEDED.football,
    admin: 0,
    moderator: 3,
    tags: ['question', 'analysis'],
  },
  sundays: {
    name: 'Sunday mornings',
    description: 'Coffee, weather and last-minute lineups',
    sport: 'nfl',
    parent_id: SEEDED.football,
    admin: 4,
    moderator: 1,
  },
  news: {
    name: 'Breaking news',
    description: 'Hear it before your league does',
    admin: 5,
    moderator: 6,
    tags: ['breaking', 'injury'],
  },
  advice: {
    name: 'Fantasy advice',
    description: 'No question is too small',
    admin: 7,
    moderator: 8,
    people: [2, 21],
    tags: ['question'],
  },
  basketball: {
    name: 'Basketball',
    description: 'Every night is game night',
    sport: 'nba',
    admin: 9,
    moderator: 1,
    people: [1, 24],
    tags: ['injury', 'analysis'],
  },
  baseball: {
    name: 'Baseball',
    description: 'Long games, longer arguments',
    sport: 'mlb',
    admin: 11,
    moderator: 12,
    people: [2, 19],
    tags: ['analysis'],
  },
  hockey: {
    name: 'Hockey',
    description: 'Cold ice, warm takes',
    sport: 'nhl',
    admin: 13,
    moderator: 14,
    people: [2, 15],
  },
  backRoom: {
    name: 'The back room',
    description: 'Commissioners among themselves',
    is_private: true,
    admin: 1,
    moderator: 2,
    people: [1, 7],
  },
};

export function seedChannels(world: World) {
  // A Map keeps its order of insertion, which is what makes a place stand for the same person each
  // time.
  const everybody = [...world.people.keys()];
  for (const [key, seed] of Object.entries(CHANNELS)) {
    // What remains in channel after the seed's own fields are taken out goes to addChannel as it
    // is. Without people, the first 30 become members.
    const { admin, moderator, people: [from, to] = [0, 29], tags = [], ...channel } = seed;
    const channelId = SEEDED[key as keyof typeof SEEDED];
    const avatar = `channel-${key}`;
    // Stored under the very key that the channel carries as its avatar.
    world.pictures.set(avatar, { kind: 'channel', name: key });
    // The true is the switch that create_channel sets for a moderator role; the three roles taken
    // apart below depend on it.
    const state = addChannel(world, { channel_id: channelId, avatar, ...channel }, true);
    const [adminRole, moderatorRole, memberRole] = state.roles;
    // The end of slice is exclusive, hence the 1: [2, 21] takes the places 2 to 21, which are 20
    // people.
    for (const userId of everybody.slice(from, to + 1)) state.members.set(userId, { roleIds: [] });
    // Admin and moderator come after the loop, which would otherwise reset them to no roles.
    state.members.set(everybody[admin], { roleIds: [adminRole.role_id] });
    state.members.set(everybody[moderator], { roleIds: [moderatorRole.role_id] });
    // The banned person stays a member as well: in hockey that is place 15, for 30 days from the
    // start. No seed gives this place to its admin or moderator.
    state.bans.set(everybody[to], world.now() + 30 * DAY);
    // Replaces the whole list, so the member role in this channel carries this one permission.
    if (key === 'news') memberRole.permissions = ['message_create'];
    // The place in the seed's list becomes the display order: in football, breaking gets 0 and
    // question 3.
    state.tags = tags.map((tag, order) => {
      const [name, description, color] = TAGS[tag];
      const details = { name, description, color, display_order: order, is_default: true };
      return { channel_id: channelId, tag, ...details };
    });
  }
}

/** What a newcomer is offered: categories, then the sections below them. */
export function recommendChannels(world: World) {
  // A seeded channel that has since been deleted drops out, because flatMap adds nothing for an
  // empty list.
  const channels = (...ids: string[]) => ids.flatMap((id) => world.channels.get(id)?.channel ?? []);
  return [
    { main: true, channels: channels(SEEDED.football, SEEDED.basketball, SEEDED.news) },
    {
      title: 'Football',
      prereq: [SEEDED.football],
      channels: channels(SEEDED.football, SEEDED.trades, SEEDED.sundays, SEEDED.advice),
    },
    {
      title: 'More games',
      prereq: [SEEDED.basketball],
      channels: channels(SEEDED.basketball, SEEDED.baseball, SEEDED.hockey),
    },
    { title: 'News', prereq: [SEEDED.news], channels: channels(SEEDED.news) },
  ];
}
