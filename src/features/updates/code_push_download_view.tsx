/*
 * Shows the splash logo and a progress bar during a download, and after a delay offers a way past
 * it. The progress comes from the owner and is only drawn here; the view's own state is maySkip,
 * which the timeout turns on. Pressing Skip just calls onPressSkip, so it is for the owner to take
 * the view away.
 */
import { useState } from 'react';
import { Animated, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { Touchable } from '@/ui/buttons';
import { SplashLoader } from '@/ui/feedback';
import { useTimeout } from '@/ui/hooks';
import { AnimatedProgressBar } from '@/ui/indicators';
import { useAnimatedTo } from '@/ui/motion';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { Duration } from '@/utils/duration';

/**
 * The delay takes no account of progress: a download that is nearly done still brings up the Skip
 * link.
 */
const SKIP_DELAY = Duration.seconds(8);
const SLIDE_DURATION = 800;
const SLIDE_DISTANCE = 100;

interface CodePushDownloadViewProps {
  /** From 0 to 100. */
  codePushDownloadProgress: number;
  onPressSkip: () => void;
}

/** Stands in the app's place while an update that cannot wait arrives. */
export function CodePushDownloadView({
  codePushDownloadProgress: progress,
  onPressSkip,
}: CodePushDownloadViewProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const safeAreaBottom = useAppSelector((state) => state.device.safeAreaBottom);
  const [maySkip, setMaySkip] = useState(false);
  useTimeout(() => setMaySkip(true), SKIP_DELAY);
  // The target is 100 before skipping is allowed and 0 after, so the footer appears low and slides
  // up into place. The hook stands outside the condition that mounts the footer, as hooks must run
  // on each render.
  const translateY = useAnimatedTo(maySkip ? 0 : SLIDE_DISTANCE, SLIDE_DURATION);

  // The drawn bar takes a share of one and the accessibility value a percentage: 45 is drawn as
  // 0.45 and announced as 45 of 100. The logo is hidden from screen readers.
  return (
    <View style={styles.screen}>
      <View aria-hidden style={styles.logo}>
        <SplashLoader alwaysVisible />
      </View>
      <View
        accessibilityLabel="Downloading an update"
        accessibilityRole="progressbar"
        accessible
        aria-valuemax={100}
        aria-valuemin={0}
        aria-valuenow={progress}
        style={styles.bar}
      >
        <AnimatedProgressBar backgroundColor={`${theme.white}22`} progress={progress / 100} />
      </View>
      {maySkip && (
        <Animated.View
          style={[styles.footer, { bottom: safeAreaBottom + 10, transform: [{ translateY }] }]}
        >
          <Touchable onPress={onPressSkip} style={styles.skipArea}>
            <AppText style={styles.question}>
              Taking too long? <AppText style={styles.skip}>Skip</AppText>
            </AppText>
          </Touchable>
        </Animated.View>
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, justifyContent: 'center', gap: 24, overflow: 'hidden' },
  logo: { height: 120 },
  bar: { marginHorizontal: 40 },
  footer: { position: 'absolute', alignSelf: 'center' },
  skipArea: { padding: 14 },
  question: { ...Fonts.Styles.Body2, color: theme.secondaryText },
  skip: { ...Fonts.Styles.Body2Bold, color: theme.white, textDecorationLine: 'underline' },
}));
