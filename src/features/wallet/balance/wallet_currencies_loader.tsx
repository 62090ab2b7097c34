import { myCurrencies, myWithdrawableCurrencies } from '@/state/wallet';
import { AppStateHandler } from '@/ui/conditions';
import { useLoadWhenMissing } from '@/ui/hooks';

/** Draws nothing: keeps the balances fresh while a screen shows them. */
export function WalletCurrenciesLoader({ leagueId }: { leagueId?: string }) {
  const { retry } = useLoadWhenMissing(`balances for ${leagueId}`, (dispatch) =>
    Promise.all([dispatch(myCurrencies()), dispatch(myWithdrawableCurrencies())]),
  );
  return <AppStateHandler onComingBackFromBackground={retry} onComingBackFromInactive={retry} />;
}
