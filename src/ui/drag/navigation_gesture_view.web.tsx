import { View } from 'react-native';
import type { NavigationGestureViewProps } from './navigation_gestures';

/** In browsers the navigators take no swipes. */
export function NavigationGestureView({ allowed: _allowed, ...view }: NavigationGestureViewProps) {
  return <View {...view} />;
}
