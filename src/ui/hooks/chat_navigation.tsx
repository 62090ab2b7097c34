import { createContext, type ReactNode, use, useState } from 'react';
import { Animated } from 'react-native';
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

export const useChatNavigationContext = () => use(ChatNavigationContext);

export const withChatNavigationContext = withHookProperties(useChatNavigationContext, 'hook');
