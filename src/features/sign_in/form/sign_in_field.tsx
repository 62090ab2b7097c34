import type { ComponentProps } from 'react';
import { LabeledTextInput } from '@/ui/inputs';
import type { FormRequest } from './use_form_request';

interface SignInFieldProps extends ComponentProps<typeof LabeledTextInput> {
  label: string;
  onChangeText: (text: string) => void;
  /** What the return key sends the field with. */
  form: FormRequest;
  /** The error stands until the next try; otherwise until the text changes. */
  keepsError?: boolean;
}

/** The field of a step. */
export const SignInField = ({
  label,
  onChangeText,
  form,
  keepsError,
  ...input
}: SignInFieldProps) => (
  <LabeledTextInput
    accessibilityLabel={label}
    autoFocus
    error={form.error}
    label={label.toLowerCase()}
    onChangeText={(text) => {
      onChangeText(text);
      if (!keepsError) form.setError('');
    }}
    onSubmitEditing={() => form.submit()}
    returnKeyType="go"
    submitBehavior="submit"
    type="dark"
    {...input}
  />
);
