import { getExclusiveKey } from '@/rules/lol/exclusive';
import { createTestWorld, teamOf } from '../fixtures/world';
import { seasonOf } from '../sport/sports';
import type { LeagueState } from './types';

const { world, ada, ask, league, stop } = createTestWorld({ hasLolLeagues: true });
afterAll(stop);

const playersOf = (state: LeagueState) => seasonOf(world, state.league)!.players;
const heldRoles = (state: LeagueState) =>
  [...state.rosters.values()].flatMap(({ players }) =>
    players.map((id) => getExclusiveKey(playersOf(state).get(id)!)),
  );

test('whoever shares a role in a club with a team’s player can’t be had by another team', async () => {
  const state = league('Back Porch Rift');
  const roles = heldRoles(state);
  expect(new Set(roles).size).toBe(40);

  const own = teamOf(state, ada);
  const dropped = own.players.find(
    (id) => !seasonOf(world, state.league)!.hasPlayed(id, state.league.settings.leg),
  );
  const add = async (id: string) => {
    const move = `k_adds: ["${id}"], v_adds: [${own.roster_id}], k_drops: ["${dropped}"], v_drops: [${own.roster_id}]`;
    const call = `league_create_transaction(league_id: "${state.league.league_id}", type: "free_agent", ${move}) { status }`;
    return (await ask(ada, `mutation { ${call} }`)).errors?.[0].message;
  };
  const taken = [...state.rosters.values()].flatMap(({ players }) => players);
  const others = roles.filter((role) => role !== getExclusiveKey(playersOf(state).get(dropped!)!));
  const free = [...playersOf(state).values()].filter(({ player_id }) => !taken.includes(player_id));
  const standIn = free.find((player) => others.includes(getExclusiveKey(player)))!;
  expect(await add(standIn.player_id)).toMatch(/shares his role/);
  const other = free.find(
    ({ team, ...one }) => team && !roles.includes(getExclusiveKey({ team, ...one })),
  )!;
  expect(await add(other.player_id)).toBeUndefined();
});

test('a draft gives each role of a club to one team', async () => {
  const state = league('Summoned Friends');
  const draft = `sport: "lcs", draft_id: "${state.league.draft_id}"`;
  await ask(ada, `mutation { randomize_draft_order(${draft}) { draft_id } }`);
  await ask(ada, `mutation { update_draft_status(${draft}, status: "drafting") { draft_id } }`);
  for (let pickNo = 1; pickNo <= 40; pickNo += 1) {
    await ask(ada, `mutation { draft_cpu_pick_player(${draft}, pick_no: ${pickNo}) { draft_id } }`);
  }
  expect(state.league.status).toBe('in_season');
  expect(new Set(heldRoles(state)).size).toBe(40);
});
