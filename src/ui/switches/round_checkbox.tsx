import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons';
import { FadeContainer } from '../motion';
import { OptionPressable } from '../options';
import { ColorsV2, useGetTheme } from '../theme';

interface RoundCheckboxProps {
  value: boolean;
  onChange: (value: boolean) => void;
  /** What is agreed to by the tick. */
  accessibilityLabel: string;
}

export function RoundCheckbox({ value, onChange, accessibilityLabel }: RoundCheckboxProps) {
  const borderColor = useGetTheme().secondaryTextColor;
  return (
    <OptionPressable
      accessibilityLabel={accessibilityLabel}
      hitSlop={10}
      kind="checkbox"
      onPress={() => onChange(!value)}
      selected={value}
      style={styles.circle}
    >
      <View style={[styles.circle, styles.ring, { borderColor }]} />
      <FadeContainer show={value} style={[styles.circle, styles.disc]}>
        <Icon color={ColorsV2.APP_NAVY} name="checkmark" size={20} />
      </FadeContainer>
    </OptionPressable>
  );
}

const styles = StyleSheet.create({
  circle: { width: 24, height: 24, borderRadius: 12 },
  ring: { borderWidth: 2 },
  disc: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#44E8A7',
  },
});
