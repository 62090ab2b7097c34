/*
 * Draws conversations as rows of a FlashList, filtered when there is a search text and passed on
 * untouched when there is none. If no row is left, it shows an invitation to start a conversation,
 * a notice that the search found nothing, or no view at all, in that order of precedence.
 */
import { FlashList, type FlashListProps } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { DefaultHeader, navigateMain } from '@/navigation';
import { type Dm, isDmFoundBy } from '@/state/dm';
import { EmptyView } from '@/ui/feedback';
import { DmListItem } from './dm_list_item';

interface DmListProps extends Pick<FlashListProps<Dm>, 'contentContainerStyle' | 'extraData'> {
  dms: readonly Dm[];
  searchText?: string;
  /**
   * Checked before the search text: with both set, an empty list shows the invitation and not the
   * search notice.
   */
  isShowEmpty?: boolean;
  renderHeader?: () => ReactElement | null;
  renderFooter?: () => ReactElement | null;
  /**
   * Handed to the rows, which then open their conversation inside that league's panel.
   */
  leagueChatPanelId?: string;
  /**
   * Without it, the button leads to DmCreateModalScreen.
   */
  onPressStartConversation?: () => void;
  startConversationCtaColor?: string;
}

/** Conversations in their caller's order, narrowed by a search. */
export function DmList({ dms, searchText, leagueChatPanelId, ...list }: DmListProps) {
  // The row key includes last_read_id, so reading on changes it, say from "5-10" to "5-12", and
  // the list takes the row for a new item.
  return (
    <FlashList
      contentContainerStyle={list.contentContainerStyle}
      data={searchText ? dms.filter((dm) => isDmFoundBy(dm, searchText)) : dms}
      extraData={list.extraData}
      keyboardShouldPersistTaps="handled"
      keyExtractor={(dm) => `${dm.dm_id}-${dm.last_read_id}`}
      ListEmptyComponent={
        list.isShowEmpty ? (
          <EmptyView icon="chatbubbles" title="No DMs yet...">
            <DefaultHeader.TextButton
              color={list.startConversationCtaColor}
              onPress={list.onPressStartConversation ?? (() => navigateMain('DmCreateModalScreen'))}
              text="START A CONVERSATION"
            />
          </EmptyView>
        ) : searchText ? (
          <EmptyView icon="search" title="No conversations found" />
        ) : undefined
      }
      ListFooterComponent={list.renderFooter?.()}
      ListHeaderComponent={list.renderHeader?.()}
      // A conversation that moves to the top is to be seen there, not scrolled out of sight.
      maintainVisibleContentPosition={{ disabled: true }}
      renderItem={({ item }) => (
        <DmListItem dm={item} isAllowLongPressOptions leagueChatPanelId={leagueChatPanelId} />
      )}
    />
  );
}
