import type { StoreAction } from '@/core/store';

import type { ReferringParams } from './reducer';

export type { BranchState, ReferringParams } from './reducer';

export const setReferringBranchData = (data: ReferringParams): StoreAction => ({
  type: 'branch/SET_REFERRING_BRANCH_DATA',
  data,
});

export const clearReferringBranchData = (): StoreAction => ({
  type: 'branch/CLEAR_REFERRING_BRANCH_DATA',
});
