export { getScoreBreakdown } from './breakdown';
export { calcScore } from './calc_score';
export { dynamicProjection } from './dynamic_projection';
export { getLolScoringSettings } from './league_of_legends';
export {
  describeScoring,
  getPresetScoring,
  getScoringRowsOf,
  getUnitsPerPoint,
  isStandardScoring,
  listScored,
  type ScoringPreset,
} from './league_rows';
export { defaultLeagueScoringSettings, LOL_POOL_SCORING, planLeague } from './new_league';
export { formatPoints, getScoreValueDisplay } from './points_texts';
export { getDefaultsOfRows, type ScoringSettingRow, type StatMap } from './row';
export {
  DEFAULT_SCORING_SETTINGS,
  getDefaultScoringSettingsForScoringType,
  SCORING_SETTINGS,
} from './settings';
export { getPlayerStatLookUpKey } from './stat_key';
