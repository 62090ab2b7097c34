import { FlashList } from '@shopify/flash-list';
import { memo, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { TopicPresenceViewers } from '@/features/topics/topic_presence_viewers';
import { type CachedComment, getCommentKey } from '@/state/comment';
import { isAuthorHidden } from '@/state/local_data';
import { getPermissions } from '@/state/role';
import { FailedView } from '@/ui/feedback';
import { useTimeout } from '@/ui/hooks';
import { isGreaterThan } from '@/utils/ids';
import { useClosure } from '../closed_composer';
import { ChatTypingIndicator } from '../indicators/chat_typing_indicator';
import { CommentItem } from '../row/comment_item';
import { isNotice } from '../system/notice_row';
import type { ChatPlace } from '../types';
import type { ChatFeed, ChatFeedState } from './chat_feed';
import { FirstMessageTexts } from './first_message_texts';
import { JumpButton } from './jump_button';
import { ROW_HOLDER } from './row_layer';
import { useListScrolling } from './use_list_scrolling';
import { useReadMarks } from './use_read_marks';

interface Props extends ChatPlace {
  feed: ChatFeed;
  state: ChatFeedState;
  isFocused: boolean;
  /** Somebody can be looking at it. */
  isWatched: boolean;
  deepLinkMessageId?: string;
  leagueDmLeagueId?: string;
}

const LAST_READ_DELAY = 1500;
/** So few messages may not fill the list, and then nobody can scroll to ask for older ones. */
const FEW_MESSAGES = 20;
const HEIGHTS = { notice: 34, line: 21, around: 4, header: 29, card: 68 };
/** In letters. */
const USUAL_LINE = 45;

/** The list begins with as many messages as fill its window by this guess. */
function guessHeight(comment: CachedComment) {
  if (isNotice(comment)) return HEIGHTS.notice;
  const { text, text_map: tokens, attachment, isFirstOfCommentGroup: hasHeader } = comment;
  const hasCard = attachment || Object.keys(tokens ?? {}).length > 0;
  const lines = Math.max(1, Math.ceil((text?.length ?? 0) / USUAL_LINE));
  const { line, around, header, card } = HEIGHTS;
  return line * lines + around + (hasHeader ? header : 0) + (hasCard ? card : 0);
}

const FROM_THE_BOTTOM = { startRenderingFromBottom: true };
/** More than a window holds: they are all there at the first drawing. */
const FIRST_ROWS = { initialDrawBatchSize: 40 };

/** A message keeps its row when the server's record takes the place of the unsent one. */
const getRowKey = (comment: CachedComment) => comment.client_id || getCommentKey(comment);

/** A row is handed on only to a message of the same build, which then changes just its words. */
const getRowKind = ({ attachment, text_map: tokens, isFirstOfCommentGroup }: CachedComment) =>
  `${attachment?.type ?? Object.values(tokens ?? {})[0]?.type} ${isFirstOfCommentGroup}`;

/** The list asks for all its rows again at every message and every page. */
const MessageRow = memo(CommentItem);

function findFirstUnread(
  { comments, lastReadId, lastMessageId }: ChatFeedState,
  isInSight: (comment: CachedComment) => boolean,
  ownId?: string,
) {
  if (!lastReadId || !isGreaterThan(lastMessageId, lastReadId)) return undefined;
  const place = comments.findIndex(({ message_id: id }) => isGreaterThan(id, lastReadId));
  // Above the oldest loaded message there may be more that are unread.
  const first = place > 0 ? comments.slice(place).find(isInSight) : undefined;
  return first?.author_id === ownId ? undefined : first;
}

/** The rows of a chat, the newest at the bottom. */
export function ChatMessageList({ feed, state, deepLinkMessageId, ...chat }: Props) {
  const { comments, isInitialLoading, isScrolledToBottom, lastReadId, lastMessageId } = state;
  const { isFocused, isWatched } = chat;
  const ownId = useAppSelector((store) => store.auth.user?.user_id);
  const permissions = useAppSelector((store) => getPermissions(store, chat.channelId));
  const isClosed = !!useClosure(chat);
  const { onLayout, ...scrolling } = useListScrolling(feed, state);
  const noteSeen = useReadMarks(chat, isWatched);
  const newest = comments.at(-1);
  const localData = useAppSelector((store) => store.localData);
  const isInSight = ({ author_id: authorId }: CachedComment) =>
    !isAuthorHidden({ localData }, authorId, permissions);
  const firstUnread = findFirstUnread(state, isInSight, ownId);
  const targetId = state.scrollRequest?.messageId;
  // The same until it changes, and with it the function that draws the rows.
  const { chatType, parentId, channelId, leagueDmLeagueId } = chat;
  const place = { chatType, parentId, channelId, leagueDmLeagueId };

  const noteNewest = useEffectEvent(() => noteSeen([newest]));
  const readsNewest = isScrolledToBottom && !isInitialLoading && newest?.message_id;
  useEffect(() => {
    if (readsNewest) noteNewest();
  }, [readsNewest]);

  const needsOlder = !isInitialLoading && state.canPaginateOlder && comments.length < FEW_MESSAGES;
  useEffect(() => {
    if (needsOlder) feed.paginate('older');
  }, [feed, needsOlder]);

  // Once a visit, which the last message read before it names.
  const [jump, setJump] = useState<{ to: string; isOffered: boolean }>();
  const withdrawJump = () => setJump(jump && { ...jump, isOffered: false });
  /** Whoever sees the line above the first unread message need not be taken there. */
  const seesLine = () => {
    const inView = scrolling.ref.current?.computeVisibleIndices();
    const top = inView && comments[inView.startIndex];
    // A busy page may still be on its way to what is new.
    if (!top || (isScrolledToBottom && inView.endIndex < comments.length - 1)) return false;
    return !isGreaterThan(top.message_id, firstUnread?.message_id ?? lastReadId);
  };
  const isSettled = isWatched && !isInitialLoading && !state.isRefreshing && !state.hasFailed;
  // The chat's record may know of news that the device's copy of the messages still lacks.
  const showsUnread =
    isGreaterThan(lastMessageId, lastReadId) && isGreaterThan(newest?.message_id, lastReadId);
  useTimeout(
    () => {
      if (lastReadId && jump?.to !== lastReadId)
        setJump({ to: lastReadId, isOffered: !seesLine() });
    },
    isSettled && showsUnread && !deepLinkMessageId ? LAST_READ_DELAY : null,
  );

  // A list that is opened at a message has to start there.
  if (isInitialLoading && !targetId) return null;
  const isJumpOffered = !!jump?.isOffered && jump.to === lastReadId && comments.length > 3;
  const viewers = chat.chatType === 'topic' && isFocused && (
    <View style={styles.viewers}>
      <TopicPresenceViewers topicId={chat.parentId} vertical={isJumpOffered} />
    </View>
  );
  if (!newest) {
    if (state.hasFailed) return <FailedView onRetry={feed.refresh} />;
    return (
      <View style={styles.area}>
        <FirstMessageTexts {...chat} />
        {viewers}
      </View>
    );
  }

  return (
    <View onLayout={onLayout} style={styles.area} testID="chat_messages">
      <FlashList
        key={state.windowId}
        {...scrolling}
        CellRendererComponent={ROW_HOLDER}
        data={comments}
        estimatedItemSize={guessHeight}
        getItemType={getRowKind}
        keyboardShouldPersistTaps="handled"
        keyExtractor={getRowKey}
        ListFooterComponent={
          isScrolledToBottom ? <ChatTypingIndicator {...place} /> : <View style={styles.end} />
        }
        maintainVisibleContentPosition={FROM_THE_BOTTOM}
        overrideProps={FIRST_ROWS}
        onViewableItemsChanged={({ viewableItems }) => {
          noteSeen(viewableItems.map(({ item }) => item));
          if (jump?.isOffered && seesLine()) withdrawJump();
        }}
        renderItem={({ item }) => (
          <MessageRow
            {...place}
            comment={item}
            isClosed={isClosed}
            isDeepLinkMessage={Boolean(targetId) && item.message_id === targetId}
            isMostRecentMessage={item === newest}
            permissions={permissions}
            shouldShowLastReadIndicator={item === firstUnread}
          />
        )}
        scrollEventThrottle={16}
      />
      {viewers}
      <View style={styles.top}>
        <JumpButton
          isShown={isJumpOffered}
          onCancel={withdrawJump}
          onPress={() => {
            withdrawJump();
            if (jump) feed.jumpTo(jump.to);
          }}
          text="JUMP TO LAST READ"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  viewers: { position: 'absolute', top: 0, right: 0, pointerEvents: 'none' },
  end: { minHeight: 15 },
  top: {
    position: 'absolute',
    top: 10,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
});
