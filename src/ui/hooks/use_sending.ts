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

export interface FormFailure extends Failure {
  /** The form is gone, with all that was written in it. */
  hasLeft: boolean;
}

export interface Sending<Sent extends Request = Request> {
  /** Asked first; any answer but yes ends it there. */
  ask?: Question;
  request: Sent;
  /** Opens nothing unless the user `isHere`: he may have turned to another page meanwhile. */
  onSuccess?: (result: Awaited<ReturnType<Sent>>, isHere: boolean) => void;
  /** Tells of the success, wherever the user is. */
  toast?: ToastRecord;
  /** The same where the page shows it by itself: only who isn't here needs to be told. */
  news?: string;
  /** Takes the place of the toast that says why it has failed. */
  onErrors?: (errors: string[], failure: FormFailure) => void;
}

interface Form {
  errors: string[];
  setErrors: (errors: string[]) => void;
}

/** Asks, sends, and tells how it has ended. Until then, further presses do nothing. */
export function useSending(form?: Form) {
  const [loading, setLoading] = useState(false);
  // A second press may come before the first one has been drawn.
  const isRunning = useRef(false);
  const hasFailed = useRef(false);
  const isOpen = useIsOpen();
  const page = use(NavigationContext);

  const run = async <Sent extends Request>(sending: Sending<Sent>) => {
    const { ask, request, onSuccess, toast, news, onErrors = showReasons } = sending;
    if (ask && !(await askUser(ask))) return;
    setLoading(true);
    // Why the last one failed is not to be read as the answer to this one.
    if (hasFailed.current) hideToast();
    form?.setErrors([]);
    const isSessionOver = watchForAbandonment();
    const result = (await request()) as Awaited<ReturnType<Sent>>;

    const hasLeft = !isOpen();
    const isHere = !hasLeft && page?.isFocused() !== false;
    hasFailed.current = !!result?.errors;
    if (hasLeft && isSessionOver()) return;
    // All is as before the press.
    if (result?.isDeclined && !hasLeft) return form?.setErrors(form.errors);
    if (result?.errors) {
      const errors = toReasons(result.errors);
      form?.setErrors(errors);
      if (!form || !isHere) onErrors(errors, { errors, isLost: result.isLost, hasLeft });
      return;
    }
    // Who has left, come back and joined his own request sees here what a toast has just told.
    if (news && isHere) hideToast();
    onSuccess?.(result, isHere);
    if (news && !isHere) showToast({ icon: 'success', text: news });
    if (toast) showToast({ stays: !!onSuccess, ...toast });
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

  return { loading, send };
}

/**
 * For a form that shows its `errors` itself; who isn't there to read them is told like anybody. One
 * that has come back after a failure begins with that.
 */
export function useFormSending(lastFailure?: Failure) {
  const [errors, setErrors] = useState(lastFailure?.errors ?? []);
  return { ...useSending({ errors, setErrors }), errors, setErrors };
}
