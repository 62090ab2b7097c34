import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon, type IconName } from '../icons';
import { AppText } from '../text';
import { ColorsV2, useGetTheme } from '../theme';
import { useHighestClearance } from './toast_clearance';
import { useToast } from './use_toast';

const HEADER_HEIGHT = 64;
const EDGE_GAP = 16;
const SIDE_GAP = 24;
/** Below a header, whose title it would hide. */
const TOP_GAP = 8;
const OUTSIDE = 100;

const icons: Record<string, { name: IconName; color: string }> = {
  success: { name: 'checkmark-circle', color: ColorsV2.APP_MINT },
  error: { name: 'alert-circle', color: ColorsV2.APP_REDDISH_PINK },
  trade: { name: 'swap-horizontal', color: ColorsV2.APP_MINT },
  voice: { name: 'mic', color: ColorsV2.APP_MINT },
};

/** Shows the short messages that the bus carries under one type, above what is on screen. */
export function ToastHost({ type = 'toast' }: { type?: string }) {
  const { visible, icon, text, slideTop, style, textStyle, progress } = useToast(type);
  const theme = useGetTheme();
  const { top, bottom, left, right } = useSafeAreaInsets();
  const clearance = useHighestClearance();

  if (!visible || !text) return null;
  const picture = icons[icon ?? ''];
  const outputRange = slideTop
    ? [-OUTSIDE, top + HEADER_HEIGHT + TOP_GAP]
    : [OUTSIDE, -(bottom + clearance + EDGE_GAP)];
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange });
  return (
    <Animated.View
      style={[
        styles.row,
        { left: left + SIDE_GAP, right: right + SIDE_GAP },
        slideTop ? { top: 0 } : { bottom: 0 },
        { transform: [{ translateY }] },
      ]}
    >
      <View
        accessibilityRole="alert"
        accessibilityLiveRegion="polite"
        style={[styles.banner, { backgroundColor: theme.toastBackgroundColor }, style]}
      >
        {picture && (
          <View style={styles.icon}>
            <Icon {...picture} size={32} />
          </View>
        )}
        <AppText style={[styles.text, textStyle]} color={textStyle?.color ?? theme.toastTextColor}>
          {text}
        </AppText>
      </View>
    </Animated.View>
  );
}

/** For sheets that show confirmations of their own. */
export function ToastModal() {
  return <ToastHost type="toast_modal" />;
}

const styles = StyleSheet.create({
  row: { position: 'absolute', alignItems: 'center', pointerEvents: 'none' },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    boxShadow: '0 6px 20px rgba(0, 0, 0, 0.35)',
  },
  icon: { marginRight: 8 },
  text: { flexShrink: 1, fontSize: 17 },
});
