import {
  createContext,
  type ReactNode,
  type Ref,
  use,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Animated, type ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSyncedRef } from '@/ui/hooks/use_synced_ref';
import { HAS_NATIVE_DRIVER } from '@/ui/native_driver';
import { useTabViewContext } from '@/ui/tabs';
import { createThemedStyleSheet } from '@/ui/theme';

/*
 * Above the pages lies what folds away as they scroll; the tabs' bar at its foot stays in sight.
 * Every page begins with room for both, and scrolls beneath them.
 */

interface FoldValue {
  /** How far the page in front has scrolled. */
  offset: Animated.Value;
  /** The same, to be read at any time. */
  latestRef: { current: number };
  /** How much folds away. */
  height: number;
  /** Where the content of a page begins. */
  top: number;
  /** Of the whole area. */
  pageHeight: number;
}

const Fold = createContext<FoldValue | undefined>(undefined);

function useFold(): FoldValue {
  const fold = use(Fold);
  if (!fold) throw new Error('Only pages under a fold can use it');
  return fold;
}

export function useFoldOffset() {
  const [offset] = useState(() => new Animated.Value(0));
  return offset;
}

interface FoldAreaProps {
  offset: Animated.Value;
  height: number;
  barHeight: number;
  children: ReactNode;
}

export function FoldArea({ offset, height, barHeight, children }: FoldAreaProps) {
  const latestRef = useRef(0);
  const [pageHeight, setPageHeight] = useState(0);
  return (
    <Fold value={{ offset, latestRef, height, top: height + barHeight, pageHeight }}>
      <View
        onLayout={({ nativeEvent }) => setPageHeight(nativeEvent.layout.height)}
        style={fixed.area}
      >
        {children}
      </View>
    </Fold>
  );
}

interface FoldingTopProps {
  /** Folds away. Only what can be pressed takes touches: the rest scrolls the page beneath. */
  children: ReactNode;
  bar: ReactNode;
}

export function FoldingTop({ children, bar }: FoldingTopProps) {
  const styles = themed.useThemedStyles();
  const { offset, height } = useFold();
  const translateY = offset.interpolate({
    inputRange: [0, height],
    outputRange: [0, -height],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={[styles.top, { transform: [{ translateY }] }]}>
      <View style={[styles.folding, { height }]}>{children}</View>
      {bar}
    </Animated.View>
  );
}

type ScrollListener = NonNullable<ScrollViewProps['onScroll']>;

/** What a scroll view moves the offset with, off the script thread, and then tells the listener. */
function useFollower(offset: Animated.Value, onScroll: ScrollListener) {
  'use no memo'; // The event takes its listener while the view is drawn, and calls it only later.
  const heardRef = useSyncedRef(onScroll);
  const [follow] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
      useNativeDriver: HAS_NATIVE_DRIVER,
      listener: (event: Parameters<ScrollListener>[0]) => heardRef.current(event),
    }),
  );
  return follow;
}

/** The scroll view of a page; long lists take it as their `renderScrollComponent`. */
export function FoldingScrollView({
  ref,
  onScroll,
  contentContainerStyle,
  ...props
}: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const { offset, latestRef, height, top, pageHeight } = useFold();
  const isFocused = useTabViewContext()?.isFocused ?? true;
  const { bottom } = useSafeAreaInsets();
  const scroller = useRef<ScrollView>(null);
  const ownOffset = useRef(0);
  useImperativeHandle(ref, () => scroller.current as ScrollView);

  const follow = useFollower(offset, (event) => {
    ownOffset.current = event.nativeEvent.contentOffset.y;
    if (isFocused) latestRef.current = ownOffset.current;
    onScroll?.(event);
  });

  // A page that comes to the front takes over how far the top is folded, and keeps its place beyond.
  useLayoutEffect(() => {
    if (!isFocused) return;
    const isFolded = latestRef.current >= height;
    const y = isFolded ? Math.max(height, ownOffset.current) : Math.max(0, latestRef.current);
    latestRef.current = y;
    scroller.current?.scrollTo({ y, animated: false });
    offset.setValue(y);
  }, [height, isFocused, latestRef, offset]);

  return (
    <Animated.ScrollView
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      tabIndex={0}
      {...props}
      // However short the page, the top can be folded away.
      contentContainerStyle={[
        { paddingBottom: bottom + 16 },
        contentContainerStyle,
        { paddingTop: top, minHeight: pageHeight + height },
      ]}
      onScroll={follow}
      ref={scroller}
    />
  );
}

const fixed = StyleSheet.create({ area: { flex: 1, overflow: 'hidden' } });

const themed = createThemedStyleSheet((theme) => ({
  top: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    pointerEvents: 'box-none',
  },
  folding: { overflow: 'hidden', backgroundColor: theme.backgroundBase, pointerEvents: 'box-none' },
}));
