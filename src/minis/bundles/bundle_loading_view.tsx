import { ActivityIndicator, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';

/** In place of a bundle that is on its way, or of a developer's mini that isn't served yet. */
export function BundleLoadingView({ isDevMini = false }: { isDevMini?: boolean }) {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  return (
    <View style={styles.fill}>
      {isDevMini && <AppText style={styles.text}>Waiting for connection...</AppText>}
      <ActivityIndicator
        accessibilityLabel={localize(KEYS.feedback.loading)}
        color={primaryText}
        size={isDevMini ? 50 : 60}
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  text: { fontSize: 15, color: theme.primaryText },
}));
