import { WAIVER_CLAIM_FAILED_NOTES_DEFAULT } from '@/constants/league';
import { accountOf } from '../accounts/people';
import { chatOf } from '../chat/state';
import { DAY, MINUTE } from '../clock';
import type { Person } from '../domain';
import { createTestWorld, teamOf } from '../fixtures/world';
import { standingsAfter } from '../leagues/standings';
import { playerName } from '../leagues/state';
import { seasonOf } from '../sport/sports';
import { pendingClaims } from './claims';
import { teamHolding } from './player_statuses';
import { waitOf } from './waiver_times';

const SATURDAY_NOON = Date.parse('2026-10-24T19:00:00Z');
let test: ReturnType<typeof createTestWorld>;
beforeEach(() => {
  test = createTestWorld({ now: SATURDAY_NOON });
});
afterEach(() => test.stop());

/** A demo league without its seeded claims, unless they are kept. */
function open(name: string, { keepsClaims = false } = {}) {
  const { world, ask } = test;
  const state = test.league(name);
  const { league } = state;
  if (!keepsClaims) for (const claim of pendingClaims(state)) claim.status = 'canceled';
  const season = seasonOf(world, league)!;
  const hasPlayed = (id: string) => season.hasPlayed(id, league.settings.leg);
  const free = (position: string) =>
    [...season.players.values()]
      .filter((one) => one.position === position && !teamHolding(state, one.player_id))
      .map(({ player_id }) => player_id);
  const bench = (person: Person) => {
    const { players, starters, reserve, taxi } = teamOf(state, person);
    return players.filter((id) => ![starters, reserve, taxi].flat().includes(id));
  };
  /** Gives the reason of a refusal. */
  const move =
    (field: string) =>
    async (who: Person, add: string, drop = bench(who)[0], more = '') => {
      const id = teamOf(state, who).roster_id;
      const lists = `k_adds: ["${add}"], v_adds: [${id}], k_drops: ["${drop}"], v_drops: [${id}]`;
      const call = `${field} league_id: "${league.league_id}", ${lists} ${more}) { status }`;
      return (await ask(who, `mutation { ${call} }`)).errors?.[0].message;
    };
  const claim = move('submit_waiver_claim(');
  const add = move('league_create_transaction(type: "free_agent",');
  const holder = (id: string) => teamHolding(state, id)?.owner_id;
  return { state, league, hasPlayed, free, bench, claim, add, holder };
}

const bid = (amount: number) => `k_settings: ["waiver_bid"], v_settings: [${amount}]`;

it('runs the demo claims by the clock: the highest bid wins, and everybody hears of it', () => {
  const { world, ada, events, moveClock } = test;
  const { state, league } = open('Sunday Supper Club', { keepsClaims: true });
  const own = pendingClaims(state).filter(({ creator }) => creator === ada.user_id);
  const runsAt = Number(own[0].metadata.runs_at);
  accountOf(world, ada).pushTokens.set('phone', {} as never);

  const { messages } = chatOf(world, league.league_id);
  const lastRun = messages.find(({ text }) => text === 'Waivers have been processed.');
  expect(lastRun?.attachment?.data).toHaveLength(4);

  moveClock(runsAt - MINUTE);
  expect(pendingClaims(state)).toHaveLength(5);
  moveClock(runsAt);
  expect(own.map(({ status, metadata }) => metadata.notes ?? status)).toEqual([
    'complete',
    WAIVER_CLAIM_FAILED_NOTES_DEFAULT,
    expect.stringMatching(/is not on this team/),
  ]);
  expect(teamOf(state, ada).settings.waiver_budget_used).toBe(10);
  // The player whom nobody won is free now; the one who made room waits in his turn.
  expect(waitOf(world, state, Object.keys(own[2].adds)[0]).until).toBe(0);
  expect(waitOf(world, state, Object.keys(own[0].drops)[0]).until).toBeGreaterThanOrEqual(
    runsAt + DAY,
  );

  const { attachment } = messages.at(-1)!;
  expect(JSON.stringify(attachment)).toContain('is not on this team');
  const pushes = JSON.stringify(events.filter(({ event }) => event === 'push'));
  expect(pushes).toContain(`You won ${playerName(world, Object.keys(own[0].adds)[0])}.`);
});

it('runs daily waivers by priority, and sends each winner to the end of the line', async () => {
  const { state, free, bench, claim, add, holder } = open('Third Floor Rivals');
  const place = (person: Person) => teamOf(state, person).settings.waiver_position;
  const [first, second] = [test.ada, test.ben].sort((one, other) => place(one) - place(other));
  const wanted = free('WR').slice(-2);
  expect(await add(first, wanted[0])).toMatch(/is on waivers/);
  for (const person of [second, first]) {
    for (const [index, id] of wanted.entries()) await claim(person, id, bench(person)[index]);
  }
  test.moveClock(SATURDAY_NOON + DAY);
  expect(wanted.map(holder)).toEqual([first.user_id, second.user_id]);
  const lost = state.transactions.find(
    ({ creator, adds }) => creator === second.user_id && wanted[0] in adds,
  );
  expect(lost?.metadata.notes).toMatch(/ahead in the waiver order/);
  expect([first, second].map(place)).toEqual([11, 12]);
});

