import type { Domain } from '../domain';
import { burst } from './burst';
import { weekOfPhase } from './calendar';
import { goToGame } from './go_to_game';
import { clearForGames, renewDoubts } from './injury_report';
import { advance, scoreTopic } from './live';
import { rescheduleGame } from './reschedule_game';
import { queries } from './resolvers';
import { routes } from './routes';
import { SPORTS } from './sports';

export const sportDomain: Domain = {
  directory: __dirname,
  records: { seasons: () => new Map() },
  hears: {
    world_began(_world, { phases }) {
      for (const sport of SPORTS) weekOfPhase(sport, phases?.[sport.key]);
    },
    games_near: clearForGames,
    week_turned: renewDoubts,
    clock_moved(world) {
      for (const season of world.seasons.values()) advance(world, season, world.now());
    },
  },
  resolvers: { Query: queries },
  routes,
  topics: { score: () => true },
  inTopic: { score: scoreTopic },
  commands: { burst, game: goToGame, reschedule: rescheduleGame },
};
