import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { Icon, type IconProps } from '../icons';
import { Touchable } from './touchable';

interface IconButtonProps extends Omit<IconProps, 'style'> {
  /** What a screen reader says, and what tests look for. */
  label: string;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** An icon to press, with room for a thumb around it. */
export function IconButton({ label, onPress, disabled, style, testID, ...icon }: IconButtonProps) {
  return (
    <Touchable
      activeOpacity={0.6}
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={[styles.area, disabled && styles.disabled, style]}
    >
      <Icon {...icon} />
    </Touchable>
  );
}

/** The cross that closes a sheet, a dialog or a banner. */
export const CloseIconButton = (props: Omit<IconButtonProps, 'label' | 'name'>) => (
  <IconButton label={localize(KEYS.common.Close)} name="close" {...props} />
);

const styles = StyleSheet.create({
  area: {
    minWidth: 44,
    minHeight: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { opacity: 0.3 },
});
