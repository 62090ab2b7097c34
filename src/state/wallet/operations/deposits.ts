import { type Answered, get, getBaseApiUrl, type Location } from '@/core/api';
import { type Outcome, serverOperation } from '@/core/store';
import * as requests from '../requests';
import type { PaymentMethod, PaymentPageAddress } from '../types';
import { givenOnly, requireAnswer, toMethodInput, UNEXPLAINED, withoutTrace } from './answers';
import { myCurrenciesAndTransactions } from './ledger';

interface DepositPlan {
  /** In dollars. */
  currencyAmount: number;
  currencyType?: string;
  location?: Location;
  /** Codes of promotions. */
  promos?: readonly string[];
}

export interface BankDepositPlan extends DepositPlan {
  returnUrl: string;
  clientIp?: string | null;
  /** Missing for a new account. */
  paymentMethod?: PaymentMethod | null;
}

export interface CardDepositPlan extends DepositPlan {
  paymentMethod?: PaymentMethod | null;
  /** The app's, whose colours the page takes. */
  theme?: string;
}

const describe = ({ currencyAmount, currencyType = 'USD', location, promos }: DepositPlan) => ({
  currency_amount: currencyAmount,
  currency_type: currencyType,
  location,
  promos,
});

const methodOf = ({ paymentMethod }: { paymentMethod?: PaymentMethod | null }) => ({
  payment_method: paymentMethod ? toMethodInput(paymentMethod) : null,
});

const openPage = (request: Promise<Answered<PaymentPageAddress>>) =>
  withoutTrace(requireAnswer(request, ({ url }) => url));

/** All of these answer with the page where the user pays; only there does money move. */
export const getDepositUrl = (plan: BankDepositPlan) =>
  serverOperation({
    request: () =>
      openPage(
        requests.bankDepositRequest({
          ...givenOnly({
            ...describe(plan),
            return_url: plan.returnUrl,
            client_ip: plan.clientIp,
          }),
          ...methodOf(plan),
        }),
      ),
    completed: (deposit) => deposit && { type: 'wallet/GET_DEPOSIT_URL_COMPLETED', deposit },
    failed: { type: 'wallet/GET_DEPOSIT_URL_ERROR' },
  });

export const getCcDepositUrl = (plan: CardDepositPlan) =>
  serverOperation({
    request: () =>
      openPage(
        requests.cardDepositRequest({
          ...givenOnly({ ...describe(plan), theme: plan.theme }),
          ...methodOf(plan),
        }),
      ),
    completed: (deposit) => deposit && { type: 'wallet/GET_CC_DEPOSIT_URL_COMPLETED', deposit },
    failed: { type: 'wallet/GET_CC_DEPOSIT_URL_ERROR' },
  });

/** PayPal and Venmo, and what of Apple Pay is saved. `type` names one that is new. */
export const getNonBankDepositUrl = (plan: CardDepositPlan & { type?: 'paypal' | 'venmo' }) =>
  serverOperation({
    request: () =>
      openPage(
        requests.otherDepositRequest({
          ...givenOnly({ ...describe(plan), theme: plan.theme, type: plan.type }),
          ...methodOf(plan),
        }),
      ),
    completed: (deposit) =>
      deposit && { type: 'wallet/GET_NON_BANK_DEPOSIT_URL_COMPLETED', deposit },
    failed: { type: 'wallet/GET_NON_BANK_DEPOSIT_URL_ERROR' },
  });

export const getApplePayDepositUrl = (plan: Omit<CardDepositPlan, 'paymentMethod'>) =>
  serverOperation({
    request: () =>
      openPage(
        requests.applePayDepositRequest(givenOnly({ ...describe(plan), theme: plan.theme })),
      ),
    completed: (deposit) =>
      deposit && { type: 'wallet/GET_APPLE_PAY_DEPOSIT_URL_COMPLETED', deposit },
    failed: { type: 'wallet/GET_APPLE_PAY_DEPOSIT_URL_ERROR' },
  });

/** A refusal's `errors_with_code` tell why; `isPromoEligible` reads them. */
export const getIsWalletPromoCodeValid = (promoId: string, location?: Location) =>
  serverOperation({
    request: () => requests.promoEligibilityRequest({ promo_id: promoId, location }),
    completed: (isEligible) => ({
      type: 'wallet/GET_IS_WALLET_PROMO_CODE_VALID_COMPLETED',
      data: { is_eligible_for_promo: isEligible },
    }),
    failed: { type: 'wallet/GET_IS_WALLET_PROMO_CODE_VALID_ERROR' },
  });

/** Whoever only has to show who he is gets the promotion all the same. */
export const isPromoEligible = ({
  data,
  errors_with_code: reasons,
}: Outcome<'wallet/GET_IS_WALLET_PROMO_CODE_VALID_COMPLETED'>): boolean =>
  data?.is_eligible_for_promo || reasons?.[0]?.code === 'promo_kyc_required';

/** The server has said no. Without an answer nobody knows. */
export const isPromoRefused = (
  outcome: Outcome<'wallet/GET_IS_WALLET_PROMO_CODE_VALID_COMPLETED'>,
): boolean => !isPromoEligible(outcome) && (!outcome.errors || !!outcome.errors_with_code?.length);

export const getWalletPromoType = (promoId: string) =>
  serverOperation({
    request: async () => {
      const url = `${getBaseApiUrl()}/promos/${encodeURIComponent(promoId)}/promo_type`;
      const promoType = await get<object>(url);
      return promoType && !promoType.errors ? { data: promoType } : { errors: [UNEXPLAINED] };
    },
    completed: (promoType) => ({ type: 'wallet/GET_WALLET_PROMO_TYPE_COMPLETED', promoType }),
    failed: { type: 'wallet/GET_WALLET_PROMO_TYPE_ERROR' },
  });

interface Claim {
  promoId: string;
  leagueId?: string;
  location?: Location;
}

export const claimPromo = ({ promoId, leagueId, location }: Claim) =>
  serverOperation({
    request: () =>
      requests.claimPromoRequest({
        promo_id: promoId,
        ...givenOnly({ location, league_id: leagueId }),
      }),
    completed: () => ({ type: 'wallet/CLAIM_PROMO_COMPLETED', promoId, leagueId }),
    failed: { type: 'wallet/CLAIM_PROMO_ERROR' },
    reload: myCurrenciesAndTransactions(),
  });
