export { asyncAlert } from './async_alert';
export * from './biometrics';
export { promptAndConfirmAction, throughStore } from './confirm_action';
export { openExternalLink } from './external_link';
export { mayLeadAway } from './leaving';
export * from './permissions';
