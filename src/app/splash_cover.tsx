import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { LoadingView } from '@/ui/feedback';
import { ColorsV2 } from '@/ui/theme';

/** Covers the app from its start until there is something to show. */
export function SplashCover() {
  const isVisible = useAppSelector((state) => state.nativeUI.splashScreenVisible);
  if (!isVisible) return null;
  return (
    <View style={styles.cover}>
      <LoadingView />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: ColorsV2.SPLASH_BACKGROUND_COLOR },
});
