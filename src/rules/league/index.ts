export { fillBestLineup } from './best_ball';
export { DEFAULT_MASCOT, getDefaultMascotForUser } from './default_mascot';
export {
  generateLeagueDescription,
  getRankingSuffixTypeForLeague,
  getReceptionTypeForLeague,
} from './description';
export {
  type FuturePick,
  formatPickTrade,
  getPickHolder,
  getPickKey,
  getTradableSeasons,
  movePicks,
  type PickTrade,
  parsePickKey,
  parsePickTrade,
  type RosterDraftPick,
  UNKNOWN_RECEIVER,
} from './future_picks';
export {
  checkIsAllowPickupPlayers,
  checkIsAllowPreDraftPickups,
  checkIsAllowPreDraftTrading,
  checkIsAllowSeasonEndPickups,
  checkIsAllowTrading,
  checkIsBeforeSeason,
  checkIsDynastyLeague,
  checkIsKeeperLeague,
  checkIsKeeperOrDynastyLeague,
} from './league_checks';
export { getIsShowLeagueCommishPromo, isOfferExpired, OPEN_STATUSES } from './offers';
export { type FirstRoundMatch, getPlayoffBracketConfiguration } from './playoff_bracket';
export { countOpenGames, getLastOpenRound, isWeeklyPool } from './pool_games';
export { type PoolRank, rankPoolEntries } from './pool_standings';
export { getPredraftRewardData, type PredraftReward } from './predraft_rewards';
export {
  BENCH,
  convertLeagueRosterPositionsToPositionList,
  EMPTY_SLOT,
  isIdp,
  isIdpLeague,
  isStartingSlot,
  type Positions,
  RESERVE,
  slotAdmits,
  TAXI,
} from './slots';
export { sortRostersByLeagueStanding, sortRostersForStandings } from './standing';
export type { LeagueRules } from './types';
export * from './waiver_results';
