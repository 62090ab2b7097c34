/*
 * Shows who else is typing in a chat. `useTypingNames` listens on the chat's socket channel and
 * holds the names in the order they began, each with a timer that removes it unless a new event
 * renews it. A message from someone removes them at once. Hidden authors are filtered out only
 * when the names are read, and the component names the first and counts the rest.
 */
import { useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { mainSocket } from '@/core/realtime';
import { type RootState, useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import type { Comment } from '@/state/comment';
import { isAuthorHidden } from '@/state/local_data';
import { getPermissions } from '@/state/role';
import { LoadingDots } from '@/ui/buttons';
import { useAppState } from '@/ui/hooks';
import { Center, Row } from '@/ui/layout';
import { useGetTheme } from '@/ui/theme';
import { throttle } from '@/utils/time_windows';
import { findUserId } from '../mentions/candidates';
import { ChatText } from '../row/chat_text';
import type { ChatPlace } from '../types';

/**
 * Milliseconds a name stays after its last event, as no event says that someone has stopped.
 */
const TYPING_LASTS = 8000;
const BETWEEN_EVENTS = 1000;

/** When the one who is named stops, the latest to begin is named in their place. */
function without(names: string[], name: string): string[] {
  const rest = names.filter((other) => other !== name);
  // From a, b, c the end of a gives c, b, while the end of b gives a, c and the named one stays.
  return names[0] === name ? [...rest.slice(-1), ...rest.slice(0, -1)] : rest;
}

/** The event tells no more than the name of who is typing. */
function isHidden(state: RootState, chat: ChatPlace, name: string): boolean {
  const { chatType, parentId, channelId } = chat;
  const userId = findUserId(state, chatType, parentId, name) ?? '';
  return isAuthorHidden(state, userId, getPermissions(state, channelId));
}

/** The others who are typing, the one to name first. */
function useTypingNames(chat: ChatPlace): string[] {
  const topic = `${chat.chatType}:${chat.parentId}`;
  const ownName = useAppSelector((state) => state.auth.user?.display_name);
  const isInBackground = useAppState() === 'background';
  const [names, setNames] = useState<string[]>([]);

  useEffect(() => {
    // In the background the channel is left and the names are cleared by the cleanup. Coming back
    // joins again with an empty list.
    if (isInBackground) return;
    const timers = new Map<string, ReturnType<typeof setTimeout>>();
    const stop = (name: string) => {
      clearTimeout(timers.get(name));
      // `delete` is false for a name that isn't held, so a message from someone who wasn't typing
      // changes no state.
      if (timers.delete(name)) setNames((held) => without(held, name));
    };
    const start = throttle<string>(BETWEEN_EVENTS, (name) => {
      // A name already held only gets a new timer. It keeps its place and isn't added twice.
      if (timers.has(name)) clearTimeout(timers.get(name));
      else setNames((held) => [...held, name]);
      timers.set(name, setTimeout(stop, TYPING_LASTS, name));
    });
    const channel = mainSocket.openChannel(topic);
    channel.on('typing', ({ name }: { name: string }) => {
      // The user's own events come back on the channel and must not be shown.
      if (name !== ownName) start(name);
    });
    channel.on('message_created', ({ author_display_name: name }: Comment) => {
      // An event that still waits its turn would bring the author back.
      start.cancel();
      stop(name);
    });
    channel.join();
    return () => {
      channel.leave();
      // A waiting event has to be cancelled before the names are stopped, or it would set a timer
      // and a name after the cleanup. Stopping each name also empties the state, so the next chat
      // doesn't begin with these names.
      start.cancel();
      for (const name of [...timers.keys()]) stop(name);
    };
  }, [topic, ownName, isInBackground]);

  // Filtering here and not on arrival lets a name vanish or return as soon as the store changes.
  // The shallow comparison is needed because `filter` makes a new array each time.
  return useAppSelectorShallowEqual((state) =>
    names.filter((name) => !isHidden(state, chat, name)),
  );
}

export function ChatTypingIndicator(chat: ChatPlace) {
  const theme = useGetTheme();
  // Three names a, b, c read as "a and 2 more are typing...".
  const [first, ...others] = useTypingNames(chat);
  // The live region stays mounted with nobody typing, so a name that appears is a change within it
  // that can be announced.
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
