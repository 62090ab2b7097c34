import type { Changes } from '@/core/store';

/** A promotion as the app shows it. */
export interface PromoDetail {
  type: string;
  /** In dollars. */
  amount: number;
  /** Its last day, "9/14"; the empty text without one. */
  date: string;
  /** Its id, or the code that people enter. */
  promoId: string;
  /** Only for the first deposit. */
  isFTD: boolean;
  hasAffiliateRedeemCode: boolean;
}

export interface PromotionState {
  /** What brought the user in, until it is used; empty without one. */
  initialPromoData: Partial<PromoDetail>;
}

declare module '@/core/store/types' {
  interface ActionPayloads {
    'dfs/SET_INITIAL_PROMO_DATA': { data: Partial<PromoDetail> };
    'dfs/GET_PROMO_BY_ID_COMPLETED': { data: PromoDetail };
  }
}

export const initialPromotions: PromotionState = { initialPromoData: {} };

export const promotionChanges: Changes<PromotionState> = {
  'dfs/SET_INITIAL_PROMO_DATA': (_, { data }) => ({ initialPromoData: data }),
};
