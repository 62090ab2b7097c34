/*
 * Offers samples of the sheets, keyed by caption. The sheets that open are written as components
 * of `Opened` props and handed to an `Opener` as `sheet`, so they keep no state of their own. The
 * bottom sheets take those props by spreading; the others rename `isVisible` to `visible`. The
 * overlays and the blur are drawn in place, with no `Opener`.
 */
import { StyleSheet, View } from 'react-native';
import { DragScrollView } from '../drag';
import { Center } from '../layout';
import type { Samples } from '../samples';
import { AppText } from '../text';
import { redesignDarkTheme as theme } from '../theme';
import { BottomSheetModal } from './bottom_sheet_modal';
import { GestureModal } from './gesture_modal';
import { OverlayModal } from './overlay_modal';
import { SafeBlurView } from './safe_blur_view';
import { type Opened, Opener } from './sample_opener';
import { SheetCard } from './sheet_card';
import { SwipeModal } from './swipe_modal';

const lines = (count: number) =>
  Array.from({ length: count }, (_, line) => (
    <AppText key={line} style={styles.line}>
      Line {line + 1}
    </AppText>
  ));

const Standard = (sheet: Opened) => (
  <BottomSheetModal {...sheet} icon="close" showIndicator title="Waiver order">
    {lines(3)}
  </BottomSheetModal>
);

/**
 * Sixty lines have 60 * 24 = 1440 of vertical padding alone, more than a phone's height, so the
 * content has to scroll inside the sheet.
 */
const Long = (sheet: Opened) => (
  <BottomSheetModal {...sheet} icon="close" marginTop={48} title="A title that needs a second line">
    <DragScrollView tabIndex={0}>{lines(60)}</DragScrollView>
  </BottomSheetModal>
);

const FullScreen = (sheet: Opened) => (
  <BottomSheetModal {...sheet} fullScreen icon="close" title="Everything">
    {lines(2)}
  </BottomSheetModal>
);

/**
 * The given 260 replaces the height that `SwipeModal` would work out from the window, and
 * `isBottomAlign` brings the grab handle with it. The `Opener` inside opens a second sheet while
 * this one is up, which shows how they stack.
 */
const Fixed = ({ isVisible, onClose }: Opened) => (
  <SwipeModal height={260} isBottomAlign label="Fixed" onClose={onClose} visible={isVisible}>
    <SheetCard title="Fixed height">
      <Center>
        <Opener sheet={Standard} text="Another above it" />
      </Center>
    </SheetCard>
  </SwipeModal>
);

/**
 * Uses `GestureModal` directly, because `SwipeModal` passes on just the positions `bottom` and
 * `center`.
 */
const FromTop = ({ isVisible, onClose }: Opened) => (
  <GestureModal label="News" onClose={onClose} position="top" visible={isVisible}>
    <View style={styles.card}>{lines(4)}</View>
  </GestureModal>
);

/**
 * A plain function, not a component: it gets no `visible` or `onClose`. The frame's margin of -16
 * widens it by 16 on either side.
 */
const overlay = (position: 'top' | 'bottom') => (
  <View style={styles.frame}>
    <OverlayModal indicator="arrow" label="Panel" position={position}>
      <View style={styles.card}>{lines(1)}</View>
    </OverlayModal>
  </View>
);

export const samples: Samples = {
  'Bottom sheet': () => <Opener sheet={Standard} text="Standard" />,
  'With a list': () => <Opener sheet={Long} text="Long" />,
  'Full screen': () => <Opener sheet={FullScreen} text="Full" />,
  'Swipe modal': () => <Opener sheet={Fixed} text="Fixed" />,
  'From the top': () => <Opener sheet={FromTop} text="Top" />,
  'Overlay at the bottom': () => overlay('bottom'),
  'Overlay at the top': () => overlay('top'),
  // The blur comes after the lines so that it lies over them. Being absolutely placed it takes no
  // room, so the lines and the padding alone decide the size.
  Blur: () => (
    <Center style={styles.card}>
      {lines(2)}
      <SafeBlurView blurAmount={3} style={StyleSheet.absoluteFill} />
    </Center>
  ),
};

const styles = StyleSheet.create({
  line: { paddingVertical: 12, fontSize: 15, color: theme.primaryText },
  card: { padding: 24, backgroundColor: theme.backgroundCard },
  frame: { height: 170, marginHorizontal: -16, backgroundColor: theme.backgroundBase },
});
