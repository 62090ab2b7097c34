import { type Failure, NETWORK_ERROR } from '@/core/api';
import { inEnglish, KEYS, localize, type TextKey } from '@/core/localisation';

type Result = Partial<Failure>;

export const isOffline = ({ errors }: Result) => errors?.[0] === NETWORK_ERROR;

export const isCodeRefusal = ({ errors }: Result) =>
  errors?.[0] === inEnglish(KEYS.newPasswordScreen.validate.cantVerify);

/** What to tell the user about a refused step; `unexplained` when the server gave no reason. */
export function getErrorText(
  result: Result,
  unexplained: TextKey = KEYS.feedback.failedMessage,
): string {
  if (isOffline(result)) return localize(KEYS.loginScreen.offline);
  if (isCodeRefusal(result)) return localize(KEYS.newPasswordScreen.validate.cantVerify);
  return result.errors?.[0] || localize(unexplained);
}
