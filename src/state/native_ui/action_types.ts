/*
 * Adds the payloads of the native UI actions to the store's shared ActionPayloads interface by
 * declaration merging, which lets dispatchers and reducers check an action's fields by its type.
 * An entry of type object has no fields of its own. Some of these actions, such as
 * CLOSE_SEARCH_HEADER, have no handler in the native_ui reducer; their effect on the screen goes
 * through the message bus.
 */
import type { ComponentType, ReactNode } from 'react';
import type { Dimensions, SlideDownRequest } from './actions';
import type { MenuOption, ScoresMatch } from './types';

declare module '@/core/store/types' {
  interface ActionPayloads {
    'native.ui/SET_TAB_BAR_INDICATOR': { tabIndex: number; showIndicator: boolean };
    'native.ui/OPEN_POP_UP_MENU': { options: MenuOption[] };
    'native.ui/OPEN_DIALOG': { component: ComponentType | ReactNode; dimensions?: Dimensions };
    'native.ui/CLOSE_DIALOG': object;
    'native.ui/SET_APP_STATE': { state: string };
    'native.ui/SET_CHAT_SCREEN_ROUTE_DATA': { id: string; routeKey: string };
    'native.ui/SHOW_LEAGUE_CHAT_PANEL': { leagueId: string; messageId: string };
    'native.ui/HIDE_LEAGUE_CHAT_PANEL': object;
    'native.ui/EXPAND_LEAGUE_CHAT_PANEL': object;
    'native.ui/CLOSE_SEARCH_HEADER': object;
    'native.ui/TRIGGER_SLIDE_DOWN_NOTIFICATION': { data: SlideDownRequest };
    'native.ui/CLOSE_SLIDE_DOWN_NOTIFICATION': object;
    'native.ui/SCROLL_TO_VIEW': { id: string };
    'native.ui/SET_SHOW_INVITED_LEAGUE_MODAL': { show: boolean };
    'native.ui/SELECT_SCORES_FOR_MATCH': { data: ScoresMatch };
    'native.ui/CLOSE_SCORES_FOR_MATCH': object;
    'native.ui/TOGGLE_APP_DRAWER_LOCK': { isLock: boolean };
    'ui/SHOW_SPLASH_SCREEN': { flag: boolean };
  }
}
