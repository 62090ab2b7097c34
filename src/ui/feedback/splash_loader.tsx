import { useState } from 'react';
import { Image, Platform, StatusBar, StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { useTimeout } from '../hooks/use_timeout';
import { ColorsV2 } from '../theme';

// The picture and the size of the system's own splash, which this takes over from unnoticed.
const LOGO = require('@/assets/adaptive_icon.png');

/** Covers the app from its start until there is something to show, and never again. */
export function SplashLoader({ alwaysVisible = false }: { alwaysVisible?: boolean }) {
  const isWanted = useAppSelector((state) => state.nativeUI.splashScreenVisible);
  const [isShown, setIsShown] = useState(true);
  useTimeout(() => setIsShown(false), isWanted ? null : 0);

  if (!isShown && !alwaysVisible) return null;
  return (
    <View
      accessibilityLabel={localize(KEYS.feedback.loading)}
      accessibilityRole="progressbar"
      accessible
      style={styles.cover}
    >
      {Platform.OS === 'android' && <StatusBar hidden />}
      <Image aria-hidden fadeDuration={0} source={LOGO} style={styles.logo} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: ColorsV2.SPLASH_BACKGROUND_COLOR,
  },
  logo: { width: 288, height: 288 },
});
