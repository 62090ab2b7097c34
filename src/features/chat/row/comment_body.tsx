/*
 * Lays out the inside of a message: pin label, quoted answer, text or system notice, cards,
 * readers and a resend button, each only where the message calls for it. A press on the body opens
 * the message menu, and the same handler goes to the quote, the cards and the embeds for their
 * long presses. A press on the quote instead sends a jump over the message stream, for the chat's
 * list to act on. The body keeps no state itself, but keys those children that may.
 */
import { AppImages } from '@/assets/catalogues/general';
import { messageStream } from '@/core/message_bus';
import { BareView } from '@/platform/bare_view';
import { getCommentKey } from '@/state/comment';
import { BarePressable } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { CommentAttachment } from '../cards/comment_attachment';
import { CommentEmbeds } from '../cards/comment_embeds';
import { ReadersPlaceholder, ReadIndicators } from '../indicators/read_indicators';
import type { MenuSubject, OpenMenu } from '../menu/open_menu';
import { SystemMessage } from '../system/system_message';
import { ChatText } from './chat_text';
import { CommentText } from './comment_text';
import { INLINE_LOCATION, type ReplyData, ReplyPreview } from './reply_preview';
import { ResendButton } from './resend_button';

interface CommentBodyProps extends MenuSubject {
  isSystem: boolean;
  isPinned: boolean;
  /** It answers somebody who is blocked. */
  isQuoteHidden: boolean;
  readIndicators: readonly string[];
  openMenu: OpenMenu;
  onOpenProfile: (userId: string) => void;
}

/** What a message says and carries, and who has read up to it. */
export function CommentBody({ comment, chatType, parentId, openMenu, ...props }: CommentBodyProps) {
  const { isSystem, isPinned, readIndicators } = props;
  const styles = themed.useThemedStyles();
  const { mint } = useAppTheme();
  const { attachment } = comment;
  // A message with an id has reached the server, so it offers no resend even if the callback is
  // still on it.
  const resubmit = comment.message_id === undefined && comment.resubmit;
  const hasTokens = Object.keys(comment.text_map ?? {}).length > 0;
  // Text and nothing else. Such a body is one element to a screen reader, whereas one with cards
  // must let their own controls be reached. It also lets the readers sit on the last line of the
  // text, where the placeholder keeps room for them.
  const isPlain = !attachment && !hasTokens && !!comment.text?.trim();
  const hasReaders = readIndicators.length > 0;
  const replyData = attachment?.type === 'reply' ? (attachment.data as ReplyData) : undefined;
  // The list hands a row from message to message: what holds state starts afresh for each.
  const key = comment.client_id || getCommentKey(comment);
  // In other chats parentId is not a league's id, so the cards get none.
  const leagueId = chatType === 'league' ? parentId : undefined;
  const card = { comment, leagueId, isPinned, showReactionsOnLongPress: openMenu };

  function jumpToAnswered() {
    const messageId = replyData?.messageId;
    // A quote that carries no id of its message can't be jumped to, and the press does nothing.
    if (!messageId) return;
    const target = { parentId, messageId };
    messageStream.onNext({ type: 'chat_message_stream', action: 'jumpToMessage', ...target });
  }

  return (
    <BarePressable
      accessible={isPlain}
      onLongPress={openMenu}
      onPress={openMenu}
      style={[styles.body, isPinned && styles.pinned]}
    >
      {isPinned && (
        <Row style={styles.pin}>
          <Picture size={12} source={AppImages.pin} tintColor={mint} />
          <ChatText color={mint} look="label">
            PINNED
          </ChatText>
        </Row>
      )}
      {replyData && !props.isQuoteHidden && (
        <ReplyPreview
          location={INLINE_LOCATION}
          onLongPress={openMenu}
          onPress={jumpToAnswered}
          replyData={replyData}
        />
      )}
      {isSystem ? (
        <SystemMessage {...card} key={key} leagueId={leagueId ?? ''} sport={props.sport} />
      ) : (
        <CommentText comment={comment} onOpenProfile={props.onOpenProfile}>
          {isPlain && hasReaders && <ReadersPlaceholder count={readIndicators.length} />}
        </CommentText>
      )}
      {((attachment && !isSystem) || hasTokens) && (
        <BareView key={`cards ${key}`} style={styles.cards}>
          {!isSystem && <CommentAttachment {...card} />}
          <CommentEmbeds comment={comment} onLongPress={openMenu} />
        </BareView>
      )}
      {hasReaders && (
        <ReadIndicators
          chatType={chatType}
          parentId={parentId}
          readIndicators={readIndicators}
          isNewLine={!isPlain}
        />
      )}
      {resubmit && <ResendButton key={`resend ${key}`} onPress={resubmit} />}
    </BarePressable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  body: { cursor: 'auto' },
  pinned: { marginTop: 4, paddingLeft: 10, borderLeftWidth: 4, borderLeftColor: theme.mint },
  pin: { gap: 4 },
  cards: { alignItems: 'stretch' },
}));
