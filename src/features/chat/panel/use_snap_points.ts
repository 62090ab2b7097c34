import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  getChatContainerHeight,
  getLeagueChatModalSnapPoints,
  useReliableBottomTabBarHeight,
} from '@/navigation';
import { useAppWindowDimensions } from '@/ui/hooks';

/** Counted from the top of the panel's own place, which is `height` high at the window's bottom. */
export function useSnapPoints(isSquad: boolean) {
  const window = useAppWindowDimensions();
  const insets = useSafeAreaInsets();
  const tabBarHeight = useReliableBottomTabBarHeight();
  const points = getLeagueChatModalSnapPoints(window, insets, tabBarHeight, isSquad);
  return { ...points, height: getChatContainerHeight(window, insets, isSquad) + points.expanded.y };
}
