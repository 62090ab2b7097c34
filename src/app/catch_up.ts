import { WalletService } from '@/core/services';
import type { Operation } from '@/core/store';
import { isSettled } from '@/rules/picks';
import { myParlays } from '@/state/dfs';
import { listDms } from '@/state/dm';
import { listAllFriends } from '@/state/friend';
import { getMentions } from '@/state/inbox';
import { getAllRequests, markRequestsStale } from '@/state/request';
import { myCurrencies, myCurrenciesAndTransactions } from '@/state/wallet';

/**
 * Loads anew what the user's own topic keeps up to date and the start-up data lack. What isn't held
 * is asked for when somebody wants to see it.
 */
export const catchUpOnAccount = (): Operation<Promise<unknown>> => (dispatch, getState) => {
  const { dfs, dm, friend, inbox, request, wallet } = getState();
  const hasLedger = wallet.currencyTransactionIds.length > 0;
  markRequestsStale();
  WalletService.Cache.invalidateCurrenciesCacheKeys();
  return Promise.all([
    dispatch(getAllRequests()),
    // A request that was accepted meanwhile is only missing from the open ones.
    (friend.friends.length > 0 || request.friend.outbounds?.length) && dispatch(listAllFriends()),
    dm.dms.length > 0 && dispatch(listDms()),
    inbox.mentions.length > 0 && dispatch(getMentions()),
    !dfs.myParlayIds.every((id) => isSettled(dfs.parlaysMap[id])) && dispatch(myParlays()),
    hasLedger && dispatch(myCurrenciesAndTransactions()),
    !hasLedger && wallet.currencies.USD !== undefined && dispatch(myCurrencies()),
  ]);
};
