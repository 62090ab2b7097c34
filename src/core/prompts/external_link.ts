import { copyToClipboard } from '@/platform/clipboard';
import { openOutside } from '@/platform/external_links';
import { asyncAlert } from './async_alert';

const FAILED = 'Could not open link';

/** Hands an address to the system. One that cannot be opened is never the caller's failure. */
export async function openExternalLink(
  address: string,
  { useClipboardOnFailure = false, shouldAlertOnFailure = false } = {},
): Promise<void> {
  if (await openOutside(address)) return;
  if (useClipboardOnFailure) {
    asyncAlert(FAILED, 'Would you like to copy it to your clipboard?', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'OK', onPress: () => copyToClipboard(address) },
    ]);
  } else if (shouldAlertOnFailure) {
    asyncAlert(FAILED);
  }
}
