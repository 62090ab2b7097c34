import { useState } from 'react';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch } from '@/core/store';
import { useCaptcha } from '@/features/captcha';
import { useAppNavigation } from '@/navigation';
import { login } from '@/state/auth';
import { getErrorText } from '../form/error_text';
import { SignInField } from '../form/sign_in_field';
import { Step, StepButton } from '../form/step';
import { TextLink } from '../form/text_link';
import { useFormRequest } from '../form/use_form_request';
import { _handleLoginSuccess } from '../handle_login_success';
import { useCodeLogin } from './use_code_login';

interface Props {
  /** The name exactly as it was typed. */
  emailOrUsername: string;
}

/** Signs in the account that was named on the screen before. */
export function LoginPasswordScreen({ emailOrUsername }: Props) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const captcha = useCaptcha('login');
  const { sendLoginCode, captchaView } = useCodeLogin();
  const [password, setPassword] = useState('');

  async function signIn() {
    if (!password) return localize(KEYS.loginScreen.validate.password);
    const request = (token?: string) => dispatch(login(emailOrUsername, password, token));
    const session = await captcha.send(request, Infinity);
    if (session.errors) return getErrorText(session, KEYS.loginScreen.refused);
    await dispatch(_handleLoginSuccess());
  }
  // biome-ignore lint/suspicious/noConfusingVoidType: the button and the return key pass nothing
  const form = useFormRequest((way: 'code' | void) =>
    way === 'code' ? sendLoginCode({ email: emailOrUsername }) : signIn(),
  );

  return (
    <Step
      footer={
        <StepButton disabled={!password} form={form} text={localize(KEYS.loginScreen.login)} />
      }
      text={emailOrUsername.trim()}
      title={localize(KEYS.loginScreen.header)}
    >
      <SignInField
        autoComplete="current-password"
        form={form}
        isPasswordType
        label={localize(KEYS.loginScreen.password)}
        onChangeText={setPassword}
        placeholder={localize(KEYS.newPasswordScreen.placeholder)}
        value={password}
      />
      <TextLink
        onPress={() => navigation.navigate('ForgotPasswordScreen')}
        text={localize(KEYS.loginScreen.forgot)}
      />
      <TextLink onPress={() => form.submit('code')} text={localize(KEYS.loginScreen.orCode)} />
      {captcha.view}
      {captchaView}
    </Step>
  );
}
