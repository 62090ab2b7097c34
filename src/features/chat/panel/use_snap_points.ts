import { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  getChatContainerHeight,
  getLeagueChatModalSnapPoints,
  useChatModalContext,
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

/** So far the panel's body slides away when its header goes down to the window's edge. */
const BODY_SHIFT = 500;

export function useBodySlide(isSquad: boolean) {
  const { deltaY } = useChatModalContext();
  const { collapsed, bottomCollapsed } = useSnapPoints(isSquad);
  const way = [collapsed.y, Math.max(bottomCollapsed.y, collapsed.y + 1)];
  return useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(deltaY.get(), way, [0, BODY_SHIFT], 'clamp') }],
  }));
}
