import type { StackNavigatorProps } from '@react-navigation/stack';
import { slideWithCard, useChatNavigationContext } from '@/ui/hooks';

/** Tells the tab bar when a league comes and goes: under its chat, the bar has the chat's colour. */
export function useLeagueSlide(): StackNavigatorProps['screenListeners'] {
  const { leagueTranslate } = useChatNavigationContext();
  return {
    state: ({ data: { state } }) =>
      slideWithCard(leagueTranslate, state.routes[state.index].name === 'LeaguesDetailScreen'),
  };
}
