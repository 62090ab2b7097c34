/*
 * Turns a message of the platform's own into what its chat row shows: a label for automatic picks,
 * a headline, the attachment's card and, under some trophies, a promotion. getMessage chooses the
 * text from the attachment's type, and Headline then checks whether its first word names a member
 * of the league. The map of draft events serves both that choice and the exported set of types, so
 * an event added to it reaches both.
 */
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { NEWS_TYPES } from '@/rules/messages';
import type { Attachment } from '@/state/comment';
import { CommentAttachment, type CommentAttachmentProps } from '../cards/comment_attachment';
import { CommentEmbedLeagueSquadPromo } from '../cards/promotions/picks_promo_card';
import { ChatText } from '../row/chat_text';
import { getPlainText } from '../row/text_runs';

const DRAFT_NEWS = new Map([
  ['draft_begin', 'draftStart'],
  ['draft_pause', 'draftPause'],
  ['draft_resume', 'draftResume'],
  ['draft_complete', 'draftEnd'],
] as [string, 'draftStart' | 'draftPause' | 'draftResume' | 'draftEnd'][]);

/** The kinds of attachment with which the platform itself speaks. */
export const SYSTEM_MESSAGE_TYPES: ReadonlySet<string> = new Set([
  ...DRAFT_NEWS.keys(),
  'draft_pick',
  ...NEWS_TYPES,
]);

const PICK_LABELS = new Map<string | undefined, string>([
  ['autopick', 'CPU autopick'],
  ['force_cpu_pick', 'Forced CPU pick'],
]);

const SPORTS_WITH_PICKS = ['nfl', 'nba'];

type PickData = { text?: string; pick_type?: string } | undefined;

/** The line that a system message shows. */
export function getMessage({ attachment, text }: { attachment?: Attachment | null; text: string }) {
  // Without data the comment's own text is used, even if the type is a draft event.
  if (!attachment?.data) return text;
  const news = DRAFT_NEWS.get(attachment.type);
  if (news) return localize(KEYS.draftboard.message[news]);
  return attachment.type === 'draft_pick'
    ? getPlainText({ text: (attachment.data as PickData)?.text ?? '' })
    : text;
}

/** A line that begins with a member's name addresses them, as the league spells them. */
function Headline({ line, leagueId = '' }: { line: string; leagueId?: string }) {
  const [firstWord, ...rest] = line.split(' ');
  const members = useAppSelector((state) => state.league.usersInLeague[leagueId]);
  const member = members?.find(
    ({ display_name }) => display_name?.toLowerCase() === firstWord.toLowerCase(),
  );
  // A line of one word stays as it is, even if it is a member's name, since nothing would follow
  // the mention.
  if (!member || rest.length === 0) return <ChatText look="strong">{line}</ChatText>;
  return (
    <ChatText>
      <ChatText look="strong">{`@${member.display_name} `}</ChatText>
      {rest.join(' ')}
    </ChatText>
  );
}

/** The body of a message of the platform's own: what happened, and its card. */
export function SystemMessage(props: CommentAttachmentProps) {
  const { attachment } = props.comment;
  const message = getMessage({ attachment, text: getPlainText(props.comment) });
  // Keeps what stands before the first colon: "New parlay: 3 legs" becomes "New parlay". A line
  // without a colon is kept whole.
  const line = attachment?.type === 'parlay_created' ? message.split(':')[0] : message;
  // The map accepts undefined as a key, so a missing attachment or pick type just finds no label.
  const pickLabel = PICK_LABELS.get((attachment?.data as PickData)?.pick_type);
  return (
    <>
      {!!pickLabel && (
        <ChatText isQuiet look="label">
          {pickLabel}
        </ChatText>
      )}
      {!!line && attachment?.type !== 'mascot_message' && (
        <Headline leagueId={props.leagueId} line={line} />
      )}
      <CommentAttachment {...props} hasText={!!line} />
      {attachment?.type === 'trophy' && SPORTS_WITH_PICKS.includes(props.sport ?? '') && (
        <CommentEmbedLeagueSquadPromo />
      )}
    </>
  );
}
