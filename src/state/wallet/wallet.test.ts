import { setCounters } from '@sandbox/accounts/own_record';
import { book } from '@sandbox/wallet/ledger';
import { waitFor } from '@testing-library/react-native';
import { requestTimeLimits, sendingOnce } from '@/core/api';
import { appStore, type RootState } from '@/core/store';
import { getDepositReturnUrl, getWithdrawReturnUrl, type PaymentMethod } from '@/rules/wallet';
import { login } from '@/state/auth';
import { getPromoById } from '@/state/dfs';
import { setProxiedLocation } from '@/state/location';
import { getAppInfo } from '@/state/preference';
import { updateResponsibleGamingLimit, updateUserExclusion } from '@/state/responsible_gaming';
import { endSession } from '@/state/session';
import { holdAnswer } from '@/test/hold_answer';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import * as wallet from '.';

const session = liveSession();
const { answering, lastPosted, postedAs } = recordBus();
const { dispatch, getState } = appStore;

const location = { region: 'CO', country: 'US', latitude: 39.7, longitude: -105 };

const finish = async (url = '', ending = 'done') =>
  (await fetch(url, { method: 'POST', body: JSON.stringify({ ending }) })).json();

const readTotal = async () => {
  await dispatch(wallet.myCurrenciesAndTransactions());
  return getState().wallet.currencies.USD;
};

it('shows what ada has, what of it she can withdraw, and how it came about', async () => {
  expect(await readTotal()).toBe(412.5);
  const { withdrawable, non_withdrawable, uncleared, ...held } = getState().wallet;
  expect([withdrawable.USD, non_withdrawable.USD, uncleared.USD]).toEqual([287.5, 25, 100]);
  const ledger = held.currencyTransactionIds.map((id) => held.currencyTransactionMap[id]);
  expect(ledger.map(({ created }) => created)).toEqual(
    ledger.map(({ created }) => created).toSorted((one, other) => other - one),
  );
  expect(held.unclearedTransactionIds).toHaveLength(1);
});

it('hears of money as it comes', async () => {
  await session.followOwnTopic();
  const { user_id } = session.person('ada');
  book(session.world, user_id, { action: 'won', type: 'parlay', id: '7', cents: 1000 });
  await waitFor(() => expect(getState().wallet.currencies.USD).toBe(422.5));
  const [newest] = getState().wallet.currencyTransactionIds;
  expect(getState().wallet.currencyTransactionMap[newest].reference_id).toBe('7');
});

it('books a deposit once it is paid, with what its promotion adds, and only once', async () => {
  await dispatch(getAppInfo());
  const returnUrl = getDepositReturnUrl(80);
  const promos = ['BIGGAME23'];
  const { deposit } = await dispatch(
    wallet.getDepositUrl({ currencyAmount: 80, returnUrl, location, promos }),
  );
  expect(await readTotal()).toBe(412.5);
  expect(await finish(deposit?.url)).toMatchObject({ next: returnUrl });
  await finish(deposit?.url);
  expect(await readTotal()).toBe(542.5);
  expect((await dispatch(getPromoById('BIGGAME23'))).data).toMatchObject({ amount: 50 });

  const reference = {
    referenceId: deposit?.url.split('/').at(-1),
    referenceAction: 'deposit',
    referenceType: 'mazooma',
  };
  const { transaction } = await dispatch(wallet.myCurrencyTransactionByReference(reference));
  expect(transaction?.status).toBe('pending');
  const { transactions } = await dispatch(wallet.getPromoTransactionsByParentReference(reference));
  expect(transactions?.map(({ currency_amount }) => currency_amount)).toEqual([50]);
});

it.each(['no_funds', 'error', 'canceled', 'left'])(
  'books nothing when it ends with "%s"',
  async (ending) => {
    const { deposit } = await dispatch(wallet.getCcDepositUrl({ currencyAmount: 20, location }));
    expect((await finish(deposit?.url, ending)).next).toMatch(/\/nuvei\/(fail|back)\?/);
    await finish(deposit?.url);
    expect(await readTotal()).toBe(412.5);
  },
);

it('holds every deposit to the limits and the exclusion that the user has set', async () => {
  const ask = () => dispatch(wallet.getCcDepositUrl({ currencyAmount: 150, location }));
  const { deposit } = await ask();
  await dispatch(updateResponsibleGamingLimit('limit_deposit_block', 'monthly', 149));
  expect((await ask()).errors).toEqual(['This would exceed a limit that you have set.']);
  // This page was open before.
  await finish(deposit?.url);
  expect(await readTotal()).toBe(412.5);
  await dispatch(updateUserExclusion(null));
  expect((await ask()).errors).toEqual(['You have excluded yourself from paid play.']);

  // His money still goes out to a new bank, which a $1 deposit verifies.
  const returnUrl = getDepositReturnUrl(1);
  const hold = await dispatch(wallet.getDepositUrl({ currencyAmount: 1, returnUrl, location }));
  await finish(hold.deposit?.url);
  expect(await readTotal()).toBe(413.5);
});

