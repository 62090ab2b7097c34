/*
 * Runs findMadePayment against a live test session, paying twice for the same amount so that only
 * the opening time can tell the two deposits apart.
 */
import { appStore } from '@/core/store';
import { getDepositReturnUrl } from '@/rules/wallet';
import { getDepositUrl } from '@/state/wallet';
import { liveSession } from '@/test/live_session';
import { getServerTime } from '@/utils/server_time';
import { findMadePayment } from './find_made_payment';

const session = liveSession();
const { dispatch } = appStore;

it('finds the deposit of a page that broke off, and no older one', async () => {
  const location = { region: 'CO', country: 'US', latitude: 39.7, longitude: -105 };
  const pay = async () => {
    const returnUrl = getDepositReturnUrl(20);
    const { deposit } = await dispatch(getDepositUrl({ currencyAmount: 20, returnUrl, location }));
    await fetch(deposit!.url, { method: 'POST', body: JSON.stringify({ ending: 'done' }) });
  };
  await pay();
  // One past the session's present time, so the deposit just made is already too old to count.
  const openedAt = session.world.now() + 1;
  expect(await dispatch(findMadePayment({ amount: 20 }, openedAt))).toEqual({});
  // The next deposit must not be created before openedAt, so this yields to the event loop until
  // the server's time has caught up.
  while (getServerTime() < openedAt) await new Promise(setImmediate);
  await pay();
  const { transaction } = await dispatch(findMadePayment({ amount: 20 }, openedAt));
  expect(transaction).toMatchObject({ currency_amount: 20, status: 'pending' });

  // A failed request has to come back as errors, since an empty result would mean that nothing was
  // paid.
  await session.control('drop', { operation: 'my_currencies_and_transactions' });
  expect((await dispatch(findMadePayment({ amount: 20 }, openedAt))).errors).toBeTruthy();
});
