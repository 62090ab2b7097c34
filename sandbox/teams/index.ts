/*
 * Serves the clubs of each sport and keeps the favorites of each user. Clubs are built anew from
 * the sport's own list at each request, while favorites are stored in the world as finished
 * records, by user id. Both mutations look a club up before they store anything, so an unknown
 * code is refused and leaves the favorites as they were.
 */
import { type Context, type Domain, Refusal, requireUser } from '../domain';
import { findSport } from '../sport/sports';

type TeamRecord = ReturnType<typeof teamsOf>[number];

declare module '../domain' {
  interface WorldRecords {
    /** By user id. */
    favoriteTeams: Map<string, TeamRecord[]>;
  }
}

/**
 * An unknown sport gives an empty list. The city is the name without its last word: "North Bay
 * Bears" gives "North Bay", and a name of one word gives an empty city. The club's own metadata
 * comes last and wins over the fields above it.
 */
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

function requireTeam(sport: string, code: string) {
  const team = teamsOf(sport).find((one) => one.team === code);
  if (!team) throw new Refusal('There is no such team.', 'not_found');
  return team;
}

/**
 * Replaces the favorites of this sport alone; an empty list clears them. Codes named twice are
 * taken once.
 */
function setFavorites(context: Context, sport: string, codes: string[]) {
  const chosen = [...new Set(codes)].map((code) => requireTeam(sport, code));
  const others = favoritesOf(context).filter((one) => one.sport !== sport);
  context.world.favoriteTeams.set(requireUser(context).user_id, [...others, ...chosen]);
  return true;
}

/**
 * The club is taken out first in either case, so adding it again makes no duplicate but moves it
 * to the end. Sport and code are compared together, as two sports may share a code.
 */
function setFavorite(context: Context, sport: string, code: string, isFavorite: boolean) {
  const team = requireTeam(sport, code);
  const others = favoritesOf(context).filter((one) => one.sport !== sport || one.team !== code);
  const favorites = isFavorite ? [...others, team] : others;
  context.world.favoriteTeams.set(requireUser(context).user_id, favorites);
  return true;
}

export const teamsDomain: Domain = {
  directory: __dirname,
  records: { favoriteTeams: () => new Map() },
  // The first person starts with the second club of the list as a favorite.
  seed(world) {
    const [first] = world.people.keys();
    world.favoriteTeams.set(first, teamsOf('nfl').slice(1, 2));
  },
  resolvers: {
    Query: {
      teams: (_parent, { sport }) => teamsOf(sport),
      my_favorite_teams: (_parent, _args, context) => favoritesOf(context),
      get_favorite_teams: (_parent, { sport }, context) =>
        favoritesOf(context).filter((team) => team.sport === sport),
    },
    Mutation: {
      set_favorite_teams: (_, { sport, teams }, context) =>
        setFavorites(context, sport, teams ?? []),
      add_favorite_team: (_, { sport, team }, context) => setFavorite(context, sport, team, true),
      remove_favorite_team: (_, { sport, team }, context) =>
        setFavorite(context, sport, team, false),
    },
  },
};
