import { createContext, type ReactNode, use, useState } from 'react';
import { Animated } from 'react-native';
import { HAS_NATIVE_DRIVER } from '../native_driver';
import { withHookProperties } from './with_hook_property';

const createOffsets = () => ({
  leagueTranslate: new Animated.Value(0),
  feedTopicTranslate: new Animated.Value(0),
  feedChannelTranslate: new Animated.Value(0),
});

/**
 * How far the chat screens stand to the side while they slide. Their transitions move these
 * numbers and the bottom tab bar follows them.
 */
export const ChatNavigationContext = createContext(createOffsets());

export function ChatNavigationContextProvider({ children }: { children?: ReactNode }) {
  const [offsets] = useState(createOffsets);
  return <ChatNavigationContext value={offsets}>{children}</ChatNavigationContext>;
}

/** About as long as a card slides; in browsers cards don't. */
const SLIDE_DURATION = HAS_NATIVE_DRIVER ? 250 : 0;

/** Moves one of the numbers along with the card that opens or closes. */
export const slideWithCard = (offset: Animated.Value, isOpen: boolean) =>
  Animated.timing(offset, {
    toValue: isOpen ? 1 : 0,
    duration: SLIDE_DURATION,
    useNativeDriver: HAS_NATIVE_DRIVER,
  }).start();

export const useChatNavigationContext = () => use(ChatNavigationContext);

export const withChatNavigationContext = withHookProperties(useChatNavigationContext, 'hook');
