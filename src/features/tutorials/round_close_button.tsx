import type { StyleProp, ViewStyle } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { IconButton } from '@/ui/buttons';

interface RoundCloseButtonProps {
  onPress: () => void;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export function RoundCloseButton({ onPress, size = 48, style }: RoundCloseButtonProps) {
  return (
    <IconButton
      label={localize(KEYS.common.Close)}
      name="close"
      onPress={onPress}
      style={[{ width: size, height: size, borderRadius: size / 2 }, style]}
    />
  );
}
