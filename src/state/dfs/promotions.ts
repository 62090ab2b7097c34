/*
 * Fetches a promotion by its id and turns the server's form into the one that the app shows.
 * getPromoById lets only an answer free of errors through to toPromoDetail and the completed
 * action. setInitialPromoData sends a detail, or part of one, to the store without asking the
 * server.
 */
import { pathOf, read } from '@/core/api';
import { serverOperation, storeAction } from '@/core/store';
import { dayjs } from '@/utils/dates';
import type { PromoDetail } from './promotions_state';

/** A promotion under the names of the wire. */
export interface Promotion {
  type: string;
  amount: number;
  /** In milliseconds. */
  expires_at?: number | null;
  created?: number;
  promo_id?: string | null;
  promo_code?: string | null;
  /** Its switches are the texts "true" and "false". */
  metadata?: Partial<Record<string, string>> | null;
}

/**
 * A switch is on only for the exact text "true". An expiry that is absent, null or 0 counts as
 * endless, as does no_expiration whatever the date; otherwise 14 September becomes "9/14". An
 * empty promo_id falls back to the code as a missing one does.
 */
function toPromoDetail({ metadata, expires_at, ...promotion }: Promotion): PromoDetail {
  const isOn = (name: string) => metadata?.[name] === 'true';
  const isEndless = !expires_at || isOn('no_expiration');
  return {
    type: promotion.type,
    amount: promotion.amount,
    date: isEndless ? '' : dayjs(expires_at).format('M/D'),
    promoId: promotion.promo_id || promotion.promo_code || '',
    isFTD: isOn('first_time_deposit') || isOn('first_deposit_match'),
    hasAffiliateRedeemCode: isOn('affiliate_codes_created'),
  };
}

export const getPromoById = (promoId: string) =>
  serverOperation({
    request: async () => {
      const { data, errors, errors_with_code } = await read<Promotion>(
        pathOf`/promos/${promoId}/detail`,
      );
      // Data that comes together with errors counts as a failure. The server's messages give way
      // to a fixed one, but its codes are kept.
      return data && !errors ? { data } : { errors: ['Error'], errors_with_code };
    },
    completed: (promotion) =>
      promotion && { type: 'dfs/GET_PROMO_BY_ID_COMPLETED', data: toPromoDetail(promotion) },
    failed: { type: 'dfs/GET_PROMO_BY_ID_ERROR' },
  });

/** An empty record forgets it. */
export const setInitialPromoData = (data: Partial<PromoDetail>) =>
  storeAction({ type: 'dfs/SET_INITIAL_PROMO_DATA', data });
