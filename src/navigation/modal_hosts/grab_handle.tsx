import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Center } from '@/ui/layout';
import { useGetTheme } from '@/ui/theme';

/** The strip above a sheet, which shows that it can be pulled down. */
export function GrabHandle({ hasShadow }: { hasShadow?: boolean }) {
  const theme = useGetTheme();
  return (
    <Center style={styles.strip}>
      {hasShadow && (
        <LinearGradient
          colors={[theme.modalShadowColorStart, theme.modalShadowColorEnd]}
          style={styles.shadow}
        />
      )}
      <View style={[styles.bar, { backgroundColor: theme.secondaryTextColor }]} />
    </Center>
  );
}

const styles = StyleSheet.create({
  strip: { height: 28 },
  // It reaches under the sheet's round corners.
  shadow: { position: 'absolute', top: 0, left: 0, right: 0, height: 48 },
  bar: { width: 52, height: 5, borderRadius: 3 },
});
