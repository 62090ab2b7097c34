/*
 * Plays the League of Legends pool from a changed pick to the final score. It first checks that
 * the change removes a later pick which has become impossible, then moves the clock past the
 * playoffs and works out each entry's points from the match records for comparison.
 */
import { DAY } from '../clock';
import { createTestWorld, teamOf } from '../fixtures/world';
import { toScoreRecords } from '../sport/records';
import { seasonOf } from '../sport/sports';
import { picksOf } from './entries';

const { world, ada, ask, league, moveClock, stop } = createTestWorld({ hasLolPool: true });
afterAll(stop);

const SAVE = `mutation ($league: String!, $game: String!, $team: String) {
  save_tournament_pick(league_id: $league, roster_id: 1, round: 1, game_id: $game, team: $team) { game_id }
}`;

test('the eight matches are picked, played and counted', async () => {
  const state = league('Rift Forecast');
  const { league_id } = state.league;
  const own = teamOf(state, ada);
  const season = seasonOf(world, state.league)!;
  const [first] = picksOf(world, own);
  const { home, away } = season.games.find(
    ({ fixture }) => fixture.series?.matchId === first.game_id,
  )!.fixture;
  // The side that the seeded pick did not choose, so saving it turns the result of this match
  // around.
  const other = first.team === home ? away : home;

  // Who was sent down to the lower bracket now stays up, so his pick there goes.
  picksOf(world, own).push({ ...first, game_id: first.game_id.replace(/1$/, '4'), team: other });
  const { data, errors } = await ask(ada, SAVE, {
    league: league_id,
    game: first.game_id,
    team: other,
  });
  expect(errors).toBeUndefined();
  const kept = data.save_tournament_pick.map((pick: { game_id: string }) => pick.game_id.at(-1));
  // Match 1 keeps its new pick, while the one in match 4 named a team that no longer gets there.
  expect([kept.includes('1'), kept.includes('4')]).toEqual([true, false]);

  moveClock(world.now() + 28 * DAY);
  const winners = new Map(
    toScoreRecords(season, season.games)
      .filter(({ metadata }) => metadata.type === 'match')
      .map(({ game_id, metadata }) => [game_id, metadata.winner_team]),
  );
  expect(winners.size).toBe(8);
  expect(state.league.status).toBe('complete');
  const right = [...state.rosters.values()].map((entry) =>
    picksOf(world, entry).filter((pick) => winners.get(pick.game_id) === pick.team),
  );
  // Doubles with each round, 1, 2, 4 and 8, as the scoring settings of the seeded pool do.
  const points = right.map((picks) => picks.reduce((sum, { round }) => sum + 2 ** (round - 1), 0));
  expect([...state.rosters.values()].map(({ settings }) => settings.fpts)).toEqual(points);
  // Without this, a pool in which nobody scored would pass the comparison above.
  expect(Math.max(...points)).toBeGreaterThan(0);
});
