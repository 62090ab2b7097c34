/*
 * These tests send lineup, reserve and taxi mutations to a test world and check both the answers
 * and the events the league hears. Most of them share one world, one league and one event log, so
 * each empties the log before it acts and the first puts back the lineup it changed. Lineups in
 * the table of refusals are built while the file loads, before any test has run. Tests that alter
 * league settings or age players create a world of their own, whose names shadow the shared ones.
 */
import type { Person } from '../domain';
import { createTestWorld, teamOf } from '../fixtures/world';
import { seasonOf } from '../sport/sports';
import { EMPTY } from './slots';

const { world, events, ada, ben, ask, league, stop } = createTestWorld();
afterAll(stop);
const supperClub = league('Sunday Supper Club');
const football = seasonOf(world, supperClub.league)!;
const leagueId = supperClub.league.league_id;
const week = supperClub.league.settings.leg;
const team = teamOf(supperClub, ada);
/**
 * Place 0 of the lineup is the one the quarterbacks of this file are exchanged in.
 */
const [quarterback] = team.starters;

/**
 * Worked out once at load, and it holds whoever does not start, so players on the reserve or the
 * taxi squad would be among them too.
 */
const bench = team.players.filter((id) => !team.starters.includes(id));
/**
 * Gives undefined when nobody fits, in spite of the assertion; the choice between a runner and a
 * receiver further down relies on that.
 */
const onBench = (position: string, hasPlayed: boolean) =>
  bench.find(
    (id) =>
      football.players.get(id)?.position === position && football.hasPlayed(id, week) === hasPlayed,
  )!;
const substitute = onBench('QB', false);

const SAVE_STARTERS = `mutation ($league_id: String!, $roster_id: Int!, $starters: [String]) {
  roster_update_starters(league_id: $league_id, roster_id: $roster_id, starters: $starters) {
    starters player_map
  }
}`;
const saveLeg = (mutation: string) => `mutation (
  $league_id: String!, $roster_id: Int!, $leg: Int!, $round: Int!, $starters: [String]
) {
  ${mutation}(
    league_id: $league_id, roster_id: $roster_id, leg: $leg, round: $round, starters: $starters
  ) { starters points }
}`;

const save = (person: Person, starters: string[], rosterId = team.roster_id) =>
  ask(person, SAVE_STARTERS, { league_id: leagueId, roster_id: rosterId, starters });

/**
 * Looks the leg up anew at each call, so an assertion sees what the mutation has stored.
 */
const legOfTheWeek = () => supperClub.legs.get(week)!.get(team.roster_id)!;

test('a new starter is saved on the team and on the leg, and the league hears of both', async () => {
  // `with` returns a copy, so the team's own array is still untouched when the request goes out.
  const starters = team.starters.with(0, substitute);
  // The log is emptied in place because the world writes to this same array.
  events.length = 0;

  const { data } = await save(ada, starters);

  expect(data.roster_update_starters.starters).toEqual(starters);
  expect(legOfTheWeek().starters).toEqual(starters);
  expect(events).toEqual([
    {
      topic: `league:${leagueId}`,
      event: 'roster_updated',
      payload: expect.objectContaining({ roster_id: team.roster_id, starters }),
    },
    {
      topic: `league:${leagueId}`,
      event: 'matchup_leg_updated',
      payload: expect.objectContaining({ roster_id: team.roster_id, round: week, starters }),
    },
  ]);

  // Going back through the leg mutation shows that a present week's leg also sets the team's own
  // starters. It also restores the lineup from which the table below was built.
  const back = starters.with(0, quarterback);
  const variables = { league_id: leagueId, roster_id: team.roster_id, leg: week, round: week };
  await ask(ada, saveLeg('update_matchup_leg'), { ...variables, starters: back });
  expect(team.starters).toEqual(back);
});

const played = onBench('RB', true) ?? onBench('WR', true);
/**
 * Slots 1 and 3 admit a runner and a receiver. In a slot that did not admit him, the objection to
 * the slot would come first and hide the one about his game.
 */
const playedSlot = football.players.get(played)!.position === 'RB' ? 1 : 3;

