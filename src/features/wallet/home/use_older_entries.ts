import { useRef, useState } from 'react';
import { type Operation, type RootState, useAppDispatch, useAppStore } from '@/core/store';
import { myCurrenciesAndTransactions, myCurrencyTransactions } from '@/state/wallet';

/** So many entries come with the wallet, and with each page after that. */
const PAGE = 100;

const countHeld = ({ wallet }: RootState): number => wallet.currencyTransactionIds.length;

type WalletLoad = ReturnType<ReturnType<typeof myCurrenciesAndTransactions>>;

let lastReload: WalletLoad | undefined;

/** Loads the wallet anew with as many entries as are held: none vanishes while it is being read. */
export const reloadWallet =
  (least = PAGE): Operation<WalletLoad> =>
  (dispatch, getState) => {
    const count = Math.max(least, countHeld(getState()));
    lastReload = dispatch(myCurrenciesAndTransactions(count));
    return lastReload;
  };

/** The ledger beyond its newest entries: a page each time that its list comes to an end. */
export function useOlderEntries() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const [status, setStatus] = useState<'ready' | 'loading' | 'failed'>('ready');
  // The list may ask again before the first question has been drawn.
  const isPaging = useRef(false);
  /** The first that ever was, once it is there. Loading the wallet anew can leave it out again. */
  const oldest = useRef<string>(undefined);
  const readOldest = () => getState().wallet.currencyTransactionIds.at(-1);

  async function loadMore() {
    const held = countHeld(getState());
    if (isPaging.current || held < PAGE || readOldest() === oldest.current) return;
    isPaging.current = true;
    setStatus('loading');
    // News of an old entry brings it before its page: whole pages alone leave none out.
    const offset = held - (held % PAGE);
    const { transactions = [], errors } = await dispatch(
      myCurrencyTransactions({ limit: PAGE, offset }),
    );
    // A wallet that was loading when this page came doesn't hold it, and takes its place.
    await lastReload;
    const reached = offset + transactions.length;
    const isComplete = countHeld(getState()) >= reached;
    if (isComplete && !errors && transactions.length < PAGE) oldest.current = readOldest();
    // The wallet was loaded anew meanwhile, and these or some before them are missing.
    if (!isComplete) await dispatch(reloadWallet(reached));
    isPaging.current = false;
    setStatus(errors ? 'failed' : 'ready');
  }

  return { status, loadMore };
}
