import { LEAGUE_TYPE } from '@/constants/league';
import {
  DEFAULT_DYNASTY_ROSTER_POSITIONS,
  DEFAULT_ROSTER_POSITIONS,
  GET_DEFAULT_LEAGUE_SETTINGS_BY_SPORT,
} from '@/constants/league_defaults';
import type { LeagueTemplate } from '../league';
import { getDefaultsOfRows } from './row';
import { POINTS_PER_RECEPTION, SCORING_SETTINGS } from './settings';

/** The scoring that a new league starts from. It is a fresh record: the caller may change it. */
export function defaultLeagueScoringSettings(
  scoringType = 'ppr',
  sport = 'nfl',
  isDailyDraft = false,
): Record<string, number> {
  const rows = SCORING_SETTINGS[sport === 'nba' && isDailyDraft ? 'nba_dfs' : sport];
  const rec = POINTS_PER_RECEPTION[scoringType];
  return { ...getDefaultsOfRows(rows ?? []), ...(rec !== undefined && { rec }) };
}

export function getDefaultLeagueSettings(
  sport: string,
  scoringType: string,
  teamCount: number,
  season: string,
  leagueType?: number,
): LeagueTemplate {
  const seasonType = 'regular';
  const isDynasty = leagueType === LEAGUE_TYPE.DYNASTY;
  const slots = isDynasty ? DEFAULT_DYNASTY_ROSTER_POSITIONS : DEFAULT_ROSTER_POSITIONS;
  return {
    sport,
    seasonType,
    season,
    name: 'My League',
    rosterPositions: slots[sport] ?? [],
    scoringSettingsMap: defaultLeagueScoringSettings(sport === 'nfl' ? scoringType : '', sport),
    settingsMap: {
      ...GET_DEFAULT_LEAGUE_SETTINGS_BY_SPORT(sport, season, seasonType, leagueType),
      num_teams: teamCount,
    },
  };
}
