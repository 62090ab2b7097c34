import { StyleSheet } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { IconButton } from '../buttons';
import { fieldColors } from './field_colors';

/** Shows and hides a password. */
export function EyeButton({ isHidden, onPress }: { isHidden: boolean; onPress: () => void }) {
  return (
    <IconButton
      name={isHidden ? 'eye-off' : 'eye'}
      label={localize(isHidden ? KEYS.feedback.showPassword : KEYS.feedback.hidePassword)}
      size={21}
      color={fieldColors.resting}
      onPress={onPress}
      style={styles.area}
    />
  );
}

const styles = StyleSheet.create({
  // Taller than its row, which stays as high as the text.
  area: { minWidth: 40, marginVertical: -3 },
});
