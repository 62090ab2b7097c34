import { type Context, type Domain, Refusal, requireUser } from '../domain';
import { findSport } from '../sport/sports';

type TeamRecord = ReturnType<typeof teamsOf>[number];

declare module '../domain' {
  interface WorldRecords {
    /** By user id. */
    favoriteTeams: Map<string, TeamRecord[]>;
  }
}

const teamsOf = (sport: string) =>
  (findSport(sport)?.teams ?? []).map(({ team, name, color, metadata }) => ({
    team,
    sport,
    name,
    active: true,
    metadata: {
      abbr: team,
      city: name.split(' ').slice(0, -1).join(' '),
      color1: color.slice(1),
      color2: 'E8E2D0',
      ...metadata,
    },
  }));

const favoritesOf = (context: Context) =>
  context.world.favoriteTeams.get(requireUser(context).user_id) ?? [];

function setFavorite(context: Context, sport: string, code: string, isFavorite: boolean) {
  const team = teamsOf(sport).find((one) => one.team === code);
  if (!team) throw new Refusal('There is no such team.', 'not_found');
  const others = favoritesOf(context).filter((one) => one.sport !== sport || one.team !== code);
  const favorites = isFavorite ? [...others, team] : others;
  context.world.favoriteTeams.set(requireUser(context).user_id, favorites);
  return true;
}

export const teamsDomain: Domain = {
  directory: __dirname,
  records: { favoriteTeams: () => new Map() },
  seed(world) {
    const [first] = world.people.keys();
    world.favoriteTeams.set(first, teamsOf('nfl').slice(1, 2));
  },
  resolvers: {
    Query: {
      teams: (_parent, { sport }) => teamsOf(sport),
      my_favorite_teams: (_parent, _args, context) => favoritesOf(context),
    },
    Mutation: {
      add_favorite_team: (_, { sport, team }, context) => setFavorite(context, sport, team, true),
      remove_favorite_team: (_, { sport, team }, context) =>
        setFavorite(context, sport, team, false),
    },
  },
};
