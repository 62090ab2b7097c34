import { AnalyticsTracker } from '@/core/analytics';
import type { Failure } from '@/core/api';
import { showAlert, showToast } from '@/core/message_bus';
import { useAppDispatch, useAppStore } from '@/core/store';
import { getPresentWeek } from '@/rules/league';
import { getMyItems, giveOnce } from '@/state/iap';
import { getOwnMascotId, updateLeagueMascot } from '@/state/league';
import { useSending } from '@/ui/hooks';
import { usePurchase } from '../purchase/use_purchase';
import type { ShownMascot } from '../tile/tile';

export interface Gift {
  mascot: ShownMascot;
  /** From where it is given: the mascot may cheer there. */
  leagueId?: string;
  /** Hands over a copy of the user's own; otherwise a new one is bought. */
  isOwnedMascot?: boolean;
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
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const giving = useSending();
  const buying = usePurchase();
  const typeId = mascot.id;

  const tellEnd = async (to?: Recipient, doubt?: string) => {
    await showAlert(
      to
        ? { title: '🎁 Sent!', message: `Your gift has been sent to ${to.name}` }
        : { title: 'Something went wrong', message: doubt },
    );
    onEnd();
  };

  /** Whoever has left the page meanwhile reads in a toast how it has ended. */
  const tellBoth = (to: Recipient) => ({
    next: { open: () => tellEnd(to), news: `Your gift has been sent to ${to.name}` },
    onLeft: ({ errors: [doubt], isLost }: Failure) =>
      showToast({
        icon: 'error',
        text: isLost ? doubt : `Your gift couldn’t be sent to ${to.name}`,
      }),
  });

  /** Nobody is represented by a mascot that is somebody else's now. */
  const releaseFromLeague = () => {
    if (!leagueId || !isLastMascot) return;
    const leg = getPresentWeek(getState().league.leaguesMap[leagueId]);
    if (getOwnMascotId(getState(), leagueId, leg) === typeId)
      dispatch(updateLeagueMascot(leagueId, leg));
  };

  const giveOwn = (to: Recipient) => {
    const isLeague = to.type === 'league';
    return giving.send({
      ask: {
        title: `Send a mascot to your ${to.type}`,
        message: `Please confirm that you want to send the mascot you own to ${to.name}`,
        confirm: 'Yes',
      },
      request: () => dispatch(giveOnce({ itemTypeId: typeId, ...addressTo(to) })),
      onSuccess() {
        if (isLeague) AnalyticsTracker.trackGiftingToLeagueExisting(typeId);
        else AnalyticsTracker.trackGiftingToUserExisting(typeId);
        dispatch(getMyItems());
        releaseFromLeague();
      },
      ...tellBoth(to),
      // It may have been given all the same.
      onErrors: ([doubt], isLost) => tellEnd(undefined, isLost ? doubt : undefined),
    });
  };

  const buy = (to: Recipient) => {
    const isLeague = to.type === 'league';
    if ((mascot.config.cookie_cost ?? 0) > (getState().auth.user?.cookies ?? 0)) {
      showToast({ icon: 'error', text: 'Nom nom, need more cookies!' });
      return;
    }
    return buying.buy({
      itemTypeId: typeId,
      ...addressTo(to),
      question: {
        title: isLeague ? 'Gift mascot to league' : 'Send mascot to a friend',
        message: `Please confirm that you want to send a mascot to ${to.name}`,
        confirm: 'Yes',
      },
      onComplete() {
        if (isLeague) AnalyticsTracker.trackGiftingToLeagueNew(typeId);
        else AnalyticsTracker.trackGiftingToUserNew(typeId);
      },
      ...tellBoth(to),
      tellReason: (reason) => tellEnd(undefined, reason),
    });
  };

  return { loading: giving.loading || buying.loading, give: isOwnedMascot ? giveOwn : buy };
}
