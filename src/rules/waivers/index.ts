export { validateWaiverBid } from './bids';
export {
  decodeDailyWaiversDays,
  getDailyWaiversDayType,
  loadCustomDailyWaivers,
  saveCustomDailyWaivers,
} from './daily_schedule';
export {
  type GameWaiverTeamsMap,
  getGameInProgressWaiverTeamsMap,
  getWeeklyWaiverRun,
  type PendingLastGame,
} from './game_waivers';
export {
  compareOwnClaims,
  countOpenSlots,
  countSurplus,
  getPositionLimit,
  getRemainingBudget,
  isFaabLeague,
} from './pickups';
export { checkWaiverStatus, type WaiverStatus } from './waiver_status';
