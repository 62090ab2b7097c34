/*
 * Draws the gradient banner with the offer and exports its height as a hook, so that whatever must
 * start below the banner can work out the same edge without measuring it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { referralImages } from '@/assets/catalogues/referrals';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/**
 * Height as a share of the window's width: a window 400 wide gives a banner of 128.
 */
const RATIO = 0.32;

export const useReferralBannerHeight = () => useAppWindowDimensions().width * RATIO;

/** What both sides get, as wide as the window. */
export function ReferralBanner() {
  const styles = themed.useThemedStyles();
  const height = useReferralBannerHeight();
  // The text ignores the system's font scale because the height follows from the width alone;
  // enlarged lines could be cut off by the hidden overflow. The tickets are 1.1 times as wide as
  // they are high, 140.8 by 128 in a window 400 wide.
  return (
    <LinearGradient
      colors={['#6a2bd9', '#bd66ff']}
      end={{ x: 1, y: 0.4 }}
      start={{ x: 0, y: 0 }}
      style={[styles.banner, { height }]}
    >
      <Picture
        source={referralImages.tickets}
        style={{ ...styles.tickets, width: height * 1.1, height }}
      />
      <View style={styles.texts}>
        <AppText accessibilityRole="header" allowFontScaling={false} style={styles.offer}>
          {'Give up to $100.\nGet $25.'}
        </AppText>
        <AppText allowFontScaling={false} style={styles.condition}>
          For a friend’s first deposit
        </AppText>
      </View>
    </LinearGradient>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  banner: { justifyContent: 'center', overflow: 'hidden' },
  tickets: { position: 'absolute', top: 0, right: 0 },
  texts: { gap: 4, paddingLeft: 16 },
  offer: { fontFamily: Fonts.POPPINS_BOLD, fontSize: 22, lineHeight: 28, color: theme.white },
  condition: { ...Fonts.Styles.Body3Bold, color: theme.white },
}));
