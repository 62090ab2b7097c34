/*
 * A round checkbox that keeps no state: a press reports the opposite of `value`, and the tick
 * changes only when the owner passes the new value back. The ring is drawn in either state, and
 * the filled disc fades in over it.
 */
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
  size?: number;
}

export function RoundCheckbox(props: RoundCheckboxProps) {
  const { value, onChange, accessibilityLabel, size = 24 } = props;
  // Ring and disc share this shape so that one covers the other; half the size as radius makes a
  // circle, 12 for 24. The tick inside stays at 20 whatever the size.
  const circle = { width: size, height: size, borderRadius: size / 2 };
  const borderColor = useGetTheme().secondaryTextColor;
  return (
    <OptionPressable
      accessibilityLabel={accessibilityLabel}
      hitSlop={10}
      kind="checkbox"
      onPress={() => onChange(!value)}
      selected={value}
      style={circle}
    >
      <View style={[circle, styles.ring, { borderColor }]} />
      <FadeContainer show={value} style={[circle, styles.disc]}>
        <Icon color={ColorsV2.APP_NAVY} name="checkmark" size={20} />
      </FadeContainer>
    </OptionPressable>
  );
}

const styles = StyleSheet.create({
  ring: { borderWidth: 2 },
  disc: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#44E8A7',
  },
});
