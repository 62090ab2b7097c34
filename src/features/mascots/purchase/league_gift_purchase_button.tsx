/*
 * Runs a gift purchase and leaves the drawing of its button to `children`, which gets the press
 * handler and the busy state. A press sends a request that first asks for consent, then checks the
 * balance and only then buys.
 */
import { AnalyticsTracker } from '@/core/analytics';
import { ask, showToast } from '@/core/message_bus';
import { useAppStore } from '@/core/store';
import { buyOnce } from '@/state/iap';
import { useSending } from '@/ui/hooks';
import { explainRefusal } from './explain_refusal';
import type { DrawPurchase } from './purchase_with_cookies_button';

export interface LeagueGiftPurchaseButtonProps<Mascot> {
  itemTypeId: string;
  leagueId: string;
  /** In cookies. */
  price?: number;
  /**
   * Handed back to `onComplete` untouched, so its type is left to the caller.
   */
  mascot: Mascot;
  onComplete?: (mascot: Mascot) => void;
  /** Told whenever nothing was given, also to whoever has thought better of it. */
  refusal?: string;
  children: DrawPurchase;
}

/** Buys a mascot for whoever in a league claims it first. */
export function LeagueGiftPurchaseButton<Mascot>({
  itemTypeId,
  leagueId,
  price = 0,
  mascot,
  onComplete,
  refusal = 'Something went wrong...',
  children,
}: LeagueGiftPurchaseButtonProps<Mascot>) {
  // `getState` rather than a selector, so that the balance is the one after the answer, not the
  // one at the press.
  const { dispatch, getState } = useAppStore();
  const { loading, send } = useSending();
  const tell = (text: string) => showToast({ icon: 'error', text });
  const request = async () => {
    const isWanted = await ask({
      title: 'Confirm Purchase',
      message: `Do you want to spend 🍪${price} for your league?`,
      confirm: 'Yep',
    });
    // A missing user counts as 0 cookies: at a price of 5 he is told that he has too few, at 0 he
    // may go on.
    const canPay = (getState().auth.user?.cookies ?? 0) >= price;
    if (isWanted && canPay) return dispatch(buyOnce({ itemTypeId, leagueId }));
    tell(isWanted ? "You don't have enough cookies" : refusal);
    // Lists no errors, because the toast has just told the reason.
    return { errors: [], isDeclined: true };
  };
  const press = () =>
    send({
      request,
      onSuccess() {
        AnalyticsTracker.trackGiftingToLeagueNew(itemTypeId);
        onComplete?.(mascot);
      },
      news: 'Your league has its gift',
      onErrors: (_, failure) => tell(explainRefusal(failure, refusal)),
    });
  return children(press, loading);
}
