import { accountOf } from '../../accounts/people';
import { chatOf } from '../../chat/state';
import { DAY, HOUR } from '../../clock';
import type { Person } from '../../domain';
import { createTestWorld, teamOf } from '../../fixtures/world';
import { benchOf } from '../../leagues/seeds/transactions';
import type { Roster, Transaction } from '../../leagues/types';
import { tradesIn } from '../records';
import { moveTrades } from './command';

let test: ReturnType<typeof createTestWorld>;
beforeEach(() => {
  test = createTestWorld();
});
afterEach(() => test.stop());

function open(name: string) {
  const { world, ada, ben, ask, events } = test;
  const state = test.league(name);
  const id = state.league.league_id;
  for (const person of [ada, ben]) accountOf(world, person).pushTokens.set('phone', {} as never);
  const change = async (person: Person, field: string, args: string) => {
    const text = `mutation { done: ${field}(league_id: "${id}", ${args}) { league_id } }`;
    return (await ask(person, text)).errors?.[0].message;
  };
  return {
    state,
    own: teamOf(state, ada),
    other: teamOf(state, ben),
    offer: tradesIn(state, 'proposed')[0],
    change,
    decide: (person: Person, field: string, { transaction_id }: Transaction) =>
      change(person, field, `transaction_id: "${transaction_id}", leg: 1`),
    lastNews: () => chatOf(world, id).messages.at(-1)?.text,
    pushesTo: ({ user_id }: Person) =>
      events
        .filter(({ topic, event }) => topic === `user:${user_id}` && event === 'push')
        .map(({ payload }) => (payload as { data: { title: string; body: string } }).data)
        .flatMap(({ title, body }) =>
          title === name && /trade|offer|inter/.test(body) ? body : [],
        ),
  };
}

const gift = (from: Roster, to: Roster, players: string[]) => {
  const ids = JSON.stringify(players);
  const teams = ({ roster_id }: Roster) => `[${players.map(() => roster_id)}]`;
  return `k_adds: ${ids}, v_adds: ${teams(to)}, k_drops: ${ids}, v_drops: ${teams(from)}`;
};

it('carries an accepted trade out when its review ends, and not before', async () => {
  const { own, offer, decide, lastNews, pushesTo } = open('Sunday Supper Club');
  const [coming] = Object.keys(offer.adds).filter((id) => offer.adds[id] === own.roster_id);
  await decide(test.ada, 'accept_trade', offer);
  expect(lastNews()).toMatch(/under review/);
  test.moveClock(offer.status_updated + DAY - HOUR);
  expect(own.players).not.toContain(coming);
  test.moveClock(offer.status_updated + DAY);
  expect(own.players).toContain(coming);
  expect(pushesTo(test.ben)).toEqual([
    'ada accepted a trade offer. It is now under review.',
    'A trade has been completed.',
    'Your trade is complete.',
  ]);
});

it('follows the league when it changes the time for reviews', async () => {
  const { state, own, offer, decide } = open('Sunday Supper Club');
  const [coming] = Object.keys(offer.adds).filter((id) => offer.adds[id] === own.roster_id);
  const review = (days: number) => {
    const settings = { ...state.league.settings, trade_review_days: days };
    return test.ask(
      test.ada,
      `mutation ($id: String!, $keys: [String!]!, $values: [Float!]!) {
        league_update_settings(league_id: $id, k_settings: $keys, v_settings: $values) { league_id }
      }`,
      { id: state.league.league_id, keys: Object.keys(settings), values: Object.values(settings) },
    );
  };
  await decide(test.ada, 'accept_trade', offer);
  await review(2);
  test.moveClock(offer.status_updated + DAY + HOUR);
  expect(own.players).not.toContain(coming);
  await review(1);
  expect(own.players).toContain(coming);
});

it('needs no review where the league has none', async () => {
  const { offer, decide } = open('Third Floor Rivals');
  await decide(test.ada, 'accept_trade', offer);
  expect(offer.status).toBe('complete');
});

it('ends a trade with the last veto that is needed, and closes the poll', async () => {
  const { state, lastNews } = open('Sunday Supper Club');
  const [trade] = tradesIn(state, 'pending');
  const poll = test.world.polls.get(trade.metadata.poll_id)!;
  const veto = (person: Person) =>
    test.ask(
      person,
      `mutation { poll_vote(poll_id: "${poll.poll_id}", choice_id: "${Object.keys(poll.choices)[0]}", type: "message", parent_id: "${trade.league_id}", type_id: "${poll.metadata.veto_msg_id}") { poll_id } }`,
    );
  await veto(test.ada);
  await veto(test.ada);
  expect(trade.status).toBe('pending');
  await veto(test.ben);
  expect([trade.status, lastNews()]).toEqual([
    'rejected',
    'A trade has been vetoed by the league.',
  ]);
  expect((await veto(test.ben)).errors?.[0].message).toMatch(/closed/);
  test.moveClock(trade.created + 2 * DAY);
  expect(trade.status).toBe('rejected');
});

