import { markUpdated } from '../accounts/own_record';
import {
  type Context,
  type Domain,
  type Person,
  refuseIf,
  requireUser,
  type World,
} from '../domain';
import { football } from '../sport/football';
import { presentSeason, seasonOf } from '../sport/sports';

declare module '../domain' {
  interface WorldRecords {
    /** By `keyOf` a person and a sport; the latest first. */
    watchedPlayers: Map<string, string[]>;
  }
}

type Watch = { sport: string; player_id: string };

const keyOf = (person: Person, sport: string) => `${person.user_id}:${sport}`;

const watchlistOf = (context: Context, sport: string) =>
  context.world.watchedPlayers.get(keyOf(requireUser(context), sport)) ?? [];

function setWatchlist(context: Context, sport: string, playerIds: string[]) {
  const person = requireUser(context);
  context.world.watchedPlayers.set(keyOf(person, sport), [...new Set(playerIds)]);
  markUpdated(context.world, person, 'watchlist');
  return true;
}

/** Ada has an eye on the last club's first choices. */
function seed(world: World) {
  const [ada] = world.people.values();
  const { team } = football.teams.at(-1)!;
  const club = [...presentSeason(world, football).players.values()].filter(
    (one) => one.team === team,
  );
  const ids = ['QB', 'RB', 'WR', 'TE'].flatMap(
    (wanted) => club.find(({ position }) => position === wanted)?.player_id ?? [],
  );
  world.watchedPlayers.set(keyOf(ada, football.key), ids);
}

/** The players that people watch. Every start of the app asks, so it stays cheap to seed. */
export const watchlistsDomain: Domain = {
  directory: __dirname,
  records: { watchedPlayers: () => new Map() },
  seed,
  resolvers: {
    Query: {
      watched_players: (_parent, { sport }, context) =>
        watchlistOf(context, sport).map((player_id) => ({ player_id })),
    },
    Mutation: {
      watch_player(_parent, { sport, player_id }: Watch, context) {
        const isKnown = seasonOf(context.world, { sport })?.players.has(player_id);
        refuseIf(!isKnown && 'There is no such player.', 'not_found');
        setWatchlist(context, sport, [player_id, ...watchlistOf(context, sport)]);
        return { player_id };
      },
      unwatch_player(_parent, { sport, player_id }: Watch, context) {
        const others = watchlistOf(context, sport).filter((id) => id !== player_id);
        return setWatchlist(context, sport, others);
      },
      unwatch_all_players: (_parent, { sport }, context) => setWatchlist(context, sport, []),
    },
  },
};
