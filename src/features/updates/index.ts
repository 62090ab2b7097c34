export { CheckUpdatesButton } from './check_updates_button';
export { CodePushView } from './code_push_view';
export { getDeploymentKey } from './deployment_key';
export { useAppUpdates } from './use_app_updates';