it('pays out to a new bank, and by way of the staff, who see to one request at a time', async () => {
  const { url, transactionMetadata } = await dispatch(
    wallet.getBankWithdrawalUrl({
      currencyAmount: 100,
      returnUrl: getWithdrawReturnUrl(100),
      location,
    }),
  );
  expect(await readTotal()).toBe(412.5);
  await finish(url);
  expect(await readTotal()).toBe(312.5);
  const { transaction } = await dispatch(
    wallet.myCurrencyTransactionByReference({
      referenceId: transactionMetadata?.reference_id,
      referenceAction: transactionMetadata?.reference_action,
      referenceType: transactionMetadata?.reference_type,
    }),
  );
  expect(transaction).toMatchObject({ status: 'pending', currency_amount: -100 });

  const withdraw = (currencyAmount: number) =>
    sendingOnce(() =>
      dispatch(
        wallet.offlineWithdraw({
          currencyAmount,
          reason: 'No bank near me',
          countryCode: 'US',
          region: 'CO',
          inputData: {
            withdrawalType: 'check',
            address1: '1 Elm St',
            city: 'Denver',
            zip: '80202',
          },
        }),
      ),
    );
  expect((await withdraw(188)).errors).toEqual(['You may not withdraw more than your balance']);
  expect((await withdraw(50)).transaction?.display_data?.withdrawal_type).toBe('paper_check');
  expect((await withdraw(50)).errors).toEqual(['You already have an open request.']);
  await session.control('clock', { days: 8 });
  expect((await withdraw(50)).errors).toBeUndefined();
  expect(getState().wallet.uncleared.USD).toBe(100);
  expect(await readTotal()).toBe(212.5);
  expect(getState().wallet.uncleared.USD).toBe(0);
});

it('forgets payment methods, the last one too, also when an older answer comes last', async () => {
  const { paymentMethods = [] } = await dispatch(wallet.myPaymentMethods());
  expect(paymentMethods).toHaveLength(3);
  const deliver = await holdAnswer(() => dispatch(wallet.myPaymentMethods()));
  for (const method of paymentMethods) await dispatch(wallet.removePaymentMethod(method));
  await deliver();
  expect(getState().wallet.paymentMethods).toEqual([]);
  await dispatch(wallet.myPaymentMethods());
  expect(getState().wallet.paymentMethods).toEqual([]);
});

it('lets a code be claimed once, and takes any text for one', async () => {
  const claim = (promoId: string) => dispatch(wallet.claimPromo({ promoId, location }));
  expect((await claim('SQUAD10')).errors).toBeUndefined();
  expect((await claim('SQUAD10')).errors).toEqual(['You have used this code already.']);
  expect((await claim('"}) { me } #')).errors).toEqual(['This code does not exist.']);
  expect(await readTotal()).toBe(422.5);
  expect((await dispatch(wallet.getWalletPromoType('GIVEGET'))).promoType).toEqual({
    type: 'give_get',
  });
  expect((await dispatch(wallet.getWalletPromoType('../me?'))).errors).toEqual(['Error']);
});

it('gives a reason for every failure, and never takes an empty answer for a success', async () => {
  const [method] = (await dispatch(wallet.myPaymentMethods())).paymentMethods ?? [];
  await session.control('empty', { operation: 'bank_withdrawal' });
  const plan = { currencyAmount: 20, paymentMethod: method, location };
  expect(
    (await sendingOnce(() => dispatch(wallet.bankWithdraw(plan)))).errors?.length,
  ).toBeGreaterThan(0);
  expect((await dispatch(wallet.myCurrencyTransactionByReference({}))).errors).toEqual([
    'Invalid parameters',
  ]);
  expect(
    (await dispatch(wallet.getDepositUrl({ currencyAmount: 0, returnUrl: '' }))).errors,
  ).toBeDefined();
});

it('offers PayPal only where it is switched on, and never takes a debit card for a credit card', async () => {
  const paymentMethods = ['credit', 'debit', 'paypal', 'PC'].map((type) => ({
    type,
    label: '',
    name: '',
    provider: '',
  }));
  dispatch({ type: 'wallet/GET_MY_PAYMENT_METHODS_COMPLETED', paymentMethods });
  const listTypes = (list: (state: RootState) => PaymentMethod[]) =>
    list(getState()).map(({ type }) => type);
  expect(listTypes(wallet.getBankPaymentMethods)).toEqual(['debit', 'PC']);
  expect(listTypes(wallet.getCcPaymentMethods)).toEqual(['credit', 'paypal']);
  await session.control('app_info', { enable_feature: {} });
  await dispatch(getAppInfo());
  expect(listTypes(wallet.getCcPaymentMethods)).toEqual(['credit']);
});

