/*
 * Draws the card for a message's attachment, chosen by type from one table, and falls back to a
 * line of words when no card can be shown. The fallback is worked out once and serves four cases:
 * no data, an unknown type, picks that the user has hidden, and a card that throws while it
 * renders. Cards that need the league or the long press deeper down can get them from the
 * CardMessage around them.
 */
import type { ComponentType } from 'react';
import { useAppSelector } from '@/core/store';
import { ErrorBoundaryWithReporting } from '@/navigation';
import { type AttachmentType, getLastMessageTextForAttachment } from '@/rules/messages';
import { isDisableDfs } from '@/state/preference';
import { ChatText } from '../row/chat_text';
import {
  CommentEmbedNicknameUpdate,
  CommentEmbedTeamName,
  ScoringSettingsChangeList,
} from './league/change_cards';
import { CommentEmbedDraftOrder, CommentEmbedDraftTime } from './league/draft_cards';
import { CommentEmbedGift } from './league/gift_card';
import { CommentEmbedMascotMessage, CommentEmbedSticker } from './league/mascot_cards';
import { CommentEmbedLeagueReport } from './league/report_card';
import {
  CommentEmbedTradeBlockPick,
  CommentEmbedTradeBlockPlayer,
} from './league/trade_block_cards';
import { CommentEmbedTrophy } from './league/trophy_card';
import { EmbedUpload } from './media/file_card';
import {
  CommentEmbedGif,
  CommentEmbedPhoto,
  CommentEmbedUploadedVideo,
} from './media/picture_cards';
import { CommentEmbedVoice } from './media/voice_card';
import { CommentEmbedParlay } from './picks/entry_card';
import { CommentEmbedSquadHourlyReport } from './picks/squad_report_card';
import { CardMessage } from './player_link';
import { ChatPoll } from './poll/chat_poll';
import { CommentEmbedLcsShare } from './promotions/lcs_share_card';
import { CommentEmbedShare } from './share_card';
import { CommentEmbedTradeDm } from './transactions/trade_sides';
import { CommentEmbedLeagueTransaction } from './transactions/transaction_card';
import type { CardProps } from './types';

/** By the attachment's type. Each card says which data it takes. */
const CARDS: Record<Exclude<AttachmentType, 'reply'>, ComponentType<CardProps<never>>> = {
  draft_order: CommentEmbedDraftOrder,
  draft_time: CommentEmbedDraftTime,
  file: EmbedUpload,
  gif: CommentEmbedGif,
  gift: CommentEmbedGift,
  giphy: CommentEmbedGif,
  lcs_share: CommentEmbedLcsShare,
  league_report: CommentEmbedLeagueReport,
  mascot: CommentEmbedSticker,
  mascot_message: CommentEmbedMascotMessage,
  parlay_created: CommentEmbedParlay,
  photo: CommentEmbedPhoto,
  player_nickname_update: CommentEmbedNicknameUpdate,
  poll: ChatPoll,
  scoring_settings_change: ScoringSettingsChangeList,
  share: CommentEmbedShare,
  squads_hourly_report: CommentEmbedSquadHourlyReport,
  team_name_update: CommentEmbedTeamName,
  trade_block: CommentEmbedTradeBlockPlayer,
  trade_block_pick: CommentEmbedTradeBlockPick,
  trade_block_player: CommentEmbedTradeBlockPlayer,
  trade_dm: CommentEmbedTradeDm,
  transactions: CommentEmbedLeagueTransaction,
  trophy: CommentEmbedTrophy,
  video: CommentEmbedUploadedVideo,
  voice: CommentEmbedVoice,
};

/** These show only to those who may enter paid contests. */
const CARDS_OF_PICKS = ['parlay_created', 'squads_hourly_report'];

/**
 * The data is left out because it is read from the comment's own attachment.
 */
export interface CommentAttachmentProps extends Omit<CardProps<unknown>, 'data'> {
  /**
   * Overrules the comment's text when it is given. With false, the summary can show even though
   * the comment has text.
   */
  hasText?: boolean;
}

/** The card under a message. A message with neither words nor a card says what it carries. */
export function CommentAttachment({ hasText, ...props }: CommentAttachmentProps) {
  const { attachment, text } = props.comment;
  // The hook stands above the first return, since React needs the same hooks in the same order at
  // every render.
  const arePicksHidden = useAppSelector(isDisableDfs);
  if (!attachment) return null;
  const summary = <ChatText isQuiet>{getLastMessageTextForAttachment(attachment)}</ChatText>;
  // A message with words needs no summary, so it falls back to nothing. With hasText undefined the
  // text decides: 'Look' gives null, while an empty or missing text gives the summary.
  const standIn = (hasText ?? text) ? null : summary;
  // Object.hasOwn looks at the table's own keys alone. A type such as 'constructor' would
  // otherwise find something on the prototype and be drawn as a card. A 'reply' has no entry and
  // ends here too.
  if (!attachment.data || !Object.hasOwn(CARDS, attachment.type)) return standIn;
  // This comes before the card is picked, so a hidden card is never mounted.
  if (arePicksHidden && CARDS_OF_PICKS.includes(attachment.type)) return standIn;
  // The cast holds because the type was found among the table's own keys above.
  const Card = CARDS[attachment.type as keyof typeof CARDS];
  // An offer in a conversation names its league itself.
  const { league_id: named } = attachment.data as { league_id?: string };
  // The league in the data counts only when the caller gives none: a leagueId of '5' in the props
  // wins over '9' in the data.
  const { leagueId = named, showReactionsOnLongPress } = props;
  // The data is the sender's: whatever it holds, it must not take the chat down.
  return (
    <ErrorBoundaryWithReporting fallback={standIn} name="CommentAttachment">
      <CardMessage value={{ leagueId, showReactionsOnLongPress }}>
        <Card {...props} data={attachment.data as never} />
      </CardMessage>
    </ErrorBoundaryWithReporting>
  );
}
