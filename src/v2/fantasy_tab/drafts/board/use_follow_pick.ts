import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useAppSelector } from '@/core/store';
import { selectDraft } from '@/state/draft';
import { useBoardView, useRoom } from '../room';
import { BOARD_MARGIN, CELL_HEIGHT, getCellWidth } from './board_sizes';
import { useCurrentCell } from './draftboard_grid';
import { OwnScroll } from './own_scroll';

/** So many cells before the current one stay in view. */
const BEFORE = 1;

/**
 * Scrolls the board to the pick on the clock, until the user scrolls it. Browsers tell of no drag,
 * so any scroll that wasn't started here counts as the user's.
 */
export function useFollowPick() {
  const { draftId, type, isReady } = useRoom();
  const { isFollowing, setFollowing, covered } = useBoardView();
  const { row, column } = useCurrentCell();
  const isDrafting = useAppSelector((state) => selectDraft(state, draftId)?.status === 'drafting');
  const sideways = useRef<ScrollView>(null);
  const down = useRef<ScrollView>(null);
  const [own] = useState(() => ({ x: new OwnScroll(), y: new OwnScroll() }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the panel covers moves the board too
  useEffect(() => {
    if (!isReady || !isFollowing || !isDrafting) return;
    // The new rows and the new padding are laid out first.
    const timer = setTimeout(() => {
      const x = Math.max(0, (column - BEFORE) * getCellWidth(type));
      const y = Math.max(0, (row - BEFORE) * CELL_HEIGHT - BOARD_MARGIN);
      own.x.begin(x);
      own.y.begin(y);
      sideways.current?.scrollTo({ x });
      down.current?.scrollTo({ y });
    }, 50);
    return () => clearTimeout(timer);
  }, [isReady, isFollowing, isDrafting, row, column, covered, type, own]);

  const stop = () => isFollowing && isDrafting && setFollowing(false);
  const eventsAlong = (axis: 'x' | 'y') => ({
    onScrollBeginDrag: stop,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      if (!own[axis].reaches(nativeEvent.contentOffset[axis])) stop();
    },
    scrollEventThrottle: 100,
  });
  return {
    sideways: { ref: sideways, ...eventsAlong('x') },
    down: { ref: down, ...eventsAlong('y') },
  };
}
