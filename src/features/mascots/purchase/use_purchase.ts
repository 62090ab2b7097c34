import { useRef } from 'react';
import { ask, hideToast, type Question, showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { type BoughtItem, buyOnce, type Purchase } from '@/state/iap';
import { useSending } from '@/ui/hooks';

interface Buying extends Purchase {
  /** Asked first; any answer but yes ends it there. */
  question?: Question;
  /** Looked at after a yes: false ends it there. */
  mayBuy?: () => boolean;
  onDecline?: () => void;
  onProcessing?: () => void;
  onComplete?: (item: BoughtItem) => void;
  /** What follows, as `useSending` has it. */
  next?: { open?: () => void; news?: string };
  onErrors?: (errors: string[]) => void;
}

/** Buys with cookies: once, however often the button is pressed. */
export function usePurchase() {
  const dispatch = useAppDispatch();
  const { loading, send } = useSending();
  const isBusy = useRef(false);

  const run = async (buying: Buying) => {
    const { question, mayBuy, onDecline, onProcessing, onComplete, onErrors, ...rest } = buying;
    const { next, ...purchase } = rest;
    if (question && !(await ask(question))) return onDecline?.();
    if (mayBuy && !mayBuy()) return;
    // Why the last one failed is not to be read as the answer to this one.
    hideToast();
    onProcessing?.();
    let bought: BoughtItem | undefined;
    await send({
      request: async () => {
        const result = await dispatch(buyOnce(purchase));
        bought = result.item;
        return bought ? undefined : { errors: result.errors ?? [], isLost: result.isLost };
      },
      onSuccess: () => bought && onComplete?.(bought),
      next,
      onErrors(errors, isLost) {
        onErrors?.(errors);
        // Whatever else is said or not: nobody is left in doubt about his cookies.
        if (errors[0] === 'insufficient_cookies')
          showToast({ icon: 'error', text: 'Nom nom, need more cookies!' });
        else if (isLost) showToast({ icon: 'error', text: errors[0] });
      },
    });
  };

  const buy = async (buying: Buying) => {
    if (isBusy.current) return;
    isBusy.current = true;
    await run(buying).finally(() => {
      isBusy.current = false;
    });
  };

  return { loading, buy };
}
