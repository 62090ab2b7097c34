import { Animated, StyleSheet } from 'react-native';
import { useBottomTabBarControls } from '@/navigation';
import { useRequests } from '../use_requests';
import { NotificationsPanel } from './notifications_panel';
import { PREVIEW_HEIGHT } from './sizes';

/** What a list under the panel leaves free at its end. */
export const useLeagueRequestsPreviewHeight = () =>
  useRequests('league').length > 0 ? PREVIEW_HEIGHT : 0;

/** Invitations into leagues, above the tab bar; they leave with it when it hides. */
export function LeagueRequestsPanel() {
  const { animation, height } = useBottomTabBarControls();
  const translateY = animation.interpolate({ inputRange: [0, 1], outputRange: [0, 2 * height] });
  return (
    <Animated.View style={[styles.cover, { transform: [{ translateY }] }]}>
      <NotificationsPanel filter="league" isAboveTabBar />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
});
