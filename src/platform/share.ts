import { Linking, Platform, Share } from 'react-native';
import type { Network, Recipient, SharedText, Sharing } from './share_types';

export type * from './share_types';

const outcomeOf = (opening: Promise<unknown>): Promise<Sharing> =>
  opening.then(
    () => 'handed over',
    () => 'failed',
  );

/** Opens the system's share sheet. Android passes on only the message. */
const openSheet = ({ chooserTitle, ...text }: SharedText) =>
  Share.share(text, { dialogTitle: chooserTitle ?? text.title });

export const shareText = (text: SharedText) => outcomeOf(openSheet(text));

const IOS_NETWORKS: Partial<Record<string, Network>> = {
  'com.apple.UIKit.activity.PostToTwitter': 'twitter',
  'com.apple.UIKit.activity.PostToFacebook': 'facebook',
};

/** The same sheet, for a text that only counts when it is posted in public: tells where it was. */
export async function shareToNetwork(text: SharedText): Promise<Network | undefined> {
  const result = await openSheet(text).catch(() => undefined);
  if (result?.action !== Share.sharedAction) return undefined;
  return Platform.OS === 'ios' ? IOS_NETWORKS[result.activityType ?? ''] : 'android';
}

/** Opens a text message, or else a mail, for the user to send. */
export function composeMessage({ phone, email }: Recipient, { title = '', message }: SharedText) {
  const body = `body=${encodeURIComponent(message)}`;
  const mailbox = encodeURIComponent(email ?? '').replace('%40', '@');
  const address = phone
    ? `sms:${phone.replace(/[^\d+]/g, '')}${Platform.OS === 'ios' ? '&' : '?'}${body}`
    : `mailto:${mailbox}?subject=${encodeURIComponent(title)}&${body}`;
  return outcomeOf(Linking.openURL(address));
}
