import { useState } from 'react';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch } from '@/core/store';
import { useCaptcha } from '@/features/captcha';
import { useAppNavigation } from '@/navigation';
import { toContact } from '@/rules/validation/phone';
import { requestPasswordReset } from '@/state/auth';
import { getErrorText } from '../form/error_text';
import { SignInField } from '../form/sign_in_field';
import { Step, StepButton } from '../form/step';
import { useFormRequest } from '../form/use_form_request';

export function ForgotPasswordScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const captcha = useCaptcha('create_reset_password_code');
  const [value, setValue] = useState('');
  const texts = KEYS.forgotScreen;

  const form = useFormRequest(async () => {
    const emailOrPhone = toContact(value);
    if (!emailOrPhone) return localize(texts.validate);
    const sent = await captcha.send((token) =>
      dispatch(requestPasswordReset(emailOrPhone, { captcha: token })),
    );
    if (sent.errors) return getErrorText(sent);
    navigation.navigate('VerifyCodeScreen', { action: 'forgot_password', emailOrPhone });
  });

  return (
    <Step
      footer={<StepButton disabled={!value} form={form} text={localize(texts.button)} />}
      text={localize(texts.description)}
      title={localize(texts.header)}
    >
      <SignInField
        autoComplete="username"
        form={form}
        keepsError
        keyboardType="email-address"
        label={localize(texts.field)}
        onChangeText={setValue}
        placeholder={localize(texts.placeholder)}
        value={value}
      />
      {captcha.view}
    </Step>
  );
}
