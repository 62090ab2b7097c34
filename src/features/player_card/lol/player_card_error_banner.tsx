import { StyleSheet } from 'react-native';
import { AppText } from '@/ui/text';
import { Fonts } from '@/ui/theme';

const PALE = '#ffe7e7';
const RED = '#c1121f';

/** Why the last press on a card's buttons had no effect. */
export const PlayerCardErrorBanner = ({ text }: { text: string }) => (
  <AppText color={RED} role="alert" style={styles.strip}>
    {text}
  </AppText>
);

const styles = StyleSheet.create({
  strip: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 11,
    lineHeight: 15,
    letterSpacing: 1,
    paddingHorizontal: 15,
    paddingVertical: 8,
    backgroundColor: PALE,
  },
});
