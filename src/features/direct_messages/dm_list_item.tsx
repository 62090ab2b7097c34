/*
 * Turns one conversation into an inbox row with picture, title, preview and time. Whether the last
 * author is hidden is read from the store and decides both the preview and the unread mark. A
 * press opens the conversation unless the caller supplies its own handler, and a long press, where
 * allowed, opens a menu whose actions show a toast if they fail.
 */
import { showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  getLastMessageTextForAttachment,
  rebuildEmbedText,
  regexMatchEmbedTokens,
} from '@/rules/messages';
import { PARENT_TYPE } from '@/state/comment';
import { DM_TYPE, type Dm, getDmTitle, hideDm, isDmUnread, pickShownUsers } from '@/state/dm';
import { isAuthorHidden } from '@/state/local_data';
import { type MenuOption, openPopUpMenu } from '@/state/native_ui';
import { createReceipt } from '@/state/read_receipt';
import { Avatar, AvatarPair } from '@/ui/avatars';
import { InboxRow } from '@/ui/rows';
import { useAppTheme } from '@/ui/theme';
import { openConversation } from './message_people';

const AVATAR_WIDTH = 40;

interface DmListItemProps {
  dm: Dm;
  isAllowLongPressOptions?: boolean;
  /** The league in whose chat panel the conversation opens. */
  leagueChatPanelId?: string;
  /** Runs in place of opening it. */
  onPress?: () => void;
}

/**
 * Takes the first of three that is not empty: the message text with its embed tokens rebuilt,
 * words for the attachment, then the fixed invitation. An attachment sent without text therefore
 * falls through to the second.
 */
const getPreview = ({ last_message_text: text, ...dm }: Dm) =>
  rebuildEmbedText(text, regexMatchEmbedTokens(text), dm.last_message_text_map) ||
  getLastMessageTextForAttachment(dm.last_message_attachment) ||
  'Be the first to say hi';

export function DmListItem({ dm, leagueChatPanelId, ...item }: DmListItemProps) {
  const theme = useAppTheme();
  const dispatch = useAppDispatch();
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  const isHidden = useAppSelector((state) => isAuthorHidden(state, dm.last_author_id ?? ''));
  const users = pickShownUsers(dm.recent_users, userId);
  const title = getDmTitle(dm, userId);
  // A last message by a hidden author does not make the row unread, which also drops "Mark as
  // read" from the menu.
  const isUnread = isDmUnread(dm) && !isHidden;

  const open = () => openConversation(dm.dm_id, leagueChatPanelId);

  // The menu is built at the time of the press. "Hide" is in it either way; "Mark as read" comes
  // before it only while the row is unread.
  const showOptions = () => {
    const markAsRead: MenuOption = {
      title: 'Mark as read',
      icon: 'checkmark-done',
      // The receipt names the last message this row knows of.
      onPress: () =>
        dispatch(createReceipt(PARENT_TYPE.DM, dm.dm_id, dm.last_message_id ?? '')).then(
          showNetworkActionFailureToastIfNeeded,
        ),
    };
    const hide: MenuOption = {
      menuTitle: title,
      title: 'Hide',
      icon: 'eye-off-outline',
      onPress: () => dispatch(hideDm(dm.dm_id)).then(showNetworkActionFailureToastIfNeeded),
    };
    dispatch(openPopUpMenu(isUnread ? [markAsRead, hide] : [hide]));
  };

  // A group shows a pair of avatars, any other type only the first of the shown users. If there is
  // no such user, the title serves as the name for the avatar.
  const picture =
    dm.dm_type === DM_TYPE.GROUP.name ? (
      <AvatarPair users={users} width={AVATAR_WIDTH} />
    ) : (
      <Avatar
        avatar={users[0]?.avatar}
        backgroundColor={theme.backgroundDark}
        displayName={users[0]?.display_name ?? title}
        width={AVATAR_WIDTH}
      />
    );

  return (
    <InboxRow
      picture={picture}
      title={title}
      isUnread={isUnread}
      onLongPress={item.isAllowLongPressOptions ? showOptions : undefined}
      onPress={item.onPress ?? open}
      text={isHidden ? 'Hidden message' : getPreview(dm)}
      time={dm.last_message_time}
    />
  );
}
