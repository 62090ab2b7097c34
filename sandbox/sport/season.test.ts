import { shiftSeason } from '@/rules/league';
import { HOUR } from '../clock';
import { createTestWorld } from '../fixtures/world';
import { football } from './football';
import { findGames, findStatLines, linesByWeek } from './lookups';
import { toPlayRecords } from './records';
import type { Fixture } from './sport';
import { presentSeason, SPORTS } from './sports';
import type { Stats } from './types';

const EASTERN_DATE = new Intl.DateTimeFormat('en-CA', { timeZone: 'America/New_York' });

const POINTS: Record<string, (stats: Stats) => number> = {
  nfl: ({ rush_td = 0, rec_td = 0, fgm = 0, xpm = 0 }) => 6 * (rush_td + rec_td) + 3 * fgm + xpm,
  nba: ({ fgm = 0, tpm = 0, ftm = 0 }) => 2 * fgm + tpm + ftm,
};

describe.each(
  SPORTS.filter(({ key }) => key in POINTS).map((sport) => [sport.key, sport] as const),
)('%s', (key, sport) => {
  const week = sport.usualWeek;

  test.each([
    ['shortly before midnight in London', '2026-06-10T23:50:00Z'],
    ['in the first minute of a Monday', '2027-01-04T00:00:30-05:00'],
    ['in the last minute of a Sunday', '2027-01-03T23:59:30-05:00'],
    ['when the clocks go forward', '2027-03-14T03:10:00-04:00'],
  ])('%s, it is mid-season, a game runs and the dates are right', (_case, time) => {
    const { world, stop } = createTestWorld({ now: Date.parse(time) });
    const season = presentSeason(world, sport);
    stop();
    expect(season.week).toBe(week);
    const running = season.games.filter(({ status }) => status === 'in_game');
    expect(new Set(running.map((game) => game.week))).toEqual(new Set([week]));
    const wrong = season.games.filter(
      ({ date, fixture }) => date !== EASTERN_DATE.format(fixture.startTime),
    );
    expect(wrong).toEqual([]);
    const days = season.games.flatMap(({ date, fixture }) => [
      date + fixture.home,
      date + fixture.away,
    ]);
    expect(new Set(days).size).toBe(days.length);
  });

  test('the players’ statistics add up to the score of the latest play', () => {
    const { world, stop } = createTestWorld();
    const season = presentSeason(world, sport);
    const begun = season.games.filter((game) => game.week >= week - 1 && game.moments.length > 0);
    const lines = [week - 1, week].flatMap((one) =>
      findStatLines(world, { sport: key, category: 'stat', week: one }),
    );
    for (const game of begun) {
      const { gameId, home, away } = game.fixture;
      const pointsOf = (team: string) =>
        lines
          .filter((line) => line.game_id === gameId && line.team === team)
          .reduce((sum, { stats }) => sum + POINTS[key](stats), 0);
      expect(toPlayRecords(season, game)[0].metadata).toMatchObject({
        home_points: pointsOf(home),
        away_points: pointsOf(away),
      });
    }
    stop();
  });

  test('lines are ranked, and earlier seasons are there in full', () => {
    const { world, stop } = createTestWorld();
    const drafted = findStatLines(world, { sport: key, category: 'proj', orderBy: 'adp_std' });
    expect(drafted.slice(0, 3).map(({ stats }) => stats.adp_std)).toEqual([1, 2, 3]);
    const season = shiftSeason(sport.season, 1);
    const next = findStatLines(world, { sport: key, season, category: 'proj' });
    expect(next).toHaveLength(drafted.length);

    const earlier = { sport: key, season: '2024', category: 'stat', orderBy: 'std' } as const;
    const [best] = findStatLines(world, earlier);
    expect(best.stats).toMatchObject({ rank_std: 1, pos_rank_std: 1 });
    expect(best.stats.gp).toBeGreaterThanOrEqual(sport.weeks - 1);
    expect(findGames(world, earlier).every(({ status }) => status === 'complete')).toBe(true);
    expect(findGames(world, { ...earlier, season: '2027' })).toEqual([]);
    stop();
  });

  test('when time passes, scores, statistics and the legs of the leagues follow', () => {
    const { world, events, moveClock, stop } = createTestWorld();
    const running = presentSeason(world, sport).games.find(({ status }) => status === 'in_game')!;
    moveClock(world.now() + 3 * HOUR);
    stop();

    expect(running.status).toBe('complete');
    const sent = events.map(({ topic, event }) => `${topic} ${event}`);
    expect(sent).toContain(`score:${key} score_updated`);
    expect(sent).toContain(`score:${key} stat_updated`);
    expect(sent).toContain(`score:${key} new_play`);
    const { league } = [...world.leagues.values()].find((state) => state.league.sport === key)!;
    expect(sent).toContain(`league:${league.league_id} matchup_leg_updated`);
  });
});

test('a basketball player has several games a week, each named after its day and its host', () => {
  const { world, stop } = createTestWorld();
  const season = presentSeason(world, SPORTS.find(({ key }) => key === 'nba')!);
  const [star] = findStatLines(world, { sport: 'nba', category: 'stat', week: 1, orderBy: 'pts' });
  const lines = [linesByWeek(season, star.player_id, 'stat')[1]].flat();
  stop();

  expect(lines.length).toBeGreaterThanOrEqual(3);
  for (const line of lines) {
    const [game] = findGames(world, { sport: 'nba', date: line?.date }).filter(
      ({ game_id: id }) => id === line?.game_id,
    );
    const [day, host] = game.game_id.split('_');
    expect(day).toBe(game.date.replaceAll('-', ''));
    expect(game.metadata.home_team).toMatchObject({ team: host, points: expect.any(Number) });
    expect(line?.stats.sp).toBeGreaterThan(0);
  }
});

test('every football club rests once and hosts about half of its games, and a game runs in whichever week the world begins', () => {
  const { teams, weeks, planWeek, gameDuration } = football;
  const now = Date.now();
  const plans = Array.from(
    { length: weeks },
    (_, index) => planWeek({ season: '2026', week: index + 1, now, weeksAway: 0 }).fixtures,
  );
  const countGames = (club: string) =>
    plans.flat().filter(({ home, away }) => home === club || away === club).length;
  expect(new Set(teams.map(({ team }) => countGames(team)))).toEqual(new Set([weeks - 1]));
  const hosted = teams.map(({ team }) => plans.flat().filter(({ home }) => home === team).length);
  expect(hosted.filter((count) => count < 6 || count > 10)).toEqual([]);
  const isRunning = ({ startTime }: Fixture) => startTime < now && now < startTime + gameDuration;
  expect(plans.every((fixtures) => fixtures.some(isRunning))).toBe(true);
});

test('no two players of any sports share an id', () => {
  const { world, stop } = createTestWorld();
  const ids = SPORTS.flatMap((sport) => [...presentSeason(world, sport).players.keys()]);
  stop();
  expect(new Set(ids).size).toBe(ids.length);
});

test.each([
  ['2026', -1, '2025'],
  ['2026-spring', -1, '2025-summer'],
  ['2026-spring', -2, '2025-spring'],
  ['2025-summer', 1, '2026-spring'],
])('from %s, %d seasons on, it is %s', (season, count, expected) => {
  expect(shiftSeason(season, count)).toBe(expected);
});
