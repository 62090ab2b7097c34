import { domainActionTypes } from '@/core/store';

export const nativeUiActionTypes = {
  ...domainActionTypes('native.ui', [
    'SET_TAB_BAR_INDICATOR',
    'OPEN_POP_UP_MENU',
    'OPEN_DIALOG',
    'CLOSE_DIALOG',
    'SET_APP_STATE',
    'SET_CHAT_SCREEN_ROUTE_DATA',
    'SHOW_LEAGUE_CHAT_PANEL',
    'HIDE_LEAGUE_CHAT_PANEL',
    'EXPAND_LEAGUE_CHAT_PANEL',
    'CLOSE_SEARCH_HEADER',
    'TRIGGER_SLIDE_DOWN_NOTIFICATION',
    'CLOSE_SLIDE_DOWN_NOTIFICATION',
    'SCROLL_TO_VIEW',
    'SET_SHOW_INVITED_LEAGUE_MODAL',
    'SELECT_SCORES_FOR_MATCH',
    'CLOSE_SCORES_FOR_MATCH',
    'TOGGLE_APP_DRAWER_LOCK',
  ]),
  ...domainActionTypes('ui', ['SHOW_SPLASH_SCREEN']),
};
