/*
 * Slides a panel up and down over its parent and fades its parts to match. usePlaces turns the
 * list height into the panel's height and one offset for each place; SnapView moves the panel
 * along a shared offset, from which the veil, the ground and the preview card take their opacity.
 * A finished drag reports its target through headFor, while presses, the back button and a newer
 * request go through moveTo, which also tells SnapView to move. The state follows the target at
 * once, and restsOpen follows only when the panel has come to rest.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Animated as Fading, StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppDispatch } from '@/core/store';
import { BASE_BOTTOM_TAB_BAR_HEIGHT, useReliableBottomTabBarHeight } from '@/navigation';
import { setHasSeenLeftPanelNotificationTutorial } from '@/state/native_popup';
import { BarePressable } from '@/ui/buttons';
import { AppStateHandler } from '@/ui/conditions';
import { SnapView, type SnapViewHandle } from '@/ui/drag';
import { useDidUpdateEffect } from '@/ui/hooks';
import { AndroidBackHandler } from '@/ui/layout';
import { useAnimatedTo } from '@/ui/motion';
import { MaxModalWidth } from '@/ui/sheets';
import { useTextScale } from '@/ui/text';
import { useAppTheme } from '@/ui/theme';
import { HEADING_HEIGHT, REACH } from './sizes';

/**
 * These are indexes into the offsets of usePlaces and into SnapView's points, so all three must
 * keep the same order.
 */
const COLLAPSED = 0;
const PREVIEW = 1;
const OPEN = 2;

export interface PanelPlacement {
  isAboveTabBar?: boolean;
  /** It knows no place but the open one: leaving that is `onCollapse`. */
  isLocked?: boolean;
  onCollapse?: () => void;
}

interface PanelFrameProps extends PanelPlacement {
  /**
   * The height of the rows alone; the heading and the space at the bottom are added to it in
   * usePlaces.
   */
  listHeight: number;
  /** When the newest request was made: a newer one brings a collapsed panel back. */
  newest: number;
  /**
   * Drawn only while an unlocked panel is at its preview place or on its way there.
   */
  renderPreview: (open: () => void) => ReactNode;
  renderHeading: (close: () => void) => ReactNode;
  children: ReactNode;
}