it('reads promotions out of the names of flags and counters', async () => {
  await session.followOwnTopic();
  setCounters(session.world, session.person('ada'), { kyc_promo_SQ10_x_25_x_77: 1 });
  const readOffer = (leagueId: string) => wallet.getSquadPromoData(getState(), {}, leagueId);
  await waitFor(() => expect(readOffer('77')).toMatchObject({ promoId: 'SQ10', amount: '25' }));
  expect(readOffer('78')).toEqual({});

  const prefix = 'league_squad_promo';
  const readFlag = (flag: string, isOn: boolean) => {
    const appInfo = { enable_feature: { [prefix]: true, [flag]: isOn } };
    dispatch({ type: 'preference/GET_APP_INFO_COMPLETE', appInfo });
    return wallet.getLeagueSquadsPromoData(getState(), {}, prefix);
  };
  const key = `${prefix}_FTD_match_BIG_50_9-14-26`;
  expect(readFlag(key, false)).toEqual({});
  expect(readFlag(key, true)).toEqual({
    key,
    isFTD: true,
    promoType: 'match',
    promoId: 'BIG',
    amount: '50',
    date: '9/14',
  });
});

it('reminds of a deposit when little is left', async () => {
  await dispatch(getAppInfo());
  dispatch(setProxiedLocation('CO_US'));
  await dispatch(wallet.myUserProfile());
  const reminds = (USD: number) => {
    dispatch(wallet.onCurrenciesUpdated({ USD }));
    return wallet.getShowDepositBanner(getState());
  };
  expect([reminds(5), reminds(4.99)]).toEqual([false, true]);
  expect(wallet.getShowInitialDepositBanner(getState())).toBe(false);
});

it('tells who may deposit and who may withdraw', async () => {
  await dispatch(wallet.myUserProfile());
  expect(getState().wallet).toMatchObject({
    userIsKYCDepositVerified: true,
    userIsKYCWithdrawalVerified: true,
  });
  await session.control('identity', { to: 'ada', outcome: 'deposits_only' });
  const form = {
    firstName: 'Ada',
    lastName: 'Marlow',
    address1: '1 "Elm" {St}',
    region: 'CO',
    city: 'Denver',
    postalCode: '80202',
    countryCode: 'US',
    dateOfBirth: '1990-04-12',
    nationalId: '123456789',
  };
  await dispatch(wallet.verifyUserProfile(form));
  expect(getState().wallet).toMatchObject({
    userIsKYCDepositVerified: true,
    userIsKYCWithdrawalVerified: false,
    userProfile: { address1: '1 "Elm" {St}' },
  });
  await session.control('identity', { to: 'ada', outcome: 'refused' });
  const { errors_with_code } = await dispatch(wallet.verifyUserProfile(form));
  expect(errors_with_code?.[0].code).toBe('kyc_failed');
  expect(getState().wallet.userIsKYCDepositVerified).toBe(false);
  expect(JSON.stringify([getState(), [...session.world.identities]])).not.toContain('123456789');
});

it.each([
  [502, '<h1>Bad gateway</h1>'],
  [503, '{"errors":[{"message":"Back soon"}]}'],
  [200, '{"errors":[{"message":"Internal server error"}]}'],
])(
  'keeps whoever is verified so after a fault (%s), until the server says otherwise',
  async (status, body) => {
    await dispatch(wallet.myUserProfile());
    const fault = jest
      .spyOn(globalThis, 'fetch')
      .mockResolvedValueOnce(new Response(body, { status }));
    expect((await dispatch(wallet.myUserProfile())).errors).toHaveLength(1);
    fault.mockRestore();
    expect(getState().wallet.userIsKYCWithdrawalVerified).toBe(true);
    session.world.identities.clear();
    await dispatch(wallet.myUserProfile());
    expect(getState().wallet.userIsKYCDepositVerified).toBe(false);
  },
);

it('counts a code that only wants the identity as valid', async () => {
  const ask = (code: string) => dispatch(wallet.getIsWalletPromoCodeValid(code, location));
  session.world.identities.clear();
  expect(wallet.isPromoEligible(await ask('BIGGAME23'))).toBe(true);
  const expired = await ask('LASTSUMMER');
  expect(expired.errors_with_code?.[0].code).toBe('promo_expired');
  expect(wallet.isPromoEligible(expired)).toBe(false);
  expect((await ask('squad10')).errors).toEqual(['This code isn’t for deposits.']);
});

