import { Linking, Platform, Share } from 'react-native';
import type { Network, Recipient, SharedText, Sharing } from './share_types';

export type * from './share_types';

/** Opens the system's share sheet. Android passes on only the message, and iOS the address beside it. */
const openSheet = ({ chooserTitle, url, ...text }: SharedText) =>
  Share.share(url && !text.message.includes(url) ? { ...text, url } : text, {
    dialogTitle: chooserTitle ?? text.title,
  });

export const shareText = (text: SharedText): Promise<Sharing> =>
  openSheet(text).then(
    ({ action }) => (action === Share.dismissedAction ? 'dismissed' : 'handed over'),
    () => 'failed',
  );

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
export function composeMessage(
  { phone, email }: Recipient,
  { title = '', message }: SharedText,
): Promise<Sharing> {
  const body = `body=${encodeURIComponent(message)}`;
  const mailbox = encodeURIComponent(email ?? '').replace('%40', '@');
  const address = phone
    ? `sms:${phone.replace(/[^\d+]/g, '')}${Platform.OS === 'ios' ? '&' : '?'}${body}`
    : `mailto:${mailbox}?subject=${encodeURIComponent(title)}&${body}`;
  return Linking.openURL(address).then(
    () => 'handed over',
    () => 'failed',
  );
}
