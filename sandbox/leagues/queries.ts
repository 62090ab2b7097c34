/*
 * Answers the read-only questions about leagues, from a person's whole list down to the legs of
 * one week. Queries wrapped in `inLeague` share one path: the signed-in person's league is found
 * first, and the answer is then built from its state. Others gather leagues through
 * `listedLeaguesOf` or `leaguesOf` and filter them, while `findVisitedLeague` also serves callers
 * who are not signed in. Raw state is often passed through `leagueRecord`, `rosterRecord` or
 * `legRecord` before it goes out. The `metadata` query picks its answer from `KEPT_RECORDS` by
 * type.
 */
import { chatSummary } from '../chat/state';
import { type Context, type Person, type Resolver, requireUser, type World } from '../domain';
import { seasonOf } from '../sport/sports';
import { correctionsOf } from '../sport/stat_corrections';
import { historyOf } from './history';
import { playoffBrackets } from './playoffs';
import { standingsAfter } from './standings';
import {
  findOwnLeague,
  leagueRecord,
  leaguesOf,
  legRecord,
  matchupOf,
  rosterRecord,
  rostersOf,
} from './state';
import type { League, LeagueState, MatchupLeg } from './types';
import { findVisitedLeague, listedLeaguesOf } from './visitors';
import { reportOf } from './weekly_report';
import { legsOf, upToDate } from './weeks';

/** A query about one league, for its members. */
const inLeague =
  <Arguments>(answer: (state: LeagueState, args: Arguments, world: World) => unknown): Resolver =>
  (_parent, args, context: Context) =>
    answer(findOwnLeague(context.world, args.league_id, requireUser(context)), args, context.world);

type Season = Pick<League, 'sport' | 'season' | 'season_type'>;

/**
 * All three have to match, so leagues of one sport and year but of different season types stay
 * apart.
 */
const isOfSeason = ({ league }: LeagueState, { sport, season, season_type }: Season) =>
  league.sport === sport && league.season === season && league.season_type === season_type;

/** The team's own leg of the present week, then the opponent's, each with the team's name and picture. */
function presentMatchup(world: World, state: LeagueState, viewer: Person) {
  // Only the viewer's first team counts, even if he has several. Without a team the list of legs
  // is empty.
  const [roster] = rostersOf(state, viewer.user_id);
  const legs = roster ? matchupOf(state, state.league.settings.leg, roster.roster_id) : [];
  return legs.map((leg) => withTeam(world, state, leg));
}

function withTeam(world: World, { members, rosters }: LeagueState, leg: MatchupLeg) {
  // Name and picture come from the owner's member entry, the metadata of this league before his
  // general profile. If neither gives a name, roster 7 is shown as `Team 7`.
  const owner = members.get(rosters.get(leg.roster_id)?.owner_id ?? '');
  return {
    ...legRecord(world, leg),
    team_name: owner?.metadata.team_name ?? owner?.display_name ?? `Team ${leg.roster_id}`,
    team_avatar: owner?.metadata.avatar ?? owner?.avatar ?? null,
  };
}

/** What the `metadata` query answers, by type. */
const KEPT_RECORDS: Record<string, (key: string, context: Context) => object | undefined> = {
  stat_corrections(key, { world }) {
    // The key holds four parts in this order: `nfl:regular:2024:3` asks for week 3 of that season.
    // A season that is not found gives undefined, which the `metadata` query turns into null.
    const [sport, seasonType, season, week] = key.split(':');
    const played = seasonOf(world, { sport, season_type: seasonType, season });
    return played && correctionsOf(played, Number(week));
  },
  league_history: (leagueId, context) =>
    historyOf(context.world, findOwnLeague(context.world, leagueId, requireUser(context))),
  league_report(key, context) {
    // The key joins league and week with an underscore, so `42_5` is week 5 of league 42.
    const [leagueId, week] = key.split('_');
    const state = findOwnLeague(context.world, leagueId, requireUser(context));
    return reportOf(context.world, state, Number(week));
  },
};

