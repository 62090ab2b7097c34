import {
  DRAWER_NAVIGATION_TYPE,
  NAVIGATION_ID,
  NAVIGATION_TAB_TYPE,
  NAVIGATION_TYPE,
  type NavigationType,
  SQUAD_MENU_ITEMS,
} from '@/constants/navigation_types';
import { createReducer, resetOnLogout, type StateModule } from '@/core/store';
import { nativeNavActionTypes as types } from './action_types';

export { nativeNavActionTypes } from './action_types';

type SelectionId = string | number | null;

export interface NativeNavState {
  selectedNavType: NavigationType | null;
  selectedNavTypeId: SelectionId;
  selectedNavData: Record<string, unknown>;
  /** The user went there by hand. */
  manualNavigation: boolean;
  /** Opens once the selection is shown. */
  selectedNavTypeCallbackScreen: string;
  selectedNavTypeCallbackScreenParams: Record<string, unknown>;
  /** What was selected when the app was last closed. */
  launchNavType: NavigationType | null;
}

declare module '@/core/store/types' {
  interface RootState {
    nativeNav: NativeNavState;
  }
}

export const setSelectedNav = (
  type: NavigationType,
  typeId: SelectionId = '',
  data: Record<string, unknown> = {},
  isFromJoin = false,
  manualNavigation = false,
) => ({
  type: types.SET_SELECTED_NAV,
  selectedNavType: type,
  selectedNavTypeId: typeId,
  selectedNavData: data,
  isFromJoin,
  manualNavigation,
});

export const setSelectedNavCallbackScreen = (
  screen: string,
  params: Record<string, unknown> = {},
) => ({
  type: types.SET_SELECTED_NAV_CALLBACK_SCREEN,
  selectedNavTypeCallbackScreen: screen,
  selectedNavTypeCallbackScreenParams: params,
});

export const setLaunchNav = (type?: NavigationType | null) => ({
  type: types.SET_LAUNCH_NAV,
  launchNavType: type,
});

export const resetSelectedNav = () => ({ type: types.RESET_SELECTED_NAV });

const initialState: NativeNavState = {
  selectedNavType: null,
  selectedNavTypeId: '',
  selectedNavData: {},
  manualNavigation: false,
  selectedNavTypeCallbackScreen: '',
  selectedNavTypeCallbackScreenParams: {},
  launchNavType: null,
};

const reducer = createReducer(initialState, {
  [types.SET_SELECTED_NAV]: (_, action) => ({
    selectedNavType: action.selectedNavType,
    selectedNavTypeId: action.selectedNavTypeId,
    selectedNavData: action.selectedNavData ?? {},
    manualNavigation: action.manualNavigation,
  }),
  [types.SET_SELECTED_NAV_CALLBACK_SCREEN]: (_, action) => ({
    selectedNavTypeCallbackScreen: action.selectedNavTypeCallbackScreen,
    selectedNavTypeCallbackScreenParams: action.selectedNavTypeCallbackScreenParams,
  }),
  // The start-up action names no type: what was selected then is what the last run ended with.
  [types.SET_LAUNCH_NAV]: ({ selectedNavType }, action) => ({
    launchNavType: 'launchNavType' in action ? (action.launchNavType ?? null) : selectedNavType,
  }),
  [types.RESET_SELECTED_NAV]: () => initialState,
});

export const nativeNavModule: StateModule<NativeNavState> = {
  actions: { setSelectedNav, setSelectedNavCallbackScreen, setLaunchNav, resetSelectedNav },
  actionTypes: types,
  constants: {
    DRAWER_NAVIGATION_TYPE,
    NAVIGATION_ID,
    NAVIGATION_TAB_TYPE,
    NAVIGATION_TYPE,
    SQUAD_MENU_ITEMS,
  },
  initialState,
  reducer: resetOnLogout(reducer, initialState),
  selectors: {},
};
