import { Dimensions, type GestureResponderEvent, Platform } from 'react-native';
import { openGlobalFullModal } from '@/core/message_bus';
import { triggerHaptic } from '@/platform/haptics';
import type { CachedComment, ParentType } from '@/state/comment';

export type OpenMenu = (press: GestureResponderEvent) => void;

/** A message, and the chat in which it stands. */
export interface MenuSubject {
  comment: CachedComment;
  chatType: ParentType;
  parentId: string;
  channelId?: string | null;
  sport?: string;
}

const LEAST_ROOM_BELOW = Platform.OS === 'ios' ? 150 : 100;

/** Opens a message's menu at a press. One by the keyboard has no place, and takes the middle. */
export function openMessageMenu(subject: MenuSubject, press?: GestureResponderEvent): void {
  const { height } = Dimensions.get('window');
  const position = Math.min(press?.nativeEvent?.pageY || height / 2, height - LEAST_ROOM_BELOW);
  triggerHaptic('impactMedium');
  openGlobalFullModal({
    modal: 'reaction_menu',
    modalParams: { ...subject, position, backdropColor: 'transparent', backdropOpacity: 0 },
  });
}
