import type { ReactElement } from 'react';
import { showToast } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { type BoughtItem, buyOnce } from '@/state/iap';
import { useSending } from '@/ui/hooks';
import { explainRefusal } from './explain_refusal';

/** Draws the button that takes the press, and shows whether it is busy. */
export type DrawPurchase = (onPress: () => void, loading: boolean) => ReactElement;

interface PurchaseWithCookiesButtonProps {
  itemTypeId: string;
  name: string;
  /** What the button says that it costs, if that is known. */
  price: number | undefined;
  onProcessing?: () => void;
  onComplete?: (item: BoughtItem) => void;
  /** Told in place of the platform's reason. */
  refusal?: string;
  children: DrawPurchase;
}

/** Buys the user one item. Whoever can't pay for it is not asked first, but told. */
export function PurchaseWithCookiesButton({
  itemTypeId,
  name,
  price,
  onProcessing,
  onComplete,
  refusal,
  children,
}: PurchaseWithCookiesButtonProps) {
  const dispatch = useAppDispatch();
  const { loading, send } = useSending();
  const canPay = useAppSelector(({ auth }) => (auth.user?.cookies ?? 0) >= (price ?? 0));
  const question = {
    title: 'Confirm Purchase',
    message: `Do you want to spend ${price ? `🍪${price}` : 'cookies'} on ${name}?`,
    confirm: 'Yep',
  };
  const press = () =>
    send({
      ask: canPay ? question : undefined,
      request() {
        onProcessing?.();
        return dispatch(buyOnce({ itemTypeId }));
      },
      onSuccess: ({ item }) => item && onComplete?.(item),
      news: 'You have a new mascot!',
      onErrors: (_, failure) =>
        showToast({ icon: 'error', text: explainRefusal(failure, refusal) }),
    });
  return children(press, loading);
}
