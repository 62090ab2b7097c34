import { AnalyticsTracker } from '@/core/analytics';
import { showToast } from '@/core/message_bus';
import type { Operation } from '@/core/store';
import { copyToClipboard } from '@/platform/clipboard';
import { getPlatformName } from '@/platform/device_info';
import { randomText } from '@/platform/random_text';
import { composeMessage, type Recipient, type Sharing, shareText } from '@/platform/share';
import { getShareCopy } from '@/rules/sharing';
import { createMessage, PARENT_TYPE } from '@/state/comment';
import { createDm, DM_TYPE } from '@/state/dm';
import { RequestType, sendRequest } from '@/state/request';

const TRACKERS = {
  friend_invite: (source?: string) => AnalyticsTracker.trackAppInvite(source),
  league_invite: (source?: string) => AnalyticsTracker.trackLeagueInvite(source),
  mockdraft_invite: () => AnalyticsTracker.trackMockDraftInvite(),
  /** To a first deposit with the user's code. */
  promo_invite: () =>
    AnalyticsTracker.trackPressedPromo('GIVE_GET_PROMO', { source: 'TAB', action: 'INVITE' }),
};

const REQUESTS: Partial<Record<keyof typeof TRACKERS, Parameters<typeof sendRequest>[0]>> = {
  friend_invite: RequestType.FRIEND,
  league_invite: RequestType.LEAGUE,
};

/** What people are invited to. */
export interface Invitation {
  inviteType: keyof typeof TRACKERS;
  /** The user's own id, the league's or the draft's. */
  inviteTypeId: string;
  inviteLink?: string;
  /** The whole text that goes out, link included, where the kind has no words of its own. */
  text?: string;
  /** The league's, for the words. */
  sport?: string;
  /** Where the list was opened from, for analytics. */
  source?: string;
}

/** Whoever has an account is asked in the app, and can accept there. */
export const hasRequests = ({ inviteType }: Invitation) => !!REQUESTS[inviteType];

function reportSharing(sharing: Sharing, { inviteType, source }: Invitation): void {
  if (sharing === 'failed') {
    showToast({ icon: 'error', text: 'Unable to share the invite link' });
    return;
  }
  if (sharing === 'copied') showToast({ text: 'Invite link copied' });
  TRACKERS[inviteType](source);
}

function putInWords({ inviteType, sport, inviteLink, text }: Invitation) {
  const { title, message = '' } = getShareCopy(inviteType, sport);
  if (text) return { title, message: text, withLink: text };
  return { title, message, withLink: `${message}! ${inviteLink}` };
}

export async function copyInviteLink(invitation: Invitation): Promise<void> {
  const isCopied = await copyToClipboard(invitation.inviteLink ?? '');
  reportSharing(isCopied ? 'copied' : 'failed', invitation);
}

export async function shareInviteLink(invitation: Invitation): Promise<void> {
  const { title, message, withLink } = putInWords(invitation);
  const text = { title, message: getPlatformName() === 'android' ? withLink : message };
  reportSharing(await shareText({ ...text, url: invitation.inviteLink }), invitation);
}

/** Prepares a text message or a mail, which the user sends from their own app. */
export async function writeInvitation(invitation: Invitation, recipient: Recipient): Promise<void> {
  const { title, withLink: message } = putInWords(invitation);
  reportSharing(await composeMessage(recipient, { title, message }), invitation);
}

/** Invites somebody who has an account. Where there are no requests, the link goes as a message. */
export const inviteUser =
  (invitation: Invitation, userId: string): Operation<Promise<{ errors?: string[] }>> =>
  async (dispatch) => {
    const { inviteType, inviteTypeId } = invitation;
    const kind = REQUESTS[inviteType];
    if (kind) return dispatch(sendRequest(kind, userId, inviteTypeId));
    const created = await dispatch(createDm(DM_TYPE.SINGLE.name, [userId]));
    if (created.errors || !created.dm) return { errors: created.errors ?? [] };
    return dispatch(
      createMessage({
        text: putInWords(invitation).withLink,
        clientId: randomText(16),
        parentId: created.dm.dm_id,
        parentType: PARENT_TYPE.DM,
      }),
    );
  };
