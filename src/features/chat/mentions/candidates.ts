import type { DraftUser } from '@/rules/draft';
import type { CachedComment } from '@/state/comment';
import type { DmUser } from '@/state/dm';
import type { ById } from '@/utils/records';
import { compareNames } from '@/utils/text';

type Person = Pick<DmUser, 'user_id'> & Partial<DmUser>;

export type KnownPeople = readonly (Person | DraftUser)[] | ById<Person>;

const RECENT_MESSAGES = 100;

/** A draft's records have names of their own for the same things. */
const asPerson = (user: Person & DraftUser) => ({
  user_id: user.user_id,
  display_name: user.display_name ?? user.user_display_name ?? '',
  avatar: user.avatar ?? user.user_avatar,
  is_bot: user.is_bot ?? user.user_is_bot,
});

const getAuthor = (comment: CachedComment): Person => ({
  user_id: comment.author_id,
  display_name: comment.author_display_name,
  avatar: comment.author_avatar,
  is_bot: comment.author_is_bot,
});

interface Sources {
  /** Missing where a chat has no list of members: its recent authors and `found` stand in. */
  members?: KnownPeople;
  found: readonly Person[];
  /** The oldest first. */
  comments: readonly CachedComment[];
  ownId?: string | null;
}

/** The others whose names begin with the query: who spoke last comes first, the rest by name. */
export function findMentionable(query: string, { members, found, comments, ownId }: Sources) {
  const authors = comments.slice(-RECENT_MESSAGES).map(getAuthor);
  const lastTurns = new Map(authors.map(({ user_id }, turn) => [user_id, turn]));
  const turnOf = ({ user_id }: Person) => lastTurns.get(user_id) ?? -1;
  const people = (members ? Object.values(members) : [...authors, ...found]).map(asPerson);
  const beginning = query.toLowerCase();
  return [...new Map(people.map((person) => [person.user_id, person])).values()]
    .filter(({ user_id, is_bot, display_name }) => display_name && !is_bot && user_id !== ownId)
    .filter(({ display_name }) => display_name.toLowerCase().startsWith(beginning))
    .sort(
      (one, other) =>
        turnOf(other) - turnOf(one) || compareNames(one.display_name, other.display_name),
    );
}
