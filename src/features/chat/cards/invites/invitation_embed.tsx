import type { Draft } from '@/rules/draft';
import type { Embed } from '@/state/comment';
import type { Invite } from '@/state/invite';
import { CommentEmbedDraft } from './draft_card';
import type { InvitationLook } from './invitation_frame';
import { CommentEmbedInvite } from './invite_card';

interface Props extends InvitationLook {
  embed: Embed;
  /** What the author has written around the link. */
  title?: string;
}

/** The card of a token that is a link to a draft or an invitation. */
export function InvitationEmbed({ embed, title, ...look }: Props) {
  return embed.type === 'draft_link' ? (
    <CommentEmbedDraft {...look} draftData={embed.data as Draft} />
  ) : (
    <CommentEmbedInvite {...look} inviteData={embed.data as Invite} title={title} />
  );
}
