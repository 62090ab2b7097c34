import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { Icon } from '@/ui/icons';
import { HAS_NATIVE_DRIVER } from '@/ui/native_driver';
import { AppText } from '@/ui/text';
import { Fonts } from '@/ui/theme';
import { useIsOnline } from './use_is_online';

const HIDDEN_OFFSET = -50;
const MOVE_DURATION = 250;
/** Right after the start the device may not know its network yet. */
const START_DELAY = 400;

/** Comes down over the screen while the platform cannot be reached. */
export function NoInternetBanner() {
  const isOnline = useIsOnline();
  const top = useAppSelector((state) => state.device.statusBarHeightIncludingNotch);
  const [isStarted, setIsStarted] = useState(false);
  const [offset] = useState(() => new Animated.Value(HIDDEN_OFFSET));

  useEffect(() => {
    const timer = setTimeout(() => setIsStarted(true), START_DELAY);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (!isStarted) return;
    Animated.timing(offset, {
      toValue: isOnline ? HIDDEN_OFFSET : top,
      duration: MOVE_DURATION,
      useNativeDriver: HAS_NATIVE_DRIVER,
    }).start();
  }, [isOnline, isStarted, offset, top]);

  if (isOnline) return null;
  return (
    <Animated.View
      accessibilityLiveRegion="assertive"
      accessibilityRole="alert"
      pointerEvents="none"
      style={[styles.row, { transform: [{ translateY: offset }] }]}
    >
      <View style={styles.pill}>
        <Icon name="cloud-offline-outline" size={16} />
        <AppText style={styles.text}>{localize(KEYS.navigation.noInternet)}</AppText>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { position: 'absolute', top: 0, left: 0, right: 0, height: 24, alignItems: 'center' },
  pill: {
    height: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: 'rgba(186, 130, 76, 0.9)',
  },
  text: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 14, lineHeight: 20, color: 'white' },
});
