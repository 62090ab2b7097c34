import { createReducer, resetOnLogout, type StateModule } from '@/core/store';
import { nativeNavActionTypes } from '@/state/native_nav/action_types';
import { withEntry } from '@/utils/records';
import { nativeUiActionTypes as types } from './action_types';
import * as actions from './actions';
import { getRootNavigatorState } from './root_navigator_state';
import type { NativeUiState } from './types';

export { nativeUiActionTypes } from './action_types';
export * from './actions';
export { getRootNavigatorState } from './root_navigator_state';
export type * from './types';

const initialState: NativeUiState = {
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
  splashScreenVisible: true,
};

const reducer = createReducer(initialState, {
  [types.SET_TAB_BAR_INDICATOR]: ({ tabBarIndicator }, { tabIndex, showIndicator }) => ({
    tabBarIndicator: withEntry(tabBarIndicator, tabIndex, showIndicator),
  }),
  [types.OPEN_POP_UP_MENU]: (_, { options }) => ({ popUpMenuOptions: options }),
  [types.SET_APP_STATE]: (_, { state }) => ({ appState: state }),
  [types.SET_CHAT_SCREEN_ROUTE_DATA]: (_, { id, routeKey }) => ({
    currentChatScreenId: id,
    currentChatScreenRouteKey: routeKey,
  }),
  [types.SHOW_LEAGUE_CHAT_PANEL]: (_, { leagueId, messageId }) => ({
    isShowLeagueChatPanel: true,
    leagueChatPanelId: leagueId,
    leagueChatPanelDeepLinkMessageId: messageId,
  }),
  [types.HIDE_LEAGUE_CHAT_PANEL]: () => ({ isShowLeagueChatPanel: false }),
  [types.SELECT_SCORES_FOR_MATCH]: (_, { data }) => ({ selectScoresForMatch: data }),
  [types.CLOSE_SCORES_FOR_MATCH]: () => ({ selectScoresForMatch: {} }),
  [types.SET_SHOW_INVITED_LEAGUE_MODAL]: (_, { show }) => ({ showInvitedLeagueModal: show }),
  [types.SHOW_SPLASH_SCREEN]: (_, { flag }) => ({ splashScreenVisible: flag }),
  [nativeNavActionTypes.SET_SELECTED_NAV]: (_, { isFromJoin }) =>
    isFromJoin ? { isAppLaunchFromJoin: true } : undefined,
});

export const nativeUiModule: StateModule<NativeUiState> = {
  actions,
  actionTypes: types,
  initialState,
  reducer: resetOnLogout(reducer, initialState),
  selectors: { getRootNavigatorState },
};
