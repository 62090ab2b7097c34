export { getRawStatsList, getStatsList, getStatsText } from './chips';
export {
  getPlayerRankFieldsByPosition,
  getRecPctFromStats,
  getRecYptFromStats,
  PlayerStatFields,
  type RankField,
} from './fields';
export { formatPlayers } from './fold';
export { TeamStatFields } from './football/fields';
export { formatStat } from './formats';
export { buildPlayerStatsTable, getPlayersOf, type PlayerStatsTableCell } from './game_tables';
export {
  findLeader,
  GAME_LEADERS,
  getToldStats,
  SEASON_LEADERS,
  type TopPerformerStat,
} from './leaders';
export {
  getStatRatingColor,
  getStatRatingColorForSeason,
  getTeamRankingColor,
  RATING_COLORS,
} from './ratings';
export { DEFAULT_STAT_KEYS, getStatSummaryChips, PER_GAME_KEYS, type StatSummary } from './summary';
export { type ComparedStat, sumUpFootballTeam } from './team_comparison';
export type { FieldsByPosition, StatChip, Stats } from './types';
