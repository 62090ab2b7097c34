import { messageStream } from './message_stream';

/** Names a sheet or a full-screen layer; `app/modals.ts` says what each of them shows. */
export type GlobalModalName = string;

export interface GlobalModalRecord {
  modal?: GlobalModalName;
  modalParams?: object;
  modalPosition?: 'bottom' | 'center' | 'top';
  /** Keeps the user from closing it. */
  modalPreventClose?: boolean;
  modalMaxHeight?: number;
}

export interface GlobalFullModalRecord {
  modal: GlobalModalName;
  modalParams?: object;
  animation?: string;
}

const postModal = (action: string, fields: object = {}) =>
  messageStream.onNext({ type: 'global_modal', action, ...fields });

export const openGlobalModal = (record: GlobalModalRecord & { modal: GlobalModalName }): void =>
  postModal('open', record);

/** The callback runs after a modal was really closed. */
export const closeGlobalModal = (callback?: () => void): void => postModal('close', { callback });

/** Keeps the modal, out of sight, until it is shown again. */
export const hideGlobalModal = (): void => postModal('hide');

export const showGlobalModal = (
  record: GlobalModalRecord = {},
  { onlyShowIfActive = false }: { onlyShowIfActive?: boolean } = {},
): void => postModal('show', { onlyShowIfActive, ...record });

export const openGlobalFullModal = (record: GlobalFullModalRecord): void =>
  messageStream.onNext({ type: 'global_full_modal', action: 'open', ...record });

export const closeGlobalFullModal = (): void =>
  messageStream.onNext({ type: 'global_full_modal', action: 'close' });
