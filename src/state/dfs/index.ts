/*
 * Gathers what other parts of the app can import from the DFS state: server operations, selectors,
 * socket events and types, all passed on from the neighbouring modules. The reducer isn't among
 * them, so it has to be imported by its own path. Loading this module also has one effect of its
 * own, the registration of selectors at its end.
 */
import { registerSelectorsLazily } from '@/core/store';

export {
  findProxiedLocation,
  getIsLocationBlocked,
  updateUserLocationEligibility,
} from './eligibility';
export { getEnabledPicksSports } from './enabled_sports';
export {
  cancelParlay,
  getLeagueParlaysQuery,
  getParlay,
  leagueParlays,
  myParlays,
  mySquadParlays,
  type NewParlay,
  onLeagueParlayCreated,
  onMyParlayCreated,
  onMyParlayStatusUpdated,
  placeParlay,
  updateParlay,
} from './entries';
export {
  attachUserTierQueryParamHelper,
  gamePickTotalsByDate,
  gamePickTotalsByWeek,
  getDayWindow,
  getUserTierFromState,
  pickPercentageForLineByGame,
  recentOutcomesByPlayer,
  recommendedLinesForSports,
  scoresForDFS,
} from './game_data';
export { getPickPercentageKey, getRecentOutcomesKey, type RecentOutcome } from './game_data_state';
export { getInGameSquadSports } from './in_game_sports';
export {
  type CopyStatus,
  getCopyStatusForParlay,
  getIsDailyDraftStatsInLeagueVisible,
  getIsLeagueSquadsActive,
  getIsOverUnderStatsInLeagueVisible,
  getParlayUsersInLeagueByGameId,
  getParlayUsersInLeagueByPlayerIdAndType,
  getParlayUsersInLeagueByPlayerIdForGameId,
  getPlayerBySubjectIdAndSport,
  getSquadLeagueIds,
  type ParlayUser,
} from './league_entries';
export {
  getAllInOddsMap,
  getAllInPick8OddsMap,
  getClassicOddsMap,
  getMaxEntryLegs,
  overUnderOdds,
} from './odds';
export {
  getAllActivePromos,
  getEligiblePromosForUser,
  getEligiblePromosForUserMap,
  giveGetReferralClaims,
  setDfsInviteCode,
  setGiveGetReferralCountLastViewed,
  setHasSeenPromoLineMap,
} from './offers';
export type { ReferralClaim } from './offers_state';
export {
  getPromoById,
  type Promotion,
  setInitialPromoData,
} from './promotions';
export type { PromoDetail } from './promotions_state';
export { linePromotionsField, promotedLinesField } from './requests';
export { dfsSocketEvents } from './socket_events';

// The require sits inside a callback, so registering doesn't itself load the module. It names the
// same module as the export above, so both ways lead to the same selector functions and their
// memoised results.
registerSelectorsLazily(() => require('./league_entries'));
