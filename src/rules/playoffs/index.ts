export { drawPlayoffBrackets, isPlacementMatch } from './brackets';
export { type BracketRoundEntry, type BracketTeamSlot, getBracketRounds } from './columns';
export {
  countLowerBracketTeams,
  type FirstRoundMatch,
  getPlayoffBracketConfiguration,
} from './first_round';
export { getPreviewBracketRounds, type PreviewMatchup } from './preview';
export {
  getClinchedPlayoffsMap,
  getGamesRemainingUntilPlayoffs,
  getSortedPlayoffSeedRostersInDivisions,
  isInPlayoffs,
} from './race';
export {
  FIRST_PLAYOFF_WEEK,
  getPartnerWeek,
  getRoundWeeks,
  getSeasonWeeks,
  getTotalWeeksForLeague,
  getWeeksOfMatchup,
  type SeasonWeek,
} from './season_weeks';
export {
  PLAYOFF_ROUND_TYPE,
  PLAYOFF_SEED_TYPE,
  PLAYOFF_TYPE,
  type PlayoffBracketMatch,
  type PlayoffSettings,
} from './types';
export { type BracketWinner, getBracketWinner, getTopThreeBracketWinner } from './winners';
