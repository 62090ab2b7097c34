export { useActions } from './use_actions';
export { useEntitlements } from './use_entitlements';
export { type EventsMap, useEvents } from './use_events';
export { useMiniNavigation } from './use_mini_navigation';
export { useQueryEntitlements } from './use_query_entitlements';
