import { View } from 'react-native';
import { BarePressable, Touchable } from '@/ui/buttons';
import { useIsSeen } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface Props {
  isShown: boolean;
  text: string;
  onPress: () => void;
  onCancel?: () => void;
}

const REACH = { top: 9, bottom: 9 };

/**
 * Floats over the messages, and leads to others. It keeps its place a moment longer than it is seen:
 * the second of two taps isn't meant for the message beneath.
 */
export function JumpButton({ isShown, text, onPress, onCancel }: Props) {
  const styles = themed.useThemedStyles();
  const { backgroundBase } = useAppTheme();
  const hasLeft = useIsSeen(isShown) && !isShown;
  if (hasLeft) return null;
  if (!isShown) return <BarePressable accessible={false} style={styles.place} tabIndex={-1} />;
  return (
    <View style={styles.row}>
      <Touchable hitSlop={REACH} onPress={onPress} style={[styles.pill, styles.wide]}>
        <AppText style={styles.text}>{text}</AppText>
      </Touchable>
      {onCancel && (
        <Touchable
          accessibilityLabel="Dismiss"
          hitSlop={REACH}
          onPress={onCancel}
          style={styles.pill}
        >
          <Icon color={backgroundBase} name="close" size={20} />
        </Touchable>
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', gap: 4 },
  pill: {
    minWidth: 40,
    minHeight: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.mint,
    boxShadow: '0 2px 8px #00000066',
  },
  place: { width: 240, height: 50, marginVertical: -12, cursor: 'auto' },
  wide: { minWidth: 150, paddingHorizontal: 12 },
  text: { ...Fonts.Styles.Overline, fontSize: 11, color: theme.backgroundBase },
}));
