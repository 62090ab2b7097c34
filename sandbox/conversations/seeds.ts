/*
 * Fills the world with a fixed set of conversations from a table that names people by their
 * places. For each entry it creates the conversation, adds the others straight to `members`
 * without announcing them, posts the lines at past times, and sets the read marks. Unread counts
 * come last, since they are worked out from those marks.
 */
import { postMessage } from '../chat/post';
import { chatOf } from '../chat/state';
import { DAY, HOUR, MINUTE } from '../clock';
import type { World } from '../domain';
import { addConversation, countUnread, newMembership } from './state';

/** People by their places among all. */
const [ADA, BEN, CARLA, DMITRI, GRETA, KEIKO] = [0, 1, 2, 3, 6, 10];

interface ConversationSeed {
  /**
   * The first becomes the owner.
   */
  people: number[];
  /**
   * Its presence makes the conversation a group.
   */
  title?: string;
  /** How long ago the last line was written. */
  age: number;
  /**
   * Oldest first; the author is a place among all people, not an index into `people`.
   */
  lines: [author: number, text: string][];
  /** Who has not seen the last line. */
  behind?: number[];
}

const CONVERSATIONS: ConversationSeed[] = [
  {
    people: [ADA, BEN],
    age: 25 * MINUTE,
    lines: [
      [BEN, 'We meet again this week. Nervous?'],
      [ADA, 'Only about how to break it to you gently'],
      [BEN, 'Loser brings dessert on Sunday'],
      [ADA, 'Deal. I like lemon tart, for your planning'],
    ],
  },
  {
    people: [ADA, CARLA],
    age: 2 * HOUR,
    lines: [
      [ADA, 'Any chance you would part with a running back?'],
      [CARLA, 'For the right receiver, maybe'],
      [CARLA, 'Also, we have a free team at Lakeside. Sent you an invite!'],
    ],
    behind: [ADA],
  },
  {
    people: [ADA, BEN, CARLA, DMITRI],
    title: 'Draft night',
    age: 20 * HOUR,
    lines: [
      [ADA, 'Back porch, seven o’clock. Who brings what?'],
      [CARLA, 'Chili, and a printed cheat sheet'],
      [BEN, 'Drinks. No cheat sheet, I draft by feel'],
      [DMITRI, 'That explains last season'],
    ],
    behind: [BEN],
  },
  {
    people: [GRETA, ADA],
    age: 4 * DAY,
    lines: [
      [GRETA, 'Good game. That last catch hurt'],
      [ADA, 'I had stopped watching, honestly. Rematch in the playoffs!'],
    ],
  },
  {
    people: [KEIKO, BEN],
    age: 3 * DAY,
    lines: [
      [KEIKO, 'Is your first-round pick for sale?'],
      [BEN, 'Everything is for sale in a rebuild'],
    ],
  },
];

const BETWEEN_LINES = 7 * MINUTE;

export function seedConversations(world: World) {
  const everybody = [...world.people.values()];
  // `title` falls back to null because that is how a conversation without one is stored.
  for (const { people, title = null, age, lines, behind = [] } of CONVERSATIONS) {
    const [owner, ...others] = people.map((place) => everybody[place]);
    const otherIds = others.map((person) => person.user_id);
    const conversation = addConversation(world, title ? 'group' : 'single', owner, otherIds);
    const timeOf = (line: number) =>
      world.setup.now - age - (lines.length - 1 - line) * BETWEEN_LINES;
    // Replaces the creation time from `addConversation`, which would be later than the lines.
    Object.assign(conversation, { title, created: timeOf(0) });
    for (const userId of otherIds) conversation.members.set(userId, newMembership());

    const chat = { type: 'dm', id: conversation.dm_id } as const;
    const messages = lines.map(([author, text], line) =>
      postMessage(world, chat, { author: everybody[author], text, created: timeOf(line) }),
    );
    for (const place of people) {
      const { user_id: userId } = everybody[place];
      // Whoever is behind has seen the last line but one, so such an entry needs at least two
      // lines. In 'Draft night' Ben's mark stays on his own line, the third, and Dmitri's is
      // unread.
      const lastSeen = messages.at(behind.includes(place) ? -2 : -1)!;
      chatOf(world, chat.id).readMarks.set(userId, lastSeen.message_id);
      countUnread(world, userId);
    }
  }
}
