import { useFormSending } from '@/ui/hooks';

export interface FormRequest<Input = void> {
  loading: boolean;
  error: string;
  setError: (error: string) => void;
  submit: (input: Input) => Promise<void>;
}

/**
 * Runs what a form's button asks for, one request at a time. `request` resolves to the message to
 * show under the field, or to nothing when all went well. What is found out later it tells `setError`.
 */
export function useFormRequest<Input = void>(
  request: (input: Input, setError: (error: string) => void) => Promise<string | undefined>,
  firstError = '',
): FormRequest<Input> {
  const { loading, errors, setErrors, send } = useFormSending({ errors: [firstError] });

  const setError = (error: string) => setErrors([error]);

  const submit = (input: Input) =>
    send({
      async request() {
        const text = await request(input, setError).catch(
          (failure) => `Network Request Error: ${failure}`,
        );
        return text ? { errors: [text] } : undefined;
      },
    });

  return { loading, error: errors[0] ?? '', setError, submit };
}
