import { createContext, use, useState } from 'react';
import { Platform } from 'react-native';
import { type SharedValue, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { useAppSelector } from '@/core/store';
import { selectDraft } from '@/state/draft';
import { useAppWindowDimensions } from '@/ui/hooks';
import { useRoom } from '../room';
import { getPanelHeights, type PanelHeights, type PanelPlace } from './panel_sizes';

interface PanelView {
  /** Where it is, or is on its way to. */
  place: PanelPlace;
  heights: PanelHeights;
  /** How far down it is from its highest place, while it moves too. */
  offset: SharedValue<number>;
  /** Below a list's last row, so that it can be scrolled into view at the default height. */
  paddingBottom: number;
}

const Shared = createContext<PanelView | undefined>(undefined);

export const PanelViewProvider = Shared.Provider;

/** How the panel stands, for what its tabs show. */
export function usePanel(): PanelView {
  const view = use(Shared);
  if (!view) throw new Error('This view stands in no draft panel.');
  return view;
}

/** The style of what stays where the expanded panel has it, so that its foot is always in sight. */
export function useStandStill() {
  const { offset } = usePanel();
  return useAnimatedStyle(() => ({ transform: [{ translateY: -offset.get() }] }));
}

/** How much of a tab's foot is below the window while the panel rests; 0 as soon as it is pulled up. */
export function useHiddenHeight(): number {
  const { offset, heights, place } = usePanel();
  const hidden = heights.expanded - heights.default;
  const [isPulledUp, setIsPulledUp] = useState(place === 'expanded');
  useAnimatedReaction(
    () => offset.get() < hidden - 1,
    (isUp, wasUp) => {
      if (isUp !== wasUp) scheduleOnRN(setIsPulledUp, isUp);
    },
    [hidden],
  );
  return isPulledUp ? 0 : hidden;
}

export function usePanelHeights() {
  const { draftId, type } = useRoom();
  const { height } = useAppWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const top = useAppSelector(({ device }) => device.statusBarHeightIncludingNotch);
  const isDrafting = useAppSelector((state) => selectDraft(state, draftId)?.status === 'drafting');
  const auction = type === 'auction' ? (isDrafting ? 'running' : 'resting') : undefined;
  return getPanelHeights({ height, top, bottom, isIos: Platform.OS === 'ios', auction });
}
