/*
 * Draws a full screen with a picture, a heading, a line of text and one button that opens the
 * app's store page. It takes no props and keeps no state, so whoever renders it decides when it
 * shows, and nothing in it closes it again.
 */
import { ScrollView } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { getAppStoreUrl } from '@/core/config';
import { openExternalLink } from '@/core/prompts';
import { GradientButton } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/** For a build that is too old to run: the only way on leads through the store. */
export function ForceUpdateAppView() {
  const styles = themed.useThemedStyles();
  return (
    <ScrollView contentContainerStyle={styles.screen} keyboardShouldPersistTaps="handled">
      <Picture size={240} source={AppImages.update_required} />
      <AppText accessibilityRole="header" style={styles.title}>
        Please Update Tavolen
      </AppText>
      <AppText style={styles.text}>
        Update the app for the latest features, bug fixes, and speed enhancements
      </AppText>
      <GradientButton
        onPress={() => openExternalLink(getAppStoreUrl())}
        style={styles.button}
        text="UPDATE APP"
      />
    </ScrollView>
  );
}

/**
 * The screen style goes on the scroll view's content: flexGrow stretches short content to the full
 * height so that it can be centred, while taller content, as with large text, still scrolls.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  title: { ...Fonts.Styles.H3, textAlign: 'center', color: theme.white },
  text: { ...Fonts.Styles.Body1, textAlign: 'center', lineHeight: 22, color: theme.secondaryText },
  button: { alignSelf: 'stretch', marginTop: 24 },
}));
