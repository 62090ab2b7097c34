import { decodeMessage } from '@/utils/text';
import type { TextEmbed } from './types';

/** The caption under a photo or a video, from its token's data; empty when it has none. */
export function getMediaTitleFromMessageEmbed(data: TextEmbed['data']): string {
  return decodeMessage(data?.info?.title || data?.info?.description || '');
}

/** Every kind of attachment, with its words for a message that has none. */
const ATTACHMENT_TEXTS = {
  draft_order: 'Set the draft order',
  draft_time: 'Set the draft time',
  file: 'Sent a file',
  gif: 'Sent a GIF',
  gift: 'Sent a gift',
  giphy: 'Sent a GIF',
  lcs_share: 'Shared a post',
  league_report: 'Weekly report',
  mascot: 'Sent a mascot',
  mascot_message: 'Sent a mascot message',
  parlay_created: 'Shared an entry',
  photo: 'Sent a photo',
  player_nickname_update: 'Changed a player’s nickname',
  poll: 'Created a poll',
  reply: 'Replied to a message',
  scoring_settings_change: 'Changed the scoring',
  share: 'Shared a post',
  squads_hourly_report: 'Squad report',
  team_name_update: 'Changed a team name',
  trade_block: 'Updated the trade block',
  trade_block_pick: 'Put a pick on the trade block',
  trade_block_player: 'Put a player on the trade block',
  trade_dm: 'Sent a trade offer',
  transactions: 'Made a transaction',
  trophy: 'Awarded a trophy',
  video: 'Sent a video',
  voice: 'Sent a voice note',
};

export type AttachmentType = keyof typeof ATTACHMENT_TEXTS;

/** A shared record names its kind, unless it is a topic. */
const isMini = ({ type, data }: { type?: string; data?: unknown }) =>
  type === 'share' && (data as { type?: unknown } | null | undefined)?.type === 'mini';

/** What a list of conversations shows of a last message that has no text. */
export function getLastMessageTextForAttachment(
  attachment: { type?: string; data?: unknown } | null | undefined,
): string {
  if (!attachment) return '';
  if (isMini(attachment)) return 'Shared a mini';
  const texts: Partial<Record<string, string>> = ATTACHMENT_TEXTS;
  return texts[attachment.type ?? ''] ?? 'Sent an attachment';
}
