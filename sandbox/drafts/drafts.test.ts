import { getSlotsByRoster } from '@/rules/draft/pick_order';
import { HOUR, SECOND } from '../clock';
import type { Person, Setup } from '../domain';
import { createTestWorld, teamOf } from '../fixtures/world';
import type { LeagueState } from '../leagues/types';
import { rankPlayers } from './players';
import { followLeague } from './state';

let test: ReturnType<typeof createTestWorld>;

beforeEach(() => {
  test = createTestWorld();
});
afterEach(() => test.stop());

function restart(setup: Setup) {
  test.stop();
  test = createTestWorld(setup);
}

const refusalOf = async (person: Person, call: string) =>
  (await test.ask(person, `mutation { ${call} }`)).errors?.[0].message;

/** Lets made-up managers draft to the end, each move at its own time on the world's clock. */
function playOut({ league }: LeagueState) {
  const state = test.world.drafts.get(league.draft_id!)!;
  for (let hours = 0; hours < 48 && state.draft.status === 'drafting'; hours += 1) {
    test.moveClock(test.world.now() + HOUR);
  }
  return state;
}

const inDraft = (id: string | null, name: string, args = '') =>
  `${name}(sport: "nfl", draft_id: "${id}" ${args}) { draft_id }`;

const setStatus = (id: string | null, status: string) =>
  refusalOf(test.ada, inDraft(id, 'update_draft_status', `status: "${status}"`));

const pickFor = (id: string | null, pickNo: number) =>
  refusalOf(test.ada, inDraft(id, 'draft_cpu_pick_player', `pick_no: ${pickNo}`));

const newDraft = (more: string) =>
  `create_draft(sport: "nfl", type: "snake", season_type: "regular", season: "2026"
    k_settings: ["teams", "rounds"], v_settings: [12, 15] ${more}) { draft_id }`;

it('takes a league through its draft into a season with whole lineups, and back', async () => {
  const state = test.league('Back Porch Bowl');
  const { league, rosters } = state;
  await refusalOf(test.ada, inDraft(league.draft_id, 'randomize_draft_order'));
  await setStatus(league.draft_id, 'drafting');
  expect(league.status).toBe('drafting');
  for (let pickNo = 1; pickNo <= 180; pickNo += 1) await pickFor(league.draft_id, pickNo);

  expect(league.status).toBe('in_season');
  expect(state.legs.get(league.settings.leg)?.size).toBe(12);
  expect(new Set([...rosters.values()].flatMap(({ players }) => players)).size).toBe(180);
  expect([...rosters.values()].flatMap(({ starters }) => starters)).not.toContain('0');
  const { picks } = test.world.drafts.get(league.draft_id!)!;
  const adas = [...picks.values()].filter(({ picked_by }) => picked_by === test.ada.user_id);
  expect(teamOf(state, test.ada).players).toEqual(adas.map(({ player_id }) => player_id));

  const again = (reset: boolean) =>
    refusalOf(test.ada, newDraft(`league_id: "${league.league_id}" reset_league_draft: ${reset}`));
  expect(await again(false)).toBe('The draft has already started.');
  expect(await again(true)).toBeUndefined();
  expect([league.status, teamOf(state, test.ada).players]).toEqual(['pre_draft', []]);
});

it('has a made-up commissioner start at the draft’s time, and waits for anybody else', () => {
  restart({ draftPace: 2 });
  const [played, waiting] = ['Lakeside Lineups', 'Back Porch Bowl'].map(
    (name) => test.world.drafts.get(test.league(name).league.draft_id!)!.draft,
  );
  test.moveClock(Math.max(played.start_time!, waiting.start_time!));
  expect([played.status, waiting.status]).toEqual(['drafting', 'pre_draft']);
});

it('has a round for each of the league’s places, unless its rounds were set by hand', async () => {
  const { league } = test.league('Back Porch Bowl');
  const { draft } = test.world.drafts.get(league.draft_id!)!;
  const setPlaces = (places: string[]) =>
    refusalOf(
      test.ada,
      `league_update_roster_positions(league_id: "${league.league_id}"
        roster_positions: ${JSON.stringify(places)}) { league_id }`,
    );
  const { rounds, slots_te: ends = 0 } = draft.settings;
  await setPlaces(['TE', ...league.roster_positions]);
  expect(draft.settings).toMatchObject({ rounds: rounds + 1, slots_te: ends + 1 });

  draft.settings.rounds = 5;
  await setPlaces(['TE', ...league.roster_positions]);
  expect(draft.settings).toMatchObject({ rounds: 5, slots_te: ends + 2 });
});

