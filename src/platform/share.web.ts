import { copyToClipboard } from './clipboard';
import type { Network, Recipient, SharedText, Sharing } from './share_types';

export type * from './share_types';

/** For tests to read: all that was shared, the latest last. */
export const sharedTexts: (SharedText & Recipient)[] = [];

async function handOver(text: SharedText & Recipient): Promise<Sharing> {
  sharedTexts.push(text);
  const { title, message, url } = text;
  const whole = url && !message.includes(url) ? `${message} ${url}` : message;
  try {
    await navigator.share({ title, text: whole });
    return 'handed over';
  } catch (failure) {
    if ((failure as Error).name === 'AbortError') return 'dismissed';
    return (await copyToClipboard(whole)) ? 'copied' : 'failed';
  }
}

export const shareText = (text: SharedText) => handOver(text);

/** A browser tells no more than Android does. */
export const shareToNetwork = async (text: SharedText): Promise<Network | undefined> =>
  (await handOver(text)) === 'handed over' ? 'android' : undefined;

/** A page cannot tell whether there is an app for messages, so this is shared like anything else. */
export const composeMessage = (recipient: Recipient, text: SharedText) =>
  handOver({ ...text, phone: recipient.phone, email: recipient.email });
