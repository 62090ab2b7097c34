import { storeAction } from '@/core/store';
import type { ReferringParams } from './reducer';

export type { ReferringParams } from './reducer';

export const setReferringBranchData = (data?: ReferringParams) =>
  storeAction({ type: 'branch/SET_REFERRING_BRANCH_DATA', data });

export const clearReferringBranchData = () =>
  storeAction({ type: 'branch/CLEAR_REFERRING_BRANCH_DATA' });

/** Forgets the invitation's code, once used, and keeps the rest of the link. */
export const clearCode = () => storeAction({ type: 'branch/CLEAR_CODE' });

/** Somebody signed out may agree before there is an account to record it for. */
export const acceptRules = (leagueId: string) =>
  storeAction({ type: 'branch/ACCEPT_RULES', leagueId });

export const setIsPicksInvite = (isPicksInvite: boolean) =>
  storeAction({ type: 'branch/SET_IS_PICKS_INVITE', isPicksInvite });

export const manualSetInviteData = (data: ReferringParams) =>
  storeAction({ type: 'branch/MANUAL_SET_INVITE_DATA', data });

export const clearBranchData = () => storeAction({ type: 'branch/CLEAR_BRANCH_DATA' });

export const manualSetQueryData = (data: ReferringParams) =>
  storeAction({ type: 'branch/MANUAL_SET_QUERY_DATA', data });
