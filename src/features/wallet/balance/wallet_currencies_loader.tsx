import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store';
import { myCurrencies, myWithdrawableCurrencies } from '@/state/wallet';
import { useAppState } from '@/ui/hooks';

/** Draws nothing: keeps the balances fresh while a screen shows them. */
export function WalletCurrenciesLoader({ leagueId }: { leagueId?: string }) {
  const dispatch = useAppDispatch();
  const isActive = useAppState() === 'active';
  // biome-ignore lint/correctness/useExhaustiveDependencies: another league's page asks anew
  useEffect(() => {
    if (!isActive) return;
    dispatch(myCurrencies());
    dispatch(myWithdrawableCurrencies());
  }, [dispatch, isActive, leagueId]);
  return null;
}
