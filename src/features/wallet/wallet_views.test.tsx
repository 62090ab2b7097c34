/*
 * Tests the amount sheet, the balance text and the uncleared row as rendered. The sheet is driven
 * by typing and pressing under fake timers. The other two read the app's real store, which is
 * filled by dispatching the action that a completed load would send, so the wallet's reducer is
 * tested along with them.
 */
import { act, render, screen } from '@testing-library/react-native';
import { appStore, registerReducers } from '@/core/store';
import { reducer as device } from '@/state/device/reducer';
import { reducer as wallet } from '@/state/wallet/reducer';
import { press, typeInto } from '@/test/user';
import { wrapper } from '@/test/wrapper';
import { AmountSheet } from './amount_sheet';
import { WalletBalanceText } from './balance/wallet_balance_text';
import { UnclearedTransactionItem } from './transactions/uncleared_transaction_item';

// Has to come before the tests dispatch, or no reducer would take up the wallet's data.
registerReducers({ device, wallet });

/**
 * Advancing inside `act` lets React apply the updates that the timers set off.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

it('closes the sheet before it gives the amount back, and keeps what is wrong', async () => {
  jest.useFakeTimers();
  const calls: unknown[] = [];
  render(
    <AmountSheet
      check={(text) => (Number(text) > 100 ? 'At most $100' : Number(text) < 10 ? '' : undefined)}
      decimals={2}
      note="$10 - $100"
      onClose={() => calls.push('closed')}
      onSave={(amount) => calls.push(amount)}
      title="Amount"
    />,
    { wrapper },
  );
  await wait(200);
  typeInto('Amount', '101');
  expect(screen.getByText('At most $100')).toBeTruthy();
  press('SAVE');
  // For 9 the check returns an empty text: the note stays in place of a message, yet SAVE must not
  // go through. Just undefined means that the amount is fine.
  typeInto('Amount', '9');
  expect(screen.getByText('$10 - $100')).toBeTruthy();
  press('SAVE');
  typeInto('Amount', '20.55');
  // A third decimal is refused by `decimals={2}`, so the field keeps 20.55 and that is what gets
  // saved.
  typeInto('Amount', '20.555');
  press('SAVE');
  // The two refused presses left no trace, and the amount isn't given yet: it follows from a
  // timer, after the sheet was told to close.
  expect(calls).toEqual(['closed']);
  await wait(0);
  expect(calls).toEqual(['closed', 20.55]);
  jest.useRealTimers();
});

it('shows balances to the cent, and nothing less than nothing to withdraw', () => {
  const data = { currencies: { USD: -1234.5 }, withdrawable: { USD: -3 } };
  appStore.dispatch({ type: 'wallet/GET_MY_CURRENCIES_AND_TRANSACTIONS_COMPLETED', data });
  // Collects the non-empty texts in order. Sign and symbol form one text and the figures another,
  // hence '-$' and '1,234.50'.
  const show = (isWithdrawable: boolean) => {
    render(<WalletBalanceText showWithdrawable={isWithdrawable} type="USD" />, { wrapper });
    return screen.getAllByText(/./).map(({ children }) => children.join(''));
  };
  expect(show(false)).toEqual(['-$', '1,234.50']);
  // The -3 that is withdrawable shows as zero, whereas the balance itself may go below it.
  expect(show(true)).toEqual(['$', '0.00']);
});

it('tells when a deposit clears, or what it waits for', () => {
  // Month 2 is March. Dates are built in local time and formatted in it, so the expected texts
  // hold in any time zone.
  const created = new Date(2026, 2, 7).getTime();
  const clearsAt = new Date(2026, 2, 9, 17, 30).getTime();
  const deposit = {
    created,
    currency_amount: 25.5,
    currency_type: 'USD',
    reference_action: 'deposit',
    reference_type: 'mazooma',
    reference_id: '1',
    status: 'pending',
  };
  const display_data = { status_info: { pending: { clears_at: clearsAt } } };
  // The two deposits differ in `reference_id`, and the second has no `display_data`, which leads
  // to the waiting text.
  const data = {
    uncleared_transactions: [
      { ...deposit, display_data },
      { ...deposit, reference_id: '2' },
    ],
  };
  appStore.dispatch({ type: 'wallet/GET_MY_CURRENCIES_AND_TRANSACTIONS_COMPLETED', data });
  const texts = appStore.getState().wallet.unclearedTransactionIds.map((id) => {
    render(<UnclearedTransactionItem transactionId={id} />, { wrapper });
    return screen.getByText(/03\/07\/26/);
  });
  expect(texts[0]).toHaveTextContent('03/07/26 • Clears by 03/09/26 05:30pm');
  expect(texts[1]).toHaveTextContent('03/07/26 • Waiting for previous deposit to clear');
  expect(screen.getByText('+$25.50')).toBeTruthy();
});
