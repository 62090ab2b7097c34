import { accountOf } from '@sandbox/accounts/people';
import { SEEDED } from '@sandbox/channels/seeds';
import { seasonOf } from '@sandbox/sport/sports';
import { ledgerOf } from '@sandbox/wallet/ledger';
import { waitFor } from '@testing-library/react-native';
import { type Failure, NETWORK_ERROR, requestTimeLimits } from '@/core/api';

import { appStore, type Operation } from '@/core/store';
import { sendProposal } from '@/features/trades/sending/send_proposal';
import { sendPickup } from '@/features/waivers/add_player/send_pickup';
import { keyValueStorage } from '@/platform/storage';
import { planLeague } from '@/rules/scoring';
import { toTradeSelection } from '@/rules/trades';
import { login } from '@/state/auth';
import { myParlays, placeParlay, recommendedLinesForSports } from '@/state/dfs';
import { createDm } from '@/state/dm';
import { cloneDraft, newDraft } from '@/state/draft';
import {
  buyOnce,
  getItemTypes,
  getMyItems,
  giveOnce,
  type Purchase,
  RANDOM_MASCOT,
  rotateItems,
} from '@/state/iap';
import {
  addAndDropPlayers,
  continueLeague,
  createBracket,
  createLeague,
  getLeagueDetail,
  getLeagueOwnedPlayers,
  getOwnRoster,
  getTradableRostersData,
  type League,
} from '@/state/league';
import { endOnPage } from '@/state/make_once';
import { updateNetworkState } from '@/state/network';
import { openAttempts } from '@/state/open_attempts';
import { endSession } from '@/state/session';
import { createTopic } from '@/state/topic';
import {
  bankWithdraw,
  creditCardWithdraw,
  depositOnce,
  getCcDepositUrl,
  myCurrenciesAndTransactions,
  myPaymentMethods,
  NEW_METHOD,
  nameMethod,
  offlineWithdraw,
  withdrawOnce,
} from '@/state/wallet';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';

const session = liveSession();
const { dispatch } = appStore;
const { answering, postedAs, lastPosted } = recordBus();

const location = { region: 'CO', country: 'US' };

type Sending = Operation<Promise<Partial<Failure>>>;

function onFullDevice<Result>(run: () => Promise<Result>): Promise<Result> {
  const { setItem } = keyValueStorage;
  keyValueStorage.setItem = () => Promise.reject(new Error('Full'));
  return run().finally(() => {
    keyValueStorage.setItem = setItem;
  });
}

interface OnceRow {
  /** The mutation that must not arrive twice. */
  operation: string;
  /** The requests by which it is looked for. */
  looks: string[];
  /** How often one look asks each of them. */
  times?: number;
  /** So many of them are asked before it is sent. */
  after?: number;
  send: () => Promise<Sending>;
  /** How many of them the server holds. */
  count: () => number;
}

const LEDGER = ['my_currencies_and_transactions'];
const countWithdrawals = () =>
  ledgerOf(session.world, session.idOf('ada')).filter(({ action }) => action === 'withdrawal')
    .length;

