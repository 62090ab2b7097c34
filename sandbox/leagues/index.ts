import { type Domain, requireUser, type World } from '../domain';
import { CURRENT_WEEK } from '../sport/calendar';
import { announceLeg } from './announcements';
import { historyMutations } from './history_mutations';
import { leagueMutations } from './league_mutations';
import { memberMutations } from './member_mutations';
import { queries } from './queries';
import { rosterMutations } from './roster_mutations';
import { scheduleMutations } from './schedule_mutations';
import { scoreLeg } from './scoring';
import { seedLeagues } from './seeds';
import { findOwnLeague, rosterRecord } from './state';

/** Scores a leg again as soon as one of its starters has done something, and tells the league. */
function followGames(world: World): void {
  world.football.onChange(({ playerIds }) => {
    for (const state of world.leagues.values()) {
      for (const leg of state.legs.get(CURRENT_WEEK)?.values() ?? []) {
        if (!leg.starters.some((playerId) => playerIds.includes(playerId))) continue;
        scoreLeg(world, state, leg);
        announceLeg(world, leg);
      }
    }
  });
}

export const leaguesDomain: Domain = {
  directory: __dirname,
  records: { leagues: () => new Map() },
  seed(world) {
    seedLeagues(world);
    followGames(world);
  },
  resolvers: {
    Query: queries,
    Mutation: {
      ...rosterMutations,
      ...scheduleMutations,
      ...leagueMutations,
      ...memberMutations,
      ...historyMutations,
    },
  },
  routes: {
    '/views/standings/:leagueId': ({ params }, context) => {
      const { world } = context;
      const { members, rosters } = findOwnLeague(world, params.leagueId, requireUser(context));
      return {
        league_users: [...members.values()],
        rosters: [...rosters.values()].map((roster) => rosterRecord(world, roster)),
      };
    },
    /** Games are picked in basketball leagues only, and there are none here. */
    '/matchup_picks/:sport/:seasonType/:season/:week/counts': () => ({}),
  },
  topics: {
    league: (leagueId, { user_id: userId }, world) =>
      world.leagues.get(leagueId)?.members.has(userId) ?? false,
  },
};
