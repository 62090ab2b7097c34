import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { mayLeadAway } from '@/core/prompts';
import { type Operation, useAppDispatch, useAppSelector } from '@/core/store';
import { enterWithIdentity } from '@/features/wallet/enter_with_identity';
import { getCurrentMainRouteData, isDeclared, navigateFromOutside } from '@/navigation';
import { clearReferringBranchData } from '@/state/branch';
import { findDestination, isCampaignScreen } from './destinations';
import { waitingLink } from './waiting_link';

/** Follows a link after a delay, or after as many as the first screen takes to appear. */
function useFollow<Link>(link: Link | undefined, delay: number, follow: (link: Link) => void) {
  const followLatest = useEffectEvent(follow);
  useEffect(() => {
    if (!link) return;
    const timer = setInterval(() => {
      if (!getCurrentMainRouteData().routeName) return;
      clearInterval(timer);
      followLatest(link);
    }, delay);
    return () => clearInterval(timer);
  }, [link, delay]);
}

const DEPOSIT = 'WalletDepositScreen';
/** Ends the payment that the user is amid. */
const DEPOSIT_RETURN = 'WalletDepositReturnRedirectScreen';

/** Whoever has locked his wallet is asked here too: anybody could type the link on his phone. */
const openLinked =
  (screen: string, params?: object): Operation<Promise<void>> =>
  async (dispatch) => {
    if (screen !== DEPOSIT_RETURN && !(await mayLeadAway())) return;
    const open = () => void navigateFromOutside(screen, params);
    if (screen === DEPOSIT) dispatch(enterWithIdentity({ screen, open }));
    else open();
  };

interface HandlerProps {
  /** Links wait until every gate is passed. */
  isEnabled: boolean;
}

/** Opens what a link of the app's own scheme names, also one that came before the sign-in. */
export function DeepLinkHandler({ isEnabled }: HandlerProps) {
  const dispatch = useAppDispatch();
  const waiting = useSyncExternalStore(waitingLink.subscribe, waitingLink.get);
  useFollow(isEnabled ? waiting : undefined, 200, (link) => {
    waitingLink.set(undefined);
    const destination = findDestination(link);
    // Not every build has every feature.
    if (destination && isDeclared(destination[0]))
      dispatch(openLinked(destination[0], destination[1]));
  });
  return null;
}

/** Opens the screen that a campaign's link names, if it is one of those open to campaigns. */
export function ConversionDeepLinkHandler({ isEnabled }: HandlerProps) {
  const dispatch = useAppDispatch();
  const screen = useAppSelector(({ branch: { referringParams } }) =>
    referringParams.type === 'conversion_deep_link' ? referringParams.deep_link_screen : undefined,
  );
  // A sign-in clears the referral from the store, before there is anywhere to go.
  const [waiting, setWaiting] = useState<string>();
  useEffect(() => {
    if (screen) setWaiting(screen);
  }, [screen]);

  useFollow(isEnabled ? waiting : undefined, 100, (name) => {
    setWaiting(undefined);
    dispatch(clearReferringBranchData());
    if (isCampaignScreen(name) && isDeclared(name)) dispatch(openLinked(name));
  });
  return null;
}
