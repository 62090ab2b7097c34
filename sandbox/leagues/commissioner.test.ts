import { WAIVER_TYPE } from '@/constants/league';
import { sumBy } from '@/utils/numbers';
import type { Person } from '../domain';
import { findDraft } from '../drafts/state';
import { createTestWorld, teamOf } from '../fixtures/world';
import { addMember } from './create';
import { pointsIn } from './scoring';
import { standingsAfter } from './standings';

const { world, events, ada, ben, ask, league, stop } = createTestWorld();
afterAll(stop);
const supperClub = league('Sunday Supper Club');
const leagueId = supperClub.league.league_id;
const { leg: week, last_scored_leg: lastWeek } = supperClub.league.settings;

const namesOf = async (person: Person) => {
  const { data } = await ask(person, '{ my_leagues }');
  return data.my_leagues.map(({ name, season }: { name: string; season: string }) => name + season);
};

test('a renewed league takes the place of the old one, for those who come along', async () => {
  const old = league('The Long Haul');
  const { name, season, league_id } = old.league;
  const next = String(Number(season) + 1);
  const commissioner = [ada, ben].find(({ user_id }) => old.members.get(user_id)?.is_owner)!;
  const other = commissioner === ada ? ben : ada;
  teamOf(old, commissioner).settings.division = 2;
  const crown = { latest_league_winner_roster_id: '5' };
  Object.assign(old.league.metadata, crown);
  const renew = (person: Person) =>
    ask(
      person,
      `mutation ($id: String!) {
        continue_league(league_id: $id, type: 2, owner_ids: []) { league_id previous_league_id }
      }`,
      { id: league_id },
    );

  expect((await renew(other)).errors?.[0].message).toMatch(/Only a commissioner/);
  const { data } = await renew(commissioner);
  expect(data.continue_league.previous_league_id).toBe(league_id);
  expect(await namesOf(commissioner)).toContain(name + next);
  expect(await namesOf(commissioner)).not.toContain(name + season);
  expect(await namesOf(other)).toContain(name + season);
  const renewed = world.leagues.get(data.continue_league.league_id)!;
  const { players, starters, reserve, taxi } = teamOf(old, commissioner);
  expect([...reserve, ...taxi]).not.toEqual([]);
  const settings = { division: 2 };
  const kept = { players, starters, reserve, taxi };
  expect(teamOf(renewed, commissioner)).toMatchObject({ ...kept, settings });
  expect(renewed.league.metadata).toMatchObject(crown);
});

test('the team of an owner who leaves falls to whoever shares it, with its place in the draft', async () => {
  const state = league('Lakeside Lineups');
  const { league_id: id, draft_id: draftId } = state.league;
  const placeOf = (person: Person) =>
    findDraft(world, draftId!).draft.draft_order?.[person.user_id];
  const { user_id: ownerId } = [...state.members.values()].find(({ is_owner }) => !is_owner)!;
  const owner = world.people.get(ownerId)!;
  const [team, place] = [teamOf(state, owner), placeOf(owner)];
  addMember(state, ada);
  team.co_owners = [ada.user_id];
  await ask(owner, `mutation { leave_league(league_id: "${id}") { name } }`);
  expect(team).toMatchObject({ owner_id: ada.user_id, co_owners: [] });
  expect(place).toBeGreaterThan(1);
  expect(placeOf(ada)).toBe(place);
});

test('with changed scoring, the weeks so far are worth what their players are', async () => {
  const state = league('Third Floor Rivals');
  const { league_id: id, scoring_settings: scoring, settings } = state.league;
  const changed = { ...scoring, rec: 3 };
  const team = teamOf(state, ben);
  const before = team.settings.fpts;
  await ask(
    ben,
    `mutation ($id: String!, $keys: [String!]!, $values: [Float!]!) {
      league_update_scoring_settings(
        league_id: $id, k_scoring_settings: $keys, v_scoring_settings: $values
      ) { league_id }
    }`,
    { id, keys: Object.keys(changed), values: Object.values(changed) },
  );
  for (const [round, legs] of state.legs) {
    if (round > settings.leg) continue;
    const { points, starters } = legs.get(team.roster_id)!;
    expect(points).toBeCloseTo(sumBy(starters, pointsIn(world, state, round, 'stat')), 1);
  }
  expect(team.settings.fpts).toBeGreaterThan(before);
});

test('corrected points count in the table, and the league hears of them', async () => {
  const { roster_id } = teamOf(supperClub, ben);
  const before = teamOf(supperClub, ben).settings.fpts;
  const { points } = supperClub.legs.get(lastWeek)!.get(roster_id)!;
  events.length = 0;
  await ask(
    ada,
    `mutation ($id: String!, $week: Int!, $roster: Int!, $points: Float) {
      update_matchup_leg_custom_points(
        league_id: $id, round: $week, leg: $week, roster_id: $roster, custom_points: $points
      )
    }`,
    { id: leagueId, week: lastWeek, roster: roster_id, points: points + 100 },
  );
  expect(teamOf(supperClub, ben).settings.fpts).toBe(before + 100);
  expect(events).toContainEqual(
    expect.objectContaining({
      event: 'matchup_leg_updated',
      payload: expect.objectContaining({ roster_id, custom_points: points + 100 }),
    }),
  );
  expect(events).toContainEqual(
    expect.objectContaining({
      event: 'roster_updated',
      payload: expect.objectContaining({
        roster_id,
        settings: expect.objectContaining({ fpts: before + 100 }),
      }),
    }),
  );
});

