/*
 * Splits a list of comments, oldest first, into runs by the same author and puts a divider where
 * the unread ones begin. One pass compares each comment with the one before it, closing the
 * current group on a change of author, next to a bot, or after the last comment read.
 */
import { isLessThan } from '@/utils/ids';

interface AuthoredComment {
  message_id: string;
  author_id?: string | null;
  author_is_bot?: boolean | null;
}

/** Where the unread comments begin. */
export interface UnreadDivider<Comment> {
  divider: true;
  lastReadMessage: Comment;
}

/** Runs of comments by one person; a bot's stand alone. The group before a divider may be empty. */
export function groupConsecutiveCommentsByUser<Comment extends AuthoredComment>(
  comments: readonly Comment[] = [],
  lastReadId?: string | null,
): (Comment[] | UnreadDivider<Comment>)[] {
  // An empty list still gives one group, an empty one.
  if (comments.length <= 1) return [[...comments]];
  const items: (Comment[] | UnreadDivider<Comment>)[] = [];
  let group = [comments[0]];
  // The group is replaced, not emptied, because the array just pushed is the one in the result.
  const closeGroup = () => {
    items.push(group);
    group = [];
  };
  for (let index = 1; index < comments.length; index++) {
    const [previous, comment] = [comments[index - 1], comments[index]];
    const hasBot = previous.author_is_bot || comment.author_is_bot;
    if (hasBot || previous.author_id !== comment.author_id) closeGroup();
    // Only a comment with another after it is tested, so no divider appears when the newest one
    // has been read.
    if (previous.message_id === lastReadId) {
      closeGroup();
      items.push({ divider: true, lastReadMessage: previous });
    }
    group.push(comment);
  }
  closeGroup();
  // If the last one read is older than all of these, the loop can't meet it, so the divider goes
  // in front and carries the first comment instead.
  const isAllUnread =
    lastReadId && isLessThan(lastReadId, comments[0].message_id) && items.every(Array.isArray);
  return isAllUnread ? [{ divider: true, lastReadMessage: comments[0] }, ...items] : items;
}
