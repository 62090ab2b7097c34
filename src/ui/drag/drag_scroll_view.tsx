import { type Ref, use, useState } from 'react';
import { Platform, ScrollView, type ScrollViewProps, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { DragAround, ScrolledListTouch } from './snap_view';

export interface DragScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** It lies in a view that scrolls sideways, and leaves that such touches. */
  isInSidewaysView?: boolean;
}

/**
 * The scroll view for inside a sheet: it scrolls back to its top first, and only a pull that begins
 * there moves the sheet. Long lists take it as their `renderScrollComponent`. One that holds
 * nothing to press needs `tabIndex={0}`, or it can't be scrolled by keys.
 */
export function DragScrollView(scrollView: DragScrollViewProps) {
  const { onScroll, isInSidewaysView, style, ...props } = scrollView;
  const isOnScrolledList = use(ScrolledListTouch);
  const drag = use(DragAround);
  const [isScrolled, setIsScrolled] = useState(false);

  const touch = Gesture.Manual().onTouchesDown((_event, manager) => {
    'worklet';
    isOnScrolledList?.set(isScrolled);
    manager.fail();
  });

  // On iOS a quick pull is both a drag and a scroll, in no set order: the list waits for the verdict.
  const touches =
    Platform.OS === 'ios' && drag
      ? Gesture.Simultaneous(touch, Gesture.Native().requireExternalGestureToFail(drag))
      : touch;

  // A browser never gives back a touch that it began to scroll with, so it is told beforehand.
  const downward = isScrolled ? 'pan-y' : 'pan-down';
  // The type knows only one word at a time.
  const touchAction = (isInSidewaysView ? `pan-x ${downward}` : downward) as 'pan-y';
  return (
    <GestureDetector gesture={touches} touchAction={touchAction}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        {...props}
        // The detector only sets the first one.
        style={[style, { touchAction } as ViewStyle]}
        onScroll={(event) => {
          setIsScrolled(event.nativeEvent.contentOffset.y >= 1);
          onScroll?.(event);
        }}
      />
    </GestureDetector>
  );
}
