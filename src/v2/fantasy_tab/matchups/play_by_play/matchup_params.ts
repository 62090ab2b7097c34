/*
 * Turns a matchup of two roster ids into the plain values that the play-by-play screen takes, and
 * then decides which team comes first. getPlayByPlayParams reads the store and captures lineups,
 * owners and names as they are at the call. putViewerFirst works on those values alone, with the
 * viewer's id and the league's kind, and reduces each team to what the lists of plays need.
 */
import type { RootState } from '@/core/store';
import { REGULAR_SEASON } from '@/features/scores/player_points/player_lines';
import { getTeamName } from '@/rules/teams';
import { getRosterMatchup, getTeamOwner, type Matchup } from '@/state/league';
import type { MatchupFooterProps } from '../header/footer_panel';

export interface PlaysOfWeek {
  leagueId: string;
  sport: string;
  season: string;
  season_type: string;
  week: number;
}

type Leg = Pick<Matchup, 'roster_id' | 'starters' | 'players'>;

export interface PlayByPlayParams extends PlaysOfWeek {
  matchupRoster1: Leg;
  matchupRoster2: Leg;
  userId1?: string;
  userId2?: string;
  teamName1: string;
  teamName2: string;
}

export function getPlayByPlayParams(
  state: RootState,
  matchup: MatchupFooterProps,
): PlayByPlayParams {
  const { leagueId, week } = matchup;
  // A league that is not in the map yields fallback strings, so the parameters can still be built.
  const { sport = '', season = '' } = state.league.leaguesMap[leagueId] ?? {};
  const [first, second] = [matchup.rosterId1, matchup.rosterId2].map((rosterId) => {
    // Without a leg for that week the starters and players stay undefined, while the roster id is
    // kept; putViewerFirst turns the gap into an empty list.
    const { starters, players } = getRosterMatchup(state, leagueId, week, rosterId).leg ?? {};
    const owner = getTeamOwner(state, leagueId, rosterId);
    const leg = { roster_id: rosterId, starters, players };
    return { leg, userId: owner?.user_id, name: getTeamName(owner, rosterId) };
  });
  return {
    ...{ leagueId, sport, season, week },
    season_type: REGULAR_SEASON,
    matchupRoster1: first.leg,
    matchupRoster2: second.leg,
    userId1: first.userId,
    userId2: second.userId,
    teamName1: first.name,
    teamName2: second.name,
  };
}

/** A defence is listed under its team's code, and has no plays of its own. */
const NFL_TEAM_CODES = (
  'ARI ATL BAL BUF CAR CHI CIN CLE DAL DEN DET GB HOU IND JAC JAX KC LA LAC LAR LV MIA MIN NE NO ' +
  'NYG NYJ OAK PHI PIT SD SEA SF TB TEN WAS'
).split(' ');

/** The two teams, the viewer's own first, each with the players whose plays count. */
export function putViewerFirst(
  params: PlayByPlayParams,
  viewerId: string | undefined,
  isBestball: boolean,
) {
  // Best ball follows the whole roster, other leagues the starters: of starters 10 and LV only 10
  // is left. The check on userId matters when nobody is signed in, because a team without an owner
  // would otherwise match undefined with undefined and pass for the viewer's.
  const toTeam = (leg: Leg, name: string, userId?: string) => ({
    rosterId: leg.roster_id,
    name,
    isOwn: !!userId && userId === viewerId,
    playerIds: (leg[isBestball ? 'players' : 'starters'] ?? []).filter(
      (id) => !NFL_TEAM_CODES.includes(id),
    ),
  });
  const first = toTeam(params.matchupRoster1, params.teamName1, params.userId1);
  const second = toTeam(params.matchupRoster2, params.teamName2, params.userId2);
  // The teams change places only if the second alone is the viewer's; in a matchup he merely
  // watches, the given order stays.
  return second.isOwn && !first.isOwn ? [second, first] : [first, second];
}
