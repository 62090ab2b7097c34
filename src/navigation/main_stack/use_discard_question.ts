import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  usePreventRemove,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { type AlertButton, ask, showAlert, showReasons } from '@/core/message_bus';
import { type FormFailure, useIsOpen, useOccupation, useSyncedRef } from '@/ui/hooks';
import { noteLeaving, noteUnsent } from '../navigation_service';

interface Question {
  title: string;
  message?: string;
  /** The word for staying. */
  cancel?: string;
}

const LOSS = 'What you have written will be lost.';
const KEEP_WRITING = 'Keep writing';

/**
 * While the screen holds something unsent, whatever would close it asks first. What is on its way
 * can't be called back, and so is no longer unsent; `offerBack` is for the case that it fails.
 */
export function useDiscardQuestion(isUnsent: boolean, question: Question): void {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isOpen = useIsOpen();
  const isUnsentRef = useSyncedRef(isUnsent);
  const asked = useRef<AbortController>(undefined);
  useEffect(() => {
    if (isUnsent) return noteUnsent(key);
    asked.current?.abort();
  }, [isUnsent, key]);
  useOccupation(isUnsent);
  usePreventRemove(isUnsent, ({ data: { action } }) => {
    const controller = new AbortController();
    asked.current = controller;
    const { cancel = KEEP_WRITING, ...texts } = question;
    const buttons: AlertButton[] = [
      { text: cancel, style: 'cancel' },
      { text: 'Discard', style: 'destructive' },
    ];
    const { signal } = controller;
    const answer = showAlert({ message: LOSS, ...texts, buttons, signal }).then(
      // Sent since the question was asked, it is no longer in the way.
      (pressed) => pressed === 1 || (pressed < 0 && !isUnsentRef.current),
    );
    noteLeaving(answer, controller);
    answer.then((isWanted) => {
      // Sent meanwhile, the screen has closed by itself: a way back would now close the next one.
      const leadsOn = isOpen() || 'name' in Object(action.payload);
      if (isWanted && leadsOn) navigation.dispatch(action);
    });
  });
}

interface Unsent {
  thing: string;
  /** What should have become of it. */
  done: string;
  /** The word for going on with it. */
  goOn?: string;
}

/** Closes the page once all of it is sent, also beneath what has been opened over it meanwhile. */
export function useClosing(): () => void {
  const page = useNavigation<NavigationProp<ParamListBase>>();
  const isOpen = useIsOpen();
  return () => {
    if (!isOpen()) return;
    const parent = page.getParent();
    const host = parent && page.getState().routes.length === 1 ? parent : page;
    host.dispatch({ ...CommonActions.goBack(), target: host.getState().key });
  };
}

/**
 * For the `onErrors` of what would be lost with its form: who has left that may go on with it, and
 * `open` leads back. Whoever still has the form only reads why it failed.
 */
export async function offerBack(
  { errors, isLost, hasLeft }: FormFailure,
  { thing, done, goOn: confirm = KEEP_WRITING }: Unsent,
  open: () => void,
): Promise<void> {
  if (!hasLeft) return showReasons(errors);
  const title = `Your ${thing} ${isLost ? 'may not have been' : 'was not'} ${done}`;
  // The back button may not stand for either answer.
  const answers = { confirm, cancel: 'Discard', cancelable: false };
  if (await ask({ title, message: errors.join(' '), ...answers })) open();
}
