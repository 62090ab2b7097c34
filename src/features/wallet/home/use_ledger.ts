import { type RootState, useAppSelector } from '@/core/store';
import { myCurrenciesAndTransactions } from '@/state/wallet';
import { useLoadWhenMissing } from '@/ui/hooks';

/** Other screens load the total alone, so that says nothing about the rest. */
export const isLedgerMissing = ({ wallet }: RootState) => wallet.non_withdrawable.USD === undefined;

/** Loads the wallet for a page that was opened without passing the wallet's first one. */
export function useLedger() {
  const isMissing = useAppSelector(isLedgerMissing);
  return useLoadWhenMissing(
    'wallet ledger',
    (dispatch) => dispatch(myCurrenciesAndTransactions()),
    isMissing,
  );
}
