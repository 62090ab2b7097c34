import { hideToast } from '@/core/message_bus';
import {
  getActiveRouteFromNavigationStateRecursive,
  getLeagueIdFromParams,
  type StateNode,
  trackScreenMobile,
} from '@/navigation';

/** Reports the screen in front whenever it, its league or its channel changes, and clears away the last toast. */
export class ScreenTracker {
  private lastPlace: string | undefined;

  onStateChange(state: StateNode | undefined, { isSignedIn }: { isSignedIn: boolean }): void {
    const route = getActiveRouteFromNavigationStateRecursive(state);
    if (!route) return;
    const { channelId } = (route.params ?? {}) as { channelId?: string };
    const screenId = channelId ?? getLeagueIdFromParams(route.params);
    const place = [route.name, route.key, screenId].join();
    if (place === this.lastPlace) return;
    this.lastPlace = place;
    hideToast();
    const name = route.name.replace(/\W/g, '_');
    // While signing in, params hold what people type: passwords and codes.
    trackScreenMobile(name, isSignedIn ? { ...(route.params as object) } : {});
  }
}
