import { DAY } from '../clock';
import { nextThursday } from '../fixtures/thursday';
import { createTestWorld, teamOf } from '../fixtures/world';
import { weekLines } from '../sport/lines';
import { seasonOf } from '../sport/sports';

let platform: ReturnType<typeof createTestWorld>;
beforeEach(() => {
  platform = createTestWorld({ now: nextThursday() });
});
afterEach(() => platform.stop());

function open(name: string, whose: 'ada' | 'ben') {
  const { world, ask, league, [whose]: owner } = platform;
  const state = league(name);
  const { league_id: id, settings } = state.league;
  const season = seasonOf(world, state.league)!;
  const team = teamOf(state, owner);
  const leg = state.legs.get(settings.leg)!.get(team.roster_id)!;
  const save = async (games?: object, { by = owner, force = '', starters = leg.starters } = {}) => {
    const { errors } = await ask(
      by,
      `mutation ($id: String!, $roster: Int!, $week: Int!, $starters: [String], $games: Map) {
        ${force}update_matchup_leg(league_id: $id, roster_id: $roster, leg: $week, round: $week,
          starters: $starters, starters_games: $games) { starters_games }
      }`,
      { id, roster: team.roster_id, week: leg.round, starters, games },
    );
    return errors?.[0].message ?? 'saved';
  };
  const gameOf = (playerId: string, status: string) =>
    season.gamesOf(playerId, leg.round).find((game) => game.status === status)?.fixture.gameId;
  /** A starter without a choice, or with one, who is not on the court now. */
  const starter = (hasChoice: boolean) =>
    leg.starters.find((id) => id in leg.starters_games === hasChoice && !gameOf(id, 'in_game'))!;
  return { state, season, team, leg, save, gameOf, starter };
}

test('the week has a postponed game, and a player of ada’s who has changed clubs', () => {
  const { season, team, leg } = open('Hardwood Social', 'ada');
  expect(season.games.filter(({ status }) => status === 'postponed')).toHaveLength(1);
  const traded = team.starters.find((id) => season.trade?.moves.has(id))!;
  const { from, to } = season.trade!.moves.get(traded)!;
  const [before, ...after] = weekLines(season, traded, leg.round, 'proj');
  expect([before.team, before.player.team]).toEqual([from, to]);
  expect(new Set(after.map(({ team }) => team))).toEqual(new Set([to]));
  expect(weekLines(season, traded, leg.round, 'stat')[0].game_id).toBe(before.game_id);
});

test('a pick joins the others, until a game has begun; a commissioner overrides it aloud', async () => {
  const { leg, save, gameOf, starter } = open('Hardwood Social', 'ben');
  const { ada, events } = platform;
  const before = leg.starters_games;
  const id = starter(false);
  expect(await save({ [id]: gameOf(id, 'complete') })).toMatch(/still to come/);
  expect(await save({ [id]: 'none' })).toMatch(/no such game/);
  expect(await save({ [id]: gameOf(id, 'pre_game') }, { by: ada })).toBe('saved');
  expect(leg.starters_games).toEqual({ ...before, [id]: gameOf(id, 'pre_game') });

  events.length = 0;
  expect(await save({ [id]: gameOf(id, 'complete') }, { by: ada, force: 'force_' })).toBe('saved');
  expect(JSON.stringify(events)).toMatch(/The commissioner set .+ game for week 7/);
  expect(await save({ [id]: gameOf(id, 'pre_game') })).toMatch(/has begun/);
  const starters = leg.starters.map((one) => (one === id ? '0' : one));
  expect(await save(undefined, { starters })).toMatch(/already played/);
});

test('a lock is final, and only for a game that he was a starter in', async () => {
  const { state, leg, save, gameOf, starter } = open('Paint Job', 'ben');
  const { world, moveClock } = platform;
  const id = starter(false);
  const played = gameOf(id, 'complete');
  expect(await save({ [id]: gameOf(id, 'pre_game') })).toMatch(/cannot be locked/);

  const { starters } = leg;
  await save(undefined, { starters: starters.map((one) => (one === id ? '0' : one)) });
  await save(undefined, { starters });
  expect(await save({ [id]: played })).toMatch(/cannot be locked/);

  moveClock(world.now() + 2.75 * DAY);
  const latest = seasonOf(world, state.league)!
    .gamesOf(id, leg.round)
    .findLast(({ status }) => status === 'complete')!;
  expect(await save({ [id]: latest.fixture.gameId })).toBe('saved');
  expect(await save({ [id]: played })).toBe('Locked-in games cannot be changed');
});
