/*
 * Asks for an e-mail address or username and looks up how that account signs in. An account with a
 * password goes on to the password step; one without is sent a code instead. Lookup errors, and
 * any text that sending the code resolves to, appear under the field.
 */
import { useRef, useState } from 'react';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { loginContext } from '@/state/auth';
import { getErrorText } from '../form/error_text';
import { SignInField } from '../form/sign_in_field';
import { Step, StepButton } from '../form/step';
import { TextLink } from '../form/text_link';
import { useFormRequest } from '../form/use_form_request';
import { useCodeLogin } from './use_code_login';

const TAPS_FOR_DEVELOPERS = 10;

/** Asks who signs in, and finds out how that account can. */
export function LoginEmailOrUsernameScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { sendLoginCode, captchaView } = useCodeLogin();
  const [emailOrUsername, setEmailOrUsername] = useState('');
  // A ref, since counting taps needs no new render. It is not reset while the step stays mounted.
  const devCount = useRef(0);

  const form = useFormRequest(async () => {
    if (!emailOrUsername.trim()) return localize(KEYS.loginScreen.validate.email);
    const context = await dispatch(loginContext(emailOrUsername));
    if (context.errors) return getErrorText(context, KEYS.loginScreen.unknownAccount);
    // Returned, not just called, so the form stays busy until the sending is over and can show its
    // message.
    if (!context.hasPassword) return sendLoginCode({ email: emailOrUsername });
    navigation.navigate('LoginPasswordScreen', { emailOrUsername });
  });

  const countTap = () => {
    devCount.current += 1;
    // Nine taps do nothing; the tenth opens the developer login, and so does each tap after it.
    if (devCount.current >= TAPS_FOR_DEVELOPERS) navigation.navigate('DevLoginScreen');
  };

  // The return key reads "next" but still submits the form. The link to the phone step replaces
  // this one, so going back from there does not lead here.
  return (
    <Step
      footer={
        <StepButton disabled={!emailOrUsername} form={form} text={localize(KEYS.common.next)} />
      }
      onPressTitle={countTap}
      title={localize(KEYS.loginScreen.emailTitle)}
    >
      <SignInField
        autoComplete="username"
        form={form}
        keyboardType="email-address"
        label={localize(KEYS.loginScreen.emailHeader)}
        onChangeText={setEmailOrUsername}
        placeholder={localize(KEYS.loginScreen.emailPlaceholder)}
        returnKeyType="next"
        value={emailOrUsername}
      />
      <TextLink
        onPress={() => navigation.replace('LoginPhoneScreen')}
        text={localize(KEYS.loginScreen.orMobile)}
      />
      {captchaView}
    </Step>
  );
}
