import { useAppDispatch } from '@/core/store';
import { useCaptcha } from '@/features/captcha';
import { requestVerificationCode } from '@/state/auth';

/** For a step that has a code sent. `captchaView` is drawn anywhere in it. */
export function useCodeRequest() {
  const dispatch = useAppDispatch();
  const captcha = useCaptcha('create_verification_code');
  const requestCode = (contact: string) =>
    captcha.send((token) => dispatch(requestVerificationCode(contact, { captcha: token })));
  return { requestCode, captchaView: captcha.view };
}
