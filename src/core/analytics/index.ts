export {
  getBranchAttributionChannelForUser,
  setBranchAttributionChannelForUser,
} from './attribution_channel';
export {
  BRAZE_UTIL_CONSTANTS,
  logEvent,
  logPurchase,
  registerDob,
  setCustomUserAttribute,
  setName,
  trackUser,
} from './engagement';
// For the first screen, which needs no other part of `AnalyticsTracker`.
export { screenOccurrences } from './occurrences/screens';
export { getConnection, tell } from './services';
export {
  checkIsSampledUser,
  logRocketEvent,
  logRocketIdentify,
  logRocketInit,
  logRocketShutdown,
  recordRequest,
  sampleUser,
} from './session_recording';
export { AnalyticsSources } from './sources';
export { AnalyticsTracker } from './tracker';
export {
  resetAnalyticsUser,
  setServiceUserId,
  setUserProperties,
  setUserPropertiesOnce,
} from './user';