it.each(['snake', 'auction'])('plays a %s draft to whole lineups', async (type) => {
  restart({ draftPace: 2 });
  const state = test.league('Back Porch Bowl');
  const { league, rosters } = state;
  await refusalOf(test.ada, inDraft(league.draft_id, 'update_draft_type', `type: "${type}"`));
  await refusalOf(test.ada, inDraft(league.draft_id, 'randomize_draft_order'));
  await setStatus(league.draft_id, 'drafting');
  const { draft, picks } = playOut(state);

  expect([draft.status, picks.size]).toEqual(['complete', 180]);
  expect([...rosters.values()].flatMap(({ starters }) => starters)).not.toContain('0');
  if (type === 'snake') return;
  const spent = [...rosters.keys()].map((slot) =>
    [...picks.values()]
      .filter((pick) => pick.slot === slot)
      .reduce((sum, { metadata }) => sum + Number(metadata.amount), 0),
  );
  expect(Math.max(...spent)).toBeLessThanOrEqual(200);
  expect(Math.min(...spent)).toBeGreaterThan(140);
});

it('lets a commissioner charge a team more than it has, and still fills that team', async () => {
  restart({ draftPace: 2 });
  const state = test.league('Back Porch Bowl');
  const id = state.league.draft_id;
  await refusalOf(test.ada, inDraft(id, 'update_draft_type', 'type: "auction"'));
  await setStatus(id, 'drafting');
  const [best] = rankPlayers(test.world, test.world.drafts.get(id!)!);
  const assign = `player_id: "${best.player_id}" slot: 1 amount: 250 is_keeper: false`;
  expect(await refusalOf(test.ada, inDraft(id, 'draft_force_auction_pick', assign))).toBe(
    undefined,
  );
  const { draft, picks } = playOut(state);
  expect([draft.status, picks.size]).toEqual(['complete', 180]);
});

it('still has the running offers of an auction when an earlier sale is undone', async () => {
  const { league } = test.league('Back Porch Bowl');
  const id = league.draft_id;
  await refusalOf(test.ada, inDraft(id, 'update_draft_type', 'type: "auction"'));
  await setStatus(id, 'drafting');
  const endPhase = (phase: string) =>
    refusalOf(test.ada, inDraft(id, 'draft_end_phase', `phase: "${phase}"`));
  for (const phase of ['nominating', 'offering', 'nominating']) {
    expect(await endPhase(phase)).toBeUndefined();
  }
  await refusalOf(test.ada, inDraft(id, 'draft_remove_pick', 'pick_no: 1'));
  const offers = `{ draft_offers(sport: "nfl", draft_id: "${id}", pick_no: 1) { amount } }`;
  expect((await test.ask(test.ada, offers)).data.draft_offers).toEqual([{ amount: 1 }]);
});

it('has the heir of a team nominate in the place of its owner', async () => {
  const state = test.league('Back Porch Bowl');
  const { league, rosters } = state;
  await refusalOf(test.ada, inDraft(league.draft_id, 'update_draft_type', 'type: "auction"'));
  const order = JSON.stringify([test.ben.user_id]);
  const seat = inDraft(league.draft_id, 'update_draft_order', `draft_order: ${order}`);
  await refusalOf(test.ada, seat);
  await setStatus(league.draft_id, 'drafting');
  const bens = teamOf(state, test.ben);
  const other = [...rosters.values()].find(
    ({ owner_id: id }) => id && ![test.ada.user_id, test.ben.user_id].includes(id),
  )!;
  const heir = other.owner_id!;
  bens.co_owners = [heir];
  other.owner_id = null;
  await refusalOf(test.ben, `leave_league(league_id: "${league.league_id}") { name }`);
  const { draft } = test.world.drafts.get(league.draft_id!)!;
  expect(draft.metadata.nominating_user_id).toBe(heir);
});

it('waits no longer than a minute for a nomination where an auction’s settings name no time', async () => {
  const { draft_id: id } = test.league('Back Porch Bowl').league;
  await refusalOf(test.ada, inDraft(id, 'update_draft_type', 'type: "auction"'));
  await setStatus(id, 'drafting');
  const { draft } = test.world.drafts.get(id!)!;
  expect(draft.metadata.nominated_player_id).toBeUndefined();
  test.moveClock(test.world.now() + 61 * SECOND);
  expect(draft.metadata.nominated_player_id).toBeDefined();
});

