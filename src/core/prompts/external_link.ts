import { ask } from '@/core/message_bus';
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
    const message = 'Would you like to copy it to your clipboard?';
    ask({ title: FAILED, message, confirm: 'OK' }).then(
      (isWanted) => isWanted && copyToClipboard(address),
    );
  } else if (shouldAlertOnFailure) {
    asyncAlert(FAILED);
  }
}
