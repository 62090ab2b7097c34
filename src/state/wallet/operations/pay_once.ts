import type { Failure } from '@/core/api';
import type { Operation } from '@/core/store';
import { formatMoney, PAYMENT_TRANSACTION_ERROR_STATUS, toCents } from '@/rules/wallet';
import { type Made, makeOnce } from '@/state/make_once';
import type { CurrencyTransaction, PaymentMethod } from '../types';
import { myCurrenciesAndTransactions } from './ledger';

/** Tells a saved way to pay from all others. */
export const nameMethod = ({ provider, type, label }: Partial<PaymentMethod>) =>
  [provider, type, label].join();

/** How the names of those begin that aren't saved yet: the statement may show them under any other. */
export const NEW_METHOD = 'new ';

interface Payment {
  transaction: CurrencyTransaction;
}

interface OnePayment<Ready, Page> {
  /** In dollars. */
  amount: number;
  /** The `nameMethod` of a saved one; anything else names what has none. */
  method: string;
  prepare?: () => Promise<Ready | Failure>;
  make: (ready: Ready) => Promise<Made<NoInfer<Page> & Payment>>;
}

/** No payment is made twice, and none beside one that may still be on its way. */
const payOnce =
  (name: 'deposit' | 'withdrawal', ask?: (sum: string) => string) =>
  <Page = object, Ready = undefined>({
    amount,
    method,
    ...steps
  }: OnePayment<Ready, Page>): Operation<Promise<Made<Page & Payment>>> =>
  (dispatch, getState) => {
    const payment = dispatch(
      makeOnce({
        ...steps,
        name,
        details: [toCents(amount), method].join('\n'),
        question: ask?.(formatMoney(amount)),
        costsMoney: true,
        reload: myCurrenciesAndTransactions(),
        makes: 'transaction',
        id: 'reference_id',
        list(wanted = '') {
          const [cents, wantedMethod = ''] = wanted.split('\n');
          return Object.values(getState().wallet.currencyTransactionMap).filter((one) => {
            const paidBy = one.display_data?.payment_method;
            return (
              one.reference_action === name &&
              Math.abs(toCents(one.currency_amount)) === Number(cents) &&
              (!paidBy ||
                wantedMethod.startsWith(NEW_METHOD) ||
                nameMethod(paidBy) === wantedMethod) &&
              !PAYMENT_TRANSACTION_ERROR_STATUS.has(one.status)
            );
          });
        },
      }),
    );
    return payment as Promise<Made<Page & Payment>>;
  };

export const withdrawOnce = payOnce(
  'withdrawal',
  (sum) => `Your ${sum} may still be on its way. Send another?`,
);

/** These only give a page on which the money moves, and a receipt tells that it has. */
export const withdrawOnPage = payOnce('withdrawal');
export const depositOnce = payOnce('deposit');
