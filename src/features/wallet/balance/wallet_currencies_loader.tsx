import { useEffect, useEffectEvent } from 'react';
import { myCurrencies, myWithdrawableCurrencies } from '@/state/wallet';
import { AppStateHandler } from '@/ui/conditions';
import { useLoadWhenMissing } from '@/ui/hooks';

interface WalletCurrenciesLoaderProps {
  leagueId?: string;
  /** Whether the balances that are shown are old, for want of an answer. */
  onEnd?: (hasFailed: boolean) => void;
}

/** Draws nothing: keeps the balances fresh while a screen shows them. */
export function WalletCurrenciesLoader({ leagueId, onEnd }: WalletCurrenciesLoaderProps) {
  const { retry, hasFailed } = useLoadWhenMissing(`balances for ${leagueId}`, (dispatch) =>
    Promise.all([dispatch(myCurrencies()), dispatch(myWithdrawableCurrencies())]),
  );
  const tell = useEffectEvent(() => onEnd?.(hasFailed));
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever it changes
  useEffect(() => tell(), [hasFailed]);
  return <AppStateHandler onComingBackFromBackground={retry} onComingBackFromInactive={retry} />;
}