test('a new draw leaves every team with one opponent', async () => {
  const { data } = await ask(
    ada,
    'mutation ($id: String!) { randomize_opponents(league_id: $id) { matchup_id round } }',
    { id: leagueId },
  );
  const matchups: { matchup_id: number; round: number }[] = data.randomize_opponents;
  expect(Math.min(...matchups.map(({ round }) => round))).toBe(week);
  const pairings = new Set(matchups.map(({ round, matchup_id }) => `${round}/${matchup_id}`));
  expect(pairings.size).toBe(matchups.length / 2);
});

test('a league grows and shrinks before its draft, but never by a team that somebody has', async () => {
  const { league: record, rosters } = league('Back Porch Bowl');
  const resize = (count: number) =>
    ask(
      ada,
      `mutation ($id: String!, $count: Float) {
        league_update_settings(league_id: $id, k_settings: ["num_teams"], v_settings: [$count]) { total_rosters }
      }`,
      { id: record.league_id, count },
    );
  expect((await resize(14)).data.league_update_settings.total_rosters).toBe(14);
  expect((await resize(4)).errors?.[0].message).toMatch(/has an owner/);
  await resize(12);
  expect([rosters.size, record.settings.num_teams]).toEqual([12, 12]);
});

const changeSettings = (id: string) => (person: Person, settings: Record<string, number>) =>
  ask(
    person,
    `mutation ($id: String!, $keys: [String], $values: [Float]) {
      league_update_settings(league_id: $id, k_settings: $keys, v_settings: $values) { name }
    }`,
    { id, keys: Object.keys(settings), values: Object.values(settings) },
  );

test('a commissioner’s settings replace the league’s, but for the week that it is in', async () => {
  const { league: record } = league('Back Porch Bowl');
  const { leg, num_teams: teams } = record.settings;
  const change = changeSettings(record.league_id);
  const wanted = { num_teams: teams, trade_deadline: 11 };
  await change(ada, { ...wanted, leg: 40, taxi_slots: 2 });
  await change(ada, wanted);
  expect(record.settings).toEqual({
    ...wanted,
    leg,
    last_scored_leg: record.settings.last_scored_leg,
  });

  const faulty = { ...wanted, playoff_week_start: 17, playoff_teams: 6 };
  expect((await change(ada, faulty)).errors?.[0].message).toMatch(/only 4 team playoffs/);
  expect((await change(ben, { num_teams: teams })).errors?.[0].message).toMatch(/commissioner/);
  expect(record.settings).toMatchObject(wanted);
});

test('the worst team comes first on waivers as soon as the commissioner lets the standings decide', async () => {
  const state = league('Third Floor Rivals');
  const { league_id: id, settings } = state.league;
  const { REVERSE_STANDINGS } = WAIVER_TYPE;
  await changeSettings(id)(ben, { ...settings, waiver_type: REVERSE_STANDINGS });
  const table = standingsAfter(state, settings.last_scored_leg);
  const places = table.map((row) => state.rosters.get(row.roster_id)!.settings.waiver_position);
  expect(places).toEqual(table.map(({ rank }) => table.length + 1 - rank));
});

test('a longer regular season has matchups in the weeks that it gains, a shorter one none in the others', async () => {
  const { legs, rosters, league: record } = supperClub;
  const { settings } = record;
  const start = settings.playoff_week_start!;
  const movePlayoffs = async (to: number) => {
    const { errors } = await changeSettings(leagueId)(ada, { ...settings, playoff_week_start: to });
    return errors?.[0].message;
  };
  const countTeams = () => [start - 1, start].map((played) => legs.get(played)?.size);

  expect(await movePlayoffs(start + 1)).toBeUndefined();
  expect(countTeams()).toEqual([rosters.size, rosters.size]);
  expect(await movePlayoffs(start - 1)).toBeUndefined();
  expect(countTeams()).toEqual([undefined, undefined]);
  expect(await movePlayoffs(week)).toMatch(/before they begin/);
  await movePlayoffs(start);
});

test('whoever joins by a link is no longer asked to share a team there', async () => {
  const test = createTestWorld();
  const asked = () =>
    [...test.world.requests].filter(
      ({ request_type, requestee_id }) =>
        request_type === 'co_owner' && requestee_id === test.ben.user_id,
    ).length;
  expect(asked()).toBe(1);
  await test.ask(test.ben, 'mutation { use_code(code: "lakeside") { code } }');
  expect(teamOf(test.league('Lakeside Lineups'), test.ben)).toBeDefined();
  expect(asked()).toBe(0);
  test.stop();
});
