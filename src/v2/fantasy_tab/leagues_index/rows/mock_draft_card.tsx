/*
 * Draws a card that leads to the list of draftboards, with a picture, two lines of text and a
 * pill. The whole card is the press target, and the pill is mere decoration without a handler of
 * its own. A press is reported to analytics first and then navigates.
 */
import { View } from 'react-native';
import { artwork } from '@/assets/catalogues/general/artwork';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppNavigation } from '@/navigation';
import { Touchable } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/** Below the leagues: the way to the mock drafts. */
export function MockDraftCard() {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  const open = () => {
    // The string tells analytics where the press came from. It is data rather than text for the
    // user, so rewording the card needn't touch it.
    AnalyticsTracker.trackMockDraftCta('leagues_index_header');
    navigation.navigate('DraftboardListScreen');
  };
  return (
    <Touchable onPress={open} style={styles.card}>
      <Picture size={32} source={artwork.Demo_Draft} />
      <View style={styles.texts}>
        <AppText style={styles.title}>Mock Draft</AppText>
        <AppText style={styles.line}>Practice draft strategy</AppText>
      </View>
      <View style={styles.pill}>
        <AppText style={styles.play}>PLAY</AppText>
      </View>
    </Touchable>
  );
}

/**
 * Two lines of 22 and 17 with 12 of padding above and below make 63, just under the minimum height
 * of 64, so larger text can still stretch the card. The pill's radius is half its fixed height of
 * 32, which rounds its ends fully.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 16,
    backgroundColor: theme.backgroundDark,
  },
  texts: { flex: 1, minWidth: 0 },
  title: { ...Fonts.Styles.Subhead, lineHeight: 22, color: theme.primaryText },
  line: { ...Fonts.Styles.Body3, lineHeight: 17, color: theme.secondaryText },
  pill: {
    height: 32,
    minWidth: 65,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  play: { ...Fonts.Styles.ButtonSmall, color: theme.mint },
}));
