import { GestureHandlerRefContext } from '@react-navigation/stack';
import { type ComponentType, type RefObject, use } from 'react';
import { View } from 'react-native';
import { DrawerGestureContext } from 'react-native-drawer-layout';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { isSwipe, isSwipeAllowed, type NavigationGestureViewProps } from './navigation_gestures';

/** Around what scrolls or pages sideways: keeps the navigators from taking its swipes. */
export function NavigationGestureView({ allowed, ...view }: NavigationGestureViewProps) {
  const card = use(GestureHandlerRefContext) as RefObject<ComponentType> | null;
  const drawer = use(DrawerGestureContext);
  const fromX = useSharedValue(0);

  // It never starts, so the content keeps its touches. The navigators wait until it gives up. Where it
  // ends instead, they get nothing; but on iOS what ends takes the touch from switches and fields, too.
  const guard = Gesture.Manual()
    .cancelsTouchesInView(false)
    .blocksExternalGesture(...[card, drawer].filter((gesture) => !!gesture))
    .onTouchesDown(({ allTouches: [touch] }) => {
      fromX.set(touch.absoluteX);
    })
    .onTouchesMove(({ allTouches: [touch] }, state) => {
      if (isSwipeAllowed(allowed, fromX.get(), touch.absoluteX)) state.fail();
    })
    .onTouchesUp(({ changedTouches: [touch] }, state) => {
      if (isSwipe(fromX.get(), touch.absoluteX)) state.end();
      else state.fail();
    });

  return (
    <GestureDetector gesture={guard}>
      <View collapsable={false} {...view} />
    </GestureDetector>
  );
}
