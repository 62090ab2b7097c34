import { hideToast } from '@/core/message_bus';
import {
  getActiveRouteFromNavigationStateRecursive,
  type RouteNode,
  type StateNode,
  trackScreenMobile,
} from '@/navigation';

/** Reports the screen in front whenever it or its params change, and clears away the last toast. */
export class ScreenTracker {
  private lastRoute: RouteNode | undefined;

  onStateChange(state: StateNode | undefined, { isSignedIn }: { isSignedIn: boolean }): void {
    const route = getActiveRouteFromNavigationStateRecursive(state);
    if (!route || route === this.lastRoute) return;
    this.lastRoute = route;
    hideToast();
    const name = route.name.replace(/\W/g, '_');
    // While signing in, params hold what people type: passwords and codes.
    trackScreenMobile(name, isSignedIn ? { ...(route.params as object) } : {});
  }
}
