/*
 * Tries to change brackets after games have been played, in a weekly and in a classic pool, and
 * compares the reasons for refusal.
 */
import { DAY } from '../clock';
import { createTestWorld, teamOf } from '../fixtures/world';
import { POOL_NAMES } from './seeds';

const { world, ada, ask, league, moveClock, stop } = createTestWorld();
afterAll(stop);

test('what has been played can’t be picked, nor the tiebreaker be changed, whatever round is named', async () => {
  // The weekly pool has opened its second pair of rounds.
  moveClock(world.now() + 14 * DAY);
  // Gives the messages of the errors, or undefined when the change went through.
  const reasons = async (pool: string, change: string) => {
    const state = league(pool);
    const { errors } = await ask(
      ada,
      `mutation ($league: String!, $entry: Int!) { ${change} { roster_id } }`,
      { league: state.league.league_id, entry: teamOf(state, ada).roster_id },
    );
    return errors?.map(({ message }) => message);
  };
  // The round named is 3 for any game. RD1_EAST_1 is refused all the same, because the lock
  // follows the round of the game itself.
  const pick = (gameId: string) =>
    `save_tournament_pick(league_id: $league, roster_id: $entry, round: 3, game_id: "${gameId}", team: "OAK")`;
  const locked = [expect.stringContaining('locked')];
  expect(await reasons(POOL_NAMES.weekly, pick('RD3_EAST_1'))).toBeUndefined();
  expect(await reasons(POOL_NAMES.weekly, pick('RD1_EAST_1'))).toEqual(locked);
  const tiebreaker = 'update_tiebreaker(league_id: $league, roster_id: $entry, tiebreaker: 140)';
  expect(await reasons(POOL_NAMES.classic, tiebreaker)).toEqual(locked);
});
