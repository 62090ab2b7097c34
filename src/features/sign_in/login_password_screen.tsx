import { useState } from 'react';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { login } from '@/state/auth';
import { getErrorText } from './error_text';
import { _handleLoginSuccess } from './handle_login_success';
import { SignInField } from './sign_in_field';
import { SignInLayout } from './sign_in_layout';
import { useFormRequest } from './use_form_request';

interface Props {
  /** The name exactly as it was typed. */
  emailOrUsername: string;
}

/** Signs in the account that was named on the screen before. */
export function LoginPasswordScreen({ emailOrUsername }: Props) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const [password, setPassword] = useState('');
  const form = useFormRequest(async () => {
    if (!password) return localize(KEYS.loginScreen.validate.password);
    const session = await dispatch(login(emailOrUsername, password));
    if (session.errors) return getErrorText(session, KEYS.loginScreen.refused);
    dispatch(_handleLoginSuccess());
  });

  return (
    <SignInLayout
      buttonText={localize(KEYS.loginScreen.login)}
      disabled={!password}
      loading={form.loading}
      onBack={navigation.goBack}
      onSubmit={form.submit}
      subtitle={emailOrUsername.trim()}
      title={localize(KEYS.loginScreen.header)}
    >
      <SignInField
        autoComplete="current-password"
        form={form}
        isPasswordType
        label={localize(KEYS.loginScreen.password)}
        onChangeText={setPassword}
        returnKeyType="go"
        value={password}
      />
    </SignInLayout>
  );
}
