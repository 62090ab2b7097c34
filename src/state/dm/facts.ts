import { isLessThan } from '@/utils/ids';
import type { Dm, DmUser } from './types';

export const isDmUnread = (dm: Partial<Dm>) => isLessThan(dm.last_read_id, dm.last_message_id);

/** Whether its title, or the name of one of its people, begins with the text. */
export function isDmFoundBy({ title, recent_users: users = [] }: Dm, text: string): boolean {
  const matches = (name: string | null) => !!name?.toLowerCase().startsWith(text.toLowerCase());
  return matches(title) || users.some((user) => !user.is_bot && matches(user.display_name));
}

/** The others, without bots; the first of all where that leaves nobody. */
export function pickShownUsers(
  users: readonly DmUser[] | undefined,
  userId: string | undefined,
): readonly DmUser[] {
  const others = users?.filter((user) => user.user_id !== userId && !user.is_bot) ?? [];
  return others.length > 0 ? others : (users?.slice(0, 1) ?? []);
}

/** Its own title, or else the names of the others. */
export const getDmTitle = (dm: Partial<Dm>, userId: string | undefined): string =>
  dm.title ||
  pickShownUsers(dm.recent_users, userId)
    .map((user) => user.display_name)
    .join(', ');
