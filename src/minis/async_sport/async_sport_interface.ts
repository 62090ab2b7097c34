import { getStoreState } from '@/core/store';
import { navigateMainNested } from '@/navigation';
import { isBundleEnabled } from '@/state/mini';

export const DAILY_DRAFTS = 'daily_drafts';

/** How the user's record names a game that he takes part in: "daily_drafts:nfl". */
export const nameAsyncSport = (bundle: string, sport: string) => `${bundle}:${sport}`;

/** Opens a game that is loaded on demand, unless the server has switched it off. */
export function onAsyncSportOpen(bundle: string, sport: string, fromAppLaunch = false): void {
  const state = getStoreState();
  if (bundle !== DAILY_DRAFTS || 'hasError' in state || !isBundleEnabled(bundle, state)) return;
  const games = state.auth.user?.async_bundles ?? [];
  const screen = games.includes(nameAsyncSport(bundle, sport))
    ? 'DailyDraftsLobbyScreen'
    : 'DailyDraftsOnboardingScreen';
  navigateMainNested('MinisTab', screen, { sport, fromAppLaunch });
}
