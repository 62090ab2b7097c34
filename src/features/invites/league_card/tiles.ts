import type { Friend } from '@/state/friend';
import type { FriendRequest } from '@/state/request';

export interface Person {
  userId: string;
  name: string;
  avatar: string | null;
}

export interface Invitees {
  /** Who has been asked into this league, and hasn't answered. */
  pending: readonly Person[];
  /** Friends to ask. */
  suggested: readonly Person[];
}

interface Sources {
  leagueId: string;
  /** The user's own invitations, to all leagues. */
  sent: readonly FriendRequest[];
  friends: readonly Friend[];
  members: Readonly<Record<string, unknown>>;
}

/** A friend who already has an invitation from the user, to whichever league, is left in peace. */
export function findInvitees({ leagueId, sent, friends, members }: Sources): Invitees {
  const invitedIds = new Set(sent.map((request) => request.requestee_id));
  return {
    pending: sent
      .filter((request) => request.type_id === leagueId)
      .map((request) => ({
        userId: request.requestee_id,
        name: request.requestee_display_name,
        avatar: request.requestee_avatar,
      })),
    suggested: friends
      .filter((one) => one.friend_avatar && !invitedIds.has(one.friend_id))
      .filter((one) => !members[one.friend_id])
      .map((one) => ({
        userId: one.friend_id,
        name: one.friend_display_name,
        avatar: one.friend_avatar,
      })),
  };
}

const NARROW_WINDOW = 371;

/** What fits into one row beside the tile that invites: the rest of the invited is only counted. */
export function fillRow({ pending, suggested }: Invitees, windowWidth: number) {
  const room = (windowWidth < NARROW_WINDOW ? 4 : 5) - 1;
  const shown = pending.length > room ? pending.slice(0, room - 1) : pending;
  return {
    pending: shown,
    moreCount: pending.length - shown.length,
    suggested: suggested.slice(0, Math.max(0, room - pending.length)),
  };
}
