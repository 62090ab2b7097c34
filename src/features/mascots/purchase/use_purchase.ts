import { useRef } from 'react';
import { ask, type Question, showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { type BoughtItem, buyOnce, type Purchase } from '@/state/iap';
import { type Sending, useSending } from '@/ui/hooks';

interface Buying extends Purchase, Pick<Sending, 'next' | 'onLeft'> {
  /** Asked first; any answer but yes ends it there. */
  question?: Question;
  /** Looked at after a yes: false ends it there. */
  mayBuy?: () => boolean;
  onDecline?: () => void;
  onProcessing?: () => void;
  onComplete?: (item: BoughtItem) => void;
  onErrors?: (errors: string[]) => void;
  /** In place of the toast that leaves nobody in doubt about his cookies. */
  tellReason?: (reason?: string) => void;
}

function showReason(text?: string): void {
  if (text) showToast({ icon: 'error', text });
}

/** Buys with cookies: once, however often the button is pressed. */
export function usePurchase() {
  const dispatch = useAppDispatch();
  const { loading, send } = useSending();
  const isBusy = useRef(false);

  const run = async (buying: Buying) => {
    const { question, mayBuy, onDecline, onProcessing, onComplete, ...others } = buying;
    const { next, onLeft, onErrors, tellReason = showReason, ...purchase } = others;
    if (question && !(await ask(question))) return onDecline?.();
    if (mayBuy && !mayBuy()) return;
    onProcessing?.();
    let bought: BoughtItem | undefined;
    await send({
      request: async () => {
        const result = await dispatch(buyOnce(purchase));
        bought = result.item;
        if (result.isDeclined) onDecline?.();
        return bought ? undefined : { ...result, errors: result.errors ?? [] };
      },
      onSuccess: () => bought && onComplete?.(bought),
      next,
      onLeft,
      onErrors([error], isLost) {
        onErrors?.([error]);
        const isPoor = error === 'insufficient_cookies';
        tellReason(isPoor ? 'Nom nom, need more cookies!' : isLost ? error : undefined);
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