it('refuses an agreement without room, a player under review, and anything after the deadline', async () => {
  const { state, own, other, offer, change, decide } = open('The Long Haul');
  const { ada, ben } = test;
  const many = benchOf(other).slice(0, 4);
  expect(await change(ada, 'propose_trade', gift(other, own, many))).toBeUndefined();
  const wish = state.transactions.at(-1)!;
  expect(await decide(ben, 'accept_trade', wish)).toMatch(/no room/);
  expect(wish.status).toBe('proposed');
  expect(await change(ben, 'propose_trade', gift(other, own, many))).toBeUndefined();
  expect(await decide(ada, 'accept_trade', state.transactions.at(-1)!)).toMatch(/roster is full/);

  const promised = own.players.filter((id) => id in tradesIn(state, 'pending')[0].drops);
  expect(await change(ada, 'propose_trade', gift(own, other, promised))).toMatch(/under review/);

  state.league.settings.trade_deadline = state.league.settings.last_scored_leg;
  for (const status of ['in_season', 'complete'] as const) {
    state.league.status = status;
    expect(await decide(ada, 'accept_trade', offer)).toMatch(/deadline has passed/);
  }
});

it('lets a finished dynasty league trade until it is renewed', async () => {
  const { state, own, other, change } = open('The Long Haul');
  const { league, members } = state;
  Object.assign(league, { status: 'complete' });
  league.settings.trade_deadline = 99;
  const offer = () => change(test.ada, 'propose_trade', gift(own, other, [benchOf(own)[0]]));
  expect(await offer()).toBeUndefined();
  const commissioner = members.get(test.ada.user_id)?.is_owner ? test.ada : test.ben;
  await change(commissioner, 'continue_league', 'type: 2');
  expect(await offer()).toMatch(/closed/);
});

it('tells the other side of a counter-offer once, then of its expiry and of interest', async () => {
  const { state, own, other, offer, change, decide, pushesTo } = open('Third Floor Rivals');
  const expiresAt = Math.floor((test.world.now() + HOUR) / 1000);
  const terms = `expires_at: ${expiresAt}, reject_transaction_id: "${offer.transaction_id}"`;
  await change(test.ada, 'propose_trade', `${gift(own, other, [benchOf(own)[1]])}, ${terms}`);
  const counter = state.transactions.at(-1)!;
  test.moveClock(expiresAt * 1000);
  expect(await decide(test.ben, 'accept_trade', counter)).toMatch(/expired/);
  await change(test.ada, 'like_league_player', `player_id: "${other.players[0]}"`);
  expect(pushesTo(test.ben)).toEqual([
    'ada sent you a counter-offer.',
    'A trade offer has expired.',
    expect.stringMatching(/^ada is interested in /),
  ]);
});

it('ends the open offers of an owner who leaves', async () => {
  const { state, offer, lastNews, pushesTo } = open('Sunday Supper Club');
  const lapsed = { ...offer, transaction_id: '1', settings: { expires_at: 1 } };
  state.transactions.push(lapsed);
  // The demo's chat is made on first sight, and speaks of his team.
  lastNews();
  await test.ask(
    test.ben,
    `mutation { leave_league(league_id: "${state.league.league_id}") { name } }`,
  );
  expect([offer.status, lapsed.status]).toEqual(['rejected', 'proposed']);
  expect(pushesTo(test.ada)).toEqual(['ben withdrew a trade offer.']);
});

it('lets the made-up managers answer on command, and moves picks and budget', () => {
  const { state, own, offer } = open('The Long Haul');
  const outgoing = tradesIn(state, 'proposed').find(({ waiver_budget }) => waiver_budget.length)!;
  for (const step of ['accept', 'complete']) moveTrades(test.world, { step });
  expect([offer.status, outgoing.status]).toEqual(['proposed', 'complete']);
  expect(own.settings.waiver_budget_used).toBe(15);
  expect(state.draftPicks).toContainEqual(
    expect.objectContaining({ roster_id: own.roster_id, round: 1 }),
  );
});
