import { hasStarted } from '@/rules/games/game_data';
import { factsOf } from './facts';
import type { SeasonGame } from './game';
import type { Season } from './season';
import type { Game, GameStatus } from './types';

const placeOf = ({ sport, name }: Season, { fixture, week }: SeasonGame) => ({
  game_id: fixture.gameId,
  sport: sport.key,
  season: name,
  season_type: sport.seasonType,
  week,
});

const describeStatus = (status: GameStatus) => ({
  has_started: hasStarted({ status }),
  is_in_progress: status === 'in_game',
  is_over: status === 'complete',
});

const hideOpenSides = (season: Season, game: SeasonGame) =>
  Object.fromEntries(
    season
      .openSidesOf(game)
      .map((side) => [`${side}_team`, season.sport.describeOpenSide?.(game, side) ?? {}]),
  );

function toGameRecord(season: Season, game: SeasonGame): Game {
  const { status } = game;
  const { series, metadata } = game.fixture;
  return {
    ...placeOf(season, game),
    date: game.date,
    start_time: game.fixture.startTime,
    status,
    last_updated: game.lastUpdated,
    metadata: {
      scheduled: new Date(game.fixture.startTime).toISOString().replace(/\.\d+Z$/, '+00:00'),
      ...describeStatus(status),
      ...factsOf(season, game),
      ...season.sport.describeGame(game, game.standing.latest, game.standing.first),
      ...metadata,
      ...(series && { type: 'game', match_id: series.matchId }),
      ...hideOpenSides(season, game),
    },
  };
}

/** A match begins with its first game and ends with its last; its points are the games won. */
function toMatchRecord(season: Season, matchId: string): Game {
  const games = season.games.filter(({ fixture }) => fixture.series?.matchId === matchId);
  const [first] = games;
  const { home, away, series } = first.fixture;
  const over = games.filter(({ status }) => status === 'complete');
  const latest = games.findLast(hasStarted);
  const isOpen = games.some(({ status, isCalledOff }) => status !== 'complete' && !isCalledOff);
  const status = !latest ? first.status : isOpen ? 'in_game' : 'complete';
  const side = (team: string) => ({
    team,
    points: over.filter(({ fixture }) => fixture.winner === team).length,
  });
  const { metadata, ...record } = toGameRecord(season, first);
  return {
    ...record,
    game_id: matchId,
    status,
    last_updated: (latest ?? first).lastUpdated,
    metadata: {
      scheduled: metadata.scheduled,
      ...describeStatus(status),
      ...series?.metadata,
      type: 'match',
      home_team: side(home),
      away_team: side(away),
      winner_team: status === 'complete' ? latest?.fixture.winner : undefined,
      ...hideOpenSides(season, first),
    },
  };
}

/** The records of games, after those of the matches that they belong to. */
export function toScoreRecords(season: Season, games: readonly SeasonGame[]): Game[] {
  const matchIds = new Set(games.flatMap(({ fixture }) => fixture.series?.matchId ?? []));
  // Of a match that is still open it is not known how many games it takes.
  const known = games.filter((game) => !game.fixture.series || !season.openSidesOf(game).length);
  return [
    ...[...matchIds].map((matchId) => toMatchRecord(season, matchId)),
    ...known.map((game) => toGameRecord(season, game)),
  ];
}

export const toScheduleRecord = ({ fixture, date, week, status }: SeasonGame) => ({
  game_id: fixture.gameId,
  date,
  week,
  status,
  home: { team: fixture.home },
  away: { team: fixture.away },
});

export type PlayRecord = ReturnType<typeof toPlayRecords>[number];

/** The plays of a game up to now, the latest first. */
export function toPlayRecords(season: Season, game: SeasonGame, limit = Number.POSITIVE_INFINITY) {
  const { sport } = season;
  const { gameId, startTime } = game.fixture;
  const { moments } = game;
  const skipped = Math.max(0, moments.length - limit);
  return moments
    .slice(skipped)
    .map((moment, index) => ({
      ...placeOf(season, game),
      play_id: `${gameId}${String(skipped + index + 1).padStart(4, '0')}`,
      sequence: skipped + index + 1,
      time: Math.round(startTime + (moment.elapsed / sport.gameSeconds) * sport.gameDuration),
      metadata: {
        home_points: moment.homePoints,
        away_points: moment.awayPoints,
        ...sport.describePlay(moment),
      },
    }))
    .reverse();
}
