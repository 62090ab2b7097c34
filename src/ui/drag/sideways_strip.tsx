import { type ReactNode, useRef } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { NavigationGestureView } from './navigation_gesture_view';
import { useRewind } from './use_rewind';

export interface SidewaysStripProps {
  /** What it shows. With another subject, as in a recycled row, it is back at its start. */
  subject: string;
  /** For a strip without a button in it, which the keyboard could not scroll otherwise. */
  tabIndex?: 0;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Cells side by side that scroll within a row of a list. */
export function SidewaysStrip({ subject, tabIndex, style, children }: SidewaysStripProps) {
  const strip = useRef<ScrollView>(null);
  const onScroll = useRewind(subject, () => strip.current?.scrollTo({ x: 0, animated: false }));
  return (
    <NavigationGestureView allowed={[]} style={style}>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        onScroll={onScroll}
        ref={strip}
        scrollEventThrottle={100}
        showsHorizontalScrollIndicator={false}
        tabIndex={tabIndex}
      >
        {children}
      </ScrollView>
    </NavigationGestureView>
  );
}
