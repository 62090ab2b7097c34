import type { Person } from '../domain';
import { createTestWorld, teamOf } from '../fixtures/world';
import type { Roster } from '../leagues/types';
import { seasonOf } from '../sport/sports';

const MOVE = 'league_create_transaction';
const pickUp = (args: string) => [MOVE, `type: "free_agent", ${args}`] as const;
const lists = (name: string, { roster_id }: Roster, ...players: string[]) =>
  `k_${name}: ${JSON.stringify(players)}, v_${name}: [${players.map(() => roster_id)}]`;

function open() {
  const { world, ada, ben, ask, league, stop } = createTestWorld();
  const state = league('Sunday Supper Club');
  const { league_id: id, settings } = state.league;
  const [own, other] = [teamOf(state, ada), teamOf(state, ben)];
  const season = seasonOf(world, state.league)!;
  const played = own.starters.find((player) => season.hasPlayed(player, settings.leg))!;
  const [offer] = state.transactions.filter(({ status }) => status === 'proposed');
  return {
    ...{ ada, ben, state, season, own, other, played, offer, stop },
    onOffer: `transaction_id: "${offer.transaction_id}", leg: 1`,
    gift: `${lists('adds', other, played)}, ${lists('drops', own, played)}`,
    change: (person: Person, field: string, args: string) =>
      ask(person, `mutation { done: ${field}(league_id: "${id}", ${args}) { league_id } }`),
  };
}

const { ada, ben, state, season, own, other, played, onOffer, gift, change, stop } = open();
afterAll(stop);
const taken = [...state.rosters.values()].flatMap(({ players }) => players);
const free = [...season.players.values()]
  .filter((one) => one.position === 'WR' && !taken.includes(one.player_id))
  .map(({ player_id }) => player_id);

test.each<[RegExp, Person, string, string]>([
  [/roster is full/, ada, ...pickUp(lists('adds', own, ...free.slice(0, 2)))],
  [/already on a team/, ada, ...pickUp(lists('adds', own, other.players[0]))],
  [/already played/, ada, ...pickUp(lists('drops', own, played))],
  [/Only the owner/, ben, ...pickUp(lists('drops', own, own.players[0]))],
  [/Only the owner/, ben, ...pickUp(gift)],
  [/Only a commissioner/, ben, MOVE, `type: "commissioner", ${gift}`],
  [/Only the owner/, ben, 'accept_trade', onOffer],
  [/under review/, ada, 'process_transaction', onOffer],
  [/Only a commissioner/, ben, 'force_cancel_transaction', onOffer],
  [
    /from one team to another/,
    ada,
    'propose_trade',
    `${lists('adds', other, free[0])}, ${lists('drops', own, played)}`,
  ],
  [
    /Picks cannot/,
    ada,
    'propose_trade',
    `draft_picks: ["${own.roster_id},2027,1,${other.roster_id},${own.roster_id}"]`,
  ],
  [
    /that much budget/,
    ada,
    'propose_trade',
    `waiver_budget: ["${own.roster_id},${other.roster_id},101"]`,
  ],
  [
    /whole dollars/,
    ada,
    'propose_trade',
    `waiver_budget: ["${own.roster_id},${other.roster_id},-5"]`,
  ],
  [/expired/, ada, 'propose_trade', `${gift}, expires_at: 1`],
  [/Only the owner/, ben, 'add_league_player_trade_block', `player_id: "${played}"`],
  [/Only a commissioner/, ben, 'add_league_player_note', `player_id: "${played}", note: "Mine"`],
])('%# refuses with %s and changes nothing', async (reason, person, field, args) => {
  const snapshot = () => JSON.stringify([own, other, state.transactions, state.players]);
  const before = snapshot();
  expect((await change(person, field, args)).errors?.[0].message).toMatch(reason);
  expect(snapshot()).toBe(before);
});

test('a trade under review fails when one of its players has left meanwhile', async () => {
  const { ada, ben, own, other, offer, onOffer, change, stop } = open();
  await change(ada, 'accept_trade', onOffer);
  const [promised] = Object.keys(offer.drops).filter((player) => other.players.includes(player));
  const drop = lists('drops', other, promised);
  expect((await change(ben, ...pickUp(drop))).errors?.[0].message).toMatch(/under review/);
  await change(ada, MOVE, `type: "commissioner", ${drop}`);
  const before = [...own.players];
  expect((await change(ada, 'process_transaction', onOffer)).errors?.[0].message).toMatch(
    /not on this team/,
  );
  expect([offer.status, own.players]).toEqual(['failed', before]);
  stop();
});

test('a starter who leaves after his game still counts, and the lineup can still be saved', async () => {
  const { ada, state, own, played, gift, change, stop } = open();
  const leg = state.legs.get(state.league.settings.leg)!.get(own.roster_id)!;
  const { points } = leg;
  await change(ada, MOVE, `type: "commissioner", ${gift}`);
  const lineup = `roster_id: ${own.roster_id}, starters: ${JSON.stringify(leg.starters)}`;
  expect((await change(ada, 'roster_update_starters', lineup)).errors).toBeUndefined();
  expect([leg.points, own.starters.includes(played)]).toEqual([points, false]);
  stop();
});
