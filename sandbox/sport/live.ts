import { HOUR, SECOND } from '../clock';
import type { TopicCalls, World } from '../domain';
import type { SeasonGame } from './game';
import { gameLine } from './lines';
import { type PlayRecord, toPlayRecords, toScoreRecords } from './records';
import type { Season } from './season';
import type { Box } from './sport';
import { hasLeagues } from './stats';

const TICK = 2 * SECOND;
/** Running games are reported in steps of the world's time, which leaves tests a still picture. */
const STEP = 30 * SECOND;

/** When the clock has leapt, only so many plays of a game are told: the rest can be fetched. */
const MOST_PLAYS_TOLD = 10;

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
    /** What everybody who follows the sport is told of a play. */
    play_made: { season: Season; game: SeasonGame; play: PlayRecord };
    /** They begin in an hour, and it is known who plays. */
    games_near: { season: Season; games: SeasonGame[] };
    /** `season.week` is a new one; the games of the last are over and have been told. */
    week_turned: { season: Season };
  }
}

/** Sport → how many devices follow its games. They stay connected when the world starts afresh. */
const FOLLOWERS = new WeakMap<World, Map<string, number>>();

function countFollowers(world: World, sport: string, change = 0): number {
  const counts = FOLLOWERS.get(world) ?? new Map<string, number>();
  FOLLOWERS.set(world, counts);
  const count = (counts.get(sport) ?? 0) + change;
  counts.set(sport, count);
  return count;
}

export const scoreTopic: TopicCalls = {
  joined: (sport, _member, world) => void countFollowers(world, sport, 1),
  left: (sport, _member, world) => void countFollowers(world, sport, -1),
};

/** Leagues follow their sports' games; of the others nothing is worked out that nobody hears. */
const isWatched = (world: World, { sport }: Season) =>
  hasLeagues(sport) || countFollowers(world, sport.key) > 0;

/** So long before a game its lineups are told. */
const AHEAD = HOUR;

function awaitNearGames(world: World, season: Season): void {
  const coming = season.games
    .filter(({ isCalledOff }) => !isCalledOff)
    .map(({ fixture }) => fixture.startTime)
    .filter((time) => time - AHEAD > world.now());
  if (coming.length === 0) return;
  const next = Math.min(...coming);
  world.at(next - AHEAD, () => {
    const games = season.games.filter(({ fixture }) => fixture.startTime === next);
    world.tell('games_near', { season, games });
    awaitNearGames(world, season);
  });
}

/** Keeps a season at the world's time: exactly where a game or a week begins or ends, else in steps. */
export function followClock(world: World, season: Season): void {
  if (season.nextEvent === undefined) return;
  const stopTicking = world.repeat(TICK, () =>
    advance(world, season, world.now() - ((world.now() - world.setup.now) % STEP)),
  );
  if (hasLeagues(season.sport)) awaitNearGames(world, season);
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
  if (!isWatched(world, season)) {
    const games = season.catchUp(time, false);
    if (games.length > 0) world.tell('games_changed', { season, games, players: [] });
    if (season.week !== week) world.tell('week_turned', { season });
    return;
  }
  const running = new Map(
    season.games
      .filter(({ status }) => status === 'in_game')
      .map((game) => [game, { box: game.standing.box, plays: game.moments.length }]),
  );
  const games = season.catchUp(time);
  const players = games.flatMap((game) =>
    changedIn(game.standing.box, running.get(game)?.box).map((playerId) => ({ game, playerId })),
  );
  for (const game of games) {
    const most = game.isFollowed ? Number.POSITIVE_INFINITY : MOST_PLAYS_TOLD;
    const count = Math.min(most, game.moments.length - (running.get(game)?.plays ?? 0));
    for (const play of toPlayRecords(season, game, count).reverse()) {
      world.publish(topicOf(season), 'new_play', play);
      world.tell('play_made', { season, game, play });
    }
  }
  if (games.length > 0) announce(world, { season, games, players });
  if (season.week !== week) world.tell('week_turned', { season });
}

const topicOf = ({ sport }: Season) => `score:${sport.key}`;

const changedIn = (box: Box, before?: Box) =>
  [...box.keys()].filter((id) => JSON.stringify(box.get(id)) !== JSON.stringify(before?.get(id)));

/** Tells everybody who follows the sport, and the other domains, what has changed on the field. */
export function announce(world: World, change: SeasonChange): void {
  const { season, games, players } = change;
  const ended = games
    .filter(({ status }) => status === 'complete')
    .map(({ fixture }) => fixture.gameId);
  const decided = season.games.filter(({ fixture: { after } }) =>
    ended.some((gameId) => gameId === after?.home || gameId === after?.away),
  );
  for (const score of toScoreRecords(season, [...new Set([...games, ...decided])])) {
    world.publish(topicOf(season), 'score_updated', score);
  }
  for (const { game, playerId } of players) {
    if (!season.players.has(playerId)) continue;
    world.publish(topicOf(season), 'stat_updated', () => gameLine(season, game, playerId, 'stat')!);
  }
  world.tell('games_changed', change);
}
