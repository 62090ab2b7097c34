/*
 * Runs the wallet's payment methods through live screens and the real store against a session
 * whose world holds the saved methods and the payments. A test puts methods into that world, lets
 * the app load them through `myPaymentMethods`, then presses or dispatches and compares the world,
 * the store, the toasts or the checked radio. The world and the store are separate: what `save`
 * writes is unknown to the app until the next load, and several tests rest on that gap. Location,
 * permissions and outside links are pretended, because `payWith` goes no further without a
 * location.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import config, { buildSettings } from '@/core/config';
import { appStore } from '@/core/store';
import { pretend } from '@/platform/pretend';
import { getAppInfo } from '@/state/preference';
import { myPaymentMethods, type PaymentMethod, withdrawOnce } from '@/state/wallet';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { WalletDepositReceiptScreen } from '../receipts/wallet_deposit_receipt_screen';
import { WalletWithdrawalReceiptScreen } from '../receipts/wallet_withdrawal_receipt_screen';
import { withdrawToNewBank } from '../withdrawal/withdraw_to_new_bank';
import { type NewMethod, payWith } from './pay_with';
import { PaymentMethodsList } from './payment_methods_list';

const session = liveSession();
const { answering, toasts, lastPosted } = recordBus();
const { dispatch } = appStore;

const DENVER = { latitude: 39.7, longitude: -105 };

beforeEach(async () => {
  // The location and address services are looked for under the app's own base address, the same
  // one under which the tests finish payments at `/pay/`.
  const outside = `${config.app.base_api_url}/outside`;
  buildSettings.locationVerification = { url: `${outside}/location/verify`, key: 'test' };
  buildSettings.addressEchoes = [`${outside}/address/text`];
  Object.assign(config.googlePlaces, {
    geolocateUrl: `${outside}/geolocate`,
    geocodeUrl: `${outside}/geocode/json`,
    key: 'test',
  });
  // `outsideLinks: 'opened'` matters to payments in the browser: `payWith` ends the payment and
  // goes back to the wallet after the link was opened, and stops short otherwise.
  pretend({ permissions: { LOCATION: 'granted' }, position: DENVER, outsideLinks: 'opened' });
  await dispatch(getAppInfo());
});

afterEach(() => pretend());

/**
 * The number goes into both label and name, which are part of the key by which the list tells
 * methods apart. The provider is part of it too, and the default one is the provider whose
 * accounts the list limits.
 */
const bank = (number: number, provider = 'mazooma'): PaymentMethod => ({
  label: `********${number}`,
  name: `BANK NO. ${number}`,
  provider,
  type: 'PC',
  status: 'valid',
});

/**
 * Replaces all of Ada's methods, so an account left out of the call is gone. The store still holds
 * the old ones until `myPaymentMethods` is dispatched or a screen loads them.
 */
const save = (...methods: PaymentMethod[]) =>
  session.world.paymentMethods.set(session.idOf('ada'), methods);

/**
 * Throws unless exactly one radio is checked, so it also proves that no second one is.
 */
const chosen = () => screen.getByRole('radio', { checked: true });

// The page reports that it isn't focused, so `payWith` returns right after the address was asked
// for and opens nothing. What is left to check is the payment that each request made.
test('every way to pay asks for its own page, and takes the promotion along', async () => {
  const promo = { promoId: 'GIVEGET', type: 'give_get' };
  const pay = (source: NewMethod | PaymentMethod) =>
    dispatch(
      payWith({
        source,
        payment: { amount: 25, promo },
        theme: 'dark',
        page: { isFocused: () => false, dispatch: () => {} },
      }),
    );
  const [account] = (await dispatch(myPaymentMethods())).paymentMethods!;
  for (const source of ['bank', 'card', 'applepay', 'paypal', 'venmo', account] as const) {
    expect(await pay(source)).toEqual({});
  }
  const payments = [...session.world.payments.values()];
  // A Map keeps the order of insertion, so the payments line up with the sources of the loop. The
  // new bank comes out as `PC`, and the saved account keeps its own type.
  expect(payments.map(({ method }) => method.type)).toEqual([
    ...['PC', 'credit', 'applepay', 'paypal', 'venmo'],
    account.type,
  ]);
  expect(payments.every((payment) => payment.promo === 'GIVEGET' && payment.cents === 2500)).toBe(
    true,
  );

  // `payWith` looks for a saved Venmo in the store, not in the world, so the list has to be loaded
  // first. It then shows the toast and returns before asking for an address, which is why the
  // number of payments stays the same.
  save({ ...bank(1), type: 'venmo' });
  await dispatch(myPaymentMethods());
  expect(await pay('venmo')).toEqual({});
  expect(toasts()).toEqual(['You can only connect one Venmo account at a time.']);
  expect(session.world.payments.size).toBe(payments.length);
});

test.each([
  ['deposit', <WalletDepositReceiptScreen amount={20} isBankDeposit key="deposit" />],
  [
    'withdrawal',
    <WalletWithdrawalReceiptScreen
      amount={20}
      key="withdrawal"
      transactionStatus="pending"
      withdrawType="bank_verification_withdraw"
    />,
  ],
])(
  'a bank that a %s has connected is among the ways to pay from its receipt on',
  async (_, receipt) => {
    // Fills the store before the bank is saved. What it holds then lacks the bank, and the receipt
    // has to load the list again although there is one already.
    await dispatch(myPaymentMethods());
    save(bank(7));
    await renderScreen(receipt);
    await waitFor(() => expect(appStore.getState().wallet.paymentMethods).toEqual([bank(7)]));
  },
);

