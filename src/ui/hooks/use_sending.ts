import { NavigationContext } from '@react-navigation/native';
import { use, useRef, useState } from 'react';
import { type Failure, toReasons, watchForAbandonment } from '@/core/api';
import {
  ask as askUser,
  hideToast,
  type Question,
  showReasons,
  showToast,
  type ToastRecord,
} from '@/core/message_bus';
import { occupyDuring } from '@/utils/occupations';
import { useIsOpen } from './use_is_open';

type Request = () => Promise<Partial<Failure> | undefined>;

export interface Sending<Sent extends Request = Request> {
  /** Asked first; any answer but yes ends it there. */
  ask?: Question;
  request: Sent;
  /** The place to close or step back: the toast stays for the screen that comes. */
  onSuccess?: () => void;
  /** The page that follows. Who has left meanwhile stays where he is, and reads the news in a toast. */
  next?: { open?: (result: Awaited<ReturnType<Sent>>) => void; news?: string };
  toast?: ToastRecord;
  /** For a caller without a block for the `errors`, or with more to do about them. */
  onErrors?: (errors: string[], isLost?: boolean) => void;
  /** Tells of a failure who has left while it was on its way; a toast does so by itself. */
  onLeft?: (failure: Failure) => void;
}

/**
 * Asks, sends, and ends in a toast or in `errors`. Until then, further presses do nothing. A form that
 * has come back after a failure begins with that.
 */
export function useSending(lastFailure?: Failure) {
  const [loading, setLoading] = useState(false);
  const [errors, setErrors] = useState(lastFailure?.errors ?? []);
  // A second press may come before the first one has been drawn.
  const isRunning = useRef(false);
  const isOpen = useIsOpen();
  const page = use(NavigationContext);

  const run = async <Sent extends Request>(sending: Sending<Sent>) => {
    const { ask, request, onSuccess, next, toast, onErrors, onLeft } = sending;
    if (ask && !(await askUser(ask))) return;
    setLoading(true);
    // Why the last one failed is not to be read as the answer to this one.
    if (errors.length > 0) hideToast();
    setErrors([]);
    const isSessionOver = watchForAbandonment();
    const result = (await request()) as Awaited<ReturnType<Sent>>;
    // All is as before the press. Who has left the form may still want back what he has written.
    if (result?.isDeclined && (isOpen() || !onLeft)) return setErrors(errors);
    // Something else may have been opened over the form.
    const isCovered = page && !page.isFocused();
    if (result?.errors) {
      const reasons = toReasons(result.errors);
      setErrors(reasons);
      if (isOpen()) (onErrors ?? (isCovered ? showReasons : undefined))?.(reasons, result.isLost);
      // The user has left while it was on its way, and must not take it for done.
      else if (!isSessionOver()) {
        if (onLeft) onLeft({ errors: reasons, isLost: result.isLost });
        else (onErrors ?? showReasons)(reasons, result.isLost);
      }
      return;
    }
    const hasLeft = isCovered || !isOpen();
    // Who has left, come back and joined his own request sees here what a toast has just told.
    if (next && !hasLeft) hideToast();
    onSuccess?.();
    if (!hasLeft) next?.open?.(result);
    else if (next?.news) showToast({ icon: 'success', text: next.news });
    if (toast) showToast({ stays: !!(onSuccess ?? next), ...toast });
  };

  const send = async <Sent extends Request>(sending: Sending<Sent>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    // What fails may be gone on with, also by who has left: until then nothing takes the window.
    await occupyDuring(run(sending)).finally(() => {
      isRunning.current = false;
      setLoading(false);
    });
  };

  return { loading, errors, setErrors, send };
}