const toMethod =
  (
    type: string,
    withdraw: (...plan: Parameters<typeof creditCardWithdraw>) => Sending,
    amount = 20,
  ) =>
  async (): Promise<Sending> => {
    const { paymentMethods = [] } = await dispatch(myPaymentMethods());
    const paymentMethod = paymentMethods.find((method) => method.type === type);
    const make = () => dispatch(withdraw({ currencyAmount: amount, paymentMethod, location }));
    return withdrawOnce({ amount, method: nameMethod(paymentMethod!), make });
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

const countLeagues = (isIt: (league: League) => boolean) => () =>
  [...session.world.leagues.values()].filter(({ league }) => isIt(league as League)).length;

const found = (choices: { sport: string; name: string }): OnceRow => ({
  operation: 'create_league',
  looks: ['my_leagues'],
  send: async () => createLeague(planLeague({ ...choices, season: '2026' })),
  count: countLeagues(({ name }) => name === choices.name),
});

const plan = { sport: 'nfl', season: '2026', seasonType: 'regular', type: 'snake' } as const;
const countDrafts = () => session.world.drafts.size;

/** Loads a league, and gives what is needed to trade and to pick up in it. */
async function openLeague() {
  const { league_id: leagueId, settings, sport } = findLeague('Sunday Supper Club');
  await dispatch(getLeagueDetail(leagueId, [settings.leg!], false, sport));
  const state = appStore.getState();
  const { myRosterId: rosterId = 0, tradableRosterIds } = getTradableRostersData(state, leagueId);
  const { starters = [], players = [] } = getOwnRoster(state, leagueId)!;
  const owned = getLeagueOwnedPlayers(state, leagueId);
  const free = [...seasonOf(session.world, { sport })!.players.values()].find(
    ({ position, player_id }) => position === 'WR' && !owned[player_id],
  )!;
  const pickup = {
    ...{ leagueId, rosterId, week: settings.leg!, playerId: free.player_id },
    dropIds: players!.filter((id) => !starters!.includes(id)).slice(0, 1),
  };
  return { leagueId, rosterId, partnerId: tradableRosterIds[0], player: starters![0], pickup };
}
const countMoves = () =>
  session.world.leagues.get(findLeague('Sunday Supper Club').league_id)!.transactions.length;
const MOVES = { looks: ['league_transactions_filtered'], times: 2, count: countMoves };

const stake = (amount: number) => async (): Promise<Sending> => {
  await dispatch(recommendedLinesForSports({ sports: ['nfl'], forceRefresh: true }));
  const lines = appStore.getState().dfs.recommendedLineGroups.nfl.map(({ options: [one] }) => one);
  const other = lines.find(({ subject }) => subject?.team !== lines[0].subject?.team)!;
  const picks = [lines[0], other];
  const lineIds = picks.map(({ line_id }) => line_id);
  const place = { region: 'CA', country: 'US' };
  const clientId = `slip for ${amount}`;
  const entry = { amount, lineIds, location: place, expectedPayout: 0, clientId };
  return placeParlay({ amount, picks }, async () => entry);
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
        method: 'check',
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
    looks: ['get_dm_by_members'],
    send: () => buy({ itemTypeId: 'otter', userId: session.idOf('ben') })(),
    count: countPaid(20),
  },
  'another lineup of the shop': {
    operation: 'rotate_purchasable_mascots',
    looks: ['my_purchasable_mascots', 'me'],
    after: 1,
    send: async () => rotateItems([]) as Sending,
    count: countPaid(1),
  },
  'a mascot of one’s own, given away': {
    operation: 'gift_item_to_user',
    looks: ['get_dm_by_members'],
    async send() {
      await dispatch(getMyItems());
      return giveOnce({ itemTypeId: 'otter', userId: session.idOf('ben') });
    },
    count: () => [...session.world.items.values()].filter((item) => item.giftMessageId).length,
  },
  'a league': found({ sport: 'nfl', name: 'Porch Light' }),
  'a squad': found({ sport: 'lounge', name: 'Night Shift' }),
  'a renewed league': {
    operation: 'continue_league',
    looks: ['my_leagues'],
    send: async () => continueLeague(findLeague('Sunday Supper Club').league_id, 1, []),
    count: countLeagues(({ name }) => name === 'Sunday Supper Club'),
  },
  'a bracket in a pool': {
    operation: 'create_roster',
    looks: ['get_league_detail'],
    async send() {
      const { league_id: leagueId, sport } = findLeague('Office Pool');
      await dispatch(getLeagueDetail(leagueId, [], false, sport));
      return createBracket(leagueId);
    },
    count: () => session.world.leagues.get(findLeague('Office Pool').league_id)!.rosters.size,
  },
  'a mock draft': {
    operation: 'create_draft',
    looks: ['user_drafts'],
    send: async () => newDraft({ ...plan, teams: 4, rounds: 3 }),
    count: countDrafts,
  },
  'a copy of a draft': {
    operation: 'clone_draft',
    looks: ['user_drafts'],
    async send() {
      const { draft } = await dispatch(newDraft({ ...plan, teams: 4, rounds: 3 }));
      return cloneDraft('nfl', draft!.draft_id);
    },
    count: countDrafts,
  },
  'a topic': {
    operation: 'create_topic',
    looks: ['load_topics'],
    send: async () => createTopic(SEEDED.football, 'Snow is coming'),
    count: () => session.world.topics.size,
  },
  'a group': {
    operation: 'create_dm',
    looks: ['my_dms'],
    send: async () => createDm('group', [session.idOf('ben'), session.idOf('carlawinslow')]),
    count: () => session.world.conversations.size,
  },
  'an offered trade': {
    operation: 'propose_trade',
    ...MOVES,
    async send() {
      const { leagueId, rosterId, partnerId, player } = await openLeague();
      const goods = [{ kind: 'player', text: player, from: rosterId, to: partnerId } as const];
      return sendProposal({
        leagueId,
        rosterIds: [rosterId, partnerId],
        ...toTradeSelection(goods),
      });
    },
  },
  'a claim': {
    operation: 'submit_waiver_claim',
    ...MOVES,
    send: async () => sendPickup({ ...(await openLeague()).pickup, isClaim: true, bid: 1 }),
  },
  'an entry': {
    operation: 'create_parlay',
    looks: ['my_parlays'],
    send: stake(5),
    count: () => session.world.parlays.size,
  },
};