// The first objection is the answer, so a lineup must pass the earlier checks to reach the one it
// is meant for. Dropping the first starter, for example, also shifts everybody by one slot, but
// the count of 8 instead of 9 is reported before any slot is looked at.
test.each([
  ['a place too few', ada, team.starters.slice(1), /has 9 places/],
  ['a player twice', ada, team.starters.with(2, team.starters[1]), /in the lineup twice/],
  [
    'somebody else’s player',
    ada,
    [teamOf(supperClub, ben).starters[0], ...team.starters.slice(1)],
    /not on this team/,
  ],
  ['a place without an id', ada, team.starters.with(0, ''), /not on this team/],
  ['a slot that does not admit him', ada, team.starters.with(5, substitute), /can't play at TE/],
  ['a player who has played', ada, team.starters.with(playedSlot, played), /has already played/],
  ['another owner', ben, team.starters.with(0, substitute), /Only the owner/],
])('%s is refused and changes nothing', async (_case, person, starters, reason) => {
  // Copied, so that a change made inside the existing array would be noticed as well.
  const before = [...team.starters];
  events.length = 0;
  const { errors } = await save(person, starters);
  expect(errors?.[0].message).toMatch(reason);
  expect(team.starters).toEqual(before);
  expect(events).toEqual([]);
});

test('only a commissioner may force a lineup, and then even after the game', async () => {
  const others = teamOf(supperClub, ben);
  // Emptying every place moves all starters at once, which includes those whose game has been
  // played. With nobody left to score, the leg must come back with 0 points.
  const starters = others.starters.map(() => EMPTY);
  const variables = { league_id: leagueId, roster_id: others.roster_id, leg: week, round: week };
  const force = (person: Person) =>
    ask(person, saveLeg('force_update_matchup_leg'), { ...variables, starters });

  // Ben owns this team and is still refused: forcing depends on being a commissioner, not on
  // owning the roster.
  expect((await force(ben)).errors?.[0].message).toMatch(/Only a commissioner/);
  expect((await force(ada)).data.force_update_matchup_leg).toEqual({ starters, points: 0 });
});

test('a starter who is put on the reserve leaves his place empty', async () => {
  const longHaul = league('The Long Haul');
  const roster = [...longHaul.rosters.values()].find(({ reserve }) => reserve.length === 1)!;
  const owner = world.people.get(roster.owner_id!)!;
  // He must not have played yet, or taking him out of the lineup would be refused.
  const index = roster.starters.findIndex((id) => !football.hasPlayed(id, week));
  const hurt = roster.starters[index];
  // The injury is what makes him eligible for the reserve. The request then sends the whole new
  // list, the player already there included, since the mutation replaces the list.
  football.players.get(hurt)!.injury_status = 'IR';
  events.length = 0;

  const { data } = await ask(
    owner,
    `mutation ($league_id: String!, $roster_id: Int!, $reserve: [String]) {
      roster_update_reserve(league_id: $league_id, roster_id: $roster_id, reserve: $reserve) {
        starters reserve
      }
    }`,
    {
      league_id: longHaul.league.league_id,
      roster_id: roster.roster_id,
      reserve: [...roster.reserve, hurt],
    },
  );

  expect(data.roster_update_reserve.reserve).toContain(hurt);
  expect(data.roster_update_reserve.starters[index]).toBe(EMPTY);
  // The team is announced before its leg, in the order in which changeSideList saves them.
  expect(events.map(({ event }) => event)).toEqual(['roster_updated', 'matchup_leg_updated']);
});

test('after its deadline only a commissioner puts somebody on the taxi squad', async () => {
  const { ada, ben, ask, league, stop } = createTestWorld();
  const longHaul = league('The Long Haul');
  const roster = teamOf(longHaul, ada);
  const { taxi, roster_id } = roster;
  const { league_id, settings } = longHaul.league;
  // The old list is kept in `taxi` and the team's emptied, so that sending the same players back
  // counts as entering; those who are already on the squad are not checked for eligibility.
  roster.taxi = [];
  settings.taxi_deadline = week - 1;
  const saveTaxi = (person: Person, force: boolean) =>
    ask(
      person,
      `mutation ($league_id: String!, $roster_id: Int!, $taxi: [String], $force: Boolean) {
        roster_update_taxi(league_id: $league_id, roster_id: $roster_id, taxi: $taxi, force: $force) {
          taxi
        }
      }`,
      { league_id, roster_id, taxi, force },
    );

  // Without force the deadline decides; with it Ada fails because she is no commissioner here,
  // while Ben is one and passes.
  expect((await saveTaxi(ada, false)).errors?.[0].message).toMatch(/can't be on the taxi/);
  expect((await saveTaxi(ada, true)).errors?.[0].message).toMatch(/Only a commissioner/);
  expect((await saveTaxi(ben, true)).data.roster_update_taxi.taxi).toEqual(taxi);
  stop();
});

test.each([
  ['Set and Forget', /start by themselves/],
  ['Harvest Sprint', /season is over/],
  ['The Long Haul', /no longer eligible in Taxi/],
])('in %s nobody comes off the bench: %s', async (name, reason) => {
  const { world, ada, ask, league, stop } = createTestWorld();
  const state = league(name);
  const { roster_id, players, starters, taxi } = teamOf(state, ada);
  const football = seasonOf(world, state.league)!;
  // Nine years of experience make anybody on the taxi squad too old for it, which locks the
  // starters. A team with an empty squad is not affected.
  for (const id of taxi) football.players.get(id)!.years_exp = 9;
  // He may already start in another slot. The lineup sent below empties that place, as he would
  // otherwise be in it twice and be refused for that.
  const passer = players.find(
    (id) => id !== starters[0] && football.players.get(id)?.position === 'QB',
  );
  const { errors } = await ask(ada, SAVE_STARTERS, {
    league_id: state.league.league_id,
    roster_id,
    starters: starters.map((id, index) => (index === 0 ? passer : id === passer ? EMPTY : id)),
  });
  expect(errors?.[0].message).toMatch(reason);
  stop();
});
