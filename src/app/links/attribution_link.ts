import { DEEP_LINK_SCHEME_PREFIX } from '@/constants/links';
import { AnalyticsTracker } from '@/core/analytics';
import { openExternalLink } from '@/core/prompts';
import type { AppDispatch } from '@/core/store';
import { openOwnLink } from '@/platform/links';
import { setOnboardingInstallParams } from '@/state/onboarding';
import { readOwnLink } from './own_link';

/** Acts on the link of the advertisement that the app was installed, or opened, from. */
export function followAttributionLink(dispatch: AppDispatch, deeplink: unknown): void {
  if (!deeplink || typeof deeplink !== 'string') return;
  const { path = '', query = {} } = readOwnLink(deeplink) ?? {};
  const [kind, screen, adPlatform] = path.split('/');

  if (kind === 'install') {
    AnalyticsTracker.trackSingularInstall({ adPlatform });
  } else if (kind === 'onboarding') {
    const { promoCode, installSrc } = query;
    if (installSrc) AnalyticsTracker.trackSingularInstall({ adPlatform: installSrc });
    if (screen !== 'picks') return;
    const install = { defaultTab: 'PicksTab', promoCode, installSrc };
    AnalyticsTracker.trackSingularInstall(install);
    dispatch(setOnboardingInstallParams(install));
  } else if (deeplink.startsWith(DEEP_LINK_SCHEME_PREFIX)) {
    openOwnLink(deeplink);
  } else {
    openExternalLink(deeplink);
  }
}
