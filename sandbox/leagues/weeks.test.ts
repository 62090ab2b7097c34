import { DAY } from '../clock';
import { createTestWorld, teamOf } from '../fixtures/world';
import type { Phase } from '../sport/calendar';
import { changeLineup } from './lineup';
import { playoffBrackets } from './playoffs';
import { scoreLeg } from './scoring';
import { EMPTY } from './slots';

const LEAGUES = [
  ['Sunday Supper Club', 'nfl'],
  ['Hardwood Social', 'nba'],
];

test.each(LEAGUES)('two weeks on, %s has played them', async (name, sport) => {
  const { world, events, ada, ask, league, moveClock, stop } = createTestWorld();
  const state = league(name);
  const { settings, league_id: leagueId } = state.league;
  const team = teamOf(state, ada);
  const week = settings.leg;
  expect(settings.trade_deadline).toBeGreaterThan(week);
  const usual = team.starters;
  const planned = usual.with(0, EMPTY);
  changeLineup(world, state, team, week + 2, planned);

  moveClock(world.now() + 14 * DAY);
  stop();

  const { data } = await ask(ada, 'query ($sport: String!) { sport_info(sport: $sport) }', {
    sport,
  });
  expect([data.sport_info.week, settings.leg]).toEqual([week + 2, week + 2]);
  expect(team.metadata.record).toHaveLength(week + 1);
  const played = state.legs.get(week + 1)!.get(team.roster_id)!;
  expect(played.starters).toEqual(usual);
  expect(played.points).toBeGreaterThan(40);
  expect(team.starters).toEqual(planned);
  const turns = events.filter(
    ({ topic, event }) => topic === `league:${leagueId}` && event === 'league_updated',
  );
  expect(turns).toHaveLength(2);
});

test('a week to come shows the lineup that the team has now', async () => {
  const { world, ada, ask, league, stop } = createTestWorld();
  const state = league('Sunday Supper Club');
  const { league_id: id, settings } = state.league;
  const team = teamOf(state, ada);
  changeLineup(world, state, team, settings.leg, team.starters.with(0, EMPTY));
  const { data } = await ask(
    ada,
    `{ matchup_legs(league_id: "${id}", round: ${settings.leg + 1}) { roster_id starters } }`,
  );
  stop();
  expect(data.matchup_legs).toContainEqual({ roster_id: team.roster_id, starters: team.starters });
});

test.each<[Phase, string, object, number]>([
  ['before', 'pre', { status: 'in_season', settings: { leg: 1 } }, 0],
  [3, 'regular', { status: 'in_season', settings: { leg: 3 } }, 2],
  ['playoffs', 'regular', { status: 'post_season', settings: { leg: 15 } }, 14],
  ['over', 'off', { status: 'complete', settings: { last_scored_leg: 17 } }, 14],
])('a world can begin in the phase %s', async (phase, seasonType, expected, games) => {
  const { ada, ask, league, stop } = createTestWorld({ phases: { nfl: phase } });
  const state = league('Sunday Supper Club');
  const { data } = await ask(ada, '{ sport_info(sport: "nfl") }');
  stop();

  expect(data.sport_info.season_type).toBe(seasonType);
  expect(state.league).toMatchObject(expected);
  const { wins, losses, ties } = teamOf(state, ada).settings;
  expect(wins + losses + ties).toBe(games);
  expect(Boolean(playoffBrackets(state).bracket[0]?.w)).toBe(phase === 'over');
});

test('against the median every team has a second result a week, and half of them win it', () => {
  const { league, stop } = createTestWorld();
  const {
    rosters,
    legs,
    league: { settings },
  } = league('Finders Keepers');
  stop();
  const ranked = [...legs.get(1)!.values()].sort((one, other) => other.points - one.points);
  const records = ranked.map(({ roster_id }) => rosters.get(roster_id)!.metadata.record);
  expect(records.map((record) => record[1]).join('')).toBe('WWWWLLLL');
  expect(records[0]).toHaveLength(2 * settings.last_scored_leg);
});

test('whoever is on the reserve or the taxi squad counts in no best lineup, also when a week is scored again', () => {
  const { world, league, stop } = createTestWorld();
  const state = league('The Long Haul');
  stop();
  for (const leg of state.legs.get(1)!.values()) {
    const roster = state.rosters.get(leg.roster_id)!;
    const before = leg.max_points;
    expect(roster.taxi).not.toEqual([]);
    expect(leg.inactive).toEqual([...roster.reserve, ...roster.taxi]);
    const active = { ...leg, players: leg.players.filter((id) => !leg.inactive.includes(id)) };
    scoreLeg(world, state, active);
    roster.taxi = [];
    scoreLeg(world, state, leg);
    expect([leg.max_points, active.max_points]).toEqual([before, before]);
  }
});

test('in best ball the best players count, also while they play', () => {
  const { world, league, moveClock, stop } = createTestWorld();
  const state = league('Set and Forget');
  moveClock(world.now() + DAY);
  stop();
  for (const week of [1, state.league.settings.leg]) {
    for (const leg of state.legs.get(week)!.values()) {
      const { points } = leg;
      scoreLeg(world, state, leg);
      expect(points).toBeGreaterThan(0);
      expect(points).toBe(leg.max_points);
    }
  }
});
