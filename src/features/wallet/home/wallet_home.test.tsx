import { book, describeEntry, ledgerOf } from '@sandbox/wallet/ledger';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { requestVerificationCode } from '@/state/auth';
import {
  myCurrencies,
  myCurrenciesAndTransactions,
  onCurrencyTransactionUpdated,
} from '@/state/wallet';
import { holdAnswer } from '@/test/hold_answer';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press, pressWhenShown, typeInto } from '@/test/user';
import { Duration } from '@/utils/duration';
import { WalletPaymentMethodsScreen } from '../methods/wallet_payment_methods_screen';
import { WalletStatementsGeneratedScreen } from '../statements/wallet_statements_generated_screen';
import { OfflineWithdrawalAchScreen } from '../withdrawal/offline/offline_withdrawal_ach_screen';
import { OfflineWithdrawalIndexScreen } from '../withdrawal/offline/offline_withdrawal_index_screen';
import { reloadWallet } from './use_older_entries';
import { WalletIndexScreen } from './wallet_index_screen';

const session = liveSession();
const { answering, lastPosted, toasts } = recordBus();
const { dispatch } = appStore;

it('never takes a balance that could not be loaded for an empty wallet', async () => {
  // Other screens have loaded the total by itself.
  await dispatch(myCurrencies());
  await session.control('empty', { operation: 'my_currencies_and_transactions' });
  await renderScreen(<WalletIndexScreen />);
  await pressWhenShown(/try again/i);
  await screen.findByLabelText('$412.50');
  expect(screen.queryByText('See All')).toBeNull();
});

it('shows what a new total consists of as soon as money comes', async () => {
  await session.followOwnTopic();
  await renderScreen(<WalletIndexScreen />);
  await screen.findByText('$287.50');
  book(session.world, session.idOf('ada'), { action: 'won', type: 'parlay', id: '7', cents: 1000 });
  await screen.findByLabelText('$422.50');
  await screen.findByText('$297.50');
});

it('goes on to the oldest transaction, however many there are', async () => {
  for (let id = 1; id <= 230; id++) {
    const win = { action: 'won', type: 'parlay', id: `${id}`, cents: 100 };
    book(session.world, session.idOf('ada'), win);
  }
  await session.followOwnTopic();
  await renderScreen(<WalletIndexScreen />);
  await screen.findByText('STATEMENTS');
  const count = () => appStore.getState().wallet.currencyTransactionIds.length;
  const reachEnd = () => fireEvent(screen.getByText('STATEMENTS'), 'endReached');
  expect(count()).toBe(100);
  // News of the oldest must not take the place of the next one.
  const [oldest] = ledgerOf(session.world, session.idOf('ada'));
  await act(async () => {
    dispatch(onCurrencyTransactionUpdated(describeEntry(session.world, oldest)));
  });
  await reachEnd();
  await waitFor(() => expect(count()).toBe(201));
  await session.control('refuse', { operation: 'my_currency_transactions' });
  await reachEnd();
  await pressWhenShown(/Older transactions didn’t load/);
  await waitFor(() => expect(count()).toBe(238));

  // What came while the app was away takes the place of the oldest, which can be reached again.
  const ledger = session.world.ledgers.get(session.idOf('ada'))!;
  ledger.push({ ...ledger.at(-1)!, id: '231' });
  for (const value of ['background', 'active']) {
    messageStream.onNext({ type: 'app_event', action: 'app_state_change', value });
  }
  await screen.findByText('$518.50');
  await reachEnd();
  await waitFor(() => expect(count()).toBe(239));

  // New money loads the wallet anew, and the old entries stay.
  book(session.world, session.idOf('ada'), { action: 'won', type: 'parlay', id: '0', cents: 1000 });
  await screen.findByText('$528.50');
  expect(count()).toBe(240);
});

it('keeps an older page that comes while the wallet loads anew', async () => {
  for (let id = 1; id <= 130; id++) {
    const win = { action: 'won', type: 'parlay', id: `${id}`, cents: 100 };
    book(session.world, session.idOf('ada'), win);
  }
  await renderScreen(<WalletIndexScreen />);
  const title = await screen.findByText('STATEMENTS');
  const count = () => appStore.getState().wallet.currencyTransactionIds.length;
  const deliver = await holdAnswer(() => dispatch(reloadWallet()));
  // Not awaited: the page waits for the wallet.
  fireEvent(title, 'endReached');
  await waitFor(() => expect(count()).toBeGreaterThan(130));
  await act(deliver);
  await waitFor(() => expect(count()).toBeGreaterThan(130));
});

