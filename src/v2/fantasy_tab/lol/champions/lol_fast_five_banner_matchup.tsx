/*
 * Renders a pressable strip that opens the fast_five_popup modal for a league, and exports the
 * opener so that the same modal can be shown without the strip. The strip draws nothing and takes
 * no room unless the league is found and its rules have the bonus. The league's id is all that
 * goes to the modal, so nothing of the matchup itself is passed on.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { lolImages } from '@/assets/catalogues/lol';
import { openGlobalModal } from '@/core/message_bus';
import { hasFastFive } from '@/rules/lol';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { useLeagueValue } from '../../hooks';

/** Explains the bonus for the fastest. */
export const openFastFive = (leagueId: string): void =>
  openGlobalModal({
    modal: 'fast_five_popup',
    modalPosition: 'bottom',
    modalParams: { leagueId },
  });

/** Leads from a matchup to the explanation, in leagues that have the bonus. */
export function LolFastFiveBannerMatchup({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  // The 80 appended to purple below is an alpha in hex, 128 of 255, so the gradient ends half
  // transparent. This needs the theme's purple to be a six-digit hex colour.
  const { backgroundBase, primaryText, purple } = useAppTheme();
  // The selector can be handed no league; the double negation then gives false, so a missing
  // league hides the banner just as one without the bonus does.
  const isShown = useLeagueValue(leagueId, (league) => !!league && hasFastFive(league));
  // The return stands after the hooks, since React needs the same hooks in the same order at each
  // render.
  if (!isShown) return null;
  return (
    <Touchable onPress={() => openFastFive(leagueId)}>
      <LinearGradient colors={[backgroundBase, `${purple}80`]} style={styles.banner}>
        <Picture size={40} source={lolImages.fast_five} />
        <View style={styles.texts}>
          <AppText style={styles.text}>Get an extra bonus for your players with</AppText>
          <View aria-label="Fast Five" role="img">
            <Picture source={lolImages.fast_five_name} style={styles.name} />
          </View>
        </View>
        <Icon color={primaryText} name="information-circle-outline" size={22} />
      </LinearGradient>
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  banner: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 8,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: theme.purple,
  },
  texts: { flex: 1, minWidth: 0, gap: 3 },
  text: { ...Fonts.Styles.Body3, lineHeight: 16, color: theme.primaryText },
  name: { width: 114, height: 11 },
}));
