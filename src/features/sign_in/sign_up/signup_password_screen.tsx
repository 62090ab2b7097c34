import { useState } from 'react';
import { KEYS, localize } from '@/core/localisation';
import { useAppNavigation } from '@/navigation';
import { meetsPasswordRules } from '@/rules/validation';
import { getErrorText } from '../form/error_text';
import { NewPasswordField } from '../form/new_password_field';
import { type RoadLayout, Step, StepButton } from '../form/step';
import { useCodeRequest } from '../form/use_code_request';
import { useFormRequest } from '../form/use_form_request';
import { useSignUpStep } from './use_sign_up_step';

export function SignupPasswordScreen({ email, ...road }: RoadLayout & { email: string }) {
  const navigation = useAppNavigation();
  const { requestCode, captchaView } = useCodeRequest();
  const [password, setPassword] = useState('');
  useSignUpStep('SIGNUP_PASSWORD');

  // The return key comes here whatever the rules say: the server has the last word on them.
  const form = useFormRequest(async () => {
    if (!password) return localize(KEYS.newPasswordScreen.validate.password);
    const sent = await requestCode(email);
    if (sent.errors) return getErrorText(sent);
    navigation.navigate('VerifyCodeScreen', { action: 'signup', email, password, ...road });
  });

  return (
    <Step
      footer={
        <StepButton
          disabled={!meetsPasswordRules(password, email)}
          form={form}
          text={localize(KEYS.common.next)}
        />
      }
      supportSource="SignupPasswordScreen"
      text={localize(KEYS.newPasswordScreen.text)}
      title={localize(KEYS.createAccount.passwordTitle)}
      {...road}
    >
      <NewPasswordField
        contact={email}
        form={form}
        label={localize(KEYS.loginScreen.password)}
        onChange={setPassword}
        password={password}
      />
      {captchaView}
    </Step>
  );
}
