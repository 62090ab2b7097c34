import type { StackNavigatorProps } from '@react-navigation/stack';
import { Animated, Platform } from 'react-native';
import { useChatNavigationContext } from '@/ui/hooks';

/** About as long as a card slides. */
const DURATION = 250;

/** Tells the tab bar when a league comes and goes: under its chat, the bar has the chat's colour. */
export function useLeagueSlide(): StackNavigatorProps['screenListeners'] {
  const { leagueTranslate } = useChatNavigationContext();
  return {
    state: ({ data: { state } }) =>
      Animated.timing(leagueTranslate, {
        toValue: state.routes[state.index].name === 'LeaguesDetailScreen' ? 1 : 0,
        // In browsers cards don't slide.
        duration: Platform.OS === 'web' ? 0 : DURATION,
        useNativeDriver: Platform.OS !== 'web',
      }).start(),
  };
}
