import isDeepEqual from 'fast-deep-equal';
import { useEffect, useRef } from 'react';
import {
  checkIsSampledUser,
  getBranchAttributionChannelForUser,
  logRocketIdentify,
  logRocketInit,
  logRocketShutdown,
  setCustomUserAttribute,
  setServiceUserId,
  setUserProperties,
  setUserPropertiesOnce,
} from '@/core/analytics';
import { logException } from '@/core/crash';
import { useAppSelector } from '@/core/store';
import { logoutCSConversationService, registerUserWithCustomerSuccess } from '@/core/support';
import { getNumActiveLeaguesBySportAndType } from '@/state/league';
import { isFeatureEnabled } from '@/state/preference';
import { sumOf } from '@/utils/numbers';

/** Tells analytics and support who is signed in, and keeps a few facts about them up to date. */
export function UserAnalyticsHandler() {
  useSessionRecording();
  useIdentity();
  useMoney();
  useLeagueCounts();
  useEffect(() => {
    registerUserWithCustomerSuccess();
    return logoutCSConversationService;
  }, []);
  return null;
}

function useOnceWhen(isKnown: unknown, send: () => void) {
  const isSent = useRef(false);
  useEffect(() => {
    if (isSent.current || !isKnown) return;
    isSent.current = true;
    send();
  });
}

function useSessionRecording() {
  const isWantedBySupport = useAppSelector(
    (state) =>
      isFeatureEnabled('log_rocket', true, state) && !!state.auth.user?.metadata?.support_debug,
  );

  useEffect(() => {
    if (!isWantedBySupport) return;
    logRocketInit();
    return logRocketShutdown;
  }, [isWantedBySupport]);

  useEffect(() => {
    let isMounted = true;
    checkIsSampledUser().then((isSampled) => isSampled && isMounted && logRocketInit());
    return () => {
      isMounted = false;
      logRocketShutdown();
    };
  }, []);
}

function useIdentity() {
  const userId = useAppSelector(({ auth }) => auth.user?.user_id) ?? '';
  const username = useAppSelector(({ auth }) => auth.user?.display_name);
  const ageRange = useAppSelector(({ auth }) => auth.userAgeRange);
  const profile = useAppSelector(({ wallet }) => wallet.userProfile);

  useOnceWhen(userId && username, () => {
    setServiceUserId('firebase', userId);
    setServiceUserId('amplitude', userId);
    logRocketIdentify(userId, { name: username, username });
  });

  useOnceWhen(Object.keys(profile).length, () =>
    setUserProperties({
      kyc_region: profile.region,
      kyc_country_code: profile.country_code,
      kyc_status: profile.national_id_verification || 'deposit',
      ...(username && { username }),
    }),
  );

  useOnceWhen(ageRange, () => {
    setUserProperties({ onboard_age_range: ageRange });
    setUserProperties({ onboard_age_range: ageRange }, 'firebase');
  });

  useEffect(() => {
    getBranchAttributionChannelForUser().then(
      (channel) => channel && setUserPropertiesOnce({ branch_channel: channel }),
      logException,
    );
  }, []);
}

function useMoney() {
  const currencies = useAppSelector(({ wallet }) => wallet.currencies);
  const hasNotDeposited = useAppSelector(({ auth }) => !auth.user?.metadata?.dps);

  useEffect(() => {
    const balances = Object.entries(currencies).map(
      ([currency, balance]) => [`balance_${currency}`, balance] as const,
    );
    if (balances.length) setUserProperties(Object.fromEntries(balances));
    for (const [name, balance] of balances) setCustomUserAttribute(name, balance);
  }, [currencies]);

  useEffect(() => setCustomUserAttribute('has_not_deposited', hasNotDeposited), [hasNotDeposited]);
}

function useLeagueCounts() {
  const counts = useAppSelector(getNumActiveLeaguesBySportAndType);
  const lastSent = useRef(counts);

  useEffect(() => {
    if (isDeepEqual(counts, lastSent.current)) return;
    lastSent.current = counts;
    const withTotals = Object.entries(counts).map(([sport, byType]) => {
      const total = sumOf(Object.values(byType));
      return [sport, { ...byType, total }];
    });
    setUserProperties({ num_leagues: Object.fromEntries(withTotals) });
  }, [counts]);
}
