import { Linking, Platform, Share } from 'react-native';
import type { Recipient, SharedText, Sharing } from './share_types';

export type * from './share_types';

const outcomeOf = (opening: Promise<unknown>): Promise<Sharing> =>
  opening.then(
    () => 'handed over',
    () => 'failed',
  );

/** Opens the system's share sheet. Android passes on only the message. */
export const shareText = (text: SharedText) =>
  outcomeOf(Share.share(text, { dialogTitle: text.title }));

/** Opens a text message, or else a mail, for the user to send. */
export function composeMessage({ phone, email }: Recipient, { title = '', message }: SharedText) {
  const body = `body=${encodeURIComponent(message)}`;
  const mailbox = encodeURIComponent(email ?? '').replace('%40', '@');
  const address = phone
    ? `sms:${phone.replace(/[^\d+]/g, '')}${Platform.OS === 'ios' ? '&' : '?'}${body}`
    : `mailto:${mailbox}?subject=${encodeURIComponent(title)}&${body}`;
  return outcomeOf(Linking.openURL(address));
}
