import type { ComponentProps } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useBottomTabBarControls } from '@/navigation';
import { useIsQuiet } from '@/ui/hooks';
import { useRequests } from '../use_requests';
import { NotificationsPanel } from './notifications_panel';
import { PREVIEW_HEIGHT } from './sizes';

// An animated view's styles reach a browser inline, where "box-none" would let no touch through.
const Cover = Animated.createAnimatedComponent(
  ({ style, ...view }: ComponentProps<typeof View>) => (
    <View {...view} style={[styles.cover, style]} />
  ),
);

/** What a list under the panel leaves free at its end. */
export const useLeagueRequestsPreviewHeight = () =>
  useRequests('league').length > 0 ? PREVIEW_HEIGHT : 0;

/** Invitations into leagues, above the tab bar; they leave with it when it hides. */
export function LeagueRequestsPanel() {
  const { animation, height } = useBottomTabBarControls();
  const isQuiet = useIsQuiet();
  // With its shadow, the card reaches up to nearly three times the bar's height.
  const translateY = animation.interpolate({ inputRange: [0, 1], outputRange: [0, 3 * height] });
  return (
    <Cover style={{ transform: [{ translateY }] }}>
      {isQuiet && <NotificationsPanel filter="league" isAboveTabBar />}
    </Cover>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
});
