/*
 * Reports which screens, tabs and panels are shown and which games are started. Most events go
 * through `track`; route parameters are first reduced to an allowed list.
 */
import { type Properties, track, trackAmplitudeEvent, trackFirebaseEvent } from '../senders';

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

/**
 * Compares exact names and ignores values; a missing `params` gives an empty object.
 */
const pickTrackedParams = (params: Properties = {}): Properties =>
  Object.fromEntries(
    Object.entries(params).filter(([name]) => TRACKED_ROUTE_PARAMS.includes(name)),
  );

export const screenOccurrences = {
  trackEventName(event: string) {
    trackFirebaseEvent(event);
    trackAmplitudeEvent(event);
  },
  trackAmplitudeScreen: (screen: string, properties?: Properties) =>
    trackAmplitudeEvent('view_screen', { ...properties, screen }),
  // The parameters are spread last, yet can't replace `routeName`, as the list doesn't contain
  // that name.
  mobile_trackScreen: (routeName: string, params?: Properties) =>
    track('screen_view', { routeName, ...pickTrackedParams(params) }),
  trackTabView: (tab: string) => track('tab_view', { tab }),
  trackViewRightPanel: (panel: string) => track('view_right_panel', { panel }),
  trackScoresSubTabView: (tab: string) => track('scores_sub_tab_view', { tab }),
  // Cuts off the query, which may carry codes: "league/12?code=9" is sent as "league/12".
  trackDeepLink: (path: string) => track('deep_link', { path: path.split('?')[0] }),
  trackStartGame: (game: string, source: string, details?: Properties) =>
    track('start_game', { ...details, game, source }),
  trackPressChannelUpsell: (target: string, source: string) =>
    track('press_channel_upsell', { target, source }),
};
