import { weakMapMemoize } from 'reselect';
import { LEAGUE_TYPE } from '@/constants/league';
import { DEFAULT_ROSTER_POSITIONS } from '@/constants/league_defaults';
import type { RootState } from '@/core/store';
import { checkIsBeforeSeason, convertLeagueRosterPositionsToPositionList } from '@/rules/league';
import { getResearchPanelParameters } from '@/rules/reports';
import {
  getDefaultScoringSettingsForScoringType,
  getDefaultsOfRows,
  SCORING_SETTINGS,
} from '@/rules/scoring';
import { getRankingSuffixType } from '@/state/league';
import { getHasStartedGamesForRound } from '@/state/score';
import { EPlayerListType, type ListPlace, type ListSettings, type Period } from './types';

const DAILY_DRAFT_GROUPS = ['Passing', 'Rushing', 'Receiving'];

const getDailyDraftScoring = weakMapMemoize((sport: string) =>
  getDefaultsOfRows(
    (SCORING_SETTINGS[sport] ?? []).filter((row) =>
      DAILY_DRAFT_GROUPS.includes(row.grouping ?? ''),
    ),
  ),
);

const listPositions = weakMapMemoize(convertLeagueRosterPositionsToPositionList);

const findLeague = ({ league }: RootState, { leagueId = '' }: ListPlace) =>
  league.leaguesMap[leagueId] as RootState['league']['leaguesMap'][string] | undefined;

/** What the league, or else the sport's calendar, says about a list, whatever its settings. */
export function getListCalendar(state: RootState, place: ListPlace) {
  const { sport } = place;
  const league = findLeague(state, place);
  const calendar = state.sportInfo[sport];
  const seasonType = calendar?.season_type ?? 'regular';
  const leg = league?.settings.leg;
  return {
    season: league?.season ?? calendar?.season ?? '',
    seasonType,
    currentWeek: (seasonType === 'regular' ? calendar?.week : leg) || 1,
    ownershipMaxWeek: leg || calendar?.leg,
    positions: listPositions(league?.roster_positions ?? DEFAULT_ROSTER_POSITIONS[sport], sport),
  };
}

export type ListCalendar = ReturnType<typeof getListCalendar>;

/** The lines that tell most at this time of the year. The leaders are ranked by their season. */
export function getDefaultSettings(state: RootState, place: ListPlace): ListSettings {
  const { sport } = place;
  const league = findLeague(state, place);
  const calendar = state.sportInfo[sport];
  const { season: ownSeason, seasonType, currentWeek } = getListCalendar(state, place);
  const types =
    !league && sport === 'nfl' && ({ scoringType: 'ppr', leagueType: 'redraft' } as const);

  const isDraftTime = league
    ? checkIsBeforeSeason(league) || league.status === 'complete'
    : seasonType === 'pre' || seasonType === 'off';
  if (isDraftTime) return { statType: 'adp', period: 'season_total', season: ownSeason, ...types };

  const isRankings = place.listType === EPlayerListType.LEADERS;
  const research = [sport, seasonType, ownSeason, currentWeek, {}, isRankings] as const;
  const { type, season = ownSeason } = getResearchPanelParameters(...research);
  if (type === 'season_proj') return { statType: 'proj', period: 'season_total', season, ...types };
  if (type === 'season_stats') {
    const week = isRankings ? 0 : (calendar?.display_week ?? calendar?.week);
    return { statType: 'stats', period: week || 'season_total', season, ...types };
  }
  const hasBegun =
    isRankings &&
    sport === 'nfl' &&
    getHasStartedGamesForRound(state, sport, season, seasonType, currentWeek);
  return { statType: hasBegun ? 'stats' : 'proj', period: currentWeek, season, ...types };
}

/** How a list counts points and which drafts it goes by: as chosen, or else as the league does. */
export function getListScoring(state: RootState, place: ListPlace, settings: ListSettings) {
  const { sport, leagueId = '' } = place;
  const league = findLeague(state, place);
  const isDynasty = settings.leagueType === 'dynasty';
  const chosen = settings.scoringType && `${isDynasty ? 'dynasty_' : ''}${settings.scoringType}`;
  const suffix = chosen ?? getRankingSuffixType(state, leagueId);
  const ofDraft = state.draft.draftsMap[league?.draft_id ?? '']?.metadata?.scoring_type;
  // Basketball has one ranking.
  const scoringType = sport === 'nba' ? 'std' : (ofDraft ?? suffix);
  const isOverridden = sport === 'nba' || place.listType === EPlayerListType.LEADERS;
  const ranking = `${settings.statType === 'adp' ? 'adp' : 'pts'}_${isOverridden ? scoringType : suffix}`;
  return {
    scoringType,
    orderBy: settings.statType === 'dadp' ? 'adp_dd_ppr' : ranking,
    leagueType: isDynasty ? LEAGUE_TYPE.DYNASTY : (league?.settings.type ?? LEAGUE_TYPE.REDRAFT),
    scoringSettings:
      place.gameType === 'daily_drafts'
        ? getDailyDraftScoring(sport)
        : (league?.scoring_settings ?? getDefaultScoringSettingsForScoringType(sport, chosen)),
  };
}

/** Nobody is rostered in a week that the league has not reached. */
export function getOwnershipWeek(calendar: ListCalendar, period: Period): number {
  const { seasonType, currentWeek, ownershipMaxWeek = 0 } = calendar;
  if (seasonType === 'off') return 1;
  return (
    Math.min(typeof period === 'number' ? period : currentWeek, ownershipMaxWeek) || currentWeek
  );
}