it('drafts for whoever lets the clock run out, until he takes over again', async () => {
  restart({ draftPace: 2 });
  const { league } = test.league('Back Porch Bowl');
  const state = test.world.drafts.get(league.draft_id!)!;
  state.visitors.add(test.ada.user_id);
  const order = [test.ada, test.ben].map(({ user_id }) => `"${user_id}"`);
  await refusalOf(
    test.ada,
    inDraft(league.draft_id, 'update_draft_order', `draft_order: [${order}]`),
  );
  await setStatus(league.draft_id, 'drafting');

  test.moveClock(test.world.now() + 119 * SECOND);
  expect(state.picks.size).toBe(0);
  test.moveClock(test.world.now() + 2 * SECOND);
  expect([...state.autopickers]).toEqual([test.ada.user_id]);
  test.moveClock(test.world.now() + 30 * SECOND);
  expect(state.picks.size).toBeGreaterThan(12);

  await refusalOf(test.ada, `remove_user_from_autopick(draft_id: "${league.draft_id}")`);
  test.moveClock(test.world.now() + 100 * SECOND);
  expect(state.picks.size).toBe(23);
});

it('adds a supplemental draft’s free agents to the teams as they are, and goes on with the season', async () => {
  const state = test.league('Sunday Supper Club');
  const { league } = state;
  const week = league.settings.leg;
  await refusalOf(test.ada, `create_supplemental_draft(league_id: "${league.league_id}") { name }`);
  test.moveClock(test.world.now() + 7 * 24 * HOUR);
  const taken = [...state.rosters.values()].flatMap(({ players }) => players);
  const before = [...state.rosters.get(1)!.players];
  await setStatus(league.draft_id, 'drafting');
  await pickFor(league.draft_id, 1);
  await setStatus(league.draft_id, 'complete');

  const { players } = state.rosters.get(1)!;
  expect(players).toEqual([...before, expect.any(String)]);
  expect(taken).not.toContain(players.at(-1));
  expect(league.settings.leg).toBe(week + 1);
  const { data } = await test.ask(
    test.ben,
    `{ drafts_by_league_id(league_id: "${league.league_id}") { type } }`,
  );
  expect(data.drafts_by_league_id).toEqual([{ type: 'linear' }, { type: 'snake' }]);
});

it('deals a player to whoever holds his pick at the end, and has new picks in the next draft', async () => {
  const state = test.league('Back Porch Bowl');
  const { league, rosters } = state;
  const [adas, bens] = [test.ada, test.ben].map((person) => teamOf(state, person));
  const order = JSON.stringify([test.ada, test.ben].map(({ user_id }) => user_id));
  await refusalOf(
    test.ada,
    inDraft(league.draft_id, 'update_draft_order', `draft_order: ${order}`),
  );
  await setStatus(league.draft_id, 'drafting');
  await pickFor(league.draft_id, 1);
  const pick = [adas.roster_id, league.season, 1, bens.roster_id, adas.roster_id].join();
  const assign = `assign_roster_draft_pick(league_id: "${league.league_id}", draft_pick: "${pick}")`;
  expect(await refusalOf(test.ada, `${assign} { name }`)).toBeUndefined();
  await setStatus(league.draft_id, 'complete');
  expect([...rosters.values()].filter(({ players }) => players.length > 0)).toEqual([bens]);

  await refusalOf(test.ada, `create_supplemental_draft(league_id: "${league.league_id}") { name }`);
  const { data } = await test.ask(
    test.ada,
    `{ roster_draft_picks_by_draft(draft_id: "${league.draft_id}") { round } }`,
  );
  expect(data.roster_draft_picks_by_draft).toEqual([]);
});

it('takes a keeper only on a pick of his team, and leaves him there', async () => {
  const { league, rosters } = test.league('Finders Keepers');
  league.settings.last_scored_leg = 0;
  await refusalOf(test.ada, newDraft(`league_id: "${league.league_id}" reset_league_draft: true`));
  const [team, other] = [...rosters.values()].filter((one) => one.keepers.length && one.owner_id);
  const [keeper] = team.keepers;
  const keep = async (order: (string | null)[]) => {
    const seats = `draft_order: ${JSON.stringify(order)}`;
    await refusalOf(test.ada, inDraft(league.draft_id, 'update_draft_order', seats));
    const chosen = `pick_no: 1 player_id: "${keeper}"`;
    return refusalOf(test.ada, inDraft(league.draft_id, 'draft_set_keeper', chosen));
  };
  expect(await keep([other.owner_id, team.owner_id])).toMatch('does not keep this player');
  expect(await keep([team.owner_id, other.owner_id])).toBeUndefined();

  const pick = [team.roster_id, league.season, 1, other.roster_id, team.roster_id].join();
  const offer = `propose_trade(league_id: "${league.league_id}", draft_picks: ["${pick}"]) { league_id }`;
  expect(await refusalOf(test.ada, offer)).toBe('A keeper stands on this pick.');
  const assign = `assign_roster_draft_pick(league_id: "${league.league_id}", draft_pick: "${pick}")`;
  expect(await refusalOf(test.ada, `${assign} { name }`)).toBeUndefined();
  for (const status of ['drafting', 'complete']) await setStatus(league.draft_id, status);
  const holders = [...rosters.values()].filter(({ players }) => players.includes(keeper));
  expect(holders).toEqual([team]);
});

