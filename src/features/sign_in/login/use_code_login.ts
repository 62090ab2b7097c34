import { useAppNavigation } from '@/navigation';
import { getErrorText } from '../form/error_text';
import { useCodeRequest } from '../form/use_code_request';

type Account = { email: string; phone?: undefined } | { phone: string; email?: undefined };

/** The way in without a password. `captchaView` is drawn anywhere in the step. */
export function useCodeLogin() {
  const navigation = useAppNavigation();
  const { requestCode, captchaView } = useCodeRequest();

  /** Has a code sent and asks for it; gives what to say when none could be sent. */
  async function sendLoginCode({ email, phone }: Account): Promise<string | undefined> {
    const sent = await requestCode(email ?? phone);
    if (sent.errors) return getErrorText(sent);
    // A name does not tell where the code went.
    const maskedValue = email && sent.success?.value;
    navigation.navigate('VerifyCodeScreen', { action: 'login', email, phone, maskedValue });
  }

  return { sendLoginCode, requestCode, captchaView };
}
