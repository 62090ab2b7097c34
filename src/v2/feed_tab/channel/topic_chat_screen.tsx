import type { ComponentProps } from 'react';
import { ChatScreen } from '@/features/chat/chat_screen';
import { useCardGround } from './use_card_ground';

/** A topic's chat inside the feed tab, above its bar. */
export function TopicChatScreen(props: Omit<ComponentProps<typeof ChatScreen>, 'hasBotomTabs'>) {
  useCardGround('feedTopicTranslate');
  return <ChatScreen {...props} hasBotomTabs />;
}
