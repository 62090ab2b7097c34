/*
 * Holds the ways to share out of the app, as a table that the share sheet draws as buttons. Each
 * entry brings its own `share`, which builds the link with `getExternalShareUrl` and then copies
 * it, opens a network's page or hands it to the system. They also differ in when they track the
 * share and in which toasts they show.
 */
import { AnalyticsTracker } from '@/core/analytics';
import { showToast } from '@/core/message_bus';
import { copyToClipboard } from '@/platform/clipboard';
import { getPlatformName } from '@/platform/device_info';
import { openOutside } from '@/platform/external_links';
import { shareText } from '@/platform/share';
import { getTopicData } from '@/rules/messages';
import { getExternalShareUrl } from '@/rules/sharing';
import type { IconName } from '@/ui/icons';
import type { ShareRequest } from '../share_request';

/** Until the sheet has left the toast's place. */
const TOAST_DELAY = 300;
const SIGNATURE = 'Shared from Tavolen';
const COPIED = { text: 'Share link copied!' };
const FAILED = { icon: 'error', text: 'Unable to share the link' } as const;

interface OutsideTarget {
  label: string;
  icon: IconName;
  color: string;
  /**
   * Closing is left to the target: `copyLink` calls `closeSheet`, the others leave the sheet open.
   */
  share: (request: ShareRequest, closeSheet: () => void) => Promise<void>;
}

/** Android passes on only the message, so there the link is part of it. */
export const withLink = (message: string, url: string) => ({
  message: getPlatformName() === 'android' ? `${message} ${url}` : message,
  url,
});

const copyLink: OutsideTarget['share'] = async ({ shareType, shareData }, closeSheet) => {
  AnalyticsTracker.trackShareExternalComplete(shareType, 'copy_url');
  const isCopied = await copyToClipboard(getExternalShareUrl(shareType, shareData));
  closeSheet();
  // `setTimeout` passes its third argument on to `showToast`, so the toast is chosen when the copy
  // has ended, not when the timer fires.
  setTimeout(showToast, TOAST_DELAY, isCopied ? COPIED : FAILED);
};

/**
 * Makes the `share` of one network, whose name goes into both the link and the tracking. Only an
 * 'opened' page is tracked.
 */
const postOn =
  (network: string): OutsideTarget['share'] =>
  async ({ shareType, shareData }) => {
    const opening = await openOutside(getExternalShareUrl(shareType, shareData, network));
    if (opening === 'opened') AnalyticsTracker.trackShareExternalComplete(shareType, network);
  };

const handToSystem: OutsideTarget['share'] = async ({ shareType, shareData }) => {
  const sharing = await shareText({
    title: shareType === 'topic' ? getTopicData(shareData).parsedText || SIGNATURE : '',
    chooserTitle: 'Share URL',
    ...withLink(`${SIGNATURE}:`, getExternalShareUrl(shareType, shareData)),
  });
  // A failure leaves before the tracking. A copied link gets its toast and is still tracked.
  if (sharing === 'failed') return showToast(FAILED);
  if (sharing === 'copied') showToast(COPIED);
  AnalyticsTracker.trackShareExternalComplete(shareType, 'more');
};

/**
 * Shown in this order. The sheet uses the labels as React keys, so no two may be alike.
 */
export const OUTSIDE_TARGETS: readonly OutsideTarget[] = [
  { label: 'Copy URL', icon: 'link', color: '#6D7DF5', share: copyLink },
  { label: 'Twitter', icon: 'logo-twitter', color: '#1D9BF0', share: postOn('twitter') },
  { label: 'Facebook', icon: 'logo-facebook', color: '#1877F2', share: postOn('facebook') },
  { label: 'Reddit', icon: 'logo-reddit', color: '#FF4500', share: postOn('reddit') },
  { label: 'More', icon: 'ellipsis-horizontal', color: '#4D5A70', share: handToSystem },
];
