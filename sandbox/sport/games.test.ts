import { HOUR, MINUTE } from '../clock';
import { createTestWorld } from '../fixtures/world';
import { goToGame } from './go_to_game';
import { scoreTopic } from './live';
import { findGames } from './lookups';
import { toPlayRecords, toScoreRecords } from './records';
import { Season } from './season';
import type { Moment } from './sport';
import { findSport, presentSeason, SPORTS } from './sports';
import { standings } from './standings';
import type { Stats } from './types';

const NOW = Date.parse('2026-10-17T17:20:00-04:00');

const seasonAt = (key: string, now = NOW, seasonsBack = 0) => {
  const season = new Season(findSport(key)!, { now, seasonsBack });
  season.catchUp(now);
  return season;
};

const sum = (numbers: number[]) => numbers.reduce((total, one) => total + one, 0);

interface Board {
  home_score?: number;
  home_team: { score?: number; points?: number; scoring?: { points?: number; runs?: number }[] };
  [field: string]: unknown;
}

/** The home side's points of each period, whichever way the sport writes them. */
const periodsOf = (board: Board) =>
  board.home_team.scoring?.map(({ points = 0, runs = 0 }) => points + runs) ??
  Object.entries(board).flatMap(([field, points]) =>
    /^home_score_/.test(field) ? Number(points) : [],
  );

/** What the home side's players have brought it. A shootout is won by nobody alone. */
const SCORED: Record<string, (stats: Stats) => number> = {
  nfl: ({ rush_td = 0, rec_td = 0, fgm = 0, xpm = 0 }) => 6 * (rush_td + rec_td) + 3 * fgm + xpm,
  nba: ({ pts = 0 }) => pts,
  mlb: ({ runs = 0 }) => runs,
  nhl: ({ goals = 0 }) => goals,
};
SCORED.cfb = SCORED.nfl;

test.each(Object.keys(SCORED))(
  'the scoreboard, the plays and the players’ lines of %s agree from the first play to the final',
  (key) => {
    const season = seasonAt(key);
    const game = season.games.find(({ status }) => status === 'in_game')!;
    const { home } = game.fixture;
    let scored = 0;
    for (let time = NOW; time < game.endTime + 4 * MINUTE; time += 4 * MINUTE) {
      season.catchUp(time);
      const [{ metadata }] = toScoreRecords(season, [game]);
      const board = metadata as unknown as Board;
      const [latest] = toPlayRecords(season, game, 1);
      if (!latest) continue;
      const score = board.home_score ?? board.home_team.score ?? board.home_team.points;
      expect(latest.metadata).toMatchObject({ home_points: score });
      expect(sum(periodsOf(board))).toBe(score);
      const lines = [...season.players.values()]
        .filter((player) => season.teamIn(game, player) === home)
        .map(({ player_id: id }) => season.statsIn(game, id, 'stat') ?? {});
      const bonus = time >= game.endTime && board.period === 5 && game.winner === home ? 1 : 0;
      expect(sum(lines.map(SCORED[key])) + bonus).toBe(score);
      scored = Number(score);
    }
    expect(scored).toBe(game.result.latest?.homePoints);
  },
);

test('the football scoreboard tells the down that comes next', () => {
  const season = seasonAt('nfl');
  const game = season.games.find(({ status }) => status === 'in_game')!;
  const told = new Map<number, Record<string, unknown>>();
  for (let time = NOW; time < game.endTime; time += MINUTE) {
    season.catchUp(time);
    const [{ metadata }] = toScoreRecords(season, [game]);
    const { possession, down, distance, yard_line } = metadata;
    const [latest] = toPlayRecords(season, game, 1);
    if (latest && down) told.set(latest.sequence, { possession, down, distance, yard_line });
  }
  season.catchUp(game.endTime);
  const after = toPlayRecords(season, game).filter(({ sequence }) => told.has(sequence - 1));
  expect(after.length).toBeGreaterThan(20);
  for (const { sequence, metadata } of after) {
    expect(metadata).toMatchObject(told.get(sequence - 1)!);
  }
});

test.each([
  ['mlb', [4, 14], [0.04, 0.14]],
  ['nhl', [4, 9], [0.1, 0.35]],
  ['cfb', [25, 75], [0.01, 0.12]],
] as const)(
  'hundreds of games of %s end as they were drawn, with believable scores',
  (key, total, longer) => {
    const season = seasonAt(key);
    const games = season.games.slice(0, 500);
    const ends = games.map(({ result }) => result.latest as Moment);
    const wrong = games.filter(({ fixture, result: { latest, scoring } }) => {
      const { homePoints = 0, awayPoints = 0 } = latest ?? {};
      const winner = homePoints > awayPoints ? fixture.home : fixture.away;
      return (
        homePoints === awayPoints ||
        winner !== fixture.winner ||
        sum(scoring.home) !== homePoints ||
        sum(scoring.away) !== awayPoints
      );
    });
    expect(wrong).toEqual([]);
    const points = sum(ends.map(({ homePoints, awayPoints }) => homePoints + awayPoints));
    const average = points / games.length;
    expect(average).toBeGreaterThan(total[0]);
    expect(average).toBeLessThan(total[1]);
    const usual = { mlb: 9, nhl: 3, cfb: 4 }[key];
    const share =
      games.filter(({ result }) => result.scoring.away.length > usual).length / games.length;
    expect(share).toBeGreaterThan(longer[0]);
    expect(share).toBeLessThan(longer[1]);
  },
);

