/*
 * Follows the demo pools through their tournament by moving the clock, and looks at them as a
 * member would. The first test checks the starting state, then how far another entry's picks can
 * be read as rounds begin, and last the final tables. The second reads the table of all pools
 * before and after the start. The moves of the clock add up, so each expectation depends on those
 * before it.
 */
import { DAY } from '../clock';
import { createTestWorld, teamOf } from '../fixtures/world';
import { seasonOf } from '../sport/sports';
import { picksOf } from './entries';
import { routes } from './routes';
import { POOL_NAMES } from './seeds';

test('the demo pools play their tournament out, the two best brackets level to the end', async () => {
  const { world, ada, ben, ask, league, moveClock, stop } = createTestWorld();
  const [classic, weekly, earlier] = [
    POOL_NAMES.classic,
    POOL_NAMES.weekly,
    POOL_NAMES.earlier,
  ].map(league);
  const season = seasonOf(world, classic.league)!;
  // Week 0 holds the play-in games. The pool's status leaves them out, so it is still pre_draft
  // although some are over.
  const openPlayIns = season.games.filter(
    ({ week, status }) => week === 0 && status === 'pre_game',
  );
  expect(openPlayIns).toHaveLength(1);
  expect([classic, weekly, earlier].map((state) => state.league.status)).toEqual([
    'pre_draft',
    'pre_draft',
    'complete',
  ]);

  // The highest round that ada can see of the weekly pool's last entry, which is not hers.
  const readOthers = async () => {
    const { data } = await ask(
      ada,
      'query ($id: String!, $entry: Int!) { tournament_picks(league_id: $id, roster_id: $entry) { round } }',
      { id: weekly.league.league_id, entry: [...weekly.rosters.keys()].at(-1) },
    );
    // The 0 stands for an empty list, for which Math.max alone would give -Infinity.
    return Math.max(0, ...data.tournament_picks.map(({ round }: { round: number }) => round));
  };
  expect(await readOthers()).toBe(0);
  moveClock(world.now() + 7 * DAY);
  expect(await readOthers()).toBe(2);
  // What the others have picked since then can still be changed, so it is secret.
  moveClock(world.now() + 7 * DAY);
  expect(await readOthers()).toBe(2);
  moveClock(world.now() + 2 * DAY);
  expect(await readOthers()).toBe(4);
  moveClock(world.now() + 30 * DAY);
  expect(await readOthers()).toBe(6);

  for (const state of [classic, earlier]) {
    const points = [...state.rosters.values()].map(({ settings }) => settings.fpts);
    const top = [ada, ben].map((person) => teamOf(state, person).settings.fpts);
    expect(top).toEqual([Math.max(...points), Math.max(...points)]);
    // A full bracket is 32 + 16 + 8 + 4 + 2 + 1 = 63 picks, without the play-in games.
    expect(picksOf(world, teamOf(state, ada))).toHaveLength(63);
    expect(state.league.status).toBe('complete');
  }
  stop();
});

test('a pool that hides its champions keeps them out of the table of all pools until the start', () => {
  const { world, ada, league, moveClock, stop } = createTestWorld();
  const { season, settings } = league(POOL_NAMES.classic).league;
  settings.hide_final_pick = 1;
  const params = { sport: 'cbb', seasonType: 'post', season, poolType: `${settings.type}` };
  const readChampion = () => {
    const table = routes['/views/global_standings/:sport/:seasonType/:season/:poolType'](
      { params, query: new URLSearchParams() },
      { world, person: ada },
    ) as { metadata: Record<string, unknown> }[];
    // This is ada's own entry, so the champion is kept even from its owner here.
    return table.find(({ metadata }) => metadata.bracket_name === 'Glass Slippers')!.metadata
      .round_6_winner;
  };
  expect(readChampion()).toBeUndefined();
  moveClock(world.now() + 7 * DAY);
  expect(readChampion()).toBeTruthy();
  stop();
});
