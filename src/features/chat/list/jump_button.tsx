import { View } from 'react-native';
import { Touchable } from '@/ui/buttons';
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

/** Floats over the messages, and leads to others. */
export function JumpButton({ isShown, text, onPress, onCancel }: Props) {
  const styles = themed.useThemedStyles();
  const { backgroundBase } = useAppTheme();
  if (!isShown) return null;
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
  wide: { minWidth: 150, paddingHorizontal: 12 },
  text: { ...Fonts.Styles.Overline, fontSize: 11, color: theme.backgroundBase },
}));
