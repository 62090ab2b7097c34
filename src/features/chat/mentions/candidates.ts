import type { RootState } from '@/core/store';
import type { DraftUser } from '@/rules/draft';
import { type CachedComment, CHAT_KEY, type ParentType, SyncStorage } from '@/state/comment';
import type { DmUser } from '@/state/dm';
import type { ById } from '@/utils/records';
import { compareNames } from '@/utils/text';

type Person = Pick<DmUser, 'user_id'> & Partial<DmUser>;

type KnownPeople = readonly (Person | DraftUser)[] | ById<Person>;

/** The members of a chat, where it has a list of them. */
export const MEMBERS: Record<
  ParentType,
  (state: RootState, id: string) => KnownPeople | undefined
> = {
  league: (state, id) => state.league.usersInLeague[id],
  dm: (state, id) => state.dm.membersMap[id],
  draft: (state, id) => state.draft.draftsMap[id]?.usersInDraft,
  topic: () => undefined,
};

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

/** Who bears the name in a chat: a member, or an author of its loaded messages. */
export function findUserId(state: RootState, chatType: ParentType, parentId: string, name: string) {
  const members = Object.values(MEMBERS[chatType](state, parentId) ?? []).map(asPerson);
  const authors = Object.values(SyncStorage.get(CHAT_KEY(parentId)).comments).map(getAuthor);
  return [...members, ...authors].find(({ display_name }) => display_name === name)?.user_id;
}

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
