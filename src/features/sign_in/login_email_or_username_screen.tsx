import { useState } from 'react';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { loginContext } from '@/state/auth';
import { getErrorText } from './error_text';
import { SignInField } from './sign_in_field';
import { SignInLayout } from './sign_in_layout';
import { useFormRequest } from './use_form_request';

/** Asks who signs in, and finds out how that account can. */
export function LoginEmailOrUsernameScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const [emailOrUsername, setEmailOrUsername] = useState('');
  const form = useFormRequest(async () => {
    if (!emailOrUsername.trim()) return localize(KEYS.loginScreen.validate.email);
    const context = await dispatch(loginContext(emailOrUsername));
    if (context.errors) return getErrorText(context, KEYS.loginScreen.unknownAccount);
    if (!context.hasPassword) return localize(KEYS.loginScreen.noPassword);
    navigation.navigate('LoginPasswordScreen', { emailOrUsername });
  });

  return (
    <SignInLayout
      buttonText={localize(KEYS.common.next)}
      disabled={!emailOrUsername}
      loading={form.loading}
      onSubmit={form.submit}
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
    </SignInLayout>
  );
}
