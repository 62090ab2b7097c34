import { type Command, Refusal } from '../domain';
import type { SeasonGame } from './game';
import { SPORTS, seasonOf } from './sports';

const POINTS = { halftime: 0.5, final: 1 };

interface GameBody {
  sport?: string;
  /** The share of the game that is over, or one of these words. */
  to?: number | keyof typeof POINTS;
  game_id?: string;
}

/** Sets the clock to a point of the game that reaches it next, and holds it there. */
export const goToGame: Command = (world, body: GameBody, clock) => {
  const { sport = SPORTS[0].key, to = 'halftime', game_id: gameId } = body;
  const share = typeof to === 'number' ? to : POINTS[to];
  const season = seasonOf(world, { sport });
  if (!season || !(share >= 0 && share <= 1)) {
    throw new Refusal(
      'It takes a sport, and "to" from 0 to 1, "halftime" or "final".',
      'invalid_request',
    );
  }
  const timeOf = ({ fixture }: SeasonGame) => fixture.startTime + share * season.sport.gameDuration;
  const [game] = season.games
    .filter(
      ({ isCalledOff, fixture }) => !isCalledOff && fixture.gameId === (gameId ?? fixture.gameId),
    )
    .filter((one) => timeOf(one) >= world.now());
  if (!game) throw new Refusal('No game of this season will get there.', 'not_found');
  game.isFollowed = true;
  clock.setSpeed(0);
  clock.moveClock(timeOf(game));
  const { home, away } = game.fixture;
  return { game_id: game.fixture.gameId, home, away, status: game.status, now: world.now() };
};
