/*
 * Holds the passing state of the native interface: the app's state, the chat panel, the popup
 * menu, the splash screen and the chosen match. Handlers return only the changed fields, or
 * undefined when nothing changes. It also listens to two actions of other slices, a navigation
 * selection and a change of popup fields, and draws its own marks from them.
 */
import { createReducer } from '@/core/store';
import { withEntry } from '@/utils/records';
import type { NativeUiState } from './types';

/**
 * The splash screen starts visible and stays so until SHOW_SPLASH_SCREEN arrives with false. The
 * app counts as active until the first SET_APP_STATE.
 */
export const initialState: NativeUiState = {
  appState: 'active',
  tabBarIndicator: { 0: false, 1: false, 2: false, 3: false, 4: false },
  popUpMenuOptions: [],
  currentChatScreenId: '',
  currentChatScreenRouteKey: '',
  isShowLeagueChatPanel: false,
  leagueChatPanelId: '',
  leagueChatPanelDeepLinkMessageId: '',
  selectScoresForMatch: {},
  showInvitedLeagueModal: false,
  isAppLaunchFromJoin: false,
  hasJustLearntPicks: false,
  splashScreenVisible: true,
};

/**
 * The marks taken from the other slices are only ever raised here: a later selection with
 * isFromJoin false returns undefined and leaves isAppLaunchFromJoin true. Likewise, popup fields
 * without a completed squad tutorial leave hasJustLearntPicks as it was.
 */
export const reducer = createReducer(initialState, {
  'native.ui/SET_TAB_BAR_INDICATOR': ({ tabBarIndicator }, { tabIndex, showIndicator }) => ({
    tabBarIndicator: withEntry(tabBarIndicator, tabIndex, showIndicator),
  }),
  'native.ui/OPEN_POP_UP_MENU': (_, { options }) => ({ popUpMenuOptions: options }),
  'native.ui/SET_APP_STATE': (_, { state }) => ({ appState: state }),
  'native.ui/SET_CHAT_SCREEN_ROUTE_DATA': (_, { id, routeKey }) => ({
    currentChatScreenId: id,
    currentChatScreenRouteKey: routeKey,
  }),
  'native.ui/SHOW_LEAGUE_CHAT_PANEL': (_, { leagueId, messageId }) => ({
    isShowLeagueChatPanel: true,
    leagueChatPanelId: leagueId,
    leagueChatPanelDeepLinkMessageId: messageId,
  }),
  'native.ui/HIDE_LEAGUE_CHAT_PANEL': () => ({ isShowLeagueChatPanel: false }),
  'native.ui/SELECT_SCORES_FOR_MATCH': (_, { data }) => ({ selectScoresForMatch: data }),
  'native.ui/CLOSE_SCORES_FOR_MATCH': () => ({ selectScoresForMatch: {} }),
  'native.ui/SET_SHOW_INVITED_LEAGUE_MODAL': (_, { show }) => ({ showInvitedLeagueModal: show }),
  'ui/SHOW_SPLASH_SCREEN': (_, { flag }) => ({ splashScreenVisible: flag }),
  'native_nav/SET_SELECTED_NAV': (_, { isFromJoin }) =>
    isFromJoin ? { isAppLaunchFromJoin: true } : undefined,
  'native_popup/SET_FIELDS': (_, { fields }) =>
    fields.hasCompletedSquadTutorial ? { hasJustLearntPicks: true } : undefined,
});
