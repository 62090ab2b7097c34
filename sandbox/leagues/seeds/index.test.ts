import { createTestWorld, teamOf } from '../../fixtures/world';
import { findPlayer, seasonOf } from '../../sport/sports';
import { admits, EMPTY, startingSlots } from '../slots';
import { listedLeaguesOf } from '../visitors';
import { LEAGUE_SEEDS } from './leagues';

const { world, ada, ben, ask, stop } = createTestWorld({ hasLolLeagues: true });
afterAll(stop);
const leagues = [...world.leagues.values()];

test.each(leagues.map((state) => [state.league.name, state] as const))(
  '%s starts in order: everybody on one team, in one list, at a slot that admits him',
  (_name, state) => {
    const rosters = [...state.rosters.values()];
    const players = rosters.flatMap((roster) => roster.players);
    expect(new Set(players).size).toBe(players.length);

    const slots = startingSlots(state.league);
    for (const { starters, reserve, taxi, players: own } of rosters) {
      expect(starters).toHaveLength(slots.length);
      const listed = [...starters, ...reserve, ...taxi].filter((id) => id !== EMPTY);
      expect(new Set(listed).size).toBe(listed.length);
      expect(own).toEqual(expect.arrayContaining(listed));
      const misplaced = starters.filter(
        (id, index) => id !== EMPTY && !admits(slots[index], findPlayer(world, id)!),
      );
      expect(misplaced).toEqual([]);
    }
  },
);

test('ada can improve her lineup in every league in season', () => {
  for (const state of leagues.filter(({ league }) => league.status === 'in_season')) {
    const season = seasonOf(world, state.league)!;
    // Late on a Sunday, all of a basketball week has begun.
    if (season.sport.hasSeveralGamesAWeek || state.league.settings.best_ball) continue;
    const { players, starters, reserve, taxi } = teamOf(state, ada);
    const { leg } = state.league.settings;
    const canMove = (id: string) => !season.hasPlayed(id, leg);
    const projection = (id: string) => season.stats(id, leg, 'proj')?.pts_ppr ?? 0;
    const bench = players.filter((id) => ![starters, reserve, taxi].flat().includes(id));
    const moves = startingSlots(state.league).flatMap((slot, index) =>
      bench.filter(
        (id) =>
          admits(slot, findPlayer(world, id)!) &&
          [id, starters[index]].every(canMove) &&
          projection(id) > projection(starters[index]),
      ),
    );
    expect(moves).not.toEqual([]);
  }
});

test('the list of leagues carries this week’s matchup, the viewer’s team first', async () => {
  const { data } = await ask(ada, '{ my_leagues }');
  const matchups = data.my_leagues.map((league: { matchup_legs: { team_name: string }[] }) =>
    league.matchup_legs.map(({ team_name }) => team_name),
  );
  expect(matchups).toHaveLength(listedLeaguesOf(world, ada.user_id).length);
  expect(matchups[0]).toEqual(['Gravy Train Express', 'Second Helpings']);
  expect(matchups[3]).toEqual([]);
  expect(teamOf(leagues[0], ben).metadata.record).toHaveLength(8);
});

test.each([
  ['at the turn of the year', '2026-12-31T23:59:50-05:00'],
  ['on a leap day', '2028-02-29T12:00:00Z'],
  ['shortly before midnight UTC', '2027-07-14T23:50:00Z'],
  ['when summer time begins', '2027-03-14T03:00:00-04:00'],
  ['in the hour that comes twice', '2027-11-07T01:30:00-05:00'],
])('%s, the leagues are mid-season, open for trades, and a game runs', (_case, time) => {
  const then = createTestWorld({ now: Date.parse(time) });
  // That one is there to show a finished season.
  const playing = LEAGUE_SEEDS.filter(
    ({ name, status }) => status === 'in_season' && name !== 'Harvest Sprint',
  );
  for (const { name } of playing) {
    const { league, legs } = then.league(name);
    const { leg, trade_deadline: deadline } = league.settings;
    const pointsIn = (week: number) => [...legs.get(week)!.values()].map(({ points }) => points);
    const { games } = seasonOf(then.world, league)!;
    expect(league.status).toBe('in_season');
    expect(Math.min(...pointsIn(leg - 1))).toBeGreaterThan(0);
    expect(Math.max(...pointsIn(leg + 1))).toBe(0);
    expect(deadline).toBeGreaterThan(leg);
    expect(games.some(({ week, status }) => week === leg && status === 'in_game')).toBe(true);
  }
  then.stop();
});
