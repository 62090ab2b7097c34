import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useAppWindowDimensions } from '@/ui/hooks';
import { useChatModalDeltaYContext } from '../chat_modal/drag_offsets';
import { LEAGUE_HEADER_HEIGHT } from '../chat_modal/sizes';

interface UnderChatProps {
  /** The name of the chat's route. */
  chat: string;
  barHeight: number;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Under an open chat the bar can't be seen; it comes back as the chat is dragged down. */
export function UnderChat({ chat, barHeight, style, children }: UnderChatProps) {
  const { height } = useAppWindowDimensions();
  const offset = useChatModalDeltaYContext().register(chat);
  const way = [height / 2, height - LEAGUE_HEADER_HEIGHT - barHeight];
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), way, [0, 1], 'clamp'),
  }));
  return (
    <Animated.View pointerEvents="none" style={[style, fade]}>
      {children}
    </Animated.View>
  );
}
