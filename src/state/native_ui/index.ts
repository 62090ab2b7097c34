import { registerSelectors } from '@/core/store';
import { getRootNavigatorState } from './root_navigator_state';

export * from './actions';
export { isAppInFront } from './is_app_in_front';
export { getRootNavigatorState } from './root_navigator_state';
export type * from './types';

registerSelectors({ getRootNavigatorState });