describe.each(Object.entries(ROWS))('%s', (_, row) => {
  const { operation, looks, times, after, send, count } = row;
  let press: () => Promise<Partial<Failure>>;
  beforeEach(async () => {
    const sending = await send();
    press = () => dispatch(sending);
  });
  /** Says no if it asks whether to pay once more. */
  const pressAgain = async () => {
    const before = postedAs('alert').length;
    let isOver = false;
    const sent = press().finally(() => {
      isOver = true;
    });
    await waitFor(() => expect(isOver || postedAs('alert').length > before).toBe(true));
    if (!isOver) lastPosted('alert')!.resolve(0);
    return sent;
  };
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
    for (const look of looks) await session.control('drop', { operation: look, times, after });
    expect((await press()).isLost).toBe(true);
    expect((await pressAgain()).errors).toBeUndefined();
    expect(count()).toBe(before + 1);
  });

  it('is asked about when nobody knows its end, and not sent without a yes', async () => {
    const before = count();
    await session.control('hang', { operation });
    const limit = jest.replaceProperty(requestTimeLimits, 'patient', 500);
    expect((await press()).isLost).toBe(true);
    limit.restore();

    expect(await answering(0, press)).toMatchObject({ isLost: true, isDeclined: true });
    expect(lastPosted('alert')).toMatchObject({ title: expect.stringMatching(/^Your .*\?$/) });
    expect(count()).toBe(before);

    // It was only slow.
    await session.control('release', {});
    await waitFor(() => expect(count()).toBe(before + 1));
    expect((await pressAgain()).errors).toBeUndefined();
    expect(count()).toBe(before + 1);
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
    await dispatch(withdrawOnce({ amount: 20, method: 'card', prepare, make }));
    expect(make).not.toHaveBeenCalled();
  });

  it('goes out although what is noted of the one before it can’t be read', async () => {
    const key = `attempt:${session.idOf('ada')}:withdrawal:1`;
    for (const note of ['{"details":', '{"details":"2000,card","time":1}']) {
      await keyValueStorage.setItem(key, note);
    }
    const withdrawal = withdrawOnce({ amount: 20, method: 'card', make });
    expect((await dispatch(withdrawal)).errors).toBeUndefined();
    expect(make).toHaveBeenCalled();
  });

  it('is not asked about: the device was offline, or the server has refused it', async () => {
    const withdrawal = withdrawOnce({ amount: 20, method: 'card', make });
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

const INTERNAL_ERROR = { errors: [{ message: 'Internal server error' }] };

it.each([
  ['an error', 'a league', 'create_league', INTERNAL_ERROR],
  ['nothing', 'a league', 'create_league', { data: { answer: null } }],
  ['an error', 'a withdrawal to a card', 'cc_withdrawal', INTERNAL_ERROR],
  ['nothing', 'a withdrawal to a card', 'cc_withdrawal', { data: { answer: null } }],
])('takes %s for no answer when %s is made', async (_, name, operation, answer) => {
  const { send, count } = ROWS[name];
  const sending = await send();
  const before = count();
  await session.control('lose', { operation, answer });
  expect((await dispatch(sending)).errors).toBeUndefined();
  expect([count(), postedAs('alert')]).toEqual([before + 1, []]);
});

describe('of two withdrawals that differ', () => {
  const operation = 'cc_withdrawal';
  const isUnderWay = () => waitFor(() => expect(session.isFaultWaiting()).toBe(false));
  const questions = () => postedAs('alert').map(({ title }) => title);
  let card: Sending;
  let more: Sending;
  let before: number;
  beforeEach(async () => {
    card = await toMethod('credit', creditCardWithdraw)();
    more = await toMethod('credit', creditCardWithdraw, 30)();
    before = countWithdrawals();
  });

  it('the first, answered while the question stood open, is not taken for another one', async () => {
    await session.control('hang', { operation });
    const first = dispatch(card);
    await isUnderWay();
    const second = dispatch(more);
    await waitFor(() => expect(postedAs('alert')).toHaveLength(1));
    await session.control('release', {});
    await first;
    await session.control('refuse', { operation });
    lastPosted('alert')!.resolve(1);
    expect((await second).errors).toBeDefined();
    expect((await dispatch(card)).errors).toBeUndefined();
    expect(countWithdrawals()).toBe(before + 2);
  });

  it('each is asked about by its own name, and found once it has come, also after a new start', async () => {
    const limit = jest.replaceProperty(requestTimeLimits, 'patient', 500);
    await session.control('hang', { operation, times: 2 });
    expect((await dispatch(card)).isLost).toBe(true);
    expect((await answering(1, () => dispatch(more))).isLost).toBe(true);
    openAttempts.leave();
    expect((await answering(0, () => dispatch(card))).isDeclined).toBe(true);
    expect(questions()).toEqual([expect.stringContaining('$20'), expect.stringContaining('$20')]);
    limit.restore();
    await session.control('release', {});
    await waitFor(() => expect(countWithdrawals()).toBe(before + 2));
    for (const one of [card, more]) {
      expect((await answering(0, () => dispatch(one))).errors).toBeUndefined();
    }
    expect([countWithdrawals(), questions().length]).toEqual([before + 2, 4]);
  });

  it('the second is asked about also when both were pressed before either had left', async () => {
    await session.control('hang', { operation });
    const first = dispatch(card);
    expect((await answering(0, () => dispatch(more))).isDeclined).toBe(true);
    await isUnderWay();
    await session.control('release', {});
    expect((await first).errors).toBeUndefined();
  });

  it('the one that has arrived is not taken for the other', async () => {
    const bank = await toMethod('PC', bankWithdraw)();
    await session.control('hang', { operation });
    await session.control('drop', { operation });
    const first = dispatch(card);
    await isUnderWay();
    expect((await answering(1, () => dispatch(bank))).errors).toBeUndefined();
    await session.control('release', {});
    expect((await first).isLost).toBe(true);
  });
});

it.each<[string, () => Promise<Sending>, Operation<Promise<unknown>>]>([
  ['a mascot', buy({ itemTypeId: 'otter' }), getMyItems()],
  ['an entry', stake(6), myParlays()],
])(
  'asks about %s that the app shows since only whoever wants the same again',
  async (name, differ, show) => {
    const { operation, looks, send, count } = ROWS[name];
    const [first, second] = [await send(), await differ()];
    const before = count();
    await session.control('lose', { operation });
    for (const look of looks) await session.control('drop', { operation: look });
    expect((await dispatch(first)).isLost).toBe(true);
    expect((await answering(0, () => dispatch(second))).isDeclined).toBe(true);

    await dispatch(show);
    expect((await dispatch(second)).errors).toBeUndefined();
    const after = count();
    expect((await answering(0, () => dispatch(first))).errors).toBeUndefined();
    expect([count(), postedAs('alert').length]).toEqual([after, 2]);
    expect(after).toBeGreaterThan(before + 1);
  },
);

it('pays a third time on purpose, when the first has come after all', async () => {
  const press = await toMethod('credit', creditCardWithdraw)();
  const before = countWithdrawals();
  await session.control('hang', { operation: 'cc_withdrawal' });
  const limit = jest.replaceProperty(requestTimeLimits, 'patient', 500);
  expect((await dispatch(press)).isLost).toBe(true);
  limit.restore();
  expect((await answering(1, () => dispatch(press))).errors).toBeUndefined();
  await session.control('release', {});
  await waitFor(() => expect(countWithdrawals()).toBe(before + 2));
  expect((await dispatch(press)).errors).toBeUndefined();
  expect([countWithdrawals(), postedAs('alert').length]).toEqual([before + 3, 1]);
});

describe('a withdrawal that was made, and never confirmed', () => {
  let press: () => Promise<Partial<Failure>>;
  let before: number;
  beforeEach(async () => {
    const card = await toMethod('credit', creditCardWithdraw)();
    press = () => dispatch(card);
    before = countWithdrawals();
  });
  const lose = async () => {
    await session.control('lose', { operation: 'cc_withdrawal' });
    await session.control('drop', { operation: LEDGER[0] });
    expect((await press()).isLost).toBe(true);
  };

  it.each([0, 1])('is made again after a yes, also %s hours later', async (hours) => {
    await lose();
    await session.control('clock', { hours });
    expect((await answering(1, press)).errors).toBeUndefined();
    expect(lastPosted('alert')?.title).toMatch(/^This has gone through/);
    expect((await press()).errors).toBeUndefined();
    expect([countWithdrawals(), postedAs('alert').length]).toEqual([before + 3, 1]);
  });

  it('is asked about again when a sign-out has closed the question', async () => {
    await lose();
    const questions = postedAs('alert').length;
    const asked = press();
    await waitFor(() => expect(postedAs('alert')).toHaveLength(questions + 1));
    await endSession(dispatch);
    lastPosted('alert')!.resolve(-1);
    await asked;
    await dispatch(login('ada', 'touchdown1'));
    expect((await answering(0, press)).errors).toBeUndefined();
    expect(countWithdrawals()).toBe(before + 1);
  });

  it('is found also where the device has no room for a note', async () => {
    await onFullDevice(lose);
    expect((await answering(0, press)).errors).toBeUndefined();
    expect(countWithdrawals()).toBe(before + 1);
  });
});

it('keeps an attempt ended that ends while the open ones are read', async () => {
  const kind = 'attempt:x:withdrawal:';
  const attempt = await openAttempts.begin(kind, { others: [] });
  await Promise.all([openAttempts.list(kind), openAttempts.end(kind, attempt)]);
  expect(await openAttempts.list(kind)).toEqual([]);
});

it('is not taken for what another tab has made meanwhile', async () => {
  const press = await ROWS['the random mascot'].send();
  await session.control('drop', { operation: 'purchase_item_with_cookies' });
  expect((await dispatch(press)).isLost).toBe(true);
  const { data } = await session.askAs(
    'ada',
    'mutation { made: purchase_item_with_cookies(item_type_id: "badger") { item_id } }',
  );
  const [key] = (await keyValueStorage.getAllKeys()).filter((one) =>
    /^attempt:.*purchase/.test(one),
  );
  const note = JSON.parse((await keyValueStorage.getItem(key))!);
  const others = [...note.others, data.made.item_id];
  await keyValueStorage.setItem(key, JSON.stringify({ ...note, others }));
  expect((await answering(0, () => dispatch(press))).isDeclined).toBe(true);
});

it('is not taken for what another attempt has made, also where the device has no room to note that', async () => {
  const press = await ROWS['the random mascot'].send();
  const otter = await buy({ itemTypeId: 'otter' })();
  await session.control('drop', { operation: 'purchase_item_with_cookies' });
  expect((await dispatch(press)).isLost).toBe(true);
  const bought = await onFullDevice(() => answering(1, () => dispatch(otter)));
  expect(bought.errors).toBeUndefined();
  expect((await answering(0, () => dispatch(press))).isDeclined).toBe(true);
});

it('takes nothing for the new lineup of the shop as long as that can’t be read', async () => {
  const { operation, looks, after, send } = ROWS['another lineup of the shop'];
  const press = await send();
  await session.control('lose', { operation });
  for (const look of looks) await session.control('drop', { operation: look, times: 2, after });
  for (const _ of [1, 2]) expect((await dispatch(press)).isLost).toBe(true);
  expect(postedAs('alert')).toEqual([]);
});

it('finds a deposit whose page broke off after it was paid, until a receipt has told of it', async () => {
  const pay = () =>
    dispatch(
      depositOnce<{ deposit: { url: string } }>({
        amount: 20,
        method: `${NEW_METHOD}card`,
        make: () => dispatch(getCcDepositUrl({ currencyAmount: 20, location })),
      }),
    );
  const finish = (url = '') => fetch(url, { method: 'POST', body: '{"ending":"done"}' });
  const { deposit } = await pay();
  // The page may be open for long before he pays.
  await session.control('clock', { minutes: 40 });
  await finish(deposit?.url);
  openAttempts.leave();
  expect((await answering(0, pay)).transaction).toMatchObject({ currency_amount: 20 });

  // The next day another one is meant.
  await finish((await pay()).deposit?.url);
  await session.control('clock', { days: 1 });
  await finish((await pay()).deposit?.url);
  await dispatch(endOnPage('deposit'));
  await dispatch(myCurrenciesAndTransactions());
  // The second one comes after nothing was paid on the page of the first.
  for (const _ of [1, 2]) expect((await pay()).deposit?.url).toBeTruthy();
  expect(postedAs('alert')).toHaveLength(1);
});

it('moves a player once, however often and whatever the answer', async () => {
  const { pickup, leagueId, rosterId } = await openLeague();
  const before = countMoves();
  const press = () => dispatch(sendPickup({ ...pickup, isClaim: false }));
  await session.control('lose', { operation: 'league_create_transaction' });
  await session.control('drop', { operation: 'get_league_detail' });
  expect((await press()).isLost).toBe(true);
  expect((await press()).errors).toBeUndefined();
  const drops = { [pickup.playerId]: rosterId };
  const drop = () => dispatch(addAndDropPlayers(leagueId, 'free_agent', {}, drops));
  const both = await Promise.all([drop(), drop()]);
  expect(both.map(({ errors }) => errors)).toEqual([undefined, undefined]);
  expect([countMoves(), postedAs('alert')]).toEqual([before + 2, []]);
});
