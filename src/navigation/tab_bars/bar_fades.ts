import { Animated } from 'react-native';
import { useChatNavigationContext } from '@/ui/hooks';
import { isOnFocusedChain, type StateNode } from '../navigation_state';

const SCREENS_WITH_CHAT = ['PicksIndexScreen', 'LeaguesDetailScreen'];

/** The route of the chat that lies open over the bar, if one does. */
export function findChatOverBar(tabs: StateNode): string | undefined {
  const screen = SCREENS_WITH_CHAT.find((name) => isOnFocusedChain(tabs, name));
  return screen && isOnFocusedChain(tabs, ':ChatModal') ? `${screen}:ChatModal` : undefined;
}

/** The bar takes on the colour of cards as a screen of that colour slides in above it. */
export function useCardGroundOpacity(tabs: StateNode) {
  const { leagueTranslate, feedTopicTranslate, feedChannelTranslate } = useChatNavigationContext();
  const rows: [names: string[], opacity: Animated.AnimatedInterpolation<number> | number][] = [
    [['FantasyTab'], leagueTranslate],
    [['FeedTab', 'ChatScreen'], feedTopicTranslate],
    [['FeedTab', 'ChannelScreen'], Animated.multiply(feedChannelTranslate, 0.5)],
    [['PicksTab'], 1],
  ];
  return rows.find(([names]) => names.every((name) => isOnFocusedChain(tabs, name)))?.[1] ?? 0;
}
