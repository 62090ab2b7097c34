import type { Domain } from '../domain';
import { burst, play, publishSeasonChanges } from './live';
import { fullName } from './players';
import { queries } from './resolvers';
import { routes } from './routes';
import { FootballSeason } from './season';
import { TEAMS } from './teams';

declare module '../domain' {
  interface WorldRecords {
    football: FootballSeason;
  }
}

export const sportDomain: Domain = {
  directory: __dirname,
  records: { football: (world) => new FootballSeason(world.now()) },
  seed(world) {
    const colors = new Map(TEAMS.map(({ team, color }) => [team, color]));
    for (const player of world.football.players.values()) {
      world.pictures.set(player.player_id, {
        kind: 'player',
        name: fullName(player),
        team: player.team ?? undefined,
        color: colors.get(player.team ?? ''),
        number: player.number ?? undefined,
      });
    }
    publishSeasonChanges(world);
  },
  resolvers: { Query: queries },
  routes,
  topics: { score: () => true },
  commands: { play, burst },
};
