import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
} from 'react-native';
import { whenIdle } from '@/platform/idle';
import { type CachedComment, getCommentKey } from '@/state/comment';
import type { ChatFeed, ChatFeedState } from './chat_feed';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** This near to its end, the list follows new messages. */
const BOTTOM_REACH = 40;
/** A page is asked for so many heights of the list before an end. */
const PAGING_REACH = 1.5;
/** How far beyond the window rows are kept ready. */
const DRAW_DISTANCE = 500;
/** About one row, which a frame has time for. */
const DRAW_STEP = 125;
/** Until the list has measured the messages of a new page. */
const JUMP_DELAY = 150;

/** A target that is not among them lies before the oldest. */
const findRow = (comments: ChatFeedState['comments'], messageId: string) =>
  Math.max(
    comments.findIndex((one) => one.message_id === messageId),
    0,
  );

function measure({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }: ScrollEvent) {
  const { height } = layoutMeasurement;
  return { height, above: contentOffset.y, below: contentSize.height - height - contentOffset.y };
}

/** Keeps the list at the newest message or takes it to a target, and pages near both ends. */
export function useListScrolling(feed: ChatFeed, state: ChatFeedState) {
  const { scrollRequest, comments, windowId } = state;
  const list = useRef<FlashListRef<CachedComment>>(null);
  const motion = useRef({ above: 0, below: 0, isJumping: false, pulledFrom: Number.NaN });

  /** The topmost message in sight, and how much of it is above the window. */
  const place = useRef({ topKey: '', cut: 0, isHidden: false });

  function followBottom() {
    if (!feed.getState().isScrolledToBottom) return;
    list.current?.getNativeScrollRef()?.scrollToEnd({ animated: false });
  }

  function paginate(end: 'older' | 'newer') {
    const { isInitialLoading, isRefreshing, canPaginateOlder, canPaginateNewer } = feed.getState();
    if (isInitialLoading || isRefreshing || motion.current.isJumping) return;
    if (end === 'older' ? canPaginateOlder : canPaginateNewer) feed.paginate(end);
  }

  const land = useEffectEvent(() => {
    motion.current.isJumping = false;
    feed.onTargetMessageVisible();
    const { canPaginateNewer } = feed.getState();
    const { startIndex = 0, endIndex = 0 } = list.current?.computeVisibleIndices() ?? {};
    if (startIndex <= 1) paginate('older');
    if (endIndex < comments.length - 1) return;
    if (canPaginateNewer) paginate('newer');
    else if (motion.current.below <= BOTTOM_REACH) feed.onChangeScrolledToBottom(true);
  });

  // Until a new list has laid itself out, it returns to its first row whatever it is asked.
  const [laidOut, setLaidOut] = useState<{ windowId?: string }>();
  const isLaidOut = !!laidOut && laidOut.windowId === windowId;

  // The rows above the window don't keep those in it waiting, and come by and by.
  const [reach, setReach] = useState<number>();
  useEffect(() => {
    if (!isLaidOut || reach === DRAW_DISTANCE) return;
    return whenIdle(() => setReach((reach ?? 0) + DRAW_STEP));
  }, [isLaidOut, reach]);

  const goToBottom = useEffectEvent(followBottom);
  useEffect(() => {
    const messageId = scrollRequest?.messageId;
    motion.current.isJumping = Boolean(messageId);
    if (!messageId) return goToBottom();
    if (!isLaidOut) return;
    let isWanted = true;
    const jump = setTimeout(async () => {
      const index = findRow(feed.getState().comments, messageId);
      await list.current?.scrollToIndex({ index, viewOffset: -BOTTOM_REACH, animated: false });
      // A page that came while the list is still moving would carry the target away.
      if (isWanted) land();
    }, JUMP_DELAY);
    return () => {
      isWanted = false;
      clearTimeout(jump);
    };
  }, [feed, scrollRequest, isLaidOut]);

  /** Older browsers take a covered screen out of the layout, and its list forgets where it stood. */
  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    const { topKey, cut, isHidden: wasHidden } = place.current;
    place.current.isHidden = layout.height === 0;
    if (feed.getState().isScrolledToBottom) return followBottom();
    if (!wasHidden || layout.height === 0) return;
    // Meanwhile a page of older messages may have come above it.
    const index = feed.getState().comments.findIndex((one) => getCommentKey(one) === topKey);
    if (index >= 0) list.current?.scrollToIndex({ index, viewOffset: cut, animated: false });
  }

  function notePlace(above: number) {
    const index = list.current?.getFirstVisibleIndex() ?? -1;
    const top = feed.getState().comments[index];
    if (!top) return;
    place.current.topKey = getCommentKey(top);
    feed.checkAt(place.current.topKey);
    place.current.cut = above - (list.current?.getLayout(index)?.y ?? above);
  }

  function onCommitLayoutEffect() {
    // A list that begins at a message fills its window only when it is drawn again, still before the paint.
    if (scrollRequest && reach === undefined) setReach(0);
    // In browsers, the list makes up for rows that grow above before there is room to scroll that far.
    if (Platform.OS === 'web' && motion.current.below < 1) followBottom();
  }

  function onScroll(event: ScrollEvent) {
    const { above, below, height } = measure(event);
    if (height === 0 || place.current.isHidden) return;
    notePlace(above);
    // Rows that grow move the end away too, but never the list upwards.
    const hasMovedUp = above < motion.current.above && below > motion.current.below;
    Object.assign(motion.current, { above, below });
    if (motion.current.isJumping) return;
    if (below <= BOTTOM_REACH && !feed.getState().canPaginateNewer) {
      feed.onChangeScrolledToBottom(true);
    } else if (hasMovedUp) feed.onChangeScrolledToBottom(false);
    else followBottom();
    if (above < height * PAGING_REACH && hasMovedUp) paginate('older');
    if (below < height * PAGING_REACH) paginate('newer');
  }

  function onScrollBeginDrag(event: ScrollEvent) {
    const { above, below } = measure(event);
    motion.current.pulledFrom = below < 1 ? above : Number.NaN;
  }

  /** A drag that began at the very end and led nowhere was a pull for more. */
  function onScrollEndDrag(event: ScrollEvent) {
    if (measure(event).above >= motion.current.pulledFrom) feed.catchUp();
  }

  return {
    ref: list,
    drawDistance: scrollRequest ? DRAW_DISTANCE : (reach ?? 0),
    initialScrollIndex: scrollRequest?.messageId
      ? findRow(comments, scrollRequest.messageId)
      : undefined,
    onCommitLayoutEffect,
    onLoad: () => setLaidOut({ windowId }),
    onScroll,
    onScrollBeginDrag,
    onScrollEndDrag,
    onContentSizeChange: followBottom,
    onLayout,
  };
}