it('shows three uncleared deposits, and counts the others', async () => {
  for (const id of ['1', '2', '3']) {
    const pendingUntil = session.world.now() + Duration.hours(id === '3' ? 2 : 1);
    const deposit = { action: 'deposit', type: 'mazooma', id, cents: 1000, pendingUntil };
    book(session.world, session.idOf('ada'), deposit);
  }
  await renderScreen(<WalletIndexScreen />);
  await screen.findByText('+1 other transaction');
  expect(screen.getAllByText(/Clears by/)).toHaveLength(3);
  expect(screen.getByText('$130.00')).toBeTruthy();
});

it('lets staff pay out from $10 to $1000, and no more than there is', async () => {
  await dispatch(myCurrenciesAndTransactions());
  await renderScreen(<OfflineWithdrawalIndexScreen />);
  await press(/ACH Transfer/i, 'radio');
  await press('Other', 'radio');
  for (const [amount, fault] of [
    ['2000', 'This amount exceeds your withdrawable balance'],
    ['9.99', 'Amount must be between $10 and $1000'],
  ]) {
    typeInto('Amount', amount);
    await press('NEXT');
    await screen.findByText(fault);
  }
  await press('MAX');
  expect(screen.getByLabelText('Amount').props.value).toBe('287.50');
});

async function askForTransfer(accountNumber: string) {
  await renderScreen(<OfflineWithdrawalAchScreen amount={50} reason="other" />);
  for (const [label, text] of [
    ['name of bank', 'Maple Street Bank'],
    ['name on account', 'Ada Marlow'],
    ['routing number', '123456789'],
    ['account number', accountNumber],
  ]) {
    typeInto(label, text);
  }
  await press('CONFIRM WITHDRAWAL');
}

it('has staff pay out by the verified profile, and keeps the account to itself', async () => {
  const accountNumber = '000987654321';
  await askForTransfer(accountNumber);
  await waitFor(() =>
    expect(ledgerOf(session.world, session.idOf('ada')).at(-1)).toMatchObject({ cents: -5000 }),
  );
  const heldAndTold = JSON.stringify([appStore.getState(), session.world.serviceCalls]);
  expect(heldAndTold).not.toContain(accountNumber);
});

it('asks about a lost transfer before it pays to the account that was corrected since', async () => {
  await session.control('lose', { operation: 'offline_withdrawal' });
  await session.control('drop', { operation: 'my_currencies_and_transactions' });
  await askForTransfer('000987654312');
  await screen.findByRole('alert');
  typeInto('account number', '000987654321');
  await answering(0, async () => press('CONFIRM WITHDRAWAL'));
  expect(lastPosted('alert')?.title).toBe('Your $50 may still be on its way. Send another?');
});

it('ends a statement that is refused, in place of turning for ever', async () => {
  await dispatch(requestVerificationCode('ada@example.com'));
  const [startDateString, endDateString] = [new Date(2026, 0, 1), new Date()].map(String);
  const request = { startDateString, endDateString, emailOrPhone: 'ada@example.com' };
  await renderScreen(<WalletStatementsGeneratedScreen {...request} code="9999" />);
  await screen.findByText(/could not be generated/);
  expect(toasts()).toEqual(['Something went wrong. Please try again later.']);
});

it('removes a way to pay after a question, and keeps it when that is refused', async () => {
  await renderScreen(<WalletPaymentMethodsScreen />);
  await screen.findByText('Travel Card');
  const remove = async () => {
    const removal = press('Remove Travel Card');
    lastPosted('alert')!.resolve(1);
    await removal;
  };
  await session.control('refuse', { operation: 'remove_payment_method' });
  await remove();
  await waitFor(() => expect(toasts()).toEqual([expect.stringMatching(/^Error: /)]));
  expect(screen.getByText('Travel Card')).toBeTruthy();
  await remove();
  await waitFor(() => expect(screen.queryByText('Travel Card')).toBeNull());
});
