import { accountOf } from '@sandbox/accounts/people';
import { ledgerOf } from '@sandbox/wallet/ledger';
import { waitFor } from '@testing-library/react-native';
import { type Failure, NETWORK_ERROR, requestTimeLimits } from '@/core/api';
import { appStore, type Operation } from '@/core/store';
import { login } from '@/state/auth';
import { placeParlay, recommendedLinesForSports } from '@/state/dfs';
import { buyOnce, getItemTypes, getMyItems, type Purchase, RANDOM_MASCOT } from '@/state/iap';
import { updateNetworkState } from '@/state/network';
import { endSession } from '@/state/session';
import {
  bankWithdraw,
  creditCardWithdraw,
  myPaymentMethods,
  offlineWithdraw,
  withdrawOnce,
} from '@/state/wallet';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';

const session = liveSession();
const { dispatch } = appStore;
const { answering, postedAs, lastPosted } = recordBus();

const location = { region: 'CO', country: 'US' };

type Sending = Operation<Promise<Partial<Failure>>>;

interface OnceRow {
  /** The mutation that must not arrive twice. */
  operation: string;
  /** The requests by which it is looked for. */
  looks: string[];
  send: () => Promise<Sending>;
  /** How many of them the server holds. */
  count: () => number;
}

const LEDGER = ['my_currencies_and_transactions'];
const countWithdrawals = () =>
  ledgerOf(session.world, session.idOf('ada')).filter(({ action }) => action === 'withdrawal')
    .length;

const toMethod =
  (type: string, withdraw: (...plan: Parameters<typeof creditCardWithdraw>) => Sending) =>
  async (): Promise<Sending> => {
    const { paymentMethods = [] } = await dispatch(myPaymentMethods());
    const paymentMethod = paymentMethods.find((method) => method.type === type);
    const make = () => dispatch(withdraw({ currencyAmount: 20, paymentMethod, location }));
    return withdrawOnce({ amount: 20, to: type, make });
  };

const POSSESSIONS = ['my_items', 'me'];
const COOKIES = 100;
const countPaid = (price: number) => () =>
  (COOKIES - accountOf(session.world, session.person('ada')).cookies) / price;

const buy = (purchase: Purchase) => async (): Promise<Sending> => {
  await dispatch(getMyItems());
  await dispatch(getItemTypes());
  return buyOnce(purchase);
};

/** Everything that is made or paid, each by its own operation. */
const ROWS: Record<string, OnceRow> = {
  'a withdrawal to a card': {
    operation: 'cc_withdrawal',
    looks: LEDGER,
    send: toMethod('credit', creditCardWithdraw),
    count: countWithdrawals,
  },
  'a withdrawal to a bank': {
    operation: 'bank_withdrawal',
    looks: LEDGER,
    send: toMethod('PC', bankWithdraw),
    count: countWithdrawals,
  },
  'a withdrawal by staff': {
    operation: 'offline_withdrawal',
    looks: LEDGER,
    send: async () =>
      withdrawOnce({
        amount: 20,
        to: 'check',
        make: () =>
          dispatch(
            offlineWithdraw({
              currencyAmount: 20,
              reason: 'other',
              countryCode: 'US',
              region: 'CO',
              inputData: { withdrawalType: 'check', address1: '1 Elm', city: 'Denver', zip: '8' },
            }),
          ),
      }),
    count: countWithdrawals,
  },
  'a mascot': {
    operation: 'purchase_item_with_cookies',
    looks: POSSESSIONS,
    send: buy({ itemTypeId: 'badger' }),
    count: countPaid(40),
  },
  'the random mascot': {
    operation: 'purchase_item_with_cookies',
    looks: POSSESSIONS,
    send: buy({ itemTypeId: RANDOM_MASCOT }),
    count: countPaid(30),
  },
  'a bought gift': {
    operation: 'purchase_gift_for_user',
    looks: POSSESSIONS,
    send: () => buy({ itemTypeId: 'otter', userId: session.idOf('ben') })(),
    count: countPaid(20),
  },
  'an entry': {
    operation: 'create_parlay',
    looks: ['my_parlays'],
    async send() {
      await dispatch(recommendedLinesForSports({ sports: ['nfl'], forceRefresh: true }));
      const lines = appStore
        .getState()
        .dfs.recommendedLineGroups.nfl.map(({ options: [one] }) => one);
      const other = lines.find(({ subject }) => subject?.team !== lines[0].subject?.team)!;
      const lineIds = [lines[0], other].map(({ line_id }) => line_id);
      const place = { region: 'CA', country: 'US' };
      const entry = { amount: 5, lineIds, location: place, expectedPayout: 0, clientId: 'slip' };
      return placeParlay(entry, async () => entry);
    },
    count: () => session.world.parlays.size,
  },
};

