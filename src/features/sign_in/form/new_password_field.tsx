/*
 * Joins a field for a new password to the checklist of rules below it. Both read the same
 * `password`, which the parent holds and replaces through `onChange`, so the checklist follows
 * each change. `contact` goes to the checklist alone, as its `email`.
 */
import { KEYS, localize } from '@/core/localisation';
import { PasswordRulesChecklist } from '@/ui/inputs';
import { SignInField } from './sign_in_field';
import type { FormRequest } from './use_form_request';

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
        placeholder={localize(KEYS.newPasswordScreen.placeholder)}
        value={password}
      />
      <PasswordRulesChecklist email={contact} password={password} />
    </>
  );
}
