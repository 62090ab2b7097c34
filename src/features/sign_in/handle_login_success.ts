import type { Operation } from '@/core/store';
import { clearReferringBranchData } from '@/state/branch';

/**
 * What follows every sign-in, whichever way the user came. The signed-in screens show once no link
 * is left that somebody would have to act on first.
 */
export function _handleLoginSuccess(): Operation<void> {
  return (dispatch, getState) => {
    const { referringParams } = getState().branch;
    if (Object.keys(referringParams).length > 0) dispatch(clearReferringBranchData());
  };
}
