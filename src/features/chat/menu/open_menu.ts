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

/** A press by the keyboard has no place of its own. */
function findPlace({ nativeEvent, target }: GestureResponderEvent) {
  if (nativeEvent?.pageY) return { x: nativeEvent.pageX, y: nativeEvent.pageY };
  const box = target?.getBoundingClientRect?.();
  return box && { x: box.x + box.width / 2, y: box.y };
}

/** Opens a message's menu at a press, or else in the middle. */
export function openMessageMenu(subject: MenuSubject, press?: GestureResponderEvent): void {
  const { width, height } = Dimensions.get('window');
  const { x: across, y } = (press && findPlace(press)) ?? { x: width / 2, y: height / 2 };
  const position = Math.min(y, height - LEAST_ROOM_BELOW);
  triggerHaptic('impactMedium');
  openGlobalFullModal({
    modal: 'reaction_menu',
    modalParams: { ...subject, position, across, backdropColor: 'transparent', backdropOpacity: 0 },
  });
}
