import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, toLegible } from '../theme';

export const formatUnread = (count: number) => (count > 99 ? '99+' : String(count));

interface CountBadgeProps {
  count: number;
  /** The colour behind the picture that the badge is laid over. */
  borderColor: string;
  style?: StyleProp<ViewStyle>;
}

/** How many things wait, at a picture's corner; nothing while there are none. */
export function CountBadge({ count, borderColor, style }: CountBadgeProps) {
  const styles = themed.useThemedStyles();
  if (count <= 0) return null;
  return (
    <View style={[styles.badge, { borderColor }, style]}>
      <AppText style={styles.text}>{formatUnread(count)}</AppText>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  badge: {
    position: 'absolute',
    top: -5,
    right: -10,
    minWidth: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    backgroundColor: toLegible(theme.red, theme.white),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    pointerEvents: 'none',
  },
  text: { fontFamily: Fonts.INTER_BOLD, fontSize: 9, color: theme.white },
}));
