import { type AlertButton, showAlert } from '@/core/message_bus';

export interface AsyncAlertButton extends AlertButton {
  onPress?: () => void;
}

/** Gives the text of the pressed button. A question that is taken away unanswered gives nothing, ever. */
export function asyncAlert(
  title: string,
  message?: string,
  buttons: AsyncAlertButton[] = [],
  options: { cancelable?: boolean } = {},
): Promise<string> {
  const shown: AsyncAlertButton[] = buttons.length ? buttons : [{ text: 'OK' }];
  return new Promise((resolve) => {
    showAlert({ title, message, buttons: shown, ...options }).then((index) => {
      const pressed = shown[index];
      if (!pressed) return;
      resolve(pressed.text);
      pressed.onPress?.();
    });
  });
}
