/*
 * Checks that money is neither lost nor booked twice, by playing a long random course of
 * withdrawals, deposits and contest entries against the sandbox ledger. Each step returns by how
 * many cents it should change the total, and the sum of these is compared with the ledger's
 * balances after every step. Presses come in pairs, and answers to withdrawals may go missing. At
 * the end the app's own wallet state has to agree with the ledger. A shorter test covers a bank
 * deposit that can be withdrawn at once.
 */
import { createRandom } from '@sandbox/random';
import { payEntryFee, refundEntryFee } from '@sandbox/wallet/entry_fees';
import { balancesOf, book, ledgerOf } from '@sandbox/wallet/ledger';
import { act, renderHook } from '@testing-library/react-native';
import { messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { getDepositReturnUrl, toCents } from '@/rules/wallet';
import {
  creditCardWithdraw,
  getCcDepositUrl,
  getDepositUrl,
  myCurrenciesAndTransactions,
  myPaymentMethods,
  nameMethod,
  withdrawOnce,
} from '@/state/wallet';
import { liveSession } from '@/test/live_session';
import { useFormSending } from '@/ui/hooks';
import { sumBy } from '@/utils/numbers';

const session = liveSession();
const { dispatch, getState } = appStore;

/**
 * The step number also goes into the amounts, so no two withdrawals are of the same sum: step 0
 * takes 1.00 and step 999 takes 10.99.
 */
const STEPS = 1000;
const location = { region: 'CO', country: 'US' };

/** What becomes of the answer to a withdrawal, and whether it is made at the first press. */
const TROUBLES = [undefined, undefined, 'lose', 'drop', 'refuse'] as const;

it('lets all that may be withdrawn go to a bank that a hold has just verified', async () => {
  const readWithdrawable = () =>
    balancesOf(session.world, session.person('ada').user_id).withdrawable;
  const before = readWithdrawable();
  const returnUrl = getDepositReturnUrl(1);
  const { deposit } = await dispatch(getDepositUrl({ currencyAmount: 1, location, returnUrl }));
  await fetch(deposit?.url ?? '', { method: 'POST', body: JSON.stringify({ ending: 'done' }) });
  // Balances are in cents: the deposit of 1 dollar adds 100 to what may be withdrawn.
  expect(readWithdrawable()).toBe(before + 100);
});

it('books nothing twice and loses nothing, whatever is pressed and whatever gets lost', async () => {
  const random = createRandom('money');
  // Needs a number from 0 up to but not including 1. For the five troubles, 0.7 gives floor(3.5) =
  // 3, which is `drop`. Repeated entries raise the odds: two of the five mean no trouble.
  const pick = <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)];
  const ada = session.person('ada');
  const { world } = session;
  const { paymentMethods = [] } = await dispatch(myPaymentMethods());
  const paymentMethod = paymentMethods.find(({ type }) => type === 'credit');
  const { result } = renderHook(() => useFormSending());
  // The second press after a loss is meant.
  messageStream.filter(({ type }) => type === 'alert').subscribe(({ resolve }) => resolve(1));
  // The running total in cents, kept apart from the ledger so that the two can be compared.
  let expected = balancesOf(world, ada.user_id).total;

  /** All presses at once, as an impatient thumb makes them. */
  const withdraw = async (amount: number) => {
    // A repeated try passes the same amount and method to `withdrawOnce`, so it can be known as
    // the same withdrawal.
    const request = () =>
      dispatch(
        withdrawOnce({
          amount,
          method: nameMethod(paymentMethod!),
          make: () =>
            dispatch(creditCardWithdraw({ currencyAmount: amount, paymentMethod, location })),
        }),
      );
    // Both calls start before the hook can render again, so neither sees a result of the other.
    // Together they must book one withdrawal.
    await act(() =>
      Promise.all([result.current.send({ request }), result.current.send({ request })]),
    );
  };

  const steps = {
    async withdrawal(step: number) {
      const amount = 1 + step / 100;
      if (toCents(amount) > balancesOf(world, ada.user_id).withdrawable) return 0;
      const trouble = pick(TROUBLES);
      // Has to be set before the presses, as it applies to the request that they send.
      if (trouble) await session.control(trouble, { operation: 'cc_withdrawal' });
      await withdraw(amount);
      // Whoever reads that it failed tries again.
      if (result.current.errors.length > 0) await withdraw(amount);
      // One more try must be enough. Whether the first was booked or not, the step then counts the
      // amount once.
      expect(result.current.errors).toEqual([]);
      return -toCents(amount);
    },
    async deposit(step: number) {
      const amount = 5 + step / 100;
      const { deposit } = await dispatch(getCcDepositUrl({ currencyAmount: amount, location }));
      const ending = pick(['done', 'done', 'canceled']);
      const press = () =>
        fetch(deposit?.url ?? '', { method: 'POST', body: JSON.stringify({ ending }) });
      // The page is answered twice at the same time, and a finished payment still counts once.
      await Promise.all([press(), press()]);
      return ending === 'done' ? toCents(amount) : 0;
    },
    async entry(step: number) {
      // The step makes the contest a new one, so the second fee is refused because of the first
      // and not because of an earlier step.
      const contest = { type: 'parlay', id: `${step}` };
      const cents = 100 + step;
      // A fee is measured against the whole total, not just the part that may be withdrawn.
      if (cents > balancesOf(world, ada.user_id).total) return 0;
      payEntryFee(world, ada, contest, cents);
      expect(() => payEntryFee(world, ada, contest, cents)).toThrow();
      const course = pick(['won', 'lost', 'canceled']);
      if (course === 'lost') return -cents;
      if (course === 'canceled') {
        refundEntryFee(world, ada.user_id, contest);
        return 0;
      }
      // The fee is already gone, so a win of twice the fee leaves one fee as gain. At step 40:
      // -140 + 280 = 140.
      book(world, ada.user_id, { ...contest, action: 'won', cents: 2 * cents });
      return cents;
    },
  };

  // Entries need no network, and so make up most of them.
  const course = [
    steps.withdrawal,
    steps.deposit,
    ...Array<typeof steps.entry>(6).fill(steps.entry),
  ];
  for (let step = 0; step < STEPS; step++) {
    // `expected` is read before the `await`, which works because the steps run strictly one after
    // another.
    expected += await pick(course)(step);
    const { total, bonus, uncleared, withdrawable } = balancesOf(world, ada.user_id);
    // The step is put on both sides so that a mismatch also tells where it arose.
    expect([step, total]).toEqual([step, expected]);
    expect(bonus + uncleared + withdrawable).toBe(total);
    expect(bonus).toBeGreaterThanOrEqual(0);
  }

  // The ids are compared with the whole ledger below, hence a figure well above the number of
  // steps: 5 * 1000 = 5000.
  await dispatch(myCurrenciesAndTransactions(5 * STEPS));
  const {
    currencies,
    currencyTransactionIds: ids,
    currencyTransactionMap: map,
  } = getState().wallet;
  expect(ids).toHaveLength(ledgerOf(world, ada.user_id).length);
  // Amounts are turned into cents before they are added, since sums of decimal fractions drift:
  // 0.1 + 0.2 isn't exactly 0.3.
  expect(toCents(currencies.USD)).toBe(sumBy(ids, (id) => toCents(map[id].currency_amount)));
});
