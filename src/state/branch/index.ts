import { storeAction } from '@/core/store';

import type { ReferringParams } from './reducer';

export type { BranchState, ReferringParams } from './reducer';

export const setReferringBranchData = (data: ReferringParams) =>
  storeAction({
    type: 'branch/SET_REFERRING_BRANCH_DATA',
    data,
  });

export const clearReferringBranchData = () =>
  storeAction({
    type: 'branch/CLEAR_REFERRING_BRANCH_DATA',
  });
