export { enhanceWithTeamRankingsData, initTeamData, RankType } from './offense_ranks';
export { generateTeamRankings, getTeamRankingSeason } from './rankings';
export { getTeamColors } from './team_colors';
export {
  getFullTeamName,
  getTeamKey,
  indexTeamsForSearch,
  listFollowable,
  searchTeams,
  sortByCode,
} from './team_search';
export {
  generateTeamMetadata,
  getFormattedTeamRecord,
  getOwnerLabel,
  getRecordText,
  getTeamAvatar,
  getTeamName,
} from './team_texts';
