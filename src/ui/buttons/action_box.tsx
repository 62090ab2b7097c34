import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '../icons';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '../theme';
import { Touchable } from './touchable';

export interface ActionBoxFaceProps {
  /** A box with a text can do without. */
  icon?: IconName;
  iconColor?: string;
  /** Stands after the icon, and widens the box. */
  text?: string;
  /** Orange: watched, on the trade block, of interest. */
  isOn?: boolean;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
}

const ICON_SIZE = 18;

/** The look alone, for a button that brings its own touch area. */
export function ActionBoxFace({ icon, iconColor, text, isOn, loading, style }: ActionBoxFaceProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const color = isOn ? theme.white : theme.dark;
  return (
    <View style={[styles.box, !!text && styles.wide, isOn && styles.on, style]}>
      {loading ? (
        <ActivityIndicator aria-hidden color={color} size={ICON_SIZE} />
      ) : (
        icon && <Icon color={(!isOn && iconColor) || color} name={icon} size={ICON_SIZE} />
      )}
      {!!text && (
        <AppText color={color} numberOfLines={1} style={styles.text}>
          {text}
        </AppText>
      )}
    </View>
  );
}

interface ActionBoxProps extends ActionBoxFaceProps {
  /** What a screen reader says of a box without a text. */
  label: string;
  onPress: () => void;
  disabled?: boolean;
}

/** One of the small square things to do with a player. While it loads, a press does nothing. */
export function ActionBox({ label, onPress, disabled, ...face }: ActionBoxProps) {
  const styles = themed.useThemedStyles();
  return (
    <Touchable
      accessibilityLabel={face.text ?? label}
      aria-busy={face.loading}
      disabled={disabled || face.loading}
      hitSlop={6}
      onPress={onPress}
      style={disabled && styles.disabled}
    >
      <ActionBoxFace {...face} />
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  box: {
    minWidth: 32,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 8,
    backgroundColor: theme.white,
  },
  wide: { paddingHorizontal: 12 },
  on: { backgroundColor: toLegible(theme.orange, theme.white) },
  text: Fonts.Styles.TextCtaSmall,
  disabled: { opacity: 0.5 },
}));
