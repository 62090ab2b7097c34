/*
 * Holds the current navigation selection, a screen to open after it, and the selection noted at
 * launch. A new selection replaces the type, id, data and manual mark together, while the callback
 * screen and the launch type are set by actions of their own.
 */
import type { NavigationType } from '@/constants/navigation_types';
import { createReducer } from '@/core/store';

export type SelectionId = string | number | null;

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
  interface ActionPayloads {
    'native_nav/SET_SELECTED_NAV': {
      selectedNavType: NavigationType;
      selectedNavTypeId: SelectionId;
      selectedNavData?: Record<string, unknown>;
      /**
       * Not kept in this slice: the reducer of native_ui reads it from the same action and notes
       * there that the app was launched from a join.
       */
      isFromJoin: boolean;
      manualNavigation: boolean;
    };
    'native_nav/SET_LAUNCH_NAV': { launchNavType?: NavigationType | null };
    'native_nav/SET_SELECTED_NAV_CALLBACK_SCREEN': Pick<
      NativeNavState,
      'selectedNavTypeCallbackScreen' | 'selectedNavTypeCallbackScreenParams'
    >;
    'native_nav/RESET_SELECTED_NAV': object;
  }
}

/**
 * Also what a reset returns, so a reset clears the callback screen and the launch type along with
 * the selection.
 */
export const initialState: NativeNavState = {
  selectedNavType: null,
  selectedNavTypeId: '',
  selectedNavData: {},
  manualNavigation: false,
  selectedNavTypeCallbackScreen: '',
  selectedNavTypeCallbackScreenParams: {},
  launchNavType: null,
};

/**
 * Handlers return only the fields that change. Selecting anew therefore leaves an earlier callback
 * screen in place, and omitted data becomes an empty record, not the data of the previous
 * selection.
 */
export const reducer = createReducer(initialState, {
  'native_nav/SET_SELECTED_NAV': (_, action) => ({
    selectedNavType: action.selectedNavType,
    selectedNavTypeId: action.selectedNavTypeId,
    selectedNavData: action.selectedNavData ?? {},
    manualNavigation: action.manualNavigation,
  }),
  'native_nav/SET_SELECTED_NAV_CALLBACK_SCREEN': (_, action) => ({
    selectedNavTypeCallbackScreen: action.selectedNavTypeCallbackScreen,
    selectedNavTypeCallbackScreenParams: action.selectedNavTypeCallbackScreenParams,
  }),
  // The start-up action names no type: what was selected then is what the last run ended with.
  'native_nav/SET_LAUNCH_NAV': ({ selectedNavType }, action) => ({
    launchNavType: 'launchNavType' in action ? (action.launchNavType ?? null) : selectedNavType,
  }),
  'native_nav/RESET_SELECTED_NAV': () => initialState,
});
