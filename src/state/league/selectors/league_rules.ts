import { isBracketLeague } from '@/constants/sports';
import type { RootState } from '@/core/store';
import {
  BENCH,
  checkIsAllowDropping,
  checkIsAllowPickupPlayers,
  checkIsAllowPreDraftPickups,
  checkIsAllowSeasonEndPickups,
  checkIsAllowTrading,
  generateLeagueDescription,
  getRankingSuffixTypeForLeague,
} from '@/rules/league';
import { selectLeague } from './inputs';
import { getMyRosterId } from './members';
import { getTradableRostersData } from './rosters';

const hasTeam = (state: RootState, leagueId: string) =>
  getMyRosterId(state, leagueId) !== undefined;

/**
 * Of the leagues in which the user has a team, only earlier seasons are missing in his list. One that
 * has gone on without him stays there, and names its successor.
 */
const isRenewed = ({ league }: RootState, leagueId: string) =>
  !league.leagues.includes(leagueId) || !!league.leaguesMap[leagueId]?.metadata?.next_league_id;

/** Whether the signed-in user can make and answer offers now. */
export function getIsShowLeagueTrade(state: RootState, leagueId: string): boolean {
  const league = selectLeague(state, leagueId);
  const hasPlayers =
    league?.sport !== 'lounge' && !isBracketLeague(league?.sport, league?.season_type);
  return (
    hasPlayers &&
    hasTeam(state, leagueId) &&
    getTradableRostersData(state, leagueId).tradableRosterIds.length > 0 &&
    checkIsAllowTrading(league, { isRenewed: isRenewed(state, leagueId) })
  );
}

/** Whether the signed-in user can add players now. */
export const getIsAllowPickupPlayers = (state: RootState, leagueId: string): boolean =>
  hasTeam(state, leagueId) &&
  checkIsAllowPickupPlayers(selectLeague(state, leagueId), {
    isRenewed: isRenewed(state, leagueId),
  });

export const getIsAllowDropping = (state: RootState, leagueId: string): boolean =>
  checkIsAllowDropping(selectLeague(state, leagueId), { isRenewed: isRenewed(state, leagueId) });

export const checkIsAllowPreDraftPickupPlayers = (state: RootState, leagueId: string) =>
  hasTeam(state, leagueId) && checkIsAllowPreDraftPickups(selectLeague(state, leagueId));

/** The season is over and teams still change: screens show the roster, not the last week's leg. */
export const checkIsAllowSeasonEndTransitionPickupPlayers = (state: RootState, leagueId: string) =>
  checkIsAllowSeasonEndPickups(selectLeague(state, leagueId));

export function getLeagueDescriptionDetail(state: RootState, leagueId: string): string {
  const league = selectLeague(state, leagueId);
  return league ? generateLeagueDescription(league) : '';
}

export function getRankingSuffixType(state: RootState, leagueId: string): string {
  const { settings, scoring_settings, roster_positions } = selectLeague(state, leagueId) ?? {};
  return getRankingSuffixTypeForLeague(settings, scoring_settings, roster_positions);
}

export const getTotalBenchSlotsForRoster = (state: RootState, leagueId: string): number =>
  selectLeague(state, leagueId)?.roster_positions.filter((slot) => slot === BENCH).length ?? 0;
