import { useEffect, useRef, useState } from 'react';
import { type Failure, toReasons } from '@/core/api';
import { ask as askUser, type Question, showToast, type ToastRecord } from '@/core/message_bus';

export interface Sending {
  /** Asked first; any answer but yes ends it there. */
  ask?: Question;
  /** After a lost answer it may have been done already, and the request can look before it repeats. */
  request: (isAfterLoss: boolean) => Promise<Partial<Failure> | undefined>;
  /** The place to close or step back: the toast stays for the screen that comes. */
  onSuccess?: () => void;
  toast?: ToastRecord;
  /** For a caller without a block for the `errors`, or with more to do about them. */
  onErrors?: (errors: string[]) => void;
}

/** Asks, sends, and ends in a toast or in `errors`. Until then, further presses do nothing. */
export function useSending(firstErrors: string[] = []) {
  const [loading, setLoading] = useState(false);
  const [errors, setErrors] = useState(firstErrors);
  // A second press may come before the first one has been drawn.
  const isRunning = useRef(false);
  const isAfterLoss = useRef(false);
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  const run = async ({ ask, request, onSuccess, toast, onErrors }: Sending) => {
    if (ask && !(await askUser(ask))) return;
    setLoading(true);
    setErrors([]);
    const result = await request(isAfterLoss.current);
    isAfterLoss.current = !!result?.isLost;
    if (result?.errors) {
      const reasons = toReasons(result.errors);
      setErrors(reasons);
      // The user has left while it was on its way, and must not take it for done.
      if (isGone.current && !onErrors) showToast({ icon: 'error', text: reasons.join(' ') });
      onErrors?.(reasons);
      return;
    }
    onSuccess?.();
    if (toast) showToast({ stays: !!onSuccess, ...toast });
  };

  const send = async (sending: Sending) => {
    if (isRunning.current) return;
    isRunning.current = true;
    await run(sending).finally(() => {
      isRunning.current = false;
      setLoading(false);
    });
  };

  return { loading, errors, setErrors, send };
}
