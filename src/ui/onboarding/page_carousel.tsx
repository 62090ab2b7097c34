import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SnapView, type SnapViewHandle } from '../drag';
import { CLIPPED } from '../layout';

interface PageCarouselProps {
  /** Of the window onto the pages. */
  width: number;
  /** How much of the next page shows at either side. */
  peek?: number;
  /** The page in front. Changing it turns the pages. */
  index: number;
  /** The user has let go, and this page comes to the front. */
  onIndexChange?: (index: number) => void;
  /** The pages stand still, with this one in front. */
  onRest?: (index: number) => void;
  /** False leaves the turning to the owner. */
  dragEnabled?: boolean;
  onDragStart?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** One for each page. All are drawn: many should be light until they are near the front. */
  children: ReactNode[];
}

/** Pages side by side, turned by finger or mouse, one at a time. */
export function PageCarousel({ width, peek = 0, index, children, ...props }: PageCarouselProps) {
  const pageWidth = width - 2 * peek;
  const strip = useRef<SnapViewHandle>(null);
  const [initialIndex] = useState(index);
  // Where the strip is heading by itself: a second push would take its speed away.
  const heading = useRef(index);

  const turnTo = useEffectEvent((page: number) => {
    if (page !== heading.current) strip.current?.snapTo(page);
    heading.current = page;
  });
  useEffect(() => turnTo(index), [index]);

  return (
    <View style={[styles.window, { width }, props.style]}>
      <SnapView
        axis="x"
        dragEnabled={props.dragEnabled}
        initialIndex={initialIndex}
        onDragEnd={(_, page) => {
          heading.current = page;
          props.onIndexChange?.(page);
        }}
        onDragStart={props.onDragStart}
        onRest={(_, page) => props.onRest?.(page)}
        points={children.map((_, page) => ({ offset: -page * pageWidth }))}
        ref={strip}
        style={[styles.strip, { width: pageWidth * children.length, marginLeft: peek }]}
        testID={props.testID}
        toss={0.15}
      >
        {children.map((child, page) => (
          <View
            aria-hidden={page !== index}
            key={page}
            style={{ width: pageWidth }}
            // In browsers, keys pass by the pages out of sight too.
            inert={page !== index}
          >
            {child}
          </View>
        ))}
      </SnapView>
    </View>
  );
}

const styles = StyleSheet.create({
  // A browser would scroll it to a button that gets the focus while the pages still turn.
  window: { overflow: CLIPPED },
  strip: { flexGrow: 1, flexShrink: 1, flexDirection: 'row' },
});
