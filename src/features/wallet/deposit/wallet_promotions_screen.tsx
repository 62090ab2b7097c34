import { View } from 'react-native';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet } from '@/ui/theme';

/** Keeps the place of the wallet's own list of promotions. Nothing leads here yet. */
export function WalletPromotionsScreen() {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.screen}>
      <AppText style={styles.text}>placeholder</AppText>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.backgroundBase,
  },
  text: { color: theme.secondaryText },
}));
