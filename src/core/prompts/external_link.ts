import { ask } from '@/core/message_bus';
import { copyToClipboard } from '@/platform/clipboard';
import { openOutside } from '@/platform/external_links';
import { asyncAlert } from './async_alert';

const FAILED = 'Could not open link';

const BLOCKED = {
  title: 'Open the page?',
  message: 'Your browser has kept it from opening by itself.',
  confirm: 'Open',
};

/**
 * Hands an address to the system, and answers whether that has opened it. One that cannot be opened is
 * never the caller's failure.
 */
export async function openExternalLink(
  address: string,
  { useClipboardOnFailure = false, shouldAlertOnFailure = false } = {},
): Promise<boolean> {
  let opening = await openOutside(address);
  while (opening === 'blocked') {
    if (!(await ask(BLOCKED))) return false;
    opening = await openOutside(address);
  }
  if (opening === 'opened') return true;
  if (useClipboardOnFailure) {
    const message = 'Would you like to copy it to your clipboard?';
    ask({ title: FAILED, message, confirm: 'OK' }).then(
      (isWanted) => isWanted && copyToClipboard(address),
    );
  } else if (shouldAlertOnFailure) {
    asyncAlert(FAILED);
  }
  return false;
}
