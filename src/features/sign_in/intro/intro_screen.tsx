/*
 * Shows the opening carousel with its sign-up and log-in buttons. The slide index is shared by the
 * carousel, the dots and the clips: the current clip plays, and its end moves the index on, which
 * starts the next one. A drag stops that automatic turning, while the index still follows the
 * user's swipes. A notice above the buttons appears when the store says that a session has ended.
 */
import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sampleUser } from '@/core/analytics';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { CheckUpdatesButton } from '@/features/updates';
import { navigateMainNested } from '@/navigation';
import { BarePressable, GradientButton } from '@/ui/buttons';
import { useAppWindowDimensions } from '@/ui/hooks';
import { GradientImageTile } from '@/ui/images';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { PageCarousel, PageDots } from '@/ui/onboarding';
import { AppText, BALANCED } from '@/ui/text';
import { ColorsV2, Fonts, redesignDarkTheme, ThemeContext } from '@/ui/theme';
import { COLUMN } from '../form/step';
import { SecondChoice } from '../form/text_link';
import { ClipStage } from './clip_stage';
import { listSlides } from './slides';

const signUp = () =>
  navigateMainNested('LoginScreenStack', 'SignupPhoneOrEmailScreen', { showCloseIcon: true });
const logIn = () => navigateMainNested('LoginScreenStack', 'LoginScreen');

/** What a stranger sees first: six slides that turn by themselves until somebody turns one. */
export function IntroScreen() {
  const { width } = useAppWindowDimensions();
  // Clips pause while another screen has the focus, so the slides do not move on unseen.
  const isFocused = useIsFocused();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  // Used twice: the slides are padded by it plus 40, and the header that floats over them is
  // placed by it, which keeps both clear of the status bar.
  const top = useAppSelector(({ device }) => device.statusBarHeightIncludingNotch);
  const [slideIndex, setSlideIndex] = useState(0);
  // Nothing sets this back to true, so one drag ends the turning for as long as the screen stays
  // mounted.
  const [autoScroll, setAutoScroll] = useState(true);
  // Set by a long press on the tile in the header. The tile is kept out of the accessibility tree
  // and the tab order, since it does nothing that a user needs.
  const [showDebugButton, setShowDebugButton] = useState(false);
  const hasSessionEnded = useAppSelector(({ error }) => error.hasSessionEnded);
  // The list is built anew on each render, but its Clip components are the same module-level
  // references, so React keeps the clips mounted and their playback is not restarted.
  const slides = listSlides();

  const { forceStatusBar } = use(ThemeContext);
  // Without braces, the result of forceStatusBar goes to React as the effect's cleanup; wrapping
  // the call in a block would drop it.
  useEffect(() => forceStatusBar('light'), [forceStatusBar]);
  useEffect(() => {
    sampleUser();
  }, []);

  // Called when a clip ends. The remainder wraps round: with six slides, index 5 gives 6 % 6 = 0,
  // the first slide again. After a drag it does nothing.
  const advance = () => {
    if (autoScroll) setSlideIndex((slideIndex + 1) % slides.length);
  };

  return (
    <SafeAreaBottomContainer style={styles.screen}>
      <PageCarousel
        index={slideIndex}
        onDragStart={() => setAutoScroll(false)}
        onIndexChange={setSlideIndex}
        style={styles.carousel}
        testID="intro-slides"
        width={width}
      >
        {slides.map(({ Clip, title, text }, index) => (
          <View key={title} style={[styles.carousel, { paddingTop: top + 40 }]}>
            <ClipStage fadeHeight={80} onEnd={advance} paused={!isFocused || index !== slideIndex}>
              <Clip />
            </ClipStage>
            <View style={[COLUMN, styles.words, { marginTop: isSmallScreen ? 10 : 24 }]}>
              <AppText role="heading" screenShrink={4} style={styles.title}>
                {title}
              </AppText>
              <AppText {...BALANCED} style={styles.text}>
                {text}
              </AppText>
            </View>
          </View>
        ))}
      </PageCarousel>
      <PageDots
        color={ColorsV2.APP_GREY_500}
        fillColor={ColorsV2.LIGHT_FONT}
        fillSize={16}
        index={slideIndex}
        numItems={slides.length}
        size={8}
      />
      <View style={[COLUMN, styles.footer]}>
        {hasSessionEnded && (
          <AppText accessibilityRole="alert" style={styles.ended}>
            {localize(KEYS.introScreen.sessionEnded)}
          </AppText>
        )}
        <GradientButton
          onPress={signUp}
          text={localize(KEYS.introScreen.signupButton)}
          textStyles={styles.signUp}
          type="dark"
        />
        <SecondChoice
          onPress={logIn}
          testID="btn-login"
          text={localize(KEYS.introScreen.loginButton)}
        />
      </View>
      <View style={[styles.header, { top }]}>
        <BarePressable
          accessible={false}
          onLongPress={() => setShowDebugButton(true)}
          tabIndex={-1}
          testID="intro-tile"
        >
          <GradientImageTile width={45} />
        </BarePressable>
        {showDebugButton && <CheckUpdatesButton />}
      </View>
    </SafeAreaBottomContainer>
  );
}

/**
 * The header lies over the carousel, and box-none lets touches between its children through, so a
 * swipe that starts there still turns the slide.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingBottom: 16, backgroundColor: redesignDarkTheme.backgroundDark },
  header: {
    position: 'absolute',
    left: 24,
    right: 24,
    marginTop: 12,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  carousel: { flex: 1 },
  // Room for the longest text, so that all clips stand level.
  words: { minHeight: 104, gap: 4, paddingBottom: 8 },
  title: { ...Fonts.Styles.H2, textAlign: 'center', color: ColorsV2.APP_GREY_100 },
  text: { ...Fonts.Styles.Body1, lineHeight: 22, textAlign: 'center', color: '#ffffff' },
  footer: { marginTop: 24 },
  ended: { ...Fonts.Styles.Body2, marginBottom: 12, textAlign: 'center', color: ColorsV2.APP_MINT },
  signUp: { textTransform: 'uppercase', color: redesignDarkTheme.backgroundDark },
});
