import { Animated } from 'react-native';
import { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useAppWindowDimensions, useChatNavigationContext } from '@/ui/hooks';
import { useChatModalDeltaYContext } from '../chat_modal/drag_offsets';
import { LEAGUE_HEADER_HEIGHT } from '../chat_modal/sizes';
import { isOnFocusedChain, type StateNode } from '../navigation_state';

const SCREENS_WITH_CHAT = ['PicksIndexScreen', 'LeaguesDetailScreen'];

/** Under an open chat the bar can't be seen; it comes back as the chat is dragged down. */
export function useChatModalFade(tabs: StateNode, barHeight: number) {
  const { height } = useAppWindowDimensions();
  const { animationMapRef } = useChatModalDeltaYContext();
  const screen = SCREENS_WITH_CHAT.find((name) => isOnFocusedChain(tabs, name));
  const isUnderChat = !!screen && isOnFocusedChain(tabs, ':ChatModal');
  const offset = animationMapRef.current[`${screen}:ChatModal`];
  const way = [height / 2, height - LEAGUE_HEADER_HEIGHT - barHeight];

  const style = useAnimatedStyle(() => ({
    opacity: isUnderChat ? interpolate(offset?.get() ?? 0, way, [0, 1], 'clamp') : 1,
  }));
  return { isUnderChat, style };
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
