/*
 * Signs in with a name and a password on one step. The form's request checks both fields, sends
 * the login and, on success, hands over to the shared handling after sign-in. Errors are split
 * between the fields: what the request returns shows under the name, while the password has a
 * message of its own.
 */
import { useRef, useState } from 'react';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { login } from '@/state/auth';
import { getErrorText } from '../form/error_text';
import { SignInField } from '../form/sign_in_field';
import { Step, StepButton } from '../form/step';
import { TextLink } from '../form/text_link';
import { useFormRequest } from '../form/use_form_request';
import { _handleLoginSuccess } from '../handle_login_success';

/** Name and password at once, and no captcha. Ten taps on the title of the e-mail step lead here. */
export function DevLoginScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const passwordField = useRef<{ focus: () => void }>(null);
  const [emailOrUsername, setEmailOrUsername] = useState('');
  const [password, setPassword] = useState('');
  // Separate state, because a form request holds a single error and that one belongs to the name
  // field.
  const [passwordError, setPasswordError] = useState('');
  const texts = KEYS.loginScreen;

  const form = useFormRequest(async () => {
    // Runs before the name check, so two blank fields both get their message in one try. It also
    // clears the password message of an earlier try.
    setPasswordError(password.trim() ? '' : localize(texts.validate.password));
    if (!emailOrUsername.trim()) return localize(texts.validate.email);
    if (!password.trim()) return;
    const session = await dispatch(login(emailOrUsername, password));
    if (session.errors) {
      const message = getErrorText(session, texts.refused);
      // A refusal that mentions the password goes under that field; the request then returns
      // nothing, which leaves the name field without an error.
      if (!message.includes('password')) return message;
      setPasswordError(message);
    } else await dispatch(_handleLoginSuccess({ isFromJoin: false }));
  });

  // The button looks for empty text without trimming, so a field of spaces can be sent and gets
  // its message from the request. The password field shares the form's submit but swaps in its own
  // error and setter, so typing there clears just that message. On the name field, the return key
  // moves the focus instead of submitting.
  return (
    <Step
      footer={
        <StepButton
          disabled={!emailOrUsername || !password}
          form={form}
          text={localize(texts.login)}
        />
      }
      title={localize(texts.login)}
    >
      <SignInField
        autoComplete="username"
        form={form}
        keyboardType="email-address"
        label={localize(texts.emailHeader)}
        onChangeText={setEmailOrUsername}
        onSubmitEditing={() => passwordField.current?.focus()}
        placeholder={localize(texts.emailHeader)}
        returnKeyType="next"
        value={emailOrUsername}
      />
      <SignInField
        autoComplete="current-password"
        autoFocus={false}
        form={{ ...form, error: passwordError, setError: setPasswordError }}
        isPasswordType
        label={localize(texts.password)}
        onChangeText={setPassword}
        placeholder={localize(texts.password)}
        ref={passwordField}
        value={password}
      />
      <TextLink
        onPress={() => navigation.navigate('ForgotPasswordScreen')}
        text={localize(texts.forgot)}
      />
    </Step>
  );
}
