import { useSending } from '@/ui/hooks';

export interface FormRequest<Input = void> {
  loading: boolean;
  error: string;
  setError: (error: string) => void;
  submit: (input: Input) => Promise<void>;
}

/**
 * Runs what a form's button asks for, one request at a time. `request` resolves to the message to
 * show under the field, or to nothing when all went well.
 */
export function useFormRequest<Input = void>(
  request: (input: Input) => Promise<string | undefined>,
  firstError = '',
): FormRequest<Input> {
  const { loading, errors, setErrors, send } = useSending([firstError]);

  const submit = (input: Input) =>
    send({
      async request() {
        const text = await request(input).catch((failure) => `Network Request Error: ${failure}`);
        return text ? { errors: [text] } : undefined;
      },
    });

  return { loading, error: errors[0] ?? '', setError: (error) => setErrors([error]), submit };
}
