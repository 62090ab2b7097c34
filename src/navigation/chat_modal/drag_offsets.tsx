import { createContext, type ReactNode, use, useState } from 'react';
import { makeMutable, type SharedValue, useSharedValue } from 'react-native-reanimated';

/** The top edge of each chat, by the name of its route: the `offset` of the view that is dragged. */
function createMapping() {
  const offsets: Partial<Record<string, SharedValue<number>>> = {};
  // Made for whoever asks first, so that the start does not wait for the animation library.
  const register = (name: string) => {
    offsets[name] ??= makeMutable(0);
    return offsets[name];
  };
  const unregister = (name: string) => {
    delete offsets[name];
  };
  return { animationMapRef: { current: offsets }, register, unregister };
}

const MappingContext = createContext(createMapping());

export function ChatModalDeltaYMappingProvider({ children }: { children: ReactNode }) {
  const [mapping] = useState(createMapping);
  return <MappingContext value={mapping}>{children}</MappingContext>;
}

export const useChatModalDeltaYContext = () => use(MappingContext);

const ChatModalName = createContext('');

export function ChatModalDeltaYProvider({ name, children }: { name: string; children: ReactNode }) {
  return <ChatModalName value={name}>{children}</ChatModalName>;
}

/** The top edge of the chat that the caller stands in; outside of one it stays 0. */
export function useChatModalContext() {
  const still = useSharedValue(0);
  const { register } = useChatModalDeltaYContext();
  const name = use(ChatModalName);
  return { deltaY: name ? register(name) : still };
}
