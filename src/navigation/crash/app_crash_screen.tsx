/*
 * Draws a full page of apology with several ways on: help, the web application, a restart and the
 * app store. The caller decides what the main button does. With a way out of its own, that takes
 * the main button and the restart moves to a lesser one below; without it, the restart is the main
 * button.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { buildSettings, getAppStoreUrl } from '@/core/config';
import { openExternalLink } from '@/core/prompts';
import { IntercomArticles, presentIntercomContent } from '@/core/support';
import { restartApp } from '@/platform/updates';
import { GradientButton, IconButton } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts, redesignDarkTheme as theme } from '@/ui/theme';

const webHost = buildSettings.domains.mainWeb;
/** On narrower windows the texts need the room. */
const WIDEST_WITHOUT_PICTURE = 360;

// Written out here: the catalogue of texts may be what failed.
const texts = {
  heading: 'Something went wrong!',
  sorry: "We're very sorry for the inconvenience",
  working:
    "If you're seeing this page, alarm bells are already going off for us. We are working to fix this issue as quickly as possible",
  beforeLink: 'If the issue persists, you can utilize the web application at ',
  afterLink: ' while we work on resolving the problem',
};

/**
 * The web link and the store button both go through here, so both ask for the same fallback when
 * the address can't be opened.
 */
const open = (address: string) => openExternalLink(address, { useClipboardOnFailure: true });

/**
 * It has the shape of a way out, so that either of them can be spread into the main button.
 */
const restart = { text: 'RESTART APP', onPress: () => restartApp() };

interface AppCrashScreenProps {
  /** Where only one screen or sheet has failed, the app goes on from here. */
  wayOut?: { text: string; onPress: () => void };
}

/** In place of whatever has failed to draw, at worst the whole app. It relies on no navigator. */
export function AppCrashScreen({ wayOut }: AppCrashScreenProps) {
  // At a width of exactly 360 the picture is left out; from there up it shows.
  const { width } = useWindowDimensions();
  // The help button is placed absolutely, and the padding of the page does not move it. It has to
  // clear the status bar by itself: an inset of 47 puts it at 55. The hook throws without a safe
  // area provider above, so this page must be drawn inside one.
  const top = useSafeAreaInsets().top + 8;
  return (
    <View style={styles.screen} testID="crash-screen">
      <IconButton
        label="Help"
        name="help-circle-outline"
        onPress={() => presentIntercomContent(IntercomArticles.APP_IS_CRASHING)}
        size={26}
        style={[styles.help, { top }]}
      />
      {width > WIDEST_WITHOUT_PICTURE && <Icon color={theme.salmon} name="warning" size={72} />}
      <AppText accessibilityRole="header" style={styles.heading}>
        {texts.heading}
      </AppText>
      <AppText style={styles.text}>{texts.sorry}</AppText>
      <AppText style={styles.text}>{texts.working}</AppText>
      <AppText style={styles.text}>
        {texts.beforeLink}
        <AppText
          accessibilityRole="link"
          onPress={() => open(`https://${webHost}`)}
          style={styles.link}
        >
          {webHost}
        </AppText>
        {texts.afterLink}
      </AppText>
      <GradientButton {...(wayOut ?? restart)} style={styles.button} />
      {wayOut && (
        <AppText accessibilityRole="button" onPress={restart.onPress} style={styles.lesserButton}>
          {restart.text}
        </AppText>
      )}
      <AppText
        accessibilityRole="button"
        onPress={() => open(getAppStoreUrl())}
        style={styles.lesserButton}
      >
        REINSTALL FROM APP STORE
      </AppText>
    </View>
  );
}

/**
 * The padding of the lesser buttons is also what makes their single line of text large enough to
 * press.
 */
const styles = StyleSheet.create({
  screen: {
    // In a sheet it takes the height that it needs.
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 32,
    backgroundColor: ColorsV2.SPLASH_BACKGROUND_COLOR,
  },
  help: { position: 'absolute', right: 8 },
  heading: { ...Fonts.Styles.H3, textAlign: 'center', color: theme.primaryText },
  text: { ...Fonts.Styles.Body2, textAlign: 'center', lineHeight: 20, color: theme.secondaryText },
  link: { color: theme.mint },
  button: { alignSelf: 'stretch', marginTop: 16 },
  lesserButton: { ...Fonts.Styles.Body2, padding: 12, color: theme.secondaryText },
});
