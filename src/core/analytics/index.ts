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
