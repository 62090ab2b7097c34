import type { SeasonGame } from './game';
import type { Season } from './season';
import type { Game } from './types';

const placeOf = ({ sport, name }: Season, { fixture, week }: SeasonGame) => ({
  game_id: fixture.gameId,
  sport: sport.key,
  season: name,
  season_type: sport.seasonType,
  week,
});

export function toGameRecord(season: Season, game: SeasonGame): Game {
  const { status } = game;
  return {
    ...placeOf(season, game),
    date: game.date,
    start_time: game.fixture.startTime,
    status,
    last_updated: game.lastUpdated,
    metadata: {
      scheduled: new Date(game.fixture.startTime).toISOString().replace(/\.\d+Z$/, '+00:00'),
      has_started: status !== 'pre_game',
      is_in_progress: status === 'in_game',
      is_over: status === 'complete',
      ...season.sport.describeGame(game, game.standing.latest),
    },
  };
}

export const toScheduleRecord = ({ fixture, date, week, status }: SeasonGame) => ({
  game_id: fixture.gameId,
  date,
  week,
  status,
  home: { team: fixture.home },
  away: { team: fixture.away },
});

/** The plays of a game up to now, the latest first. */
export function toPlayRecords(season: Season, game: SeasonGame) {
  const { sport } = season;
  const { gameId, startTime } = game.fixture;
  return game.moments
    .map((moment, index) => ({
      ...placeOf(season, game),
      play_id: `${gameId}${String(index + 1).padStart(4, '0')}`,
      sequence: index + 1,
      time: Math.round(startTime + (moment.elapsed / sport.gameSeconds) * sport.gameDuration),
      metadata: {
        home_points: moment.homePoints,
        away_points: moment.awayPoints,
        ...sport.describePlay(moment),
      },
    }))
    .reverse();
}
