import type { ComponentProps } from 'react';
import { LabeledTextInput } from '@/ui/inputs';
import type { useFormRequest } from './use_form_request';

interface SignInFieldProps extends ComponentProps<typeof LabeledTextInput> {
  label: string;
  onChangeText: (text: string) => void;
  /** What the field is sent with; its error stands until the text changes. */
  form: ReturnType<typeof useFormRequest>;
}

/** The one field of a sign-in screen. */
export const SignInField = ({ label, onChangeText, form, ...input }: SignInFieldProps) => (
  <LabeledTextInput
    accessibilityLabel={label}
    autoFocus
    error={form.error}
    label={label.toLowerCase()}
    onChangeText={(text) => {
      onChangeText(text);
      form.clearError();
    }}
    onSubmitEditing={form.submit}
    submitBehavior="submit"
    type="dark"
    {...input}
  />
);
