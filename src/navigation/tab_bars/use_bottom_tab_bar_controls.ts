import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/store';
import { useIsMounted, withHookProperty } from '@/ui/hooks';
import { HAS_NATIVE_DRIVER } from '@/ui/native_driver';
import {
  BottomTabBarAnimatedValueContext,
  blockBarAnimation,
  checkIsBarAway,
  createBarAnimation,
  markBarAway,
} from './bar_animation';
import { INITIAL_SCROLL_TRACK, trackScroll } from './scroll_rules';

export const BASE_BOTTOM_TAB_BAR_HEIGHT = 60;

/** The bar reaches a little into the space that phones keep free for their home gesture. */
const INSET_OVERLAP = 16;
const ANIMATION_DURATION = 100;

/** 0 on a tablet in landscape, where the tabs stand at the side. */
export function useReliableBottomTabBarHeight(): number {
  const { bottom } = useSafeAreaInsets();
  const isSplit = useAppSelector((state) => state.device.isSplit);
  if (isSplit) return 0;
  return BASE_BOTTOM_TAB_BAR_HEIGHT + (bottom > 0 ? bottom - INSET_OVERLAP : 0);
}

/** Lets a screen hide and show the bottom bar, follow its scrolling, and learn its height. */
export function useBottomTabBarControls() {
  const height = useReliableBottomTabBarHeight();
  const isSplit = useAppSelector((state) => state.device.isSplit);
  const [ownBar] = useState(createBarAnimation);
  const bar = useContext(BottomTabBarAnimatedValueContext) ?? ownBar;
  const navigation = useContext(NavigationContext);
  const isMountedRef = useIsMounted();
  const phaseRef = useRef<'none' | 'hiding' | 'showing'>('none');
  const trackRef = useRef(INITIAL_SCROLL_TRACK);

  const move = (phase: 'hiding' | 'showing', duration: number) => {
    phaseRef.current = phase;
    markBarAway(bar, phase === 'hiding');
    Animated.timing(bar.animation, {
      toValue: phase === 'hiding' ? 1 : 0,
      duration,
      useNativeDriver: HAS_NATIVE_DRIVER,
    }).start(() => {
      // It may have been cut short by another screen's controls, or by a newer move of these.
      if (phaseRef.current === phase) phaseRef.current = 'none';
    });
  };

  const hide = (duration = ANIMATION_DURATION, force = false) => {
    if (isSplit) return;
    if (!force && (!isMountedRef.current || bar.animationBlockRef.current)) return;
    move('hiding', duration);
  };

  const show = (block = false, duration = ANIMATION_DURATION, force = false) => {
    if (isSplit) return;
    if (!force && bar.animationScreenLockRef.current === 'hide') return;
    if (block && !bar.animationBlockRef.current) {
      blockBarAnimation(bar);
    } else if (!force) {
      const isBusy = phaseRef.current === 'showing' || bar.animationBlockRef.current;
      if (isBusy || !isMountedRef.current) return;
    }
    move('showing', duration);
  };

  const isAway = () => checkIsBarAway(bar);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Under the page that has just opened, the one before may still run out, or seem to be at its top.
    if (navigation?.isFocused() === false) return;
    // The Tab key or another screen may have brought back the bar that this list sent away.
    const wasVisible = trackRef.current.isBarVisible || !isAway();
    const track = { ...trackRef.current, isBarVisible: wasVisible };
    trackRef.current = trackScroll(track, {
      offset: nativeEvent.contentOffset.y,
      contentHeight: nativeEvent.contentSize.height,
      visibleHeight: nativeEvent.layoutMeasurement.height,
    });
    const { isBarVisible } = trackRef.current;
    if (isBarVisible === wasVisible) return;
    if (isBarVisible) show();
    else hide();
  };

  return {
    ...bar,
    hide,
    show,
    isAway,
    height,
    scrollViewProps: { onScroll, scrollEventThrottle: 200 },
  };
}

export const withReliableBottomTabBarHeight = withHookProperty(
  'reliableBottomTabBarHeight',
  useReliableBottomTabBarHeight,
);
