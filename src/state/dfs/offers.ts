/*
 * Asks the server for promotions and referral claims, and records what the user has seen or
 * entered. The server operations each pair a request with a completed and a failed action, while
 * the setters send their action straight to the store. The completed payloads end in offerChanges,
 * which has no entry for the failures.
 */
import type { Location } from '@/core/api';
import { type RootState, serverOperation, storeAction } from '@/core/store';
import { activePromosRequest, eligiblePromosRequest, referralClaimsRequest } from './requests';

export const getAllActivePromos = () =>
  serverOperation({
    request: () => activePromosRequest(),
    // Without an answer no completed action is made, so the held list stays. An empty list is
    // truthy and does replace it.
    completed: (activePromos) =>
      activePromos && { type: 'dfs/GET_ACTIVE_PROMOS_COMPLETED', activePromos },
    failed: { type: 'dfs/GET_ACTIVE_PROMOS_ERROR' },
  });

export const getEligiblePromosForUser = (userId: string, location: Location) =>
  serverOperation({
    request: () => eligiblePromosRequest({ user_id: userId, location }),
    completed: (eligiblePromos) =>
      eligiblePromos && { type: 'dfs/GET_ELIGIBLE_PROMOS_COMPLETED', eligiblePromos },
    failed: { type: 'dfs/GET_ELIGIBLE_PROMOS_ERROR' },
  });

export const giveGetReferralClaims = () =>
  serverOperation({
    request: () => referralClaimsRequest(),
    // The default turns an undefined answer into no claims, which empties the held list.
    completed: (data = []) => ({ type: 'dfs/GET_GIVE_GET_REFERRAL_CLAIMS_COMPLETED', data }),
    failed: { type: 'dfs/GET_GIVE_GET_REFERRAL_CLAIMS_ERROR' },
  });

export const setGiveGetReferralCountLastViewed = (count: number) =>
  storeAction({ type: 'dfs/SET_GIVE_GET_REFERRAL_COUNT_LAST_VIEWED', count });

export const setDfsInviteCode = (code: string) =>
  storeAction({ type: 'dfs/SET_DFS_INVITE_CODE', code });

export const setHasSeenPromoLineMap = (key: string) =>
  storeAction({ type: 'dfs/SET_HAS_SEEN_PROMO_LINE_MAP', key });

export const getEligiblePromosForUserMap = ({ dfs }: RootState) => dfs.eligiblePromos;