it('decides equal bids by the teams’ order, and says so to the one who loses', async () => {
  const { state, free, claim, holder } = open('The Long Haul');
  const place = (person: Person) => teamOf(state, person).settings.waiver_position;
  const [first, second] = [test.ada, test.ben].sort((one, other) => place(one) - place(other));
  const wanted = free('WR').at(-1)!;
  for (const person of [second, first]) await claim(person, wanted, undefined, bid(7));
  const lost = pendingClaims(state).find(({ creator }) => creator === second.user_id)!;
  test.moveClock(Number(lost.metadata.runs_at));
  expect(holder(wanted)).toBe(first.user_id);
  expect(lost.metadata.notes).toMatch(/bid the same/);
});

it('lets the worse team go first where the standings decide, and shows so beforehand', async () => {
  const { state, league, free, claim, holder } = open('Hardwood Social');
  league.settings.waiver_after_game_start = 0;
  const table = standingsAfter(state, league.settings.last_scored_leg);
  const placeOf = (person: Person) => teamOf(state, person).settings.waiver_position;
  const [worse, better] = [test.ada, test.ben].sort((one, other) => placeOf(one) - placeOf(other));
  expect(teamOf(state, worse).roster_id).toBe(table.at(-placeOf(worse))!.roster_id);
  expect(teamOf(state, better).roster_id).toBe(table.at(-placeOf(better))!.roster_id);
  const [wanted] = free('PG');
  for (const person of [better, worse]) await claim(person, wanted);
  test.moveClock(Number(pendingClaims(state)[0].metadata.runs_at));
  expect(holder(wanted)).toBe(worse.user_id);
});

it('holds a player who has played until the weekly run; his claim may drop a played starter', async () => {
  const { ada, moveClock } = test;
  const { state, hasPlayed, free, claim, add, holder } = open('The Long Haul');
  const wanted = free('WR').find(hasPlayed)!;
  expect(await add(ada, wanted)).toMatch(/is on waivers/);
  expect(
    await claim(ada, wanted, teamOf(state, ada).starters.find(hasPlayed), bid(5)),
  ).toBeUndefined();
  moveClock(SATURDAY_NOON + DAY);
  expect(holder(wanted)).toBeUndefined();
  moveClock(SATURDAY_NOON + 8 * DAY);
  expect(holder(wanted)).toBe(ada.user_id);
});

it.each<[RegExp, string, string, object]>([
  [/smallest bid is \$1/, 'WR', bid(0), {}],
  [/only \$100 left/, 'WR', bid(101), {}],
  [/position limit for TE/, 'TE', bid(1), { position_limit_te: 1 }],
  [/no slot for/, 'K', bid(1), {}],
  [/cannot be added now/, 'WR', bid(1), { disable_adds: 1 }],
  [
    /is locked/,
    'WR',
    bid(1),
    { daily_waivers: 1, daily_waivers_days: 0x2aaa, waiver_day_of_week: 0 },
  ],
])('refuses a claim with %s', async (reason, position, settings, rules) => {
  const { league, free, claim } = open('The Long Haul');
  Object.assign(league.settings, rules);
  expect(await claim(test.ada, free(position).at(-1)!, undefined, settings)).toMatch(reason);
});

it('lets nobody cancel another team’s claim', async () => {
  const { state, league, free, claim } = open('Sunday Supper Club');
  await claim(test.ada, free('WR')[0]);
  const [made] = pendingClaims(state);
  const place = `league_id: "${league.league_id}", transaction_id: "${made.transaction_id}"`;
  const cancel = `mutation { cancel_waiver_claim(${place}, leg: ${made.leg}) { status } }`;
  expect((await test.ask(test.ben, cancel)).errors).toHaveLength(1);
  expect(made.status).toBe('pending');
  await test.ask(test.ada, cancel);
  expect(pendingClaims(state)).toEqual([]);
});

it('refuses the same claim twice, but takes one with another drop', async () => {
  const { free, bench, claim } = open('Sunday Supper Club');
  const [one, other] = bench(test.ada);
  const reasons = [];
  for (const drop of [one, one, other]) reasons.push(await claim(test.ada, free('WR')[0], drop));
  expect(reasons).toEqual([undefined, 'You have made this claim already.', undefined]);
});

it('lets a finished dynasty league add players until it is renewed', async () => {
  const { league, free, bench, claim } = open('The Long Haul');
  league.status = 'complete';
  league.settings.offseason_adds = 1;
  const [drop] = bench(test.ada);
  const [first, second] = free('WR');
  expect(await claim(test.ada, first, drop, bid(1))).toBeUndefined();
  const renewal = `continue_league(league_id: "${league.league_id}", type: 2) { league_id }`;
  await test.ask(test.ben, `mutation { ${renewal} }`);
  expect(await claim(test.ada, second, drop, bid(1))).toMatch(/cannot be added now/);
});
