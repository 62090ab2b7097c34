import { useState } from 'react';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { meetsPasswordRules } from '@/rules/validation';
import { resetPasswordWithCode } from '@/state/auth';
import { getErrorText, isCodeRefusal } from '../form/error_text';
import { NewPasswordField } from '../form/new_password_field';
import { Step, StepButton } from '../form/step';
import { useFormRequest } from '../form/use_form_request';
import type { OnCodeError } from '../verify_code_screen';

interface Props {
  emailOrPhone: string;
  code: string;
  onCodeError: OnCodeError;
  /** What was entered here before a code was refused. */
  newPassword?: string;
}

export function SetNewPasswordScreen({ emailOrPhone, code, onCodeError, newPassword = '' }: Props) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const [password, setPassword] = useState(newPassword);
  const texts = KEYS.newPasswordScreen;

  const form = useFormRequest(async () => {
    if (!password.trim()) return localize(texts.validate.password);
    const reset = await dispatch(resetPasswordWithCode(code, emailOrPhone, password));
    if (reset.success) navigation.navigate('ForgotPasswordConfirmationScreen');
    else if (isCodeRefusal(reset)) {
      navigation.goBack();
      onCodeError({ message: getErrorText(reset), enteredPassword: password });
    } else return getErrorText(reset, texts.validate.errorMessage);
  });

  return (
    <Step
      footer={
        <StepButton
          disabled={!meetsPasswordRules(password, emailOrPhone)}
          form={form}
          text={localize(KEYS.common.next)}
        />
      }
      text={localize(KEYS.newPasswordScreen.text)}
      title={localize(KEYS.newPasswordScreen.title)}
    >
      <NewPasswordField
        contact={emailOrPhone}
        form={form}
        label={localize(texts.header)}
        onChange={setPassword}
        password={password}
      />
    </Step>
  );
}
