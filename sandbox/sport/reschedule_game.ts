import { DAY } from '../clock';
import { type Command, Refusal } from '../domain';
import { announce } from './live';
import { seasonOf } from './sports';

interface RescheduleBody {
  sport?: string;
  game_id?: string;
  /** "postponed", "canceled", or so many days after its present date. */
  to?: 'postponed' | 'canceled' | number;
}

/** Calls off a game, by default the sport's next one, or gives it a new date. */
export const rescheduleGame: Command = (
  world,
  { sport = 'nfl', game_id: gameId, to = 'postponed' }: RescheduleBody,
) => {
  const season = seasonOf(world, { sport });
  const game = gameId
    ? season?.findGame(gameId)
    : season?.games.find(({ status }) => status === 'pre_game');
  if (!season || !game) throw new Refusal('There is no such game.', 'not_found');
  const { fixture } = game;
  const plan = typeof to === 'number' ? fixture.startTime + to * DAY : to;
  season.reschedule(game, world.now(), plan);
  announce(world, { season, games: [game], players: [] });
  const { home, away, startTime } = fixture;
  return { game_id: fixture.gameId, home, away, status: game.status, start_time: startTime };
};
