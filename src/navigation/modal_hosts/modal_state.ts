import type { ComponentType } from 'react';
import type { GlobalFullModalRecord, GlobalModalRecord } from '@/core/message_bus';

/** How a host treats a modal. */
export interface ModalBehaviour {
  /** What a screen reader calls it, where neither a `modalTitle` nor its name says that well. */
  label?: string;
  /** For sheets that draw a top edge of their own. */
  hideGrabHandle?: boolean;
  /** It may be as high as the window; others leave some of the screen in sight. */
  fillsWindow?: boolean;
  /** Only the content itself closes: "close" messages leave it open. */
  refusesClose?: boolean;
  /** Does not open while another modal is shown. */
  yieldsToOthers?: boolean;
}

/** What a global modal shows, by the name that openers use. */
export interface ModalContent extends ModalBehaviour {
  /** Receives the opener's `modalParams`, and `onClose`. */
  // biome-ignore lint/suspicious/noExplicitAny: each content takes params of its own
  component: ComponentType<any>;
}

export type ModalTable = Record<string, ModalContent>;

export interface ModalState {
  visible: boolean;
  /** Empty once it was closed, while a hidden modal keeps its name and can be shown again. */
  modal: string;
  modalPosition: 'bottom' | 'center' | 'top';
  modalPreventClose: boolean;
  modalMaxHeight?: number;
  modalParams: Record<string, unknown>;
  animation: 'fade' | 'none';
  label: string;
  /** Tells one opening from the next, also of the same modal. */
  opening: number;
}

export interface ModalMessage extends GlobalModalRecord, Pick<GlobalFullModalRecord, 'animation'> {
  action?: string;
}

export const NO_MODAL: ModalState = {
  visible: false,
  modal: '',
  modalPosition: 'bottom',
  modalPreventClose: false,
  modalParams: {},
  animation: 'fade',
  label: '',
  opening: 0,
};

/** The rest stays: the modal keeps its place and its backdrop while it leaves the screen. */
export function closeModal(state: ModalState): ModalState {
  return { ...state, visible: false, modal: '' };
}

function getLabel(name: string, { label }: ModalContent, params: { modalTitle?: string } = {}) {
  return params.modalTitle || label || name.replaceAll('_', ' ');
}

function withParams(state: ModalState, params?: object): ModalState {
  return { ...state, modalParams: { ...state.modalParams, ...params } };
}

type Change = (state: ModalState, message: ModalMessage, contents: ModalTable) => ModalState;

const changes: Record<string, Change> = {
  open: (state, { modal = '', modalPosition = 'bottom', ...message }, contents) =>
    contents[modal]
      ? {
          visible: true,
          modal,
          modalPosition,
          modalPreventClose: message.modalPreventClose === true,
          modalMaxHeight: message.modalMaxHeight,
          modalParams: { ...message.modalParams },
          animation: message.animation ?? 'fade',
          label: getLabel(modal, contents[modal], message.modalParams),
          opening: state.opening + 1,
        }
      : state,
  close: (state, _message, contents) =>
    state.visible && !contents[state.modal]?.refusesClose ? closeModal(state) : state,
  hide: (state, { modalParams }) =>
    state.modal ? { ...withParams(state, modalParams), visible: false } : state,
  show: (state, { modalParams }) =>
    state.modal ? { ...withParams(state, modalParams), visible: true } : state,
};

/** The modal after a message; the same state when the message changes nothing. */
export function reduceModal(
  state: ModalState,
  message: ModalMessage,
  contents: ModalTable,
): ModalState {
  return changes[message.action ?? '']?.(state, message, contents) ?? state;
}
