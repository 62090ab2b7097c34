import type { ReactNode } from 'react';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import { useAppStore } from '@/core/store';
import { getChannel } from '@/state/channel';
import { openShareModal, SHARE_TYPE, type ShareType } from '@/state/share';
import { Touchable } from '@/ui/buttons';

interface ShareButtonProps {
  shareType?: ShareType;
  shareData: object;
  /** Draws what is seen of it, and what names it. */
  renderButton: () => ReactNode;
  channelId?: string | null;
  tag?: object | null;
  /** The one message of a topic that is meant. */
  comment?: object | null;
  onPressed?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Under a message, a long press still opens the message's menu. */
  showReactionsOnLongPress?: (press: GestureResponderEvent) => void;
}

/** Opens the share sheet for a card's content. */
export function ShareButton({ shareType = SHARE_TYPE.TOPIC, tag, ...props }: ShareButtonProps) {
  const { dispatch, getState } = useAppStore();
  function open() {
    const channel = getChannel(getState(), props.channelId ?? '') ?? {};
    const params = { channel, tag, comment: props.comment };
    dispatch(openShareModal(props.shareData, shareType, params));
    props.onPressed?.();
  }
  return (
    <Touchable onLongPress={props.showReactionsOnLongPress} onPress={open} style={props.style}>
      {props.renderButton()}
    </Touchable>
  );
}
