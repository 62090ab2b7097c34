import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import { generateLeagueDescription } from '@/rules/league';
import { getRosterMatchup, getUserRosterId, type League, type Matchup } from '@/state/league';
import type { SportInfo } from '@/state/sport_info';
import { isGreaterThan } from '@/utils/ids';

export interface MatchupSide {
  teamName: string;
  teamAvatar?: string | null;
  points: number;
  projection: number;
}

/** What a league's card shows. */
export interface LeagueRow {
  leagueName: string;
  leagueAvatar?: string | null;
  sport: string;
  status: League['status'];
  leagueDescription: string;
  isUnread: boolean;
  week: number;
  isMatchupComplete: boolean;
  /** The user's side, then the opponent's; empty while there is nobody to play. */
  matchup: readonly MatchupSide[];
  joinedTeams: number;
  teamCount: number;
}

const NO_NAME = '-';

const getLeague = ({ league }: RootState, leagueId: string): League | undefined =>
  league.leaguesMap[leagueId];

const getWeek = (league: League | undefined) => Math.max(1, league?.settings?.leg ?? 0);

const getUserMatchup = (state: RootState, leagueId: string) =>
  getRosterMatchup(
    state,
    leagueId,
    getWeek(getLeague(state, leagueId)),
    getUserRosterId(state, leagueId, state.auth.user?.user_id),
  );

const getPoints = ({ custom_points, points, proj_points }: Matchup) => ({
  points: custom_points ?? points ?? 0,
  projection: proj_points ?? 0,
});

function isPast({ season }: League, week: number, calendar: SportInfo | undefined): boolean {
  if (!calendar) return false;
  // Some sports have several seasons a year, told apart by a word: seasons compare as texts.
  return season < calendar.season || (season === calendar.season && week < calendar.leg);
}

/** Each card has a selector of its own, so that news of one league costs the others nothing. */
export const createLeagueRowSelector = () =>
  createSelector(
    [
      getLeague,
      getUserMatchup,
      ({ league }: RootState, leagueId: string) => league.rostersInLeague[leagueId],
      ({ league }: RootState, leagueId: string) => league.usersInLeagueMap[leagueId],
      (state: RootState, leagueId: string) =>
        state.sportInfo[getLeague(state, leagueId)?.sport ?? ''],
    ],
    (league, { leg, opponentLeg }, rosters = [], users = {}, calendar): LeagueRow | undefined => {
      if (!league) return undefined;
      const week = getWeek(league);

      const describeSide = (side: Matchup, isUser: boolean): MatchupSide => {
        const roster = rosters.find(({ roster_id }) => roster_id === side.roster_id);
        const owner = users[roster?.owner_id ?? ''];
        const named = league.matchup_legs?.find(({ roster_id }) => roster_id === side.roster_id);
        // Users know their own team; the others are also known by their people.
        const person = isUser ? undefined : owner;
        return {
          teamName:
            owner?.metadata?.team_name || person?.display_name || named?.team_name || NO_NAME,
          teamAvatar: owner?.metadata?.avatar || person?.avatar || named?.team_avatar,
          ...getPoints(side),
        };
      };

      return {
        leagueName: league.name,
        leagueAvatar: league.avatar,
        sport: league.sport,
        status: league.status,
        leagueDescription: generateLeagueDescription(league),
        isUnread: isGreaterThan(league.last_message_id, league.last_read_id),
        week,
        isMatchupComplete: isPast(league, week, calendar),
        matchup:
          leg && opponentLeg ? [describeSide(leg, true), describeSide(opponentLeg, false)] : [],
        joinedTeams: rosters.filter((roster) => roster.owner_id).length,
        teamCount: league.total_rosters,
      };
    },
  );
