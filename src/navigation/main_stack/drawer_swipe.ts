import { focusedRoute, type StateNode } from '../navigation_state';

function isAtFirstRoute(state: StateNode | undefined): boolean {
  return !state?.index;
}

/**
 * Whether a swipe may open the left drawer in portrait: only at the start of a tab, so that the
 * drawer never takes the back gesture of a stack.
 */
export function canSwipeDrawerOpen(drawerState: StateNode): boolean {
  const tabs = focusedRoute(drawerState);
  if (tabs?.name !== 'MainBottomTabs') return false;
  const tabStack = focusedRoute(tabs.state)?.state;
  return isAtFirstRoute(tabStack) && isAtFirstRoute(focusedRoute(tabStack)?.state);
}