export const queries: Record<string, Resolver> = {
  my_leagues: (_parent, _args, context) => {
    const viewer = requireUser(context);
    const { world } = context;
    // Later spreads win: where the chat summary and the league record share a key, the league's
    // value is the one sent.
    return listedLeaguesOf(world, viewer.user_id).map((state) => ({
      ...chatSummary(world, state.league.league_id, viewer),
      ...leagueRecord(state, viewer),
      matchup_legs: presentMatchup(world, state, viewer),
      users: [...state.members.values()],
      rosters: [...state.rosters.values()].map((roster) => rosterRecord(world, roster)),
    }));
  },

  search_leagues: (_parent, { term }, context) => {
    const viewer = requireUser(context);
    return listedLeaguesOf(context.world, viewer.user_id)
      .filter(({ league }) => league.name.toLowerCase().includes(term.toLowerCase()))
      .map((state) => leagueRecord(state, viewer));
  },

  owned_leagues: (_parent, { user_id: userId, ...season }, context) => {
    const viewer = requireUser(context);
    // The search runs over the viewer's leagues, not those of `userId`, so it finds only leagues
    // of the viewer in which the other person is a commissioner.
    return leaguesOf(context.world, viewer.user_id)
      .filter((state) => isOfSeason(state, season) && state.members.get(userId)?.is_owner)
      .map((state) => leagueRecord(state, viewer));
  },

  get_league_manual_history: inLeague(({ history }) => history),

  get_league: (_parent, { league_id: leagueId }, context) => {
    const { world, person } = context;
    const state = findVisitedLeague(context, leagueId);
    // A visitor who is not signed in has no list, so `is_listed` is false for him. `includes`
    // compares by identity, which needs both lookups to return the same state object.
    const listed = person ? listedLeaguesOf(world, person.user_id) : [];
    return { ...leagueRecord(state, person), is_listed: listed.includes(state) };
  },

  league_users: (_parent, { league_id: leagueId }, context) => [
    ...findVisitedLeague(context, leagueId).members.values(),
  ],

  league_user_by_user: (_parent, season, context) => {
    const { user_id: userId } = requireUser(context);
    // Gives the caller's own member entry in each of his leagues of that season, not the other
    // members.
    return leaguesOf(context.world, userId)
      .filter((state) => isOfSeason(state, season))
      .map(({ members }) => members.get(userId));
  },

  league_users_metadata: inLeague(({ members }, _args, { accounts }) =>
    [...members.keys()].map((userId) => {
      // Only this one field is taken from the account's metadata, so the rest of it does not go
      // out to fellow members. Without an account the field is undefined.
      const { betting_tier } = accounts.get(userId)?.metadata ?? {};
      return { user_id: userId, betting_tier };
    }),
  ),

  league_rosters: inLeague(({ rosters }, _args, world) =>
    [...rosters.values()].map((roster) => rosterRecord(world, roster)),
  ),

  league_playoff_bracket: inLeague((state) => playoffBrackets(state).bracket),
  league_playoff_loser_bracket: inLeague((state) => playoffBrackets(state).loserBracket),

  matchup_legs: inLeague<{ round: number }>((state, { round }, world) =>
    legsOf(world, state, round).map((leg) => legRecord(world, leg)),
  ),
  matchup_legs_raw: inLeague<{ round: number }>((state, { round }, world) =>
    legsOf(world, state, round),
  ),

  matchup_legs_related_to_roster: inLeague<{
    roster_id: number;
    /**
     * Both ends are included: 3 to 5 covers rounds 3, 4 and 5. Rounds for which no legs are stored
     * are passed over, and each of the others gives the team's leg together with its opponent's.
     */
    start_round: number;
    end_round: number;
  }>((state, { roster_id: rosterId, start_round: start, end_round: end }, world) =>
    [...state.legs.keys()]
      .filter((round) => round >= start && round <= end)
      .flatMap((round) => matchupOf(state, round, rosterId))
      .map((leg) => legRecord(world, upToDate(world, state, leg))),
  ),

  roster_standings: inLeague<{ round: number }>((state, { round }) => standingsAfter(state, round)),

  rosters_by_user: (_parent, { user_id: userId, ...season }, context) => {
    const viewer = requireUser(context);
    // As in `owned_leagues`, the viewer's leagues are searched, so another person's teams show
    // only where the two share a league. The league's name and picture are added to a copy, and
    // the stored metadata stays as it is.
    return leaguesOf(context.world, viewer.user_id)
      .filter((state) => isOfSeason(state, season))
      .flatMap((state) =>
        rostersOf(state, userId).map((roster) => ({
          ...rosterRecord(context.world, roster),
          metadata: {
            ...roster.metadata,
            league_name: state.league.name,
            league_avatar: state.league.avatar,
          },
        })),
      );
  },

  metadata(_parent, { type, key }, context) {
    // `type` comes from the request. `Object.hasOwn` keeps inherited names such as `constructor`
    // from being called as if they were entries. An unknown type and a record without data both
    // end in null.
    const data = Object.hasOwn(KEPT_RECORDS, type) ? KEPT_RECORDS[type](key, context) : undefined;
    const now = context.world.now();
    return data ? { type, key, data, created: now, last_updated: now } : null;
  },
};
