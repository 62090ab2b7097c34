export {
  findSeason,
  isSameSeason,
  latestFirst,
  listFreeYears,
  listPastSeasons,
  type PastSeason,
} from './seasons';
export { getWinPercentText, sortHistoryStandings } from './standings';
export { getTrophyData, type TrophyData, type TrophyType, toTrophyMetadata } from './trophies';
export type * from './types';