test('as many outs are pitched as there were, and no starting pitcher works on two days running', () => {
  const season = seasonAt('mlb');
  const over = season.games.filter(({ status }) => status === 'complete').slice(-60);
  const starts = new Map<string, number[]>();
  for (const game of over) {
    const { box, latest } = game.result;
    const { inning, half, outs } = latest as unknown as {
      inning: number;
      half: string;
      outs: number;
    };
    const outsOf = (one: string) => (half === one ? 3 * (inning - 1) + outs : 0);
    const pitched = sum([...box.values()].map(({ p_outs = 0 }) => p_outs));
    expect(pitched).toBe(half === 'B' ? 3 * inning + outsOf('B') : 3 * (inning - 1) + outsOf('T'));
    for (const id of box.keys()) {
      if (season.players.get(id)?.position !== 'SP') continue;
      starts.set(id, [...(starts.get(id) ?? []), game.fixture.startTime]);
    }
  }
  const rests = [...starts.values()].flatMap((times) =>
    times.slice(1).map((time, index) => time - times[index]),
  );
  expect(Math.min(...rests)).toBeGreaterThan(90 * HOUR);
});

test.each(['00:05', '11:00', '23:50'])(
  'at %s every sport with a stage has games on that day, and one of them runs',
  (time) => {
    const now = Date.parse(`2026-10-17T${time}:00-04:00`);
    for (const { key } of SPORTS.filter((sport) => sport.stage && sport.seasonType === 'regular')) {
      const season = seasonAt(key, now);
      const today = season.games.filter(({ date }) => date === '2026-10-17');
      expect([key, today.length > 0]).toEqual([key, true]);
      expect([key, season.games.some(({ status }) => status === 'in_game')]).toEqual([key, true]);
      if (key === 'cfb') expect(today).toHaveLength(120);
      const clubs = today.flatMap(({ fixture }) => [fixture.home, fixture.away]);
      expect(new Set(clubs).size).toBe(clubs.length);
    }
  },
);

test('a record tells the place, the channel, and how the sides stood after the game', () => {
  const season = seasonAt('nfl');
  const club = 'BOS';
  const games = season.games.filter(({ fixture }) => [fixture.home, fixture.away].includes(club));
  const records = toScoreRecords(season, games).map(({ metadata }) => {
    expect(metadata.venue).toEqual({
      name: expect.any(String),
      city: expect.any(String),
      state: expect.stringMatching(/^[A-Z]{2}$/),
    });
    expect(metadata.channel).toEqual(expect.any(String));
    return metadata[metadata.home_team === club ? 'home_record' : 'away_record'];
  });
  const played = games.filter(({ status }) => status === 'complete').length;
  const { w, l, t } = standings(season).find(({ team }) => team === club)!;
  expect(w + l + t).toBe(played);
  expect(records.at(-1)).toBe(t ? `${w}-${l}-${t}` : `${w}-${l}`);
  expect(
    String(records[0])
      .split('-')
      .map(Number)
      .reduce((a, b) => a + b),
  ).toBe(1);
});

test('once a season is over, the right number of clubs of each conference has gone on', () => {
  const season = seasonAt('nfl', NOW, 1);
  const counts: Record<string, number> = {};
  for (const { team, playoff_status: status } of standings(season)) {
    const key = `${season.findTeam(team)?.metadata?.conference} ${status}`;
    counts[key] = (counts[key] ?? 0) + 1;
  }
  const ofConference = { conference: 1, division: 3, wildcard: 3, eliminated: 9 };
  for (const [status, count] of Object.entries(ofConference)) {
    expect([counts[`Atlantic ${status}`], counts[`Frontier ${status}`]]).toEqual([count, count]);
  }
});

test.each([
  ['nfl', 'halftime', { quarter: 'HALF', time_remaining: '00:00' }],
  ['nba', 'halftime', { quarter: 'HALF', status: 'halftime' }],
  ['cbb', 'halftime', { half: 1, status: 'halftime' }],
  [
    'mlb',
    0.6,
    { current_inning_half: expect.any(String), current_inning_hitter: expect.any(String) },
  ],
  ['nhl', 'final', { is_over: true, status: 'closed' }],
])('a command sets the clock to a point of the next game of %s: %s', (sport, to, expected) => {
  const { world, moveClock, stop } = createTestWorld({ now: NOW });
  let speed = 1;
  const setSpeed = (chosen: number) => {
    speed = chosen;
  };
  const answer = goToGame(world, { sport, to }, { moveClock, setSpeed }) as { game_id: string };
  const game = findGames(world, { sport }).find(({ game_id: id }) => id === answer.game_id);
  stop();
  expect(game?.metadata).toMatchObject(expected);
  expect(speed).toBe(0);
});

test('the games of a sport without leagues are told only while somebody listens', () => {
  const { world, ada, events, moveClock, stop } = createTestWorld({ now: NOW });
  const season = presentSeason(world, findSport('cfb')!);
  const running = season.games.filter(({ status }) => status === 'in_game');
  const listener = { person: ada, send: () => undefined };
  const passTime = (minutes: number) => {
    events.length = 0;
    moveClock(world.now() + minutes * MINUTE);
    return events.filter(({ topic }) => topic === 'score:cfb').length;
  };
  expect(passTime(10)).toBe(0);
  scoreTopic.joined?.('cfb', listener, world);
  expect(passTime(10)).toBeGreaterThan(0);
  scoreTopic.left?.('cfb', listener, world);
  expect(passTime(300)).toBe(0);
  stop();
  expect(running.every(({ status }) => status === 'complete')).toBe(true);
});
