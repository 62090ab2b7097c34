/*
 * Builds the actions that record where the user is headed, filling in defaults so that the reducer
 * gets complete selections.
 */
import type { NavigationType } from '@/constants/navigation_types';
import { storeAction } from '@/core/store';
import type { SelectionId } from './reducer';

export type { NativeNavState } from './reducer';

export const setSelectedNav = (
  type: NavigationType,
  typeId: SelectionId = '',
  data: Record<string, unknown> = {},
  isFromJoin = false,
  manualNavigation = false,
) =>
  storeAction({
    type: 'native_nav/SET_SELECTED_NAV',
    selectedNavType: type,
    selectedNavTypeId: typeId,
    selectedNavData: data,
    isFromJoin,
    manualNavigation,
  });

export const setSelectedNavCallbackScreen = (
  screen: string,
  params: Record<string, unknown> = {},
) =>
  storeAction({
    type: 'native_nav/SET_SELECTED_NAV_CALLBACK_SCREEN',
    selectedNavTypeCallbackScreen: screen,
    selectedNavTypeCallbackScreenParams: params,
  });

/**
 * The key launchNavType is in the action even when no type is given. The reducer tests for the
 * key, so setLaunchNav() stores null, while an action without the key copies the current
 * selection.
 */
export const setLaunchNav = (type?: NavigationType | null) =>
  storeAction({
    type: 'native_nav/SET_LAUNCH_NAV',
    launchNavType: type,
  });

export const resetSelectedNav = () => storeAction({ type: 'native_nav/RESET_SELECTED_NAV' });
