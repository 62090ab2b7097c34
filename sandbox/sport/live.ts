import { SECOND } from '../clock';
import type { World } from '../domain';
import type { SeasonGame } from './game';
import { gameLine } from './lines';
import { toGameRecord } from './records';
import type { Season } from './season';
import type { Box } from './sport';

const TICK = 2 * SECOND;
/** Running games are reported in steps of the world's time, which leaves tests a still picture. */
const STEP = 30 * SECOND;

export interface SeasonChange {
  season: Season;
  /** Games that have started, gone on or ended. */
  games: SeasonGame[];
  /** Whose statistics have changed, and in which game. */
  players: { game: SeasonGame; playerId: string }[];
}

declare module '../domain' {
  interface Happenings {
    games_changed: SeasonChange;
    /** `season.week` is a new one; the games of the last are over and have been told. */
    week_turned: { season: Season };
  }
}

/** Keeps a season at the world's time: exactly where a game or a week begins or ends, else in steps. */
export function followClock(world: World, season: Season): void {
  if (season.nextEvent === undefined) return;
  const stopTicking = world.repeat(TICK, () =>
    advance(world, season, world.now() - ((world.now() - world.setup.now) % STEP)),
  );
  const awaitNextEvent = () => {
    const time = season.nextEvent;
    if (time === undefined) return stopTicking();
    world.at(time, () => {
      advance(world, season, time);
      awaitNextEvent();
    });
  };
  awaitNextEvent();
}

export function advance(world: World, season: Season, time: number): void {
  const { week } = season;
  const boxes = new Map(
    season.games
      .filter(({ status }) => status === 'in_game')
      .map((game) => [game, game.standing.box]),
  );
  const games = season.catchUp(time);
  const players = games.flatMap((game) =>
    changedIn(game.standing.box, boxes.get(game)).map((playerId) => ({ game, playerId })),
  );
  if (games.length > 0) announce(world, { season, games, players });
  if (season.week !== week) world.tell('week_turned', { season });
}

const changedIn = (box: Box, before?: Box) =>
  [...box.keys()].filter((id) => JSON.stringify(box.get(id)) !== JSON.stringify(before?.get(id)));

/** Tells everybody who follows the sport, and the other domains, what has changed on the field. */
export function announce(world: World, change: SeasonChange): void {
  const { season, games, players } = change;
  const topic = `score:${season.sport.key}`;
  const scores = games.map((game) => toGameRecord(season, game));
  if (scores.length > 0) world.publish(topic, 'score_updated', { scores });
  const stats = players.flatMap(
    ({ game, playerId }) => gameLine(season, game, playerId, 'stat') ?? [],
  );
  if (stats.length > 0) world.publish(topic, 'stats_updated', { stats });
  world.tell('games_changed', change);
}
