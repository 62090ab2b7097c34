/*
 * Turns one mention into an inbox row: author, place, time and up to three lines of text. The text
 * is rebuilt from its embed tokens; when that comes out empty, words drawn from the attachment
 * stand in.
 */
import { useAppDispatch } from '@/core/store';
import {
  getLastMessageTextForAttachment,
  rebuildEmbedText,
  regexMatchEmbedTokens,
} from '@/rules/messages';
import { type Mention, markMentionAsRead } from '@/state/inbox';
import { Avatar } from '@/ui/avatars';
import { InboxRow } from '@/ui/rows';
import { openMention } from './open_mention';

/** A press marks it as read, and leads to the message. */
export function UserMentionListItem({ mention }: { mention: Mention }) {
  const dispatch = useAppDispatch();
  const { message_id, unread, metadata: message } = mention;
  const { text, author_display_name: author, parent_name: place } = message;

  const open = () => {
    // A mention already read is opened without this dispatch. The marking comes before the opening
    // and is not waited for.
    if (unread) dispatch(markMentionAsRead(message_id));
    openMention(mention);
  };

  return (
    <InboxRow
      isUnread={!!unread}
      onPress={open}
      picture={<Avatar avatar={message.author_avatar} displayName={author} width={40} />}
      place={place && `in ${place}`}
      text={
        rebuildEmbedText(text, regexMatchEmbedTokens(text), message.text_map) ||
        getLastMessageTextForAttachment(message.attachment)
      }
      textLines={3}
      time={message.created}
      title={author}
    />
  );
}
