export { getLolScoringSettings } from './league_of_legends';
export { getDefaultsOfRows, type ScoringSettingRow, type StatMap } from './row';
export {
  DEFAULT_SCORING_SETTINGS,
  getDefaultScoringSettingsForScoringType,
  SCORING_SETTINGS,
} from './settings';
