import { AnalyticsTracker } from '@/core/analytics';
import { showToast } from '@/core/message_bus';
import { useAppStore } from '@/core/store';
import type { DrawPurchase } from './purchase_with_cookies_button';
import { usePurchase } from './use_purchase';

export interface LeagueGiftPurchaseButtonProps<Mascot> {
  itemTypeId: string;
  leagueId: string;
  /** In cookies. */
  price?: number;
  mascot: Mascot;
  onComplete?: (mascot: Mascot) => void;
  /** Without a text when the user has thought better of it. */
  onErrors?: (error?: string) => void;
  children: DrawPurchase;
}

const FAILURE = 'Something went wrong...';

/** Buys a mascot for whoever in a league claims it first. */
export function LeagueGiftPurchaseButton<Mascot>({
  itemTypeId,
  leagueId,
  price = 0,
  mascot,
  onComplete,
  onErrors,
  children,
}: LeagueGiftPurchaseButtonProps<Mascot>) {
  const { loading, buy } = usePurchase();
  const { getState } = useAppStore();
  const press = () =>
    buy({
      itemTypeId,
      leagueId,
      question: {
        title: 'Confirm Purchase',
        message: `Do you want to spend 🍪${price} for your league?`,
        confirm: 'Yep',
      },
      mayBuy() {
        const canPay = (getState().auth.user?.cookies ?? 0) >= price;
        if (!canPay) showToast({ icon: 'error', text: "You don't have enough cookies" });
        return canPay;
      },
      next: { news: 'Your league has its gift' },
      onDecline: () => onErrors?.(),
      onComplete(item) {
        AnalyticsTracker.trackGiftingToLeagueNew(item.item_type_id);
        onComplete?.(mascot);
      },
      onErrors: () => onErrors?.(FAILURE),
    });
  return children(press, loading);
}
