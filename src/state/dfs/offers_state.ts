/*
 * Keeps the promotions on offer, the referral claims with the count already viewed, the invite
 * code and the promotion lines already seen. The handlers put the payload in place of the old
 * field without looking at it, except for the seen lines, which gain one key at a time. The
 * actions come from offers.ts, and the reducer spreads these fields into one flat state beside
 * those of the other subjects.
 */
import type { Changes } from '@/core/store';
import { type ById, withEntry } from '@/utils/records';
import type { Promotion } from './promotions';

/** Somebody who has joined through the user's link. */
export interface ReferralClaim {
  username: string;
  avatar?: string | null;
}

export interface OffersState {
  activePromos: readonly Promotion[];
  /** Those that the user may use where he is. */
  eligiblePromos: readonly Promotion[];
  referralClaims: readonly ReferralClaim[];
  /** How many of them the user has seen. */
  giveGetReferralCountLastViewed: number;
  inviteCode: string;
  /**
   * A key is either present with true or absent. No handler here removes one, so a line once seen
   * stays so, and marking it twice changes nothing.
   */
  hasSeenPromoLineMap: ById<true>;
}

declare module '@/core/store/types' {
  interface ActionPayloads {
    'dfs/GET_ACTIVE_PROMOS_COMPLETED': { activePromos: readonly Promotion[] };
    'dfs/GET_ELIGIBLE_PROMOS_COMPLETED': { eligiblePromos: readonly Promotion[] };
    'dfs/GET_GIVE_GET_REFERRAL_CLAIMS_COMPLETED': { data: readonly ReferralClaim[] };
    'dfs/SET_GIVE_GET_REFERRAL_COUNT_LAST_VIEWED': { count: number };
    'dfs/SET_DFS_INVITE_CODE': { code: string };
    'dfs/SET_HAS_SEEN_PROMO_LINE_MAP': { key: string };
  }
}

export const initialOffers: OffersState = {
  activePromos: [],
  eligiblePromos: [],
  referralClaims: [],
  giveGetReferralCountLastViewed: 0,
  inviteCode: '',
  hasSeenPromoLineMap: {},
};

export const offerChanges: Changes<OffersState> = {
  'dfs/GET_ACTIVE_PROMOS_COMPLETED': (_, { activePromos }) => ({ activePromos }),
  'dfs/GET_ELIGIBLE_PROMOS_COMPLETED': (_, { eligiblePromos }) => ({ eligiblePromos }),
  'dfs/GET_GIVE_GET_REFERRAL_CLAIMS_COMPLETED': (_, { data }) => ({ referralClaims: data }),
  'dfs/SET_GIVE_GET_REFERRAL_COUNT_LAST_VIEWED': (_, { count }) => ({
    giveGetReferralCountLastViewed: count,
  }),
  'dfs/SET_DFS_INVITE_CODE': (_, { code }) => ({ inviteCode: code }),
  'dfs/SET_HAS_SEEN_PROMO_LINE_MAP': ({ hasSeenPromoLineMap }, { key }) => ({
    hasSeenPromoLineMap: withEntry(hasSeenPromoLineMap, key, true),
  }),
};
