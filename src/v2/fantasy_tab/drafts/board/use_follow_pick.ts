import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useAppSelector } from '@/core/store';
import { selectDraft } from '@/state/draft';
import { Duration } from '@/utils/duration';
import { useBoardView, useRoom } from '../room';
import { BOARD_MARGIN, CELL_HEIGHT, getCellWidth } from './board_sizes';
import { useCurrentCell } from './draftboard_grid';

/** So many cells before the current one stay in view. */
const BEFORE = 1;
/** A scroll of the board's own takes no longer. */
const OWN_SCROLL = Duration.milliseconds(700);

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
  const ownUntil = useRef(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the panel covers moves the board too
  useEffect(() => {
    if (!isReady || !isFollowing || !isDrafting) return;
    // The new rows and the new padding are laid out first.
    const timer = setTimeout(() => {
      ownUntil.current = Date.now() + OWN_SCROLL;
      const x = Math.max(0, (column - BEFORE) * getCellWidth(type));
      const y = Math.max(0, (row - BEFORE) * CELL_HEIGHT - BOARD_MARGIN);
      sideways.current?.scrollTo({ x });
      down.current?.scrollTo({ y });
    }, 50);
    return () => clearTimeout(timer);
  }, [isReady, isFollowing, isDrafting, row, column, covered, type]);

  const stop = () => isFollowing && isDrafting && setFollowing(false);
  const events = {
    onScrollBeginDrag: stop,
    onScroll: () => Date.now() > ownUntil.current && stop(),
    scrollEventThrottle: 100,
  };
  return { sideways, down, events };
}
