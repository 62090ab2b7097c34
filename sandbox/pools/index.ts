/*
 * Ties the bracket pools into the sandbox: the record that holds the picks, the events that lead
 * to scoring, and the resolvers and routes.
 */
import { type Domain, requireUser } from '../domain';
import { findOwnLeague, findRoster } from '../leagues/state';
import { visiblePicksOf } from './entries';
import { mutations } from './mutations';
import { pickOpenedRounds } from './predictions';
import { routes } from './routes';
import { followTournament, scoreAnew } from './scoring';

/** Bracket pools: leagues whose rosters are entries, each with its picks for a tournament. */
export const poolsDomain: Domain = {
  directory: __dirname,
  records: { tournamentPicks: () => new WeakMap() },
  hears: {
    games_changed: followTournament,
    // The order matters: made-up members fill the rounds that have just opened, so that
    // followTournament runs with those picks in place.
    week_turned: (world, change) => {
      pickOpenedRounds(world, change);
      followTournament(world, change);
    },
    scoring_changed: (world, { state }) => scoreAnew(world, state),
  },
  resolvers: {
    Query: {
      tournament_picks: (_parent, args, context) => {
        const viewer = requireUser(context);
        const state = findOwnLeague(context.world, args.league_id, viewer);
        const picks = visiblePicksOf(
          context.world,
          state,
          findRoster(state, args.roster_id),
          viewer.user_id,
        );
        // Without a round in the arguments each pick's round is compared with itself, and all
        // visible picks stay.
        return picks.filter(({ round }) => round === (args.round ?? round));
      },
    },
    Mutation: mutations,
  },
  routes,
};
