/*
 * Supplies the words and the link of an invitation. The words are looked up by the kind of share
 * and, for leagues, by sport, then localized at the time of the call; an unknown kind gives an
 * empty object.
 */
import config from '@/core/config';
import { KEYS, localize, type TextKey } from '@/core/localisation';

interface InvitationKeys {
  header: TextKey;
  description: TextKey;
}

const SQUAD_INVITATION = {
  title: 'Invitation to join my Picks squad on Tavolen',
  message: 'Hey, join my Picks squad on Tavolen',
};

/** The words that go with an invitation's link. */
export function getShareCopy(
  shareType: string,
  sport?: string | null,
): { title?: string; message?: string } {
  // This must come before the lookup, where a sport without an entry gets football's words.
  if (shareType === 'league_invite' && sport === 'lounge') return SQUAD_INVITATION;
  const { friendInvite, leagueInvite, mockDraft } = KEYS.inviteFriends.list;
  const bySport: Partial<Record<string, InvitationKeys>> = leagueInvite;
  const byType: Partial<Record<string, InvitationKeys>> = {
    friend_invite: friendInvite,
    league_invite: bySport[sport ?? ''] ?? leagueInvite.nfl,
    mockdraft_invite: mockDraft,
  };
  const keys = byType[shareType];
  return keys ? { title: localize(keys.header), message: localize(keys.description) } : {};
}

/**
 * Encoding keeps a slash or a question mark in the code from changing the path.
 */
export const getInviteLink = (code: string) =>
  `${config.app.invite_url}/${encodeURIComponent(code)}`;
