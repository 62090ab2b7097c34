/*
 * Gives a mascot to a friend or a league, either by handing over a copy the user holds or by
 * buying a new one for the recipient. `give` checks the price first, then picks one of two
 * descriptions of the same shape: question, request and follow-up. It hands these to `send`, whose
 * callbacks run the follow-up and report the outcome. The alert paths finish with `onEnd`, the
 * toast paths don't.
 */
import { AnalyticsTracker } from '@/core/analytics';
import { showAlert, showToast } from '@/core/message_bus';
import { useAppStore } from '@/core/store';
import { getPresentWeek } from '@/rules/league';
import { buyOnce, getMyItems, giveOnce } from '@/state/iap';
import { getOwnMascotId, updateLeagueMascot } from '@/state/league';
import { useSending } from '@/ui/hooks';
import { explainRefusal, NO_COOKIES } from '../purchase/explain_refusal';
import type { ShownMascot } from '../tile/tile';

export interface Gift {
  mascot: ShownMascot;
  /** From where it is given: the mascot may cheer there. */
  leagueId?: string;
  /** Hands over a copy of the user's own; otherwise a new one is bought. */
  isOwnedMascot?: boolean;
  /**
   * Decides whether giving this copy also gives up the mascot's place in the league's week.
   */
  isLastMascot?: boolean;
}

export interface Recipient {
  id: string;
  name: string;
  /** A "friend" is anybody who is a person. */
  type: 'friend' | 'league';
}

const addressTo = ({ type, id }: Recipient) =>
  type === 'league' ? { leagueId: id } : { userId: id };

/** Gives a mascot away once, however often it is asked to, and says how that ended before `onEnd`. */
export function useGift(
  { mascot, leagueId, isOwnedMascot, isLastMascot }: Gift,
  onEnd: () => void,
) {
  const { dispatch, getState } = useAppStore();
  const { loading, send } = useSending();
  const typeId = mascot.id;

  // `onEnd` waits for the alert's promise, so the caller isn't told of the end while that is
  // pending.
  const tellEnd = async (title: string, message: string) => {
    await showAlert({ title, message });
    onEnd();
  };

  /** Nobody is represented by a mascot that is somebody else's now. */
  const releaseFromLeague = () => {
    if (!leagueId || !isLastMascot) return;
    const leg = getPresentWeek(getState().league.leaguesMap[leagueId]);
    // The week may be represented by a different mascot, which then stays. Otherwise the update
    // goes out without an item, and the built-in mascot takes over.
    if (getOwnMascotId(getState(), leagueId, leg) === typeId)
      dispatch(updateLeagueMascot(leagueId, leg));
  };

  const describeGiving = (to: Recipient) => ({
    title: `Send a mascot to your ${to.type}`,
    message: `Please confirm that you want to send the mascot you own to ${to.name}`,
    request: () => dispatch(giveOnce({ itemTypeId: typeId, ...addressTo(to) })),
    onGiven() {
      if (to.type === 'league') AnalyticsTracker.trackGiftingToLeagueExisting(typeId);
      else AnalyticsTracker.trackGiftingToUserExisting(typeId);
      // The reload isn't awaited: `releaseFromLeague` relies on `isLastMascot` from the props, not
      // on the new list.
      dispatch(getMyItems());
      releaseFromLeague();
    },
  });

  const describePurchase = (to: Recipient) => ({
    title: to.type === 'league' ? 'Gift mascot to league' : 'Send mascot to a friend',
    message: `Please confirm that you want to send a mascot to ${to.name}`,
    request: () => dispatch(buyOnce({ itemTypeId: typeId, ...addressTo(to) })),
    onGiven() {
      if (to.type === 'league') AnalyticsTracker.trackGiftingToLeagueNew(typeId);
      else AnalyticsTracker.trackGiftingToUserNew(typeId);
    },
  });

  const give = (to: Recipient) => {
    const price = isOwnedMascot ? 0 : (mascot.config.cookie_cost ?? 0);
    // A price equal to the balance passes: 50 against 50 goes on to the question, 50 against 49
    // ends in the toast. A missing price or a missing user counts as 0.
    if (price > (getState().auth.user?.cookies ?? 0))
      return showToast({ icon: 'error', text: NO_COOKIES });
    const news = `Your gift has been sent to ${to.name}`;
    const { request, onGiven, ...question } = isOwnedMascot
      ? describeGiving(to)
      : describePurchase(to);
    return send({
      ask: { ...question, confirm: 'Yes' },
      request,
      onSuccess(_, isHere) {
        onGiven();
        if (isHere) tellEnd('🎁 Sent!', news);
      },
      news,
      onErrors(_, failure) {
        const text = explainRefusal(failure, `Your gift couldn’t be sent to ${to.name}`);
        if (failure.hasLeft) showToast({ icon: 'error', text });
        else tellEnd('Something went wrong', text);
      },
    });
  };

  return { loading, give };
}