it('leaves a keeper league its keepers when its draft begins again, and each team its place', async () => {
  const { league, rosters } = test.league('Finders Keepers');
  league.settings.last_scored_leg = 0;
  const again = newDraft(`league_id: "${league.league_id}" reset_league_draft: true`);
  expect(await refusalOf(test.ada, again)).toBeUndefined();
  for (const { players, keepers } of rosters.values()) expect(players).toEqual(keepers);

  // One of the members owns two teams, and the order names him once.
  const state = test.world.drafts.get(league.draft_id!)!;
  const owners = [...rosters.values()].map(({ owner_id }) => owner_id);
  const ofTwo = owners.find((id, index) => id && owners.indexOf(id) < index)!;
  state.draft.draft_order = { [ofTwo]: 1 };
  await setStatus(league.draft_id, 'drafting');
  // Once two owners have gone, the order doesn't tell their teams apart.
  for (const id of state.rosterIds!.slice(0, 2)) rosters.get(id)!.owner_id = null;
  const slots = getSlotsByRoster(followLeague(test.world, state).draft, [...rosters.values()]);
  expect(state.rosterIds?.map((id) => slots[id])).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
});

it('keeps a league’s draft to its members, and its controls to the commissioner', async () => {
  const { league, members } = test.league('Back Porch Bowl');
  const stranger = [...test.world.people.values()].find(({ user_id }) => !members.has(user_id))!;
  const twice = JSON.stringify([test.ben.user_id, test.ben.user_id]);
  const cases: [Person, string, string, string][] = [
    [stranger, 'join_draft', '', 'You are not a member of this league.'],
    [test.ben, 'update_draft_status', 'status: "drafting"', 'Only a commissioner may do this.'],
    [test.ben, 'draft_pick_player', 'pick_no: 1 player_id: "1"', 'The draft has not started yet.'],
    [test.ben, 'leave_draft', '', 'Leave the league to leave its draft.'],
    [test.ada, 'delete_draft', '', 'A league’s draft can be reset, but not deleted.'],
    [
      test.ada,
      'update_draft_order',
      `draft_order: ${twice}`,
      'Each team of the draft can have one slot.',
    ],
    [test.ada, 'update_draft_settings', '', 'A draft has 1 to 32 teams.'],
  ];
  for (const [person, name, args, refusal] of cases) {
    expect(await refusalOf(person, inDraft(league.draft_id, name, args))).toBe(refusal);
  }
});

it('tells the draft room when a member leaves the league, and frees the slot', async () => {
  const { league } = test.league('Back Porch Bowl');
  await refusalOf(test.ben, `leave_league(league_id: "${league.league_id}") { name }`);
  const heard = test.events.filter(({ topic }) => topic === `draft:${league.draft_id}`);
  expect(heard.map(({ event }) => event)).toEqual(['user_left', 'draft_updated']);
  expect(heard[1].payload).not.toHaveProperty(['draft_order', test.ben.user_id]);
});

it('tells the draft room when a commissioner takes a team from its owner, or gives it to somebody', async () => {
  const state = test.league('Back Porch Bowl');
  const { league } = state;
  const { roster_id: team } = teamOf(state, test.ben);
  await setStatus(league.draft_id, 'drafting');
  const orderAfter = async (owner: string) => {
    test.events.length = 0;
    const change = `league_id: "${league.league_id}" roster_id: ${team} ${owner}`;
    await refusalOf(test.ada, `roster_change_owner(${change}) { roster_id }`);
    return test.events.find(
      ({ topic, event }) => topic === `draft:${league.draft_id}` && event === 'draft_updated',
    )?.payload;
  };
  const place = ['draft_order', test.ben.user_id];
  expect(await orderAfter('')).not.toHaveProperty(place);
  expect(await orderAfter(`owner_id: "${test.ben.user_id}"`)).toHaveProperty(place, team);
});

it('makes a league of a finished mock draft, for its host alone', async () => {
  const { draft } = [...test.world.drafts.values()].find(
    (state) => !state.draft.league_id && state.draft.status === 'complete',
  )!;
  const create = `create_league(name: "For real", sport: "nfl", draft_id: "${draft.draft_id}"
    roster_positions: ["QB", "RB"], k_settings: ["num_teams"], v_settings: [10]) { name }`;
  expect(await refusalOf(test.ben, create)).toMatch('a finished mock draft of your own');
  expect(test.league('For real')).toBeUndefined();

  await refusalOf(test.ada, create);
  const state = test.league('For real');
  expect(state.league.status).toBe('in_season');
  expect(teamOf(state, test.ada).roster_id).toBe(4);
  expect(teamOf(state, test.ada).players).toHaveLength(15);
});
