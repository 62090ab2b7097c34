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
