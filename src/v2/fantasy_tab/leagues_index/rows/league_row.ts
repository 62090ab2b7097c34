import { createSelector } from 'reselect';
import { isBracketLeague } from '@/constants/sports';
import type { RootState } from '@/core/store';
import {
  checkIsBeforeSeason,
  checkIsKeeperOrDynastyLeague,
  generateLeagueDescription,
  getPresentWeek,
} from '@/rules/league';
import { getLegPoints } from '@/rules/matchups/averages';
import { getOwnerLabel, getRecordText } from '@/rules/teams';
import {
  getIsWeekComplete,
  getMatchupRosterData,
  getMyRosterId,
  isHalfHeld,
  type League,
  type Matchup,
  selectLeague,
} from '@/state/league';
import { isGreaterThan } from '@/utils/ids';
import { sumOf } from '@/utils/numbers';

export interface MatchupSide {
  teamName: string;
  teamAvatar?: string | null;
  record: string;
  /** Both are missing until all weeks of the matchup are here. */
  points?: number;
  projection?: number;
}

/** What a league's card shows. */
export interface LeagueRow {
  leagueName: string;
  leagueAvatar?: string | null;
  sport: string;
  status: League['status'];
  leagueDescription: string;
  isUnread: boolean;
  isBeforeSeason: boolean;
  /** Its members fill in brackets, and have neither teams nor matchups. */
  isPool: boolean;
  /** The user's; empty before the season, and without a team. */
  record: string;
  /** The weeks whose points are shown: both of a playoff round that lasts two, once they are held. */
  weeks: readonly number[];
  /** The other of those two, as long as it isn't here. */
  missingWeek?: number;
  isMatchupComplete: boolean;
  /** Whose chances show, in a best-ball league whose week isn't over. */
  outlook?: { leagueId: string; week: number; rosterId: number };
  /** The user has a team that may trade or claim players. */
  hasTransactions: boolean;
  /** The user's side, then the opponent's; empty while there is nobody to play. */
  matchup: readonly MatchupSide[];
  /** Missing until the teams are here. */
  joinedTeams?: number;
  teamCount: number;
}

const NO_NAME = '-';

const getUserMatchup = (state: RootState, leagueId: string) =>
  getMatchupRosterData(
    state,
    leagueId,
    getPresentWeek(selectLeague(state, leagueId)),
    getMyRosterId(state, leagueId),
  );

/** Each card has a selector of its own, so that news of one league costs the others nothing. */
export const createLeagueRowSelector = () =>
  createSelector(
    [
      selectLeague,
      getUserMatchup,
      ({ league }: RootState, leagueId: string) => league.rostersInLeague[leagueId],
      ({ league }: RootState, leagueId: string) => league.usersInLeagueMap[leagueId],
      (state: RootState, leagueId: string) =>
        getIsWeekComplete(state, leagueId, getPresentWeek(selectLeague(state, leagueId))),
      getMyRosterId,
    ],
    (league, legs, teams, users = {}, isMatchupComplete, myRosterId): LeagueRow | undefined => {
      if (!league) return undefined;
      const rosters = teams ?? [];
      const isBeforeSeason = checkIsBeforeSeason(league);
      const isPool = isBracketLeague(league.sport, league.season_type);
      const own = [legs.matchupRoster1, legs.secondWeekMatchupRoster1].filter((leg) => !!leg);
      const opposed = [legs.matchupRoster2, legs.secondWeekMatchupRoster2].filter((leg) => !!leg);
      const isHalf = isHalfHeld(league, legs);
      const myRoster = rosters.find(({ roster_id }) => roster_id === myRosterId);

      // Until the matchup is over, what is settled already counts with what it has brought.
      const expect = (leg: Matchup) => {
        const isSettled = leg.custom_points != null || leg.round < getPresentWeek(league);
        return isSettled && !isMatchupComplete ? getLegPoints(leg) : (leg.proj_points ?? 0);
      };
      const describeSide = (sideLegs: Matchup[], isUser: boolean): MatchupSide => {
        const [side] = sideLegs;
        const roster = rosters.find(({ roster_id }) => roster_id === side.roster_id);
        const owner = users[roster?.owner_id ?? ''];
        const named = league.matchup_legs?.find(({ roster_id }) => roster_id === side.roster_id);
        // Users know their own team; the others are also known by their people, and right after a
        // draft all are: the league's record has no names yet.
        const person = isUser && named ? undefined : owner;
        const isOwnerless = !!roster && !roster.owner_id;
        const label = isOwnerless ? getOwnerLabel(undefined, side.roster_id) : NO_NAME;
        return {
          teamName: owner?.metadata?.team_name || person?.display_name || named?.team_name || label,
          teamAvatar: owner?.metadata?.avatar || person?.avatar || named?.team_avatar,
          record: getRecordText(roster),
          ...(!isHalf && {
            points: sumOf(sideLegs.map((leg) => getLegPoints(leg))),
            projection: sumOf(sideLegs.map(expect)),
          }),
        };
      };

      return {
        leagueName: league.name,
        leagueAvatar: league.avatar,
        sport: league.sport,
        status: league.status,
        leagueDescription: generateLeagueDescription(league),
        isUnread: isGreaterThan(league.last_message_id, league.last_read_id),
        isBeforeSeason,
        isPool,
        record: isBeforeSeason || isPool ? '' : getRecordText(myRoster),
        weeks: own.map(({ round }) => round).sort((one, other) => one - other),
        missingWeek: isHalf && legs.matchupRoster2 ? legs.secondWeekPlayoffRound : undefined,
        isMatchupComplete,
        outlook:
          league.settings.best_ball && myRosterId !== undefined && !isMatchupComplete
            ? { leagueId: league.league_id, week: getPresentWeek(league), rosterId: myRosterId }
            : undefined,
        hasTransactions:
          !isPool &&
          myRosterId !== undefined &&
          (league.status !== 'complete' || checkIsKeeperOrDynastyLeague(league)),
        matchup: legs.matchupRoster2 ? [describeSide(own, true), describeSide(opposed, false)] : [],
        joinedTeams: teams?.filter((roster) => roster.owner_id).length,
        teamCount: league.total_rosters,
      };
    },
  );
