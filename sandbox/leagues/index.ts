import { type Domain, requireUser } from '../domain';
import { followProfile } from './announcements';
import { fillLeague } from './fill';
import { historyMutations } from './history_mutations';
import { leagueMutations } from './league_mutations';
import { memberMutations } from './member_mutations';
import { queries } from './queries';
import { redraftMutations } from './redraft_mutations';
import { rosterMutations } from './roster_mutations';
import { scheduleMutations } from './schedule_mutations';
import { addLolLeagues, seedLeagues } from './seeds';
import { playEarlierSeason } from './seeds/earlier_seasons';
import { findOwnLeague, rosterRecord } from './state';
import { followGames, followWeeks } from './weeks';

export const leaguesDomain: Domain = {
  directory: __dirname,
  records: { leagues: () => new Map() },
  seed: seedLeagues,
  hears: {
    profile_changed: followProfile,
    games_changed: followGames,
    week_turned: followWeeks,
    earlier_season_wanted: playEarlierSeason,
  },
  publicFields: ['get_league', 'league_users'],
  resolvers: {
    Query: queries,
    Mutation: {
      ...rosterMutations,
      ...scheduleMutations,
      ...leagueMutations,
      ...memberMutations,
      ...historyMutations,
      ...redraftMutations,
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
  },
  commands: { fill: fillLeague, lol: addLolLeagues },
  topics: {
    league: (leagueId, { user_id: userId }, world) =>
      world.leagues.get(leagueId)?.members.has(userId) ?? false,
  },
};
