export { drawPlayoffBrackets, getPlaceLabel } from './brackets';
export { type FirstRoundMatch, getPlayoffBracketConfiguration } from './first_round';
export { getPreviewBracketRounds, type PreviewMatchup, type PreviewSlot } from './preview';
export {
  getClinchedPlayoffsMap,
  getGamesRemainingUntilPlayoffs,
  getSortedPlayoffSeedRostersInDivisions,
} from './race';
export {
  getPartnerWeek,
  getSeasonWeeks,
  getTotalWeeksForLeague,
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
