import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppWindowDimensions } from '@/ui/hooks';
import { useChatModalDeltaYContext } from '../chat_modal/drag_offsets';
import { getLeagueChatModalSnapPoints } from '../chat_modal/sizes';

interface UnderChatProps {
  /** The name of the chat's route. */
  chat: string;
  barHeight: number;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Under an open chat the bar can't be seen; it comes back as the chat is dragged down. */
export function UnderChat({ chat, barHeight, style, children }: UnderChatProps) {
  const window = useAppWindowDimensions();
  const insets = useSafeAreaInsets();
  const offset = useChatModalDeltaYContext().register(chat);
  const isSquad = chat.startsWith('Picks');
  const { expanded, collapsed } = getLeagueChatModalSnapPoints(window, insets, barHeight, isSquad);
  const way = [(expanded.y + collapsed.y) / 2, collapsed.y];
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), way, [0, 1], 'clamp'),
  }));
  return (
    <Animated.View pointerEvents="none" style={[style, fade]}>
      {/* In browsers its parts would take presses all the same. */}
      <View inert>{children}</View>
    </Animated.View>
  );
}
