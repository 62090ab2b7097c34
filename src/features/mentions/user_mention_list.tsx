/*
 * Draws the mentions it is given, in the order they come, as rows of a recycling list, with a hint
 * in place of rows when there are none. A row's key joins the message id and the unread flag, so a
 * mention that turns read gets a new key.
 */
import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { useReliableBottomTabBarHeight } from '@/navigation';
import type { Mention } from '@/state/inbox';
import { EmptyView } from '@/ui/feedback';
import { UserMentionListItem } from './user_mention_list_item';

const FOOTER_HEIGHT = 64;

interface UserMentionListProps {
  mentions: readonly Mention[];
  ListHeaderComponent?: ReactElement;
}

/** The messages that name the user. Whoever shows the list loads them. */
export function UserMentionList({ mentions, ListHeaderComponent }: UserMentionListProps) {
  // Room below the last row, so that it can be scrolled clear of the tab bar with 64 to spare.
  const paddingBottom = FOOTER_HEIGHT + useReliableBottomTabBarHeight();
  return (
    <FlashList
      contentContainerStyle={{ paddingBottom }}
      data={mentions}
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ message_id, unread }) => `${message_id}-${unread}`}
      ListEmptyComponent={
        <EmptyView
          icon="at"
          message="When somebody names you in a chat, you will find it here."
          title="No mentions"
        />
      }
      ListHeaderComponent={ListHeaderComponent}
      maintainVisibleContentPosition={{ disabled: true }}
      renderItem={({ item }) => <UserMentionListItem mention={item} />}
    />
  );
}
