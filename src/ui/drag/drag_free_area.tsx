import { use } from 'react';
import { View, type ViewProps } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { ScrolledListTouch } from './snap_view';

/** A part of a sheet by which it can't be dragged: every touch in it is its own. */
export function DragFreeArea(view: ViewProps) {
  const isOnScrolledList = use(ScrolledListTouch);
  const touch = Gesture.Manual().onTouchesDown((_event, manager) => {
    'worklet';
    isOnScrolledList?.set(true);
    manager.fail();
  });
  return (
    <GestureDetector gesture={touch} touchAction="pan-y">
      <View collapsable={false} {...view} />
    </GestureDetector>
  );
}
