import { registerSelectorsLazily } from '@/core/store';

export {
  type LeagueMessage,
  onDeleteLeague,
  onLeagueCreatedReceived,
  onLeagueJoinedReceived,
  onLeagueMatchupLegUpdated,
  onLeaguePlayerUpdated,
  onLeagueRosterCreated,
  onLeagueRosterDeleted,
  onLeagueRosterUpdated,
  onLeagueTransactionCreated,
  onLeagueTransactionUpdated,
  onLeagueUpdated,
  onLeaveLeague,
  onMascotMessageSetReceived,
  onMascotSetReceived,
  onMessageReceivedInLeague,
  onUpdateLeagueRosterPositionsReceived,
  onUpdateLeagueSettingsReceived,
  onUpdateScoringSettingsReceived,
  onUserJoinedLeagueReceived,
  onUserLeftLeague,
} from './events';
export { findHeardMessages } from './merge/messages';
export { banChampion, pickChampion } from './operations/champions';
export {
  assignRosterDraftPick,
  createSupplementalDraft,
  getLeagueDraftPicksByDraft,
  resetToStartupDraft,
  unassignRosterDraftPick,
} from './operations/draft_picks';
export {
  deleteManualLeagueHistory,
  getLeagueHistory,
  getLeagueSeasonReport,
  getLeagueWeeklyReport,
  getManualLeagueHistory,
  getWeekStatCorrections,
  saveManualLeagueHistory,
} from './operations/history';
export { getLeague, getLeagueDetail, getOpenTransactions } from './operations/league_detail';
export {
  updateLeagueAvatar,
  updateLeagueMetadata,
  updateLeagueName,
  updateLeagueSettings,
  updateRosterPositions,
  updateScoringSettings,
} from './operations/league_settings';
export {
  acceptOptIn,
  continueLeague,
  createLeague,
  createLeagueFromDraft,
  deleteLeague,
  getIsLeagueEligibleForPromo,
  getOnboardingRewards,
  getOwnedLeagues,
  getPreviousLeagueChain,
  joinPublicLeague,
  leaveLeague,
  rewardOnboarding,
  setLeagueChatExpanded,
  updateLeagueOrdering,
} from './operations/leagues';
export {
  chooseGames,
  forceUpdateMatchupLeg,
  rosterUpdateReserve,
  rosterUpdateStarters,
  rosterUpdateTaxi,
  updateMatchupLeg,
} from './operations/lineups';
export type { Creation } from './operations/make_league';
export {
  setMascotMessageEmotion,
  updateLeagueMascot,
  updateLeagueMascotEmotion,
  updateLeagueMascotMessage,
} from './operations/mascots';
export {
  getAllMatchupLegsForCommishEdit,
  getMatchupLegs,
  getMatchupLegsRelatedToRoster,
  getMultipleMatchupLegs,
  randomizeOpponents,
  recalculateMatchupScoring,
  updateMatchupLegCustomPoints,
  updateOpponents,
} from './operations/matchups';
export {
  changeRosterOwner,
  getLeagueUserAndRosterByUserForNotifications,
  getLeagueUsersMetadata,
  getUsersAndRostersInLeague,
  getUsersInLeague,
  getUsersInLeagueBatch,
  importLeagueUsers,
  removeCoOwner,
  removeLeagueUser,
  updateLeaguePreferences,
  updateOwners,
} from './operations/members';
export {
  addLeaguePlayerNote,
  addPlayerOrPickTradeBlock,
  getLeaguePlayersStatus,
  likePlayerOrPick,
  removeLeaguePlayerNote,
  removePlayerOrPickTradeBlock,
  unlikePlayerOrPick,
} from './operations/player_statuses';
export {
  cloneTournamentPicks,
  createBracket,
  deleteBracket,
  getTournamentPicks,
  resetBracket,
  saveTournamentPick,
} from './operations/pool_entries';
export { reloadMoves, reloadTeams } from './operations/reloads';
export {
  configureDivisionsForRosters,
  getLeaguePlayoffBracket,
  getLeagueRosters,
  getPlayerProjectionsForRoster,
  getRosterStandings,
  getRostersByUser,
  removeDivisionsForRosters,
  setRosterKeepers,
  updateLeagueCustomStandings,
  updateRosterMetadata,
  updateRosterSettings,
  updateTiebreaker,
} from './operations/rosters';
export {
  getAllTournamentPicks,
  getTournamentGlobalStandings,
  getTournamentPicksCount,
  getTournamentTeamNews,
  getTournamentTeams,
} from './operations/tournaments';
export {
  acceptTrade,
  forceCancelTrade,
  processTransaction,
  proposeTrade,
  rejectTrade,
} from './operations/trades';
export {
  getAllLeagueTransactions,
  getLeagueDraftPicks,
  getTransactionsByPlayer,
} from './operations/transaction_lists';
export { addAndDropPlayers, cancelWaiver, claimWaiver, updateWaiver } from './operations/waivers';
export { getTournamentKey } from './pool_changes';
export { getWeeklyAdjustedScores } from './selectors/champion_points';
export {
  getIsAwaitingKeepers,
  getIsKeeperDraft,
  getKeeperDeadline,
  getLeagueDraft,
  getPicksAvailableToTradeForRoster,
  type TradablePickGroup,
} from './selectors/drafts';
export {
  getAllLeagues,
  getLeaguesAndArchivedData,
  getNumActiveLeaguesBySportAndType,
  getNumberUnreadOverUnderLeagues,
  getOverUnderLeagues,
  getPreviousSeasonLeagues,
  getRecentLeaguesForSport,
  getRenewalOf,
  getSortedActiveLeagues,
  getSortedActiveLeaguesBySports,
  getSortedActiveLeaguesForSport,
} from './selectors/league_list';
export {
  checkIsAllowPreDraftPickupPlayers,
  checkIsAllowSeasonEndTransitionPickupPlayers,
  getIsAllowDropping,
  getIsAllowPickupPlayers,
  getIsShowLeagueTrade,
  getLeagueDescriptionDetail,
  getRankingSuffixType,
  getTotalBenchSlotsForRoster,
} from './selectors/league_rules';
export {
  getDefaultMascot,
  getMascotStarterData,
  getNewestTaunt,
  getOwnMascotId,
  getOwnMascotMood,
  showMascotsForLeague,
} from './selectors/mascots';
export {
  getIsWeekComplete,
  getMatchupRosterData,
  getMatchupsInLeague,
  getNbaAllMatchupStartersGames,
  getPickAndBanForUserMatchup,
  getRosterMatchup,
  getSortedRosterIdForMatchupsInLeague,
  getSortedUniqueMatchupsInLeague,
  isHalfHeld,
} from './selectors/matchups';
export {
  getCommishUserIdsMap,
  getIsCommish,
  getIsHighEngagementMember,
  getIsLatestWinner,
  getLeagueMembers,
  getLeagueUsersAndCoOwners,
  getMyRosterId,
  getNumberOfLeagueUsersExcludingCoOwners,
  getUserRosterId,
  getUserRosterIds,
  getUsersWithoutRoster,
} from './selectors/members';
export { getPlayerGames, type PlayerInWeek, type WeekGame } from './selectors/player_games';
export { getRosterTotalProjection, getSortedBestballRoster } from './selectors/points';
export { getBracketPicksProgressData, getBracketStandingsData } from './selectors/pools';
export {
  getIsOwnerOfPlayer,
  getIsPlayerOwned,
  getLeagueOwnedPlayers,
  getLeagueOwnedPlayersForRound,
  getLeagueStandings,
  getOwnRoster,
  getPlayerOwnersForLeagues,
  getRosterPlayersSentAndReceived,
  getRostersInLeague,
  getTeamOwner,
  getTradableRostersData,
  getTradeCenterData,
  type PlayerOwner,
} from './selectors/rosters';
export {
  filterLeagueIdTransactions,
  getAllTradeBlockPlayers,
  getInterestedRosterIds,
  getLeagueTransactionsForRoster,
  getNumberOfActiveTradesForRoster,
  getNumberOfPendingWaiversForRoster,
  getNumberOfTransactionsForRoster,
  getPlayerStatusLikesData,
} from './selectors/transactions';
export { getTrendingPlayersData } from './selectors/trending';
export type { LeagueState, TrendingPlayer } from './state';
export type * from './types';

// The league list needs few of them.
registerSelectorsLazily(() => require('./selectors'));

export { selectLeague } from './selectors/inputs';
export { leagueSocketEvents } from './socket_events';
