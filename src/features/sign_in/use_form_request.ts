import { useRef, useState } from 'react';

/**
 * Runs what a form's button asks for, one request at a time. `request` resolves to the message to
 * show under the field, or to nothing when all went well.
 */
export function useFormRequest(request: () => Promise<string | undefined>) {
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState('');
  // A second press may come before the first one has been drawn.
  const isRunning = useRef(false);

  const submit = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setLoading(true);
    setError('');
    const message = await request().catch((failure) => `Network Request Error: ${failure}`);
    isRunning.current = false;
    setLoading(false);
    setError(message ?? '');
  };

  return { loading, error, submit, clearError: () => setError('') };
}
