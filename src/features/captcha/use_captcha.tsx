import { useRef } from 'react';
import type { Failure } from '@/core/api';
import { inEnglish, KEYS } from '@/core/localisation';
import { Duration } from '@/utils/duration';
import { type CaptchaAction, InvisibleRecaptcha } from './invisible_recaptcha';
import { openCheckboxRecaptcha } from './open_checkbox_recaptcha';

/** As the server spells it. */
const REFUSAL_CODE = 'verfication_code_captcha_verification_failed';

export function isCaptchaRefusal({ errors, errors_with_code }: Partial<Failure>): boolean {
  const [reason = ''] = errors ?? [];
  return (
    errors_with_code?.[0]?.code === REFUSAL_CODE ||
    reason.includes('captcha') ||
    reason === inEnglish(KEYS.createAccount.cantVerify)
  );
}

const askForCheckboxToken = () =>
  new Promise<string | undefined>((resolve) => {
    openCheckboxRecaptcha({ onReceiveToken: resolve }).then(() => resolve(undefined));
  });

/**
 * For a screen whose request the server guards with a captcha. Draw `view` anywhere in it, and ask
 * through `send`:
 *
 *     captcha.send((token) => dispatch(requestVerificationCode(email, { captcha: token })))
 */
export function useCaptcha(action: CaptchaAction, refreshInterval = Duration.seconds(60)) {
  const newest = useRef<string>(undefined);
  const keep = (token: string) => {
    newest.current = token;
  };

  /**
   * Sends with the newest token. After a refusal the user solves the checkbox and the request goes
   * out again, at most `repeats` times; a sheet that is closed unsolved leaves the refusal standing.
   */
  async function send<Result extends Partial<Failure>>(
    request: (token?: string) => Promise<Result>,
    repeats = 1,
  ): Promise<Result & { isRepeat: boolean }> {
    let result = await request(newest.current);
    let count = 0;
    while (count < repeats && isCaptchaRefusal(result)) {
      const solved = await askForCheckboxToken();
      if (!solved) break;
      keep(solved);
      result = await request(solved);
      count += 1;
    }
    return { ...result, isRepeat: count > 0 };
  }

  const view = (
    <InvisibleRecaptcha action={action} onReceiveToken={keep} refreshInterval={refreshInterval} />
  );
  return { view, send };
}
