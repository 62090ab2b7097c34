import { waitFor } from '@testing-library/react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { appStore } from '@/core/store';
import { getDepositReturnUrl } from '@/rules/wallet';
import { login } from '@/state/auth';
import { getDepositUrl } from '@/state/wallet';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { WalletDepositReceiptScreen } from './wallet_deposit_receipt_screen';

const session = liveSession();
const { dispatch } = appStore;

it('tells a first deposit from later ones, though the account is marked before its receipt', async () => {
  const told = jest.spyOn(AnalyticsTracker, 'trackDeposit').mockImplementation();
  await dispatch(login('ben', 'touchdown2'));
  await session.followOwnTopic();
  const location = { region: 'CO', country: 'US', latitude: 39.7, longitude: -105 };
  // Its page is back before the ledger has it.
  const early = renderScreen(<WalletDepositReceiptScreen amount={20} />);
  await waitFor(() => expect(told).toHaveBeenLastCalledWith(20, true, expect.anything()));
  early.unmount();
  const hold = { isAuthorization: true, type: 'connect_bank' };
  for (const [amount, isFirst, kind] of [
    [1, false, hold],
    [20, true],
    [20, false],
  ] as const) {
    const returnUrl = getDepositReturnUrl(amount);
    const plan = { currencyAmount: amount, returnUrl, location };
    const { deposit } = await dispatch(getDepositUrl(plan));
    await fetch(deposit!.url, { method: 'POST', body: JSON.stringify({ ending: 'done' }) });
    const isMarked = !kind;
    await waitFor(() => expect(!!appStore.getState().auth.user?.metadata?.dps).toBe(isMarked));
    const { unmount } = renderScreen(<WalletDepositReceiptScreen amount={amount} {...kind} />);
    await waitFor(() => expect(told).toHaveBeenLastCalledWith(amount, isFirst, expect.anything()));
    unmount();
  }
});
