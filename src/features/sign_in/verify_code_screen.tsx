import { useRef } from 'react';
import { KEYS, localize } from '@/core/localisation';
import { showReasonIfFailed } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { type CaptchaAction, isCaptchaRefusal, useCaptcha } from '@/features/captcha';
import { useAppNavigation } from '@/navigation';
import {
  login,
  requestPasswordReset,
  requestVerificationCode,
  verifyVerificationCode,
} from '@/state/auth';
import { ResendCodeButton } from '@/ui/buttons';
import { AppCodeInput } from '@/ui/inputs';
import { getErrorText, isOffline } from './form/error_text';
import { type RoadLayout, Step, StepButton } from './form/step';
import { useFormRequest } from './form/use_form_request';
import { _handleLoginSuccess } from './handle_login_success';
import { useSignUpStep } from './sign_up/use_sign_up_step';

type CodeAction = 'login' | 'signup' | 'forgot_password';

/** What a later step was given by the user, and starts with when it is opened again. */
interface Entered {
  enteredUsername?: string;
  enteredAvatar?: string;
  enteredPassword?: string;
}

/** How a later step hands back a code that the server refused. */
export type OnCodeError = (refusal: { message: string } & Entered) => void;

interface Props extends RoadLayout {
  /** What the code is for. */
  action?: CodeAction;
  /** Where it went: one of the three. */
  phone?: string;
  email?: string;
  emailOrPhone?: string;
  /** The same as the server shows it. */
  maskedValue?: string;
  /** Chosen on the step before, for the account that is about to be made. */
  password?: string;
  codeError?: string;
  /** For a caller that only wants the code checked: the screen closes, and this gets the answer. */
  fulfillmentCallback?: (success?: boolean) => void;
  /** For a caller that sends the code along with a request of its own: the screen only hands it over. */
  onSubmitCode?: (code: string) => void;
}

const CAPTCHA_ACTIONS: Record<CodeAction, CaptchaAction> = {
  login: 'login',
  signup: 'create_verification_code',
  forgot_password: 'create_reset_password_code',
};

/** Takes a code that the server has sent. Its fourth digit sends it on. */
export function VerifyCodeScreen({
  action,
  phone = '',
  email = '',
  emailOrPhone = '',
  maskedValue,
  password,
  codeError,
  fulfillmentCallback,
  onSubmitCode,
  ...road
}: Props) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const captcha = useCaptcha(action ? CAPTCHA_ACTIONS[action] : 'create_verification_code');
  const handedBack = useRef<Entered>({});
  const number = phone.replace(/\s/g, '');

  useSignUpStep(action === 'signup' ? 'VERIFY_CODE' : undefined);

  async function signIn(code: string) {
    const request = (token?: string) => dispatch(login(number || email, code, token));
    const session = await captcha.send(request, Infinity);
    if (isOffline(session) || isCaptchaRefusal(session)) return getErrorText(session);
    if (session.errors) return localize(KEYS.verifyCodeScreen.invalid);
    await dispatch(_handleLoginSuccess());
  }

  async function verifyForCaller(code: string) {
    const answer = await dispatch(verifyVerificationCode(email || emailOrPhone || number, code));
    // The code may well be right.
    if (isOffline(answer)) return getErrorText(answer);
    navigation.goBack();
    fulfillmentCallback?.(answer.success ? true : undefined);
  }

  const form = useFormRequest<string>(async (code, setError) => {
    const onCodeError: OnCodeError = ({ message, ...entered }) => {
      handedBack.current = entered;
      setError(message);
    };
    if (onSubmitCode) {
      navigation.goBack();
      return void onSubmitCode(code);
    }
    if (fulfillmentCallback) return verifyForCaller(code);
    if (action === 'login') return signIn(code);
    // On the other two roads the server checks the code together with what the next step asks.
    const {
      enteredUsername: username,
      enteredAvatar: avatar,
      enteredPassword: newPassword,
    } = handedBack.current;
    if (action === 'forgot_password') {
      navigation.navigate('SetNewPasswordScreen', { emailOrPhone, code, onCodeError, newPassword });
    } else if (action === 'signup') {
      const contact = number ? { phone: number } : { email, password };
      const params = { code, onCodeError, username, avatar, ...contact, ...road };
      navigation.navigate('SignupUsernameScreen', params);
    }
  }, codeError);

  const resend = () =>
    captcha.send<{ errors?: string[] }>((token) =>
      action === 'forgot_password'
        ? dispatch(requestPasswordReset(emailOrPhone, { captcha: token }))
        : dispatch(requestVerificationCode(phone || email || emailOrPhone, { captcha: token })),
    );

  const target = maskedValue || phone || email || emailOrPhone;
  return (
    <Step
      footer={
        <StepButton
          disabled
          form={{ loading: form.loading }}
          text={localize(KEYS.verifyCodeScreen.verify)}
        />
      }
      supportSource="VerifyCodeScreen"
      text={localize(KEYS.verifyCodeScreen.description, { target })}
      title={localize(KEYS.verifyCodeScreen.title)}
      {...road}
    >
      <AppCodeInput
        error={form.error}
        label={localize(KEYS.verifyCodeScreen.field)}
        onFulfill={form.submit}
      />
      <ResendCodeButton
        onRequestCodeError={(errors) => showReasonIfFailed({ errors })}
        requestCode={resend}
        text={localize(KEYS.verifyCodeScreen.resend)}
      />
      {captcha.view}
    </Step>
  );
}
