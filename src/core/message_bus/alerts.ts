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
    messageStream.onNext({ ...event });
  });
