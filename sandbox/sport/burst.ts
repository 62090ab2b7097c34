import { type Command, Refusal, type World } from '../domain';
import { announce, type SeasonChange } from './live';
import type { Season } from './season';
import { SPORTS, seasonOf } from './sports';
import { credit, usualScoring } from './stats';

const FRAME = 50;
/** Of ten events in a burst, so many tell a game's score; the others tell a player's statistics. */
const SCORES_OF_TEN = 2;

interface BurstBody {
  sport?: string;
  games?: number;
  players?: number;
  events?: number;
  seconds?: number;
}

/**
 * Sends a storm of live events, one message each, spread evenly over the given seconds. It is for
 * measuring: it starts games before their time and makes statistics up, until the next reset.
 */
export const burst: Command = (world, body: BurstBody) => {
  const { sport = SPORTS[0].key, games = 16, players = 300, events = 1000, seconds = 10 } = body;
  const season = seasonOf(world, { sport });
  if (!season || ![games, players, events, seconds].every((value) => value > 0)) {
    throw new Refusal('A burst needs a sport, and numbers above 0.', 'invalid_request');
  }
  const nextChange = chooseChanges(world, season, games, players);
  const start = Date.now();
  let sent = 0;
  const stop = world.repeat(FRAME, () => {
    const due = Math.min(events, Math.ceil(((Date.now() - start) / (seconds * 1000)) * events));
    for (; sent < due; sent += 1) announce(world, nextChange(sent));
    if (sent >= events) stop();
  });
  return { events, seconds };
};

/** Makes the changes one after the other, going round the games and their players. */
function chooseChanges(world: World, season: Season, gameCount: number, playerCount: number) {
  const games = season.games.filter(({ week }) => week === season.leg).slice(0, gameCount);
  for (const game of games) game.status = 'in_game';
  const players = games
    .flatMap((game) => [...game.result.box.keys()].map((playerId) => ({ game, playerId })))
    .slice(0, playerCount);
  const [scoringKey = 'gp'] = Object.keys(usualScoring(season.sport));
  let nextGame = 0;
  let nextPlayer = 0;

  return (index: number): SeasonChange => {
    if (index % 10 < SCORES_OF_TEN) {
      const game = games[nextGame++ % games.length];
      game.lastUpdated = world.now();
      return { season, games: [game], players: [] };
    }
    const player = players[nextPlayer++ % players.length];
    // The box of a game that has ended meanwhile is shared with later worlds.
    if (player.game.status === 'in_game') {
      credit(player.game.standing.box, player.playerId, { [scoringKey]: 4 });
    }
    return { season, games: [], players: [player] };
  };
}
