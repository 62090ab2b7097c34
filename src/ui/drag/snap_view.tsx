import { createContext, type ReactNode, type Ref, use, useImperativeHandle, useState } from 'react';
import type { ViewProps } from 'react-native';
import { GestureDetector, type GestureType } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { type SnapMotion, useSnapMotion } from './use_snap_motion';

export interface SnapViewHandle {
  snapTo: (index: number) => void;
}

export interface SnapViewProps
  extends SnapMotion,
    Pick<ViewProps, 'style' | 'onLayout' | 'pointerEvents'> {
  ref?: Ref<SnapViewHandle>;
  children?: ReactNode;
}

/** Through this a list tells the view around it that a touch is its own. */
export const ScrolledListTouch = createContext<SharedValue<boolean> | undefined>(undefined);

interface Drag {
  current: GestureType | undefined;
}

/** The gesture by which the view around a list is dragged. */
export const DragAround = createContext<Drag | undefined>(undefined);

/**
 * A view that follows the finger or the mouse along one axis and springs to one of its points.
 * Every sheet, panel and notice stands on it. Lists inside it are `DragScrollView`s.
 */
export function SnapView({
  ref,
  children,
  style,
  onLayout,
  pointerEvents,
  ...motion
}: SnapViewProps) {
  const { offset, gesture, isOnScrolledList, snapTo } = useSnapMotion(motion);
  const isSideways = motion.axis === 'x';
  // Lists scroll up and down, which is nothing to a view that moves sideways, but to the sheet around it.
  const aroundIt = use(ScrolledListTouch);
  const dragAroundIt = use(DragAround);
  const [drag] = useState<Drag>({ current: undefined });
  useImperativeHandle(ref, () => ({ snapTo }));

  const place = useAnimatedStyle(() => ({
    transform: [isSideways ? { translateX: offset.get() } : { translateY: offset.get() }],
  }));

  return (
    <GestureDetector gesture={gesture.withRef(drag)} touchAction={isSideways ? 'pan-y' : 'pan-x'}>
      <Animated.View
        onLayout={onLayout}
        pointerEvents={pointerEvents}
        style={[style, place]}
        testID={motion.testID}
      >
        <ScrolledListTouch value={isSideways ? aroundIt : isOnScrolledList}>
          <DragAround value={isSideways ? dragAroundIt : drag}>{children}</DragAround>
        </ScrolledListTouch>
      </Animated.View>
    </GestureDetector>
  );
}
