import { type Ref, use, useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { ScrolledListTouch } from './snap_view';

export interface DragScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** Keeps every drag to itself, also at its top, as a wheel does. */
  holdsDrags?: boolean;
}

/**
 * The scroll view for inside a sheet: it scrolls back to its top first, and only a pull that begins
 * there moves the sheet. Long lists take it as their `renderScrollComponent`.
 */
export function DragScrollView({ onScroll, holdsDrags = false, ...props }: DragScrollViewProps) {
  const isOnScrolledList = use(ScrolledListTouch);
  const [isScrolled, setIsScrolled] = useState(false);
  const keepsDrag = holdsDrags || isScrolled;

  const touch = Gesture.Manual().onTouchesDown((_event, manager) => {
    'worklet';
    isOnScrolledList?.set(keepsDrag);
    manager.fail();
  });

  return (
    // A browser never gives back a touch that it began to scroll with, so it is told beforehand.
    <GestureDetector gesture={touch} touchAction={keepsDrag ? 'pan-y' : 'pan-down'}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        {...props}
        onScroll={(event) => {
          setIsScrolled(event.nativeEvent.contentOffset.y >= 1);
          onScroll?.(event);
        }}
      />
    </GestureDetector>
  );
}
