import { createTestWorld } from '../fixtures/world';
import { CURRENT_WEEK, GAME_DURATION } from './calendar';
import { findStatLines } from './lookups';
import { toGameRecord } from './records';

const { world, events, stop } = createTestWorld();
const { football, leagues } = world;
const gamesNow = football.games.filter(({ fixture }) => fixture.week === CURRENT_WEEK);

afterAll(stop);

test('a week has games that are over, running and still to come, each club in one', () => {
  expect(new Set(gamesNow.map(({ status }) => status))).toEqual(
    new Set(['complete', 'in_game', 'pre_game']),
  );
  expect(new Set(gamesNow.flatMap(({ fixture }) => [fixture.home, fixture.away])).size).toBe(32);
});

test('the players’ statistics add up to the score', () => {
  for (const game of gamesNow.filter(({ status }) => status !== 'pre_game')) {
    const { metadata } = toGameRecord(game);
    for (const side of ['home', 'away'] as const) {
      const team = game.fixture[side];
      const points = findStatLines(football, { category: 'stat', week: CURRENT_WEEK })
        .filter((line) => line.team === team && line.player.position !== 'DEF')
        .map(({ stats: { rush_td = 0, rec_td = 0, fgm = 0, xpm = 0 } }) => {
          return 6 * (rush_td + rec_td) + 3 * fgm + xpm;
        });
      expect(points.reduce((sum, value) => sum + value, 0)).toBe(metadata[`${side}_score`]);
    }
  }
});

test('when time passes, scores, statistics and the legs of the leagues follow', () => {
  expect(leagues.size).toBeGreaterThan(0);
  events.length = 0;
  const running = gamesNow.find(({ status }) => status === 'in_game')!;
  football.advance(GAME_DURATION);

  expect(running.status).toBe('complete');
  expect(events.slice(0, 2).map(({ topic, event }) => [topic, event])).toEqual([
    ['score:nfl', 'score_updated'],
    ['score:nfl', 'stats_updated'],
  ]);
  expect(events.some(({ event }) => event === 'matchup_leg_updated')).toBe(true);
});
