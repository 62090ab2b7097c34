import { KEYS, localize } from '@/core/localisation';
import { messageStream } from './message_stream';

declare module './message_stream' {
  interface BusEvents {
    alert: { '': AlertRecord & Pick<AlertEvent, 'buttons' | 'resolve'> };
  }
}

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface AlertRecord {
  title: string;
  message?: string;
  /** One button, "OK", when none are given. */
  buttons?: AlertButton[];
  /** False keeps the back button from standing for the way out. */
  cancelable?: boolean;
  /** Takes it away once it has no more point. */
  signal?: AbortSignal;
}

/** What the dialog's host receives; it calls `resolve` once, with the index of the pressed button. */
export interface AlertEvent extends AlertRecord {
  type: 'alert';
  buttons: AlertButton[];
  resolve: (index: number) => void;
}

/** Asks the user and gives the index of the pressed button, or -1 for a question left unanswered. */
export const showAlert = ({ buttons, ...alert }: AlertRecord): Promise<number> =>
  new Promise((resolve) => {
    const event: AlertEvent = {
      type: 'alert',
      ...alert,
      buttons: buttons?.length ? buttons : [{ text: 'OK' }],
      resolve,
    };
    alert.signal?.addEventListener('abort', () => resolve(-1));
    messageStream.onNext({ ...event });
  });

/** Why something failed, where that is to be read before anything else is done. */
export const alertReason = ([title]: readonly string[]): void => void showAlert({ title });

export interface Question extends Omit<AlertRecord, 'buttons'> {
  /** The word for yes; "Confirm" unless given. */
  confirm?: string;
  /** The word for no; "Cancel" unless given. */
  cancel?: string;
  isDestructive?: boolean;
}

/** Whether the user says yes. A question left unanswered is a no. */
export async function ask({ confirm, cancel, isDestructive, ...alert }: Question) {
  const yes = confirm ?? localize(KEYS.common.Confirm);
  const pressed = await showAlert({
    ...alert,
    buttons: [
      { text: cancel ?? localize(KEYS.common.Cancel), style: 'cancel' },
      { text: yes, style: isDestructive ? 'destructive' : 'default' },
    ],
  });
  return pressed === 1;
}