test('whoever has paid on a service’s own page can pay the same there again', async () => {
  const source = { ...bank(1), type: 'paypal' };
  save(source);
  // Focused this time, so `payWith` runs to its end: it opens the link, ends the payment and sends
  // the page back to the wallet.
  const page = { isFocused: () => true, dispatch: jest.fn() };
  // Amount and method are the same both times. The second press makes a second payment because
  // `payWith` has dispatched `endOnPage('deposit')` after opening the first.
  for (const times of [1, 2]) {
    await dispatch(payWith({ source, payment: { amount: 25 }, theme: 'dark', page }));
    expect(session.world.payments.size).toBe(times);
    // The newest payment is the last key of the Map. It is then finished at the service, without a
    // link that leads back to the app.
    const [id] = [...session.world.payments.keys()].slice(-1);
    const url = `${config.app.base_api_url}/pay/${id}`;
    await fetch(url, { method: 'POST', body: '{"ending":"done"}' });
  }
});

test('whoever doesn’t want money sent to a new bank beside an unconfirmed sum is told of no failure', async () => {
  // Stands for a withdrawal whose answer got lost: it may or may not have been made, so the sum of
  // 20 stays unconfirmed.
  const make = async () => ({ errors: ['No answer'], isLost: true });
  const press = () => dispatch(withdrawToNewBank({ amount: 30, isWanted: () => true }));
  // Nothing is paid on the page that this opens.
  expect(await press()).toEqual({});
  await dispatch(withdrawOnce({ amount: 20, method: 'card', make }));
  // The answer 0 is a no. It comes back as `isDeclined`, by which the caller can tell a change of
  // mind from a failure.
  expect((await answering(0, press)).isDeclined).toBe(true);
});

test('the chosen account stays the chosen one when the list changes, until it is gone', async () => {
  const onSelect = jest.fn();
  // Four accounts of the limited provider and one of another. Three of the four are shown, and the
  // other provider's isn't counted against them: 3 + 1 = 4 radios.
  const banks = [1, 2, 3, 4].map((number) => bank(number));
  save(...banks, bank(5, 'other'));
  renderScreen(
    <PaymentMethodsList
      displayEmptyMethods
      hideFooter
      isIncludeNewCcTransfer
      onSelect={onSelect}
      payment={{ amount: 25 }}
      selectionEnabled
    />,
  );
  await waitFor(() => expect(chosen()).toHaveTextContent(/Bank No 1Checking •{7}1/));
  expect(screen.getAllByRole('radio')).toHaveLength(4);
  press(/Bank No 5/, 'radio');
  expect(onSelect.mock.lastCall[0]).toMatchObject({ provider: 'other' });

  // The order changes and the objects are new, but the choice is held as a key of provider, type,
  // label and name. That key stays the same, so `onSelect` isn't called a third time: one call was
  // for the first account, one for the press.
  save(bank(5, 'other'), banks[0]);
  await act(() => dispatch(myPaymentMethods()));
  await waitFor(() => expect(screen.getAllByRole('radio')).toHaveLength(2));
  expect(chosen()).toHaveTextContent(/Bank No 5/);
  expect(onSelect).toHaveBeenCalledTimes(2);

  // No method has the chosen key any more, so the list falls back to its first one and reports it.
  save(banks[0]);
  await act(() => dispatch(myPaymentMethods()));
  await waitFor(() => expect(chosen()).toHaveTextContent(/Bank No 1/));
  expect(onSelect.mock.lastCall[0]).toMatchObject({ name: 'BANK NO. 1' });

  pretend({ permissions: { LOCATION: 'blocked' } });
  // Beginning a new method sets the choice to null. Undefined would mean that nothing was pressed
  // yet, and would bring back the first account.
  press(/New Debit or Credit Card/);
  await waitFor(() => expect(onSelect).toHaveBeenLastCalledWith(undefined));
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
});

test('a method is removed only after a yes', async () => {
  const onDelete = jest.fn();
  save(bank(1));
  renderScreen(<PaymentMethodsList onDelete={onDelete} />);
  await screen.findByText('Bank No 1');
  // The yes comes first and the no second, and the count after both is still one. The mock removes
  // nothing, so the row is there for the second press.
  for (const answer of [1, 0]) {
    press('Remove Bank No 1');
    expect(lastPosted('alert')?.message).toBe('Do you want to remove Bank no. 1?');
    // The async `act` lets `remove` go on past its `await` before the next round presses again.
    await act(async () => lastPosted('alert')!.resolve(answer));
  }
  expect(onDelete).toHaveBeenCalledTimes(1);
});

test('saved methods that fail to load are not taken for gone', async () => {
  save(bank(1));
  // The refusal meets the first load, and the retry gets through. With nothing held, a failed load
  // must show the notice and not the text that no method is saved.
  await session.control('refuse', { operation: 'my_payment_methods' });
  renderScreen(<PaymentMethodsList />);
  await screen.findByText('Saved methods didn’t load. Try again');
  press('Saved methods didn’t load. Try again');
  await screen.findByText('Bank No 1');
});
