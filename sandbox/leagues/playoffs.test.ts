/*
 * Checks how playoff brackets are seeded, drawn and played, and what later corrections or ranks
 * set by hand do to them. The table of leagues reads one shared world whose `nfl` phase is over.
 * Tests that alter points, divisions or ranks build a world of their own and stop it at the end,
 * so that their changes do not reach the others.
 */
import { createTestWorld } from '../fixtures/world';
import { followCorrection } from './corrections';
import { playoffBrackets, seedTeams } from './playoffs';
import { standingsAfter } from './standings';
import { matchupOf } from './state';

const finish = () => createTestWorld({ phases: { nfl: 'over' } });
const finished = finish();
afterAll(finished.stop);

test.each([
  ['Sunday Supper Club', [[15], [16], [17]], true],
  ['The Long Haul', [[15], [16, 17]], true],
  ['Third Floor Rivals', [[15], [16], [17]], false],
  [
    'Finders Keepers',
    [
      [11, 12],
      [13, 14],
    ],
    true,
  ],
  ['Harvest Sprint', [[5], [6], [7, 8]], true],
])('%s plays its rounds in the weeks %j', (name, weeksOfRound, hasToiletBowl) => {
  const state = finished.league(name);
  const { bracket, loserBracket } = playoffBrackets(state);
  expect(state.league).toMatchObject({
    status: 'complete',
    settings: { last_scored_leg: weeksOfRound.flat().at(-1) },
  });
  expect(loserBracket).not.toEqual([]);
  for (const match of [...bracket, ...loserBracket]) {
    // Rounds count from 1, the list of weeks from 0. In each week of the round the winner's
    // opponent has to be the match's loser.
    const weeks = weeksOfRound[match.r - 1].map((week) => matchupOf(state, week, match.w!));
    expect(weeks.map(([, other]) => other.roster_id)).toEqual(weeks.map(() => match.l));
    // The lead is summed over the whole round: +5 in week 16 and -3 in week 17 make 2. In a toilet
    // bowl `w` is the team that moves on, which is the one with fewer points, so its lead is
    // negative.
    const lead = weeks.reduce((sum, [own, other]) => sum + own.points - other.points, 0);
    expect(lead < 0).toBe(hasToiletBowl && loserBracket.includes(match));
  }
});

test('after re-seeding the first seed meets the worst team left', () => {
  const { league, stop } = finish();
  const state = league('Third Floor Rivals');
  const seeds = state.playoffSeeds!;
  const opening = state.legs.get(15)!;
  // The fourth and the sixth seed win; unchanged, the bracket would send the fourth to the first.
  for (const seed of [4, 6]) opening.get(seeds[seed - 1])!.custom_points = 500;
  // Seeds 1, 2, 4 and 6 are left, so the first has to meet the sixth, which stands at index 5.
  const semifinal = playoffBrackets(state).bracket.find(({ r, t1 }) => r === 2 && t1 === seeds[0]);
  expect(semifinal?.t2).toBe(seeds[5]);
  stop();
});

test("divisions' leaders are seeded first, unless the commissioner has set the seeds", () => {
  const { league, stop } = finish();
  const state = league('Finders Keepers');
  const table = standingsAfter(state, 17).map(({ roster_id }) => state.rosters.get(roster_id)!);
  const ids = (...places: number[]) => places.map((place) => table[place].roster_id);
  // Places 0 to 3 form one division and the rest the other. Their leaders, 0 and 4, come first,
  // and then place 1 as the best of the others.
  for (const [place, roster] of table.entries()) roster.settings.division = place < 4 ? 1 : 2;
  expect(seedTeams(state).slice(0, 3)).toEqual(ids(0, 4, 1));
  // A rank on one team is enough: those without one sort behind it and keep their order, so place
  // 0 comes second.
  table[7].settings.rank = 1;
  expect(seedTeams(state).slice(0, 2)).toEqual(ids(7, 0));
  stop();
});

test('a corrected semifinal sends the other team to the final, and the crown follows', () => {
  const { world, league, stop } = finish();
  const state = league('Sunday Supper Club');
  const finalOf = () => playoffBrackets(state).bracket.find(({ p }) => p === 1)!;
  const { w: champion } = finalOf();
  const [, beaten] = matchupOf(state, 16, champion!);
  beaten.custom_points = 500;
  // The bracket is worked out from the points on each reading, but the crown and the pairs of week
  // 17 are stored and have to be brought up to date.
  followCorrection(world, state, 16);

  const { t1, t2, w } = finalOf();
  expect([t1, t2]).toContain(beaten.roster_id);
  expect(matchupOf(state, 17, t1!)[1].roster_id).toBe(t2);
  expect(state.league.metadata.latest_league_winner_roster_id).toBe(`${w}`);
  stop();
});

test('in the first week of the playoffs their seeds can still be set by hand', async () => {
  const { ada, ask, league, stop } = createTestWorld({ phases: { nfl: 'playoffs' } });
  const state = league('Sunday Supper Club');
  const { league_id: id, settings } = state.league;
  expect(settings.leg).toBe(settings.playoff_week_start);
  // `reverse` works in place, so a copy is turned round; otherwise the state would already hold
  // the expected order before the mutation ran.
  const seeds = [...state.playoffSeeds!].reverse();
  await ask(
    ada,
    `mutation ($id: String!, $ids: [Int], $ranks: [Int]) {
      league_update_custom_standings(league_id: $id, k_rank_map: $ids, v_rank_map: $ranks) {
        roster_id
      }
    }`,
    { id, ids: seeds, ranks: seeds.map((_, index) => index + 1) },
  );
  expect(state.playoffSeeds).toEqual(seeds);
  const [match] = playoffBrackets(state).bracket;
  expect(matchupOf(state, settings.leg, match.t1!)[1].roster_id).toBe(match.t2);
  stop();
});
