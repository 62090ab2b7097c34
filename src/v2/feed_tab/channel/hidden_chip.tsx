/*
 * Draws a selected chip that calls the caller's onClose wherever it is pressed, the cross
 * included; it keeps no state, so the caller decides when it shows.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons';
import { Chip, chipStyles } from '@/ui/options';
import { AppText } from '@/ui/text';
import { useAppTheme } from '@/ui/theme';

/** Says that the list holds only hidden topics, and leads back. */
export function HiddenChip({ onClose }: { onClose: () => void }) {
  const { primaryText } = useAppTheme();
  // The text goes in as a child beside the icon, so it borrows the shared label style.
  const { label } = chipStyles.useThemedStyles();
  return (
    <View style={styles.row}>
      <Chip accessibilityLabel="HIDDEN topics only" onPress={onClose} selected style={styles.chip}>
        <AppText color={primaryText} style={label}>
          HIDDEN
        </AppText>
        <Icon color={primaryText} name="close" size={16} />
      </Chip>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 16, paddingBottom: 8 },
  chip: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
