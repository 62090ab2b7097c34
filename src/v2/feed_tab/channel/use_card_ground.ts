import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { slideWithCard, useChatNavigationContext } from '@/ui/hooks';

/** Lets the tab bar take on the colour of a page of the feed while that slides in above it. */
export function useCardGround(card: 'feedChannelTranslate' | 'feedTopicTranslate') {
  const offset = useChatNavigationContext()[card];
  const isFocused = useIsFocused();
  useEffect(() => slideWithCard(offset, isFocused), [offset, isFocused]);
}
