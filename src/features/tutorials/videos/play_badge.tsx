import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/icons';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';

/** Laid over a picture, it says that there is a video behind it. */
export function PlayBadge({ size, style }: { size: number; style?: StyleProp<ViewStyle> }) {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  return (
    <View style={[styles.badge, { width: size, height: size, borderRadius: size / 2 }, style]}>
      {/* A triangle looks centred a little to the right of the middle. */}
      <Icon color={primaryText} name="play" size={size * 0.45} style={{ marginLeft: size / 16 }} />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  badge: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: theme.primaryText,
    backgroundColor: `${theme.black}99`,
  },
}));