it('writes a statement for whoever has shown that the address is his', async () => {
  const emailOrPhone = session.person('ada').email ?? '';
  const now = session.world.now();
  const ask = (verificationCode: string) =>
    dispatch(
      wallet.generateTransactionStatement({
        emailOrPhone,
        verificationCode,
        startTime: 0,
        endTime: now,
      }),
    );
  await session.askAs(
    'ada',
    `mutation { create_verification_code(email_or_phone: "${emailOrPhone}") }`,
  );
  expect((await ask('9999')).errors).toBeDefined();
  const limit = jest.replaceProperty(requestTimeLimits, 'POST', 50);
  await session.control('delay', { operation: 'generate_parlay_transactions_report', ms: 200 });
  const { statementUrl = '' } = await ask('1234');
  limit.restore();
  expect(await (await fetch(statementUrl)).text()).toContain('<b>$412.50</b>');
});

describe('a withdrawal whose answer was lost', () => {
  async function withdraw(amount: number, to: string) {
    const { paymentMethods = [] } = await dispatch(wallet.myPaymentMethods());
    const wanted = to === 'card' ? 'credit' : 'PC';
    const paymentMethod = paymentMethods.find(({ type }) => type === wanted)!;
    const plan = { currencyAmount: amount, paymentMethod, location };
    const make = () =>
      to === 'card'
        ? dispatch(wallet.creditCardWithdraw(plan))
        : dispatch(wallet.bankWithdraw(plan));
    const method = wallet.nameMethod(paymentMethod);
    return dispatch(wallet.withdrawOnce({ amount, method, make }));
  }
  async function lose(kind: 'lose' | 'drop') {
    await session.control(kind, { operation: 'cc_withdrawal' });
    await session.control('drop', { operation: 'my_currencies_and_transactions' });
    expect(await withdraw(20, 'card')).toMatchObject({ isLost: true });
  }

  const withdrawAfterQuestion = (amount: number, to: string, answer = 1) =>
    answering(answer, () => withdraw(amount, to));

  it.each([
    [30, 'card'],
    [20, 'bank'],
  ])('is asked about before $%s go to the %s, until the statement shows it', async (amount, to) => {
    await lose('lose');
    expect(await withdrawAfterQuestion(amount, to, 0)).toMatchObject({ isLost: true });
    expect(await readTotal()).toBe(392.5);
    expect((await withdraw(amount, to)).errors).toBeUndefined();
    expect((await withdraw(10, to)).errors).toBeUndefined();
    // The first one, found.
    expect((await withdrawAfterQuestion(20, 'card', 0)).errors).toBeUndefined();
    expect(postedAs('alert')).toHaveLength(2);
    expect(await readTotal()).toBe(382.5 - amount);
  });

  it('is asked about also when somebody else has withdrawn on the device meanwhile', async () => {
    await lose('lose');
    const change = async (...account: Parameters<typeof login>) => {
      await endSession(dispatch);
      await dispatch(login(...account));
    };
    await change('ben', 'touchdown2');
    await dispatch(wallet.withdrawOnce({ amount: 5, method: 'card', make: async () => ({}) }));
    expect(lastPosted('alert')).toBeUndefined();
    await change('ada', 'touchdown1');
    expect(await withdrawAfterQuestion(30, 'card', 0)).toMatchObject({ isLost: true });
  });

  it('is looked for also when it was on its way at a sign-out', async () => {
    await session.control('hang', { operation: 'cc_withdrawal' });
    const sending = withdraw(20, 'card');
    await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
    await endSession(dispatch);
    await session.control('release', {});
    await sending;
    await dispatch(login('ada', 'touchdown1'));
    expect((await withdrawAfterQuestion(20, 'card', 0)).errors).toBeUndefined();
    expect(await readTotal()).toBe(392.5);
  });

  it('has not been made when the ledger only tells that it was rejected', async () => {
    await lose('drop');
    const rejected = { action: 'withdrawal', type: 'nuvei', id: '7', cents: -2000 };
    book(session.world, session.idOf('ada'), { ...rejected, failure: 'rejected' });
    expect((await withdrawAfterQuestion(20, 'card')).errors).toBeUndefined();
    expect(await readTotal()).toBe(392.5);
  });
});

it('takes an empty answer for a failure, whatever it was about', async () => {
  const { paymentMethods = [] } = await dispatch(wallet.myPaymentMethods());
  const paymentMethod = paymentMethods.find(({ type }) => type === 'credit');
  for (const [operation, ask] of [
    ['cc_withdrawal', wallet.creditCardWithdraw({ currencyAmount: 20, paymentMethod, location })],
    ['my_profile', wallet.myUserProfile()],
    ['my_currencies_and_transactions', wallet.myCurrenciesAndTransactions()],
  ] as const) {
    await session.control('empty', { operation });
    expect(await sendingOnce(() => dispatch<Promise<object>>(ask))).toMatchObject({
      errors: [expect.any(String)],
    });
  }
});
