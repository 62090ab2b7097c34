import { type BusEvent, type BusEvents, messageStream } from './message_stream';

declare module './message_stream' {
  interface BusEvents {
    global_modal: {
      open: GlobalModalRecord;
      show: GlobalModalRecord & { onlyShowIfActive: boolean };
      hide: { modalParams?: object };
      close: { callback?: () => void };
    };
    global_full_modal: { open: GlobalFullModalRecord; close: object };
  }
}

/** The params of each sheet, by its name. `app/routes.ts` adds what the features declare. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the app
export interface Sheets {}

/** The same for the full-screen layers. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the app
export interface FullModals {}

export type GlobalModalName = keyof Sheets | keyof FullModals;

/** What openers may put among any modal's params for the host itself. */
export interface ModalHostParams {
  backdropColor?: string;
  backdropOpacity?: number;
  hideTopArrow?: boolean;
  showTopShadow?: boolean;
  onClose?: () => void;
}

/** A modal's name and its params, which may be left out when it needs none. */
type Opening<Modals, Name extends keyof Modals> = { modal: Name } & (object extends Modals[Name]
  ? { modalParams?: Modals[Name] & ModalHostParams }
  : { modalParams: Modals[Name] & ModalHostParams });

export interface GlobalModalRecord {
  modal?: string;
  modalParams?: object;
  modalPosition?: 'bottom' | 'center' | 'top';
  /** Keeps the user from closing it. */
  modalPreventClose?: boolean;
  modalMaxHeight?: number;
}

export interface GlobalFullModalRecord {
  modal: string;
  modalParams?: object;
  animation?: 'fade' | 'none';
}

const postModal = <Action extends keyof BusEvents['global_modal']>(
  action: Action,
  fields: BusEvents['global_modal'][Action],
) => messageStream.onNext({ type: 'global_modal', action, ...fields } as BusEvent<'global_modal'>);

export const openGlobalModal = <Name extends keyof Sheets>(
  record: Omit<GlobalModalRecord, 'modal' | 'modalParams'> & Opening<Sheets, Name>,
): void => postModal('open', record);

/** Resolves when the sheet is gone, also when other code closes it or opens a sheet over it. */
export function openGlobalModalUntilGone<Name extends keyof Sheets>(
  record: Parameters<typeof openGlobalModal<Name>>[0],
): Promise<void> {
  return new Promise((resolve) => {
    const onClose = () => {
      subscription.dispose();
      resolve();
    };
    postModal('open', { ...record, modalParams: { ...record.modalParams, onClose } });
    const subscription = messageStream
      .filter(({ type, action }) => type === 'global_modal' && /^(open|close)$/.test(action ?? ''))
      .subscribe(onClose);
  });
}

/** The callback runs after a modal was really closed. */
export const closeGlobalModal = (callback?: () => void): void => postModal('close', { callback });

/** Keeps the modal, out of sight, until it is shown again. */
export const hideGlobalModal = (modalParams?: object): void => postModal('hide', { modalParams });

export const showGlobalModal = (
  record: GlobalModalRecord = {},
  { onlyShowIfActive = false }: { onlyShowIfActive?: boolean } = {},
): void => postModal('show', { onlyShowIfActive, ...record });

export const openGlobalFullModal = <Name extends keyof FullModals>(
  record: Omit<GlobalFullModalRecord, 'modal' | 'modalParams'> & Opening<FullModals, Name>,
): void => messageStream.onNext({ type: 'global_full_modal', action: 'open', ...record });

export const closeGlobalFullModal = (): void =>
  messageStream.onNext({ type: 'global_full_modal', action: 'close' });
