export { AppStateHandler } from './app_state_handler';
export { FeatureGate } from './feature_gate';
