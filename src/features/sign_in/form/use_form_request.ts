import { useRef, useState } from 'react';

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
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState(firstError);
  // A second press may come before the first one has been drawn.
  const isRunning = useRef(false);

  const submit = async (input: Input) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setLoading(true);
    setError('');
    const message = await request(input).catch((failure) => `Network Request Error: ${failure}`);
    isRunning.current = false;
    setLoading(false);
    setError(message ?? '');
  };

  return { loading, error, setError, submit };
}