describe.each(Object.entries(ROWS))('%s', (_, { operation, looks, send, count }) => {
  let press: () => Promise<Partial<Failure>>;
  beforeEach(async () => {
    const sending = await send();
    press = () => dispatch(sending);
  });
  const isUnderWay = () => waitFor(() => expect(session.isFaultWaiting()).toBe(false));

  it('is joined by whoever asks for the same while it is under way', async () => {
    const before = count();
    await session.control('hang', { operation });
    const first = press();
    await isUnderWay();
    const second = press();
    await session.control('release', {});
    expect((await first).errors).toBeUndefined();
    expect(await second).toEqual(await first);
    expect(count()).toBe(before + 1);
  });

  it('is found when its answer was lost, and not sent again', async () => {
    const before = count();
    await session.control('lose', { operation });
    // Nothing can be learnt right after the loss.
    for (const look of looks) await session.control('drop', { operation: look });
    expect((await press()).isLost).toBe(true);
    expect((await press()).errors).toBeUndefined();
    expect([count(), postedAs('alert')]).toEqual([before + 1, []]);
  });

  it('is asked about when nobody knows its end, and not sent without a yes', async () => {
    const before = count();
    await session.control('hang', { operation });
    const limit = jest.replaceProperty(requestTimeLimits, 'patient', 500);
    expect((await press()).isLost).toBe(true);
    limit.restore();

    expect((await answering(0, press)).isLost).toBe(true);
    expect(lastPosted('alert')).toMatchObject({ title: expect.stringMatching(/^Your .*\?$/) });
    expect(count()).toBe(before);

    // It was only slow.
    await session.control('release', {});
    await waitFor(() => expect(count()).toBe(before + 1));
    expect((await press()).errors).toBeUndefined();
    expect([count(), postedAs('alert').length]).toEqual([before + 1, 1]);
  });
});

describe('what has not left', () => {
  const make = jest.fn(async (): Promise<Partial<Failure>> => ({}));
  beforeEach(() => make.mockClear());

  it('stays here when the session ends while it is prepared, whoever is signed in then', async () => {
    const prepare = async () => {
      await endSession(dispatch);
      await dispatch(login('ben', 'touchdown2'));
      return {};
    };
    await dispatch(withdrawOnce({ amount: 20, to: 'card', prepare, make }));
    expect(make).not.toHaveBeenCalled();
  });

  it('is not asked about: the device was offline, or the server has refused it', async () => {
    const withdrawal = withdrawOnce({ amount: 20, to: 'card', make });
    const connect = (isInternetReachable: boolean) =>
      dispatch(updateNetworkState({ type: 'wifi', isInternetReachable }));
    connect(false);
    expect((await dispatch(withdrawal)).errors).toEqual([NETWORK_ERROR]);
    connect(true);
    make.mockResolvedValueOnce({ errors: ['Not today.'] });
    expect((await dispatch(withdrawal)).errors).toEqual(['Not today.']);
    expect((await dispatch(withdrawal)).errors).toBeUndefined();
    expect([make.mock.calls.length, postedAs('alert')]).toEqual([2, []]);
  });
});
