import { NETWORK_ERROR } from '@/core/api';
import { KEYS, localize, type TextKey } from '@/core/localisation';
import type { ActionResult } from '@/core/store';

/** What to tell the user about a refused sign-in step; `unexplained` when the server gave no reason. */
export function getErrorText({ errors }: ActionResult, unexplained: TextKey): string | undefined {
  if (!errors) return undefined;
  const [reason] = errors as string[];
  if (reason === NETWORK_ERROR) return localize(KEYS.loginScreen.offline);
  return reason ?? localize(unexplained);
}
