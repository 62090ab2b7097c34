import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { logExceptionMessage } from '@/core/crash';
import { messageStream } from '@/core/message_bus';
import { getIsModalOpen, setIsModalOpen, waitForTables } from '../navigation_service';
import {
  closeModal,
  type ModalMessage,
  type ModalState,
  type ModalTable,
  NO_MODAL,
  reduceModal,
} from './modal_state';

type MessageType = 'global_modal' | 'global_full_modal';
type HeardMessage = ModalMessage & { callback?: () => void };

// A screen may mount a host of its own above the app's. New modals open in the one mounted last.
const mountedHosts: { type: MessageType }[] = [];

/** The modal of a host, as the messages of that type on the bus make it. */
export function useGlobalModal(type: MessageType, contents: ModalTable) {
  const [state, setState] = useState(NO_MODAL);
  // Several messages may come before the next drawing; each is judged by what the last one left.
  const latest = useRef(state);
  const afterClose = useRef<(() => void) | undefined>(undefined);

  const apply = (next: ModalState) => {
    if (next === latest.current) return false;
    latest.current = next;
    setState(next);
    setIsModalOpen(next.visible);
    return true;
  };

  const onMessage = useEffectEvent((message: HeardMessage, hearAgain: () => void) => {
    const { action, modal = '', callback } = message;
    if (action === 'open') {
      if (!contents[modal] && waitForTables(hearAgain)) return;
      if (!contents[modal]) return logExceptionMessage(`There is no ${type} called "${modal}"`);
      if (contents[modal].yieldsToOthers && getIsModalOpen()) return;
    }
    if (!apply(reduceModal(latest.current, message, contents))) return;
    if (action === 'open') Keyboard.dismiss();
    if (action === 'close') afterClose.current = callback;
  });

  useEffect(() => {
    const host = { type };
    mountedHosts.push(host);
    const isOnTop = () => mountedHosts.findLast((other) => other.type === type) === host;
    const hear = (message: HeardMessage) => onMessage(message, () => hear(message));
    const subscription = messageStream
      .filter((message) => message.type === type && (message.action !== 'open' || isOnTop()))
      .subscribe(hear);
    return () => {
      subscription.dispose();
      mountedHosts.splice(mountedHosts.indexOf(host), 1);
      if (latest.current.visible) setIsModalOpen(false);
    };
  }, [type]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once the closed state is drawn
  useEffect(() => {
    const callback = afterClose.current;
    afterClose.current = undefined;
    callback?.();
  }, [state]);

  /** Closes what this drawing shows, and tells whether it was still there to be closed. */
  const close = () => {
    const { opening, modal } = latest.current;
    return modal !== '' && opening === state.opening && apply(closeModal(latest.current));
  };

  return { ...state, content: contents[state.modal], close };
}
