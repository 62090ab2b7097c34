import { decodeMessage } from '@/utils/text';
import type { TextEmbed } from './types';

/** The caption under a photo or a video, from its token's data; empty when it has none. */
export function getMediaTitleFromMessageEmbed(data: TextEmbed['data']): string {
  return decodeMessage(data?.info?.title || data?.info?.description || '');
}

/** What members send, with the words for a message that has none. */
const SENT_TEXTS = {
  file: 'Sent a file',
  gif: 'Sent a GIF',
  gift: 'Sent a gift',
  giphy: 'Sent a GIF',
  lcs_share: 'Shared a post',
  mascot: 'Sent a mascot',
  photo: 'Sent a photo',
  poll: 'Created a poll',
  reply: 'Replied to a message',
  share: 'Shared a post',
  video: 'Sent a video',
  voice: 'Sent a voice note',
};

/** What the platform tells: it stands under its megaphone, instead of an author's name. */
const NEWS_TEXTS = {
  draft_order: 'Set the draft order',
  draft_time: 'Set the draft time',
  league_report: 'Weekly report',
  mascot_message: 'Sent a mascot message',
  parlay_created: 'Shared an entry',
  player_nickname_update: 'Changed a player’s nickname',
  scoring_settings_change: 'Changed the scoring',
  squads_hourly_report: 'Squad report',
  team_name_update: 'Changed a team name',
  trade_block: 'Updated the trade block',
  trade_block_pick: 'Put a pick on the trade block',
  trade_block_player: 'Put a player on the trade block',
  trade_dm: 'Sent a trade offer',
  transactions: 'Made a transaction',
  trophy: 'Awarded a trophy',
};

const ATTACHMENT_TEXTS = { ...SENT_TEXTS, ...NEWS_TEXTS };

export const NEWS_TYPES: readonly string[] = Object.keys(NEWS_TEXTS);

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
