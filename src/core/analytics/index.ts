export * from './attribution_channel';
export * from './engagement';
export { getConnection, tell } from './services';
export * from './session_recording';
export { AnalyticsSources } from './sources';
export { AnalyticsTracker } from './tracker';
export * from './user';
