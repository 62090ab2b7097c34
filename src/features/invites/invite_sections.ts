import type { DeviceContact } from '@/platform/contacts';
import type { ContactMatch } from '@/state/contact';
import type { Friend } from '@/state/friend';
import type { ContactInfo } from '@/state/invite';
import type { FoundUser } from '@/state/user';

/** Somebody to invite, wherever they were found. */
export interface Invitee extends ContactInfo {
  name: string;
  /** These three only for somebody with an account. */
  userId?: string;
  displayName?: string;
  avatar?: string | null;
}

export type SectionKey = 'friends' | 'users' | 'recommended' | 'contacts' | 'search';

export type People = Record<SectionKey, readonly Invitee[]>;

/** The entries that have a name and can be reached. */
export const toContactInfos = (contacts: readonly DeviceContact[]): Invitee[] =>
  contacts.flatMap(({ givenName, familyName, emailAddresses, phoneNumbers }) => {
    const name = `${givenName ?? ''} ${familyName ?? ''}`.trim();
    const email = emailAddresses[0]?.email;
    const mobile = phoneNumbers.findLast(({ label }) => label === 'mobile');
    const phone = (mobile ?? phoneNumbers[0])?.number;
    return name && (phone || email) ? { name, phone, email } : [];
  });

const fromUser = ({ user_id: userId, display_name: displayName, avatar }: FoundUser): Invitee => ({
  name: displayName ?? '',
  userId,
  displayName,
  avatar,
});

interface Findings {
  contactInfos: readonly Invitee[];
  matches: readonly ContactMatch[];
  friends: readonly Friend[];
  searchedUsers: readonly FoundUser[];
}

export function gatherPeople({ contactInfos, matches, friends, searchedUsers }: Findings): People {
  const matched = matches.map(
    ({ name = '', phone, email, user }): Invitee => ({
      ...(user && fromUser(user)),
      name,
      phone,
      email,
    }),
  );
  const matchedNames = new Set(matched.map(({ name }) => name));
  const users = matched.filter(({ userId }) => userId);
  return {
    friends: friends.map(({ friend_id: userId, friend_display_name: name, friend_avatar }) => ({
      name,
      userId,
      avatar: friend_avatar,
      phone: users.find((user) => user.userId === userId && user.phone)?.phone,
    })),
    users,
    recommended: matched.filter(({ userId }) => !userId),
    contacts: contactInfos.filter(({ name }) => !matchedNames.has(name)),
    search: searchedUsers.map(fromUser),
  };
}

function matchesName(name: string, text: string): boolean {
  const words = name.toLowerCase().split(' ');
  return [words[0], words[words.length - 1], words.join(' ')].some((one) => one.startsWith(text));
}

interface Selection {
  /** In lower case. Without it, all but the searched users are listed. */
  searchText?: string;
  isDirectInviteOnly?: boolean;
  /** Those who get no row. */
  excludedIds: readonly string[];
}

/** The sections that have rows, in their order. Nobody with an account stands in two. */
export function listSections(people: People, selection: Selection) {
  const { searchText, isDirectInviteOnly } = selection;
  if (searchText === '') return [];
  const keys: SectionKey[] = ['friends', 'users'];
  if (!isDirectInviteOnly) keys.push('recommended', 'contacts');
  if (searchText) keys.push('search');

  const taken = new Set(selection.excludedIds);
  const take = ({ userId }: Invitee) => !userId || (!taken.has(userId) && !!taken.add(userId));
  const isWanted = (key: SectionKey, { name }: Invitee) =>
    !searchText || key === 'search' || matchesName(name, searchText);
  return keys
    .map((key) => ({ key, data: people[key].filter((one) => isWanted(key, one) && take(one)) }))
    .filter(({ data }) => data.length > 0);
}
