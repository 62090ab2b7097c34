import type { ReactElement } from 'react';
import { useAppSelector } from '@/core/store';
import type { BoughtItem } from '@/state/iap';
import { usePurchase } from './use_purchase';

/** Draws the button that takes the press, and shows whether it is busy. */
export type DrawPurchase = (onPress: () => void, loading: boolean) => ReactElement;

export interface PurchaseHandlers {
  onProcessing?: () => void;
  onComplete?: (item: BoughtItem) => void;
  /** Empty when the user has thought better of it. */
  onErrors?: (errors: string[]) => void;
}

interface PurchaseWithCookiesButtonProps extends PurchaseHandlers {
  itemTypeId: string;
  name: string;
  /** What the button says that it costs, if that is known. */
  price: number | undefined;
  children: DrawPurchase;
}

/** Buys the user one item. Whoever can't pay for it is not asked first, but told. */
export function PurchaseWithCookiesButton({
  itemTypeId,
  name,
  price,
  children,
  ...handlers
}: PurchaseWithCookiesButtonProps) {
  const { loading, buy } = usePurchase();
  const canPay = useAppSelector(({ auth }) => (auth.user?.cookies ?? 0) >= (price ?? 0));
  const question = {
    title: 'Confirm Purchase',
    message: `Do you want to spend ${price ? `🍪${price}` : 'cookies'} on ${name}?`,
    confirm: 'Yep',
  };
  const press = () =>
    buy({
      ...handlers,
      itemTypeId,
      question: canPay ? question : undefined,
      next: { news: 'You have a new mascot!' },
      onDecline: () => handlers.onErrors?.([]),
    });
  return children(press, loading);
}
