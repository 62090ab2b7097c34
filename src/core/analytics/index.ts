import { logException } from '@/core/crash';
import { type AnalyticsDestination, getSessionId, record } from '@/platform/analytics';

type Properties = Record<string, unknown>;

/** Sends one occurrence to each service that needs it. No failure stops the others or the caller. */
function track(destinations: AnalyticsDestination[], event: string, properties?: Properties): void {
  for (const destination of destinations) {
    try {
      record(destination, event, properties);
    } catch (error) {
      logException(error);
    }
  }
}

/** Route parameters can hold passwords and codes: only these, all harmless, leave the device. */
const TRACKED_ROUTE_PARAMS = [
  'leagueId',
  'draftId',
  'rosterId',
  'playerId',
  'gameId',
  'sport',
  'week',
];

const pickTrackedParams = (params: Properties = {}): Properties =>
  Object.fromEntries(
    Object.entries(params).filter(([name]) => TRACKED_ROUTE_PARAMS.includes(name)),
  );

/** Records what users do: one member for each kind of occurrence, none of which ever throws. */
export const AnalyticsTracker = {
  getAmplitudeSessionId: getSessionId,

  trackEventName: (event: string) => track(['firebase', 'amplitude'], event),

  trackLoginComplete: () => track(['firebase', 'amplitude'], 'login_complete'),

  trackRegisterComplete: () => track(['firebase', 'amplitude'], 'register_complete'),

  branch_trackCompleteRegistration: () => track(['branch'], 'complete_registration'),

  fb_trackCompleteRegistration: () => track(['facebook'], 'complete_registration'),

  trackOnboarding: (progress: { onboardingType: string; step: string }) =>
    track(['firebase', 'amplitude'], 'onboarding', progress),

  trackCompleteOnboarding: (sport: string | undefined, step: string) =>
    track(['firebase', 'amplitude'], 'complete_onboarding', { sport, step }),

  braze_changeUser: (userId: string) => track(['braze'], 'change_user', { userId }),

  trackAccountVerified: () => track(['firebase', 'amplitude'], 'account_verified'),

  trackLeagueCreate: (sport: string, settings?: Properties) =>
    track(['firebase', 'amplitude'], 'league_create', { sport, settings }),

  branch_trackLeagueCreate: (sport: string) => track(['branch'], 'league_create', { sport }),

  fb_trackLeagueCreate: (sport: string) => track(['facebook'], 'league_create', { sport }),

  trackLeagueRenewed: (leagueType: number, sport: string, settings?: Properties) =>
    track(['firebase', 'amplitude'], 'league_renewed', { leagueType, sport, settings }),

  trackTabView: (tab: string) => track(['firebase', 'amplitude'], 'tab_view', { tab }),

  mobile_trackScreen: (routeName: string, params?: Properties) =>
    track(['firebase', 'amplitude'], 'screen_view', { routeName, ...pickTrackedParams(params) }),

  trackDeepLink: (path: string) =>
    track(['firebase', 'amplitude'], 'deep_link', { path: path.split('?')[0] }),
};
