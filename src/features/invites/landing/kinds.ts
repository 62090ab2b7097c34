import type { ReferringParams } from '@/state/branch';

export type InvitationKind = 'channel' | 'draft' | 'picks' | 'league' | 'friend';

/** A squad is a league of its own, but is invited to as the picks are. */
export function findInvitationKind({ type, sport }: ReferringParams): InvitationKind | undefined {
  if (type === 'channel_invite') return 'channel';
  if (type === 'draft_invite') return 'draft';
  if (type === 'picks_invite' || sport === 'lounge') return 'picks';
  if (type === 'league_invite' || type === 'deep_link_league_invite_code') return 'league';
  return type === 'friend_invite' ? 'friend' : undefined;
}

/** Channels and picks join the list together with their tabs. */
const KINDS_WITH_HOME: readonly (InvitationKind | undefined)[] = ['draft', 'league', 'friend'];

/** Whether the app has a page for what an invitation leads to. */
export const hasHome = (link: ReferringParams) =>
  KINDS_WITH_HOME.includes(findInvitationKind(link));
