import { useRef, useState } from 'react';
import { useAppDispatch, useAppStore } from '@/core/store';
import { myCurrenciesAndTransactions, myCurrencyTransactions } from '@/state/wallet';

/** So many entries come with the wallet, and with each page after that. */
const PAGE = 100;

/** The ledger beyond its newest entries: a page each time that its list comes to an end. */
export function useOlderEntries() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const [status, setStatus] = useState<'ready' | 'loading' | 'failed'>('ready');
  // The list may ask again before the first question has been drawn.
  const isPaging = useRef(false);
  /** How many there are in all, once the last one is there. */
  const total = useRef(0);
  const countHeld = () => getState().wallet.currencyTransactionIds.length;

  async function loadMore() {
    const offset = countHeld();
    if (isPaging.current || offset < PAGE || offset === total.current) return;
    isPaging.current = true;
    setStatus('loading');
    const { transactions = [], errors } = await dispatch(
      myCurrencyTransactions({ limit: PAGE, offset }),
    );
    const isComplete = countHeld() >= offset + transactions.length;
    if (isComplete && !errors && transactions.length < PAGE) total.current = countHeld();
    // The wallet was loaded anew meanwhile, and between its entries and these some are missing.
    if (!isComplete) await dispatch(myCurrenciesAndTransactions());
    isPaging.current = false;
    setStatus(errors ? 'failed' : 'ready');
  }

  return { status, loadMore };
}
