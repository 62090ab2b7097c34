import { PasswordRulesChecklist } from '@/ui/inputs';
import { SignInField } from './sign_in_field';
import type { FormRequest } from './use_form_request';

export const NEW_PASSWORD_ADVICE =
  'Create a strong password including all the following criteria below.';

interface NewPasswordFieldProps {
  label: string;
  password: string;
  onChange: (password: string) => void;
  /** What the password must not contain. */
  contact: string;
  form: FormRequest;
}

export function NewPasswordField({
  label,
  password,
  onChange,
  contact,
  form,
}: NewPasswordFieldProps) {
  return (
    <>
      <SignInField
        autoComplete="new-password"
        form={form}
        isPasswordType
        keepsError
        label={label}
        onChangeText={onChange}
        placeholder="enter your password"
        value={password}
      />
      <PasswordRulesChecklist email={contact} password={password} />
    </>
  );
}
