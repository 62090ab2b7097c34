import { logException } from '@/core/crash';
import { useAppDispatch } from '@/core/store';
import { openChatOf } from '@/notifications';
import {
  getLastMessageTextForAttachment,
  rebuildEmbedText,
  regexMatchEmbedTokens,
} from '@/rules/messages';
import { type Mention, markMentionAsRead } from '@/state/inbox';
import { Avatar } from '@/ui/avatars';
import { InboxRow } from '@/ui/rows';

/** A press marks it as read, and leads where a push about it would. */
export function UserMentionListItem({ mention }: { mention: Mention }) {
  const dispatch = useAppDispatch();
  const { message_id, parent_id, unread, metadata: message } = mention;
  const { text, author_display_name: author, parent_name: place } = message;

  const open = async () => {
    if (unread) dispatch(markMentionAsRead(message_id));
    await openChatOf({
      [`${message.parent_type}_id`]: parent_id,
      channel_id: message.channel_id ?? undefined,
      message_id,
    });
  };

  return (
    <InboxRow
      isUnread={!!unread}
      onPress={() => open().catch(logException)}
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