/** Moves between three places: out of sight, one card high, and open. */
export function PanelFrame({ isAboveTabBar, isLocked, newest, ...panel }: PanelFrameProps) {
  'use no memo'; // Its heading and its card are drawn by functions that get others which read a reference.
  const { backgroundCard: backgroundColor } = useAppTheme();
  const dispatch = useAppDispatch();
  const view = useRef<SnapViewHandle>(null);
  // This is the place the panel is heading for, not where it is: it changes when a move begins.
  const [position, setPosition] = useState(isLocked ? OPEN : PREVIEW);
  // It stays true while an open panel slides away, which keeps the heading and the rows mounted
  // until they have faded out.
  const [restsOpen, setRestsOpen] = useState(position === OPEN);
  const isOpen = position === OPEN;

  const { height, offsets } = usePlaces(panel.listHeight, isAboveTabBar);
  const offset = useSharedValue(offsets[position]);
  const previewOffset = offsets[PREVIEW];
  const collapsedOffset = offsets[COLLAPSED];
  // Clear at the preview place and full when open: with a preview offset of 274, an offset of 137
  // gives 0.5. Clamping keeps it clear all the way from the preview down to the collapsed place.
  const veil = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, previewOffset], [1, 0], 'clamp'),
  }));
  // The opposite end of the way: the card is full at the preview place and fades out towards the
  // collapsed one, whose offset is the larger.
  const presence = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [previewOffset, collapsedOffset], [1, 0], 'clamp'),
  }));
  const headingOpacity = useAnimatedTo(isOpen ? 1 : 0, isOpen ? 300 : 1, isOpen ? 300 : 0);
  const rowsOpacity = useAnimatedTo(isOpen ? 1 : 0, isOpen ? 100 : 500);

  // Records a target without moving anything. Leaving the open place of a locked panel is reported
  // to its owner; opening an unlocked one also marks the tutorial as seen.
  const headFor = (target: number) => {
    if (isLocked && target !== OPEN) panel.onCollapse?.();
    if (!isLocked && target === OPEN) dispatch(setHasSeenLeftPanelNotificationTutorial());
    setPosition(target);
  };
  // For moves that no drag has begun, so SnapView has to be told as well.
  const moveTo = (target: number) => {
    headFor(target);
    view.current?.snapTo(target);
  };
  // A locked panel has no preview to fall back to, so it leaves the screen altogether.
  const close = () => moveTo(isLocked ? COLLAPSED : PREVIEW);

  // Remembers the last time stamp without causing a render. If the newest request is answered, the
  // stamp falls and is only stored; if it rises, a collapsed panel returns to its preview.
  const latestSeen = useRef(newest);
  useDidUpdateEffect(() => {
    if (newest > latestSeen.current && position === COLLAPSED && !isLocked) moveTo(PREVIEW);
    latestSeen.current = newest;
  }, [newest]);

  return (
    <View style={styles.parent}>
      <Animated.View style={[styles.veil, veil]} />
      {isOpen && (
        <BarePressable
          accessible={false}
          onPress={close}
          style={StyleSheet.absoluteFill}
          tabIndex={-1}
        />
      )}
      <SnapView
        initialIndex={isLocked ? OPEN : PREVIEW}
        offset={offset}
        onDragEnd={(_, index) => headFor(index)}
        onRest={(_, index) => setRestsOpen(index === OPEN)}
        points={offsets.map((place) => ({ offset: place }))}
        ref={view}
        style={[styles.panel, { height }, position === COLLAPSED && styles.untouchable]}
        testID="notifications_panel"
      >
        <Animated.View style={[styles.ground, { backgroundColor }, veil]} />
        {(isOpen || restsOpen) && (
          <>
            <Fading.View style={{ opacity: headingOpacity }}>
              {panel.renderHeading(close)}
            </Fading.View>
            <Fading.View style={{ height: panel.listHeight, opacity: rowsOpacity }}>
              {panel.children}
            </Fading.View>
          </>
        )}
        {position === PREVIEW && !isLocked && (
          <Animated.View style={[styles.preview, presence]}>
            {panel.renderPreview(() => moveTo(OPEN))}
          </Animated.View>
        )}
      </SnapView>
      {/* A locked panel is a screen, which the back button leaves by itself. */}
      {isOpen && !isLocked && (
        <>
          <AndroidBackHandler handleBack name="NotificationsPanel" onBackTriggered={close} />
          <AppStateHandler onGoingIntoBackground={close} />
        </>
      )}
    </View>
  );
}

/** The open panel's height, and how far it is pushed down in each of its places. */
function usePlaces(listHeight: number, isAboveTabBar = false) {
  const { bottom } = useSafeAreaInsets();
  // Where the tab bar's height is less than the bottom inset, the inset counts instead.
  const barHeight = Math.max(useReliableBottomTabBarHeight(), bottom);
  const headingHeight = HEADING_HEIGHT * useTextScale();
  const height = headingHeight + listHeight + 8 + (isAboveTabBar ? barHeight : bottom);
  const { collapsed, preview } = isAboveTabBar ? REACH.aboveTabBar : REACH.alone;
  // The bar is higher over a phone's home gesture, and missing in landscape.
  const lift = isAboveTabBar ? barHeight - BASE_BOTTOM_TAB_BAR_HEIGHT : 0;
  // An offset is the panel's height less what should stay visible. Standing alone, with a list of
  // 306, a text scale of 1 and no inset, the height is 60 + 306 + 8 = 374. The preview's reach of
  // 100 gives 274, and the collapsed reach of -100 gives 474, which is 100 below the edge.
  return { height, offsets: [height - collapsed - lift, height - preview - lift, 0] };
}

/**
 * With "box-none" the parent, which covers everything, takes no touches itself, so the screen
 * below stays usable around a panel that is not open.
 */
const styles = StyleSheet.create({
  parent: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-end',
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: '#00000099', pointerEvents: 'none' },
  panel: { width: '100%', maxWidth: MaxModalWidth },
  untouchable: { pointerEvents: 'none' },
  ground: {
    ...StyleSheet.absoluteFill,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
  preview: { position: 'absolute', top: 0, left: 12, right: 12 },
});
