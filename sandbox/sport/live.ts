import { type Command, Refusal, type World } from '../domain';
import { CURRENT_WEEK, SPORT } from './calendar';
import { toGameRecord } from './records';
import type { FootballSeason, ScriptedGame, SeasonChange } from './season';
import type { Stats } from './types';

const TICK = 2000;
const FRAME = 50;
const TOPIC = `score:${SPORT}`;
/** Of ten events in a burst, so many tell a game's score; the others tell a player's statistics. */
const SCORES_OF_TEN = 2;

const STATS_OF_A_CARRY: Stats = { rush_att: 1, rush_yd: 4 };

/** Tells everybody who follows the sport what has changed on the field. */
export function publishSeasonChanges(world: World): void {
  const { football } = world;
  football.onChange(({ games, playerIds }) => {
    if (games.length > 0) {
      world.publish(TOPIC, 'score_updated', { scores: games.map(toGameRecord) });
    }
    const stats = playerIds.flatMap((id) => football.line(id, CURRENT_WEEK, 'stat') ?? []);
    if (stats.length > 0) world.publish(TOPIC, 'stats_updated', { stats });
  });
}

/** Lets the games run, `speed` times as fast as the clock; 0 holds them where they are. */
export const play: Command = (world, { speed = 20 }: { speed?: number }) => {
  if (!(speed >= 0)) throw new Refusal('"speed" must be 0 or more.', 'invalid_request');
  world.football.stopPlaying?.();
  world.football.stopPlaying = speed
    ? world.repeat(TICK, () => world.football.advance(TICK * speed))
    : undefined;
  return { speed };
};

interface BurstBody {
  games?: number;
  players?: number;
  events?: number;
  seconds?: number;
}

/** Sends a storm of live events, one message each, spread evenly over the given seconds. */
export const burst: Command = (world, body: BurstBody) => {
  const { games = 16, players = 300, events = 1000, seconds = 10 } = body;
  if (![games, players, events, seconds].every((value) => value > 0)) {
    throw new Refusal("All of a burst's numbers must be above 0.", 'invalid_request');
  }
  const { football } = world;
  const nextChange = chooseChanges(world, games, players);
  const start = Date.now();
  let sent = 0;
  const stop = world.repeat(FRAME, () => {
    const due = Math.min(events, Math.ceil(((Date.now() - start) / (seconds * 1000)) * events));
    for (; sent < due; sent += 1) football.announce(nextChange(sent));
    if (sent >= events) stop();
  });
  return { events, seconds };
};

/** Makes the changes one after the other, going round the games and their players. */
function chooseChanges({ football, now }: World, gameCount: number, playerCount: number) {
  const games = football.games
    .filter(({ fixture }) => fixture.week === CURRENT_WEEK)
    .slice(0, gameCount);
  for (const game of games) game.status = 'in_game';
  const players = games
    .flatMap((game) => playersOf(football, game).map((playerId) => ({ game, playerId })))
    .slice(0, playerCount);
  let nextGame = 0;
  let nextPlayer = 0;

  return (index: number): SeasonChange => {
    if (index % 10 < SCORES_OF_TEN) {
      const game = games[nextGame++ % games.length];
      game.lastUpdated = now();
      return { games: [game], playerIds: [] };
    }
    const { game, playerId } = players[nextPlayer++ % players.length];
    football.credit(game, playerId, STATS_OF_A_CARRY);
    return { games: [], playerIds: [playerId] };
  };
}

function playersOf(football: FootballSeason, { fixture }: ScriptedGame): string[] {
  return [...football.players.values()]
    .filter(
      ({ team, position }) =>
        position !== 'DEF' && [fixture.home, fixture.away].includes(team ?? ''),
    )
    .map(({ player_id }) => player_id);
}
