import { createSelector } from 'reselect';
import { type RootState, useAppSelector } from '@/core/store';
import { toCents } from '@/rules/wallet';
import { getIsLocationBlocked } from '@/state/dfs';
import { isFeatureEnabled } from '@/state/preference';

/** Cards, and what is paid like one. */
const CARD_LIKE: readonly string[] = ['credit', 'paypal', 'applepay', 'venmo'];

export const isCardLike = ({ type }: { type: string }) => CARD_LIKE.includes(type);

export const getBankPaymentMethods = createSelector(
  ({ wallet }: RootState) => wallet.paymentMethods,
  (methods) => methods.filter((method) => !isCardLike(method)),
);

export const getCcPaymentMethods = createSelector(
  ({ wallet }: RootState) => wallet.paymentMethods,
  (state: RootState) => isFeatureEnabled('enable_paypal', true, state),
  (methods, hasPayPal) =>
    methods.filter((method) => isCardLike(method) && (method.type !== 'paypal' || hasPayPal)),
);

interface PromoOffer {
  key: string;
  promoId: string;
  /** As the flag spells it. */
  amount: string;
}

const NO_COUNTERS = {};

/** What verifying one's identity earns in that league: "kyc_promo_<id>_…_<amount>_…_<league>". */
export const getSquadPromoData = createSelector(
  ({ auth }: RootState) => auth.user?.notifications ?? NO_COUNTERS,
  (_: RootState, __: unknown, leagueId: string) => leagueId,
  (counters, leagueId): Partial<PromoOffer & { leagueId: string }> => {
    for (const [key, value] of Object.entries(counters)) {
      if (!key.startsWith('kyc_promo') || !value) continue;
      const [, , promoId, , amount, , forLeague] = key.split('_');
      if (forLeague === String(leagueId)) return { key, promoId, amount, leagueId };
    }
    return {};
  },
);

interface LeaguePromoOffer extends PromoOffer {
  /** Only for the first deposit. */
  isFTD: boolean;
  promoType: string;
  /** "9/14". */
  date?: string;
}

/** The promotion that a feature flag announces, "<prefix>_…_FTD_<type>_<id>_<amount>_<date>". */
export const getLeagueSquadsPromoData = createSelector(
  ({ preference }: RootState) => preference.appInfo?.enable_feature,
  ({ debug }: RootState) => debug.overrideFeatureFlag,
  (_: RootState, __: unknown, prefix: string) => prefix,
  (features, overrides, prefix): Partial<LeaguePromoOffer> => {
    const [key] =
      Object.entries({ ...features, ...overrides }).find(
        ([name, isOn]) => isOn && name.startsWith(prefix) && name.length > prefix.length,
      ) ?? [];
    if (!key) return {};
    const pieces = key.split('_');
    const [mark, promoType, promoId, amount, end] = [-5, -4, -3, -2, -1].map(
      (place) => pieces.at(place) ?? '',
    );
    const [month, day] = end.split('-');
    const date = day === undefined ? undefined : `${month}/${day}`;
    return { key, isFTD: mark === 'FTD', promoType, promoId, amount, ...(date && { date }) };
  },
);

const mayDeposit = (state: RootState) =>
  !getIsLocationBlocked(state) && state.wallet.userIsKYCDepositVerified === true;

export const getHasDeposited = ({ auth }: RootState) => !!auth.user?.metadata?.dps;

export const getShowInitialDepositBanner = (state: RootState): boolean =>
  !getHasDeposited(state) && mayDeposit(state);

const LOW_BALANCE = 5;

export const getShowDepositBanner = (state: RootState): boolean =>
  getHasDeposited(state) &&
  mayDeposit(state) &&
  // Until it has come, nobody knows that little is left.
  state.wallet.currencies.USD !== undefined &&
  toCents(state.wallet.currencies.USD) < toCents(LOW_BALANCE);

/** Nothing until it has been loaded. */
export const useWalletBalance = (currencyType = 'USD'): number | undefined =>
  useAppSelector(({ wallet }) => wallet.currencies[currencyType]);

/** Nothing until it has been loaded. */
export const useWithdrawableBalance = (
  currencyType = 'USD',
  allowNegative = false,
): number | undefined => {
  const balance: number | undefined = useAppSelector(
    ({ wallet }) => wallet.withdrawable[currencyType],
  );
  return allowNegative || balance === undefined ? balance : Math.max(balance, 0);
};
