/*
 * Draws a close button as a circle, its radius being half its size; the caller's style comes last
 * and so wins.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { CloseIconButton } from '@/ui/buttons';

interface RoundCloseButtonProps {
  onPress: () => void;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export function RoundCloseButton({ onPress, size = 48, style }: RoundCloseButtonProps) {
  return (
    <CloseIconButton
      onPress={onPress}
      style={[{ width: size, height: size, borderRadius: size / 2 }, style]}
    />
  );
}
