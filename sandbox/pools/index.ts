import { type Domain, requireUser } from '../domain';
import { findOwnLeague, findRoster } from '../leagues/state';
import { visiblePicksOf } from './entries';
import { mutations } from './mutations';
import { routes } from './routes';

/** Bracket pools: leagues whose rosters are entries, each with its picks for a tournament. */
export const poolsDomain: Domain = {
  directory: __dirname,
  records: { tournamentPicks: () => new WeakMap() },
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
        return picks.filter(({ round }) => round === (args.round ?? round));
      },
    },
    Mutation: mutations,
  },
  routes,
};
