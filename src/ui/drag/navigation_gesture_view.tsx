import { GestureHandlerRefContext } from '@react-navigation/stack';
import { type ComponentType, type RefObject, use } from 'react';
import { View } from 'react-native';
import { DrawerGestureContext } from 'react-native-drawer-layout';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { isSwipeAllowed, type NavigationGestureViewProps } from './navigation_gestures';

/** Around what scrolls or pages sideways: keeps the navigators from taking its swipes. */
export function NavigationGestureView({ allowed, ...view }: NavigationGestureViewProps) {
  const card = use(GestureHandlerRefContext) as RefObject<ComponentType> | null;
  const drawer = use(DrawerGestureContext);
  const fromX = useSharedValue(0);

  // It never starts, so the content keeps its touches. The navigators wait until it gives up.
  const guard = Gesture.Manual()
    .blocksExternalGesture(...[card, drawer].filter((gesture) => !!gesture))
    .onTouchesDown(({ allTouches: [touch] }) => {
      fromX.set(touch.absoluteX);
    })
    .onTouchesMove(({ allTouches: [touch] }, state) => {
      if (isSwipeAllowed(allowed, fromX.get(), touch.absoluteX)) state.fail();
    })
    .onTouchesUp((_event, state) => state.end());

  return (
    <GestureDetector gesture={guard}>
      <View collapsable={false} {...view} />
    </GestureDetector>
  );
}
