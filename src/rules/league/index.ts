export { fillBestLineup } from './best_ball';
export { carryRules } from './carried_rules';
export { DEFAULT_MASCOT, getDefaultMascotForUser } from './default_mascot';
export {
  generateLeagueDescription,
  getLeagueTypeText,
  getRankingSuffixTypeForLeague,
  getReceptionTypeForLeague,
} from './description';
export {
  type DivisionData,
  generateDivisions,
  getDivisionDataFromLeague,
  getDivisionDefaultAvatar,
} from './divisions';
export {
  type FuturePick,
  formatPickTrade,
  getPickHolder,
  getPickKey,
  getTradableSeasons,
  movePicks,
  parsePickKey,
  parsePickTrade,
  type RosterDraftPick,
  UNKNOWN_RECEIVER,
} from './future_picks';
export { areKeepersFixed, getKeeperDeadlineOf } from './keepers';
export {
  checkIsAllowDropping,
  checkIsAllowPickupPlayers,
  checkIsAllowPreDraftPickups,
  checkIsAllowPreDraftTrading,
  checkIsAllowSeasonEndPickups,
  checkIsAllowTrading,
  checkIsBeforeSeason,
  checkIsDynastyLeague,
  checkIsKeeperLeague,
  checkIsKeeperOrDynastyLeague,
  checkIsPlayerValidForPickupForLeague,
  hasPassedTradeDeadline,
  isHeldByGame,
} from './league_checks';
export { getMedian } from './median';
export { getIsShowLeagueCommishPromo, isOfferExpired, OPEN_STATUSES } from './offers';
export { countOpenGames, getFirstOpenRound, getLastOpenRound, isWeeklyPool } from './pool_games';
export { type PoolRank, rankPoolEntries } from './pool_standings';
export { getPredraftRewardData } from './predraft_rewards';
export { getPresentWeek } from './present_week';
export { seasonsAYear, shiftSeason, shiftYear } from './season_names';
export {
  arePlayoffsFixed,
  findBudgetFault,
  findSettingsFault,
  LONGEST_LEAGUE_NAME,
} from './settings_faults';
export {
  BENCH,
  convertLeagueRosterPositionsToPositionList,
  EMPTY_SLOT,
  isIdp,
  isIdpLeague,
  isStartingSlot,
  type Positions,
  positionsOf,
  RESERVE,
  slotAdmits,
  TAXI,
} from './slots';
export { sortRostersByLeagueStanding, sortRostersForStandings } from './standing';
export type * from './types';
export { VALID, type ValidationResult } from './validation_result';
export * from './waiver_results';
