import { accountOf } from '@sandbox/accounts/people';
import { SEEDED } from '@sandbox/channels/seeds';
import { seasonOf } from '@sandbox/sport/sports';
import { ledgerOf } from '@sandbox/wallet/ledger';
import { waitFor } from '@testing-library/react-native';
import { type Failure, NETWORK_ERROR, requestTimeLimits } from '@/core/api';
import { ChunkedStorage } from '@/core/storage';
import { appStore, type Operation } from '@/core/store';
import { sendProposal } from '@/features/trades/sending/send_proposal';
import { sendPickup } from '@/features/waivers/add_player/send_pickup';
import { planLeague } from '@/rules/scoring';
import { toTradeSelection } from '@/rules/trades';
import { login } from '@/state/auth';
import { placeParlay, recommendedLinesForSports } from '@/state/dfs';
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
import { updateNetworkState } from '@/state/network';
import { endSession } from '@/state/session';
import { createTopic } from '@/state/topic';
import {
  bankWithdraw,
  creditCardWithdraw,
  myPaymentMethods,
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

interface OnceRow {
  /** The mutation that must not arrive twice. */
  operation: string;
  /** The requests by which it is looked for. */
  looks: string[];
  /** How often one look asks each of them. */
  times?: number;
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
  'another lineup of the shop': {
    operation: 'rotate_purchasable_mascots',
    looks: ['my_purchasable_mascots', 'me'],
    send: async () => rotateItems([]) as Sending,
    count: countPaid(1),
  },
  'a mascot of one’s own, given away': {
    operation: 'gift_item_to_user',
    looks: POSSESSIONS,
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
  'a pickup': {
    operation: 'league_create_transaction',
    looks: ['get_league_detail'],
    send: async () => sendPickup({ ...(await openLeague()).pickup, isClaim: false }),
    count: countMoves,
  },
  'a drop': {
    operation: 'league_create_transaction',
    looks: ['get_league_detail'],
    async send() {
      const { leagueId, rosterId, pickup } = await openLeague();
      return addAndDropPlayers(leagueId, 'free_agent', {}, { [pickup.dropIds[0]]: rosterId });
    },
    count: countMoves,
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

describe.each(Object.entries(ROWS))('%s', (_, { operation, looks, times, send, count }) => {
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
    for (const look of looks) await session.control('drop', { operation: look, times });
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

    expect(await answering(0, press)).toMatchObject({ isLost: true, isDeclined: true });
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

  it('goes out although what is noted of the one before it can’t be read', async () => {
    const key = `attempt:${session.idOf('ada')}:withdrawal`;
    await ChunkedStorage.setItem(key, '{"details":');
    const withdrawal = withdrawOnce({ amount: 20, to: 'card', make });
    expect((await dispatch(withdrawal)).errors).toBeUndefined();
    expect(make).toHaveBeenCalled();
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
