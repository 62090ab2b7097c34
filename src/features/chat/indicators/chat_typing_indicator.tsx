import { useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { mainSocket } from '@/core/realtime';
import { useAppSelector } from '@/core/store';
import type { Comment, ParentType } from '@/state/comment';
import { LoadingDots } from '@/ui/buttons';
import { useAppState } from '@/ui/hooks';
import { Center, Row } from '@/ui/layout';
import { useGetTheme } from '@/ui/theme';
import { throttle } from '@/utils/time_windows';
import { ChatText } from '../row/chat_text';

const TYPING_LASTS = 8000;
const BETWEEN_EVENTS = 1000;

/** When the one who is named stops, the latest to begin is named in their place. */
function without(names: string[], name: string): string[] {
  const rest = names.filter((other) => other !== name);
  return names[0] === name ? [...rest.slice(-1), ...rest.slice(0, -1)] : rest;
}

/** The others who are typing, the one to name first. */
function useTypingNames(topic: string): string[] {
  const ownName = useAppSelector((state) => state.auth.user?.display_name);
  const isInBackground = useAppState() === 'background';
  const [names, setNames] = useState<string[]>([]);

  useEffect(() => {
    if (isInBackground) return;
    const timers = new Map<string, ReturnType<typeof setTimeout>>();
    const stop = (name: string) => {
      clearTimeout(timers.get(name));
      if (timers.delete(name)) setNames((held) => without(held, name));
    };
    const start = throttle<string>(BETWEEN_EVENTS, (name) => {
      if (timers.has(name)) clearTimeout(timers.get(name));
      else setNames((held) => [...held, name]);
      timers.set(name, setTimeout(stop, TYPING_LASTS, name));
    });
    const channel = mainSocket.openChannel(topic);
    channel.on('typing', ({ name }: { name: string }) => name !== ownName && start(name));
    channel.on('message_created', ({ author_display_name: name }: Comment) => {
      // An event that still waits its turn would bring the author back.
      start.cancel();
      stop(name);
    });
    channel.join();
    return () => {
      channel.leave();
      start.cancel();
      for (const name of [...timers.keys()]) stop(name);
    };
  }, [topic, ownName, isInBackground]);

  return names;
}

export function ChatTypingIndicator(chat: { chatType: ParentType; parentId: string }) {
  const theme = useGetTheme();
  const [first, ...others] = useTypingNames(`${chat.chatType}:${chat.parentId}`);
  return (
    <View aria-live="polite" style={styles.block}>
      {!!first && (
        <Row style={styles.line}>
          <Center
            aria-hidden
            style={[styles.bubble, { backgroundColor: theme.chatEmbedBackgroundColor }]}
          >
            <LoadingDots color="#999999" dotSize={5} />
          </Center>
          <ChatText isQuiet look="note" numberOfLines={1}>
            {others.length > 0
              ? `${first} and ${others.length} more are typing...`
              : `${first} is typing...`}
          </ChatText>
        </Row>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { minHeight: Platform.OS === 'ios' ? 0 : 15 },
  line: { gap: 10, paddingHorizontal: 13, paddingVertical: 6 },
  bubble: { width: 32, height: 22, borderRadius: 11 },
});
