import { AnalyticsTracker } from '@/core/analytics';
import {
  messageStream,
  openGlobalModal,
  showNetworkActionFailureToastIfNeeded,
  showToast,
} from '@/core/message_bus';
import type { AppDispatch } from '@/core/store';
import { copyToClipboard } from '@/platform/clipboard';
import type { Channel } from '@/state/channel';
import {
  type Comment,
  deleteMessage,
  discardTemporaryComment,
  pinMessage,
  reportMessage,
  unpinMessage,
} from '@/state/comment';
import type { getPermissions } from '@/state/role';
import { openShareModal } from '@/state/share';
import type { Topic } from '@/state/topic';
import type { IconName } from '@/ui/icons';
import { startReply } from '../row/start_reply';
import { getEditableText } from '../row/text_runs';
import type { MenuSubject } from './open_menu';

export interface MenuViewer {
  currentUserId?: string | null;
  isCommish: boolean;
  /** He can't write there now. */
  isClosed?: boolean;
  /** From the discussion's channel. */
  isBanned?: boolean;
  permissions: ReturnType<typeof getPermissions>;
  /** What the store holds of a discussion's topic and channel. */
  topic?: Topic;
  channel?: Channel;
}

export interface MenuEntry {
  title: string;
  icon: IconName;
  hasPermission: boolean;
  /** Milliseconds for the closing menu to get out of the way of what follows. */
  delay?: number;
  onPress: (dispatch: AppDispatch) => unknown;
}

const DELETE = { title: 'Delete', icon: 'trash-outline' } as const;

async function togglePin(dispatch: AppDispatch, comment: Comment, sport?: string) {
  const { message_id: messageId, parent_id: parentId, pinned } = comment;
  if (!pinned && sport === 'lounge' && comment.attachment?.type === 'parlay_created') {
    AnalyticsTracker.trackDfsPinContest();
  }
  const outcome = pinned
    ? await dispatch(unpinMessage(messageId, parentId))
    : await dispatch(pinMessage(messageId, parentId));
  if (showNetworkActionFailureToastIfNeeded(outcome)) return;
  const change = { parentId, messageId, value: pinned ? null : true } as const;
  messageStream.onNext({ type: 'chat_message_stream', action: 'togglePinned', ...change });
}

async function copy(text: string) {
  if (await copyToClipboard(text)) setTimeout(showToast, 500, { text: 'Copied!' });
  else showToast({ icon: 'error', text: 'Could not copy the message' });
}

async function report(dispatch: AppDispatch, { message_id, parent_id }: Comment) {
  const outcome = await dispatch(reportMessage(message_id, parent_id));
  if (showNetworkActionFailureToastIfNeeded(outcome)) return;
  showToast({ text: 'Comment has been reported!' });
}

/** What the viewer may do with a message. An unsent one can be deleted once it has failed. */
export function getMenuEntries(subject: MenuSubject, viewer: MenuViewer): MenuEntry[] {
  const { comment, chatType, parentId, channelId, sport } = subject;
  const { currentUserId, isCommish, isClosed, isBanned, permissions, topic, channel } = viewer;
  const quoting: MenuEntry[] = [
    {
      title: 'Reply',
      icon: 'arrow-undo-outline',
      hasPermission: !isClosed,
      delay: 1000,
      onPress: () => startReply(parentId, comment),
    },
    {
      title: 'Copy',
      icon: 'copy-outline',
      hasPermission: true,
      onPress: () => copy(getEditableText(comment)),
    },
  ];
  if (comment.message_id === undefined) {
    const discard = discardTemporaryComment(parentId, comment.client_id);
    const onPress = (dispatch: AppDispatch) => dispatch(discard);
    const entries = [...quoting, { ...DELETE, hasPermission: !!comment.resubmit, onPress }];
    return entries.filter((entry) => entry.hasPermission);
  }
  const isAuthor = comment.author_id === currentUserId;
  const isLeagueOrDraft = chatType === 'league' || chatType === 'draft';
  const entries: MenuEntry[] = [
    {
      title: comment.pinned ? 'Unpin' : 'Pin',
      icon: 'pin-outline',
      hasPermission: isLeagueOrDraft ? isCommish : !!permissions.message_pin,
      onPress: (dispatch) => togglePin(dispatch, comment, sport),
    },
    ...quoting,
    {
      title: 'Edit',
      icon: 'create-outline',
      hasPermission: !isBanned && (isAuthor || !!permissions.message_edit),
      delay: 500,
      onPress: () => openGlobalModal({ modal: 'edit_comment', modalParams: { comment } }),
    },
    {
      ...DELETE,
      hasPermission:
        isAuthor || !!permissions.message_delete || (isCommish && !comment.author_is_bot),
      onPress: (dispatch) =>
        dispatch(deleteMessage(comment.message_id, comment.parent_id)).then(
          showNetworkActionFailureToastIfNeeded,
        ),
    },
    {
      title: 'Report',
      icon: 'flag-outline',
      hasPermission: !isLeagueOrDraft && !isAuthor,
      onPress: (dispatch) => report(dispatch, comment),
    },
    {
      title: 'Share',
      icon: 'share-outline',
      hasPermission: comment.parent_type === 'topic' && !channel?.is_private,
      delay: 400,
      onPress: (dispatch) => {
        const ids = {
          message_id: comment.message_id,
          topic_id: comment.parent_id,
          channel_id: channelId,
        };
        dispatch(
          openShareModal({ ...ids, ...topic }, 'topic_message', { topic, channel, comment }),
        );
      },
    },
  ];
  return entries.filter((entry) => entry.hasPermission);
}
