/*
 * Keeps a topic's pinned and most reacted messages in local state, filled by loading and then
 * adjusted by chat events. Each result replaces the lists, reactions change counts in both, and an
 * unpinning removes a message from the pinned ones. What the caller gets is filtered at render, so
 * the state itself still holds messages that are hidden from the hot list.
 */
import { useEffect, useState } from 'react';
import { useAppSelector } from '@/core/store';
import { useChatEvents } from '@/features/chat/chat_events';
import { getCommentStyle } from '@/features/chat/reactions/comment_style';
import {
  type Comment,
  loadCommentsByReaction,
  pinnedMessages,
  type Reaction,
} from '@/state/comment';
import { useLoadWhenMissing } from '@/ui/hooks';

export interface Highlights {
  pinnedComments: readonly Comment[];
  hotComments: readonly Comment[];
}

/** Here the user holds one reaction a message: a new one takes the place of those before. */
function withReaction(
  comment: Comment,
  { reaction, reactor_id }: Reaction,
  isOwn: boolean,
): Comment {
  // A copy, as the comment may still be held elsewhere and must not change under its holders.
  const reactions = { ...comment.reactions };
  // Others' reactions only add. For the user's own, the earlier ones are taken off first: with
  // like at 3, a change from like to fire gives like 2 and fire 1, and a second like goes from 3
  // to 2 and back to 3.
  const replaced = isOwn ? (comment.user_reactions ?? []) : [];
  for (const { reaction: kind } of replaced)
    reactions[kind] = Math.max((reactions[kind] ?? 0) - 1, 0);
  reactions[reaction] = (reactions[reaction] ?? 0) + 1;
  return { ...comment, reactions, ...(isOwn && { user_reactions: [{ reaction, reactor_id }] }) };
}

/**
 * A topic's pinned messages and those with the most reactions; nothing until they have loaded.
 * Not every change is followed, so they are loaded again at each opening.
 */
export function useHighlights(parentId: string, openings: number): Highlights | undefined {
  const currentUserId = useAppSelector((state) => state.auth.user?.user_id);
  const [lists, setLists] = useState<Highlights>();

  // The number of openings is part of the key, so a new opening asks for a new load.
  const { result } = useLoadWhenMissing(`highlights ${parentId} ${openings}`, (dispatch) =>
    Promise.all([
      dispatch(pinnedMessages(parentId)),
      dispatch(loadCommentsByReaction(parentId, 'total')),
    ]),
  );
  useEffect(() => {
    if (!result) return;
    const [pinned, hot] = result;
    // A list missing from the answer keeps what was held before, or becomes empty, so after the
    // first result both lists exist.
    setLists((held) => ({
      pinnedComments: pinned.messages ?? held?.pinnedComments ?? [],
      hotComments: hot.messages ?? held?.hotComments ?? [],
    }));
  }, [result]);

  useChatEvents('chat_message_stream', parentId, {
    reaction_created({ reactionData }) {
      const isOwn = reactionData.reactor_id === currentUserId;
      const react = (comment: Comment) =>
        comment.message_id === reactionData.message_id
          ? withReaction(comment, reactionData, isOwn)
          : comment;
      // Before the first result there is nothing to update, and the event is passed over.
      setLists(
        (held) =>
          held && {
            pinnedComments: held.pinnedComments.map(react),
            hotComments: held.hotComments.map(react),
          },
      );
    },
    togglePinned({ messageId, value }) {
      // A new pin is not added here; it shows after the next load.
      if (value) return;
      const stays = (comment: Comment) => comment.message_id !== messageId;
      setLists((held) => held && { ...held, pinnedComments: held.pinnedComments.filter(stays) });
    },
  });

  if (!lists) return undefined;
  // Pinned messages are left out of the hot list here and not in the state, so one that is
  // unpinned can return to it at once.
  const pinnedIds = new Set(lists.pinnedComments.map((comment) => comment.message_id));
  const isHot = (comment: Comment) =>
    !pinnedIds.has(comment.message_id) && getCommentStyle(comment) !== 'hidden';
  return { ...lists, hotComments: lists.hotComments.filter(isHot) };
}
