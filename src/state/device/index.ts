import { VerticalTabBarWidth } from '@/constants/layout';
import { createReducer, domainActionTypes, type Operation, type StateModule } from '@/core/store';
import {
  getSafeAreaBottom,
  getSoftMenuBarHeight,
  getStatusBarHeightIncludingNotch,
  getWindowSize,
} from '@/platform/screen_insets';

export interface DeviceState {
  height: number;
  isLandscape: boolean;
  isSmallScreen: boolean;
  statusBarHeightIncludingNotch: number;
  safeAreaBottom: number;
  softMenuBarHeight: number;
}

declare module '@/core/store/types' {
  interface RootState {
    device: DeviceState;
  }
}

export const deviceActionTypes = domainActionTypes('device', [
  'ON_DEVICE_DIMENSIONS_CHANGED',
  'ON_SAFE_AREA_CHANGED',
]);
const types = deviceActionTypes;

const SMALL_SCREEN_WIDTH = 360;

function measure({ width, height }: { width: number; height: number }): DeviceState {
  const isLandscape = width >= height;
  // In landscape two panels share the window, each with a tab bar beside it.
  const usableWidth = isLandscape ? width / 2 - VerticalTabBarWidth : width;
  return {
    height: Math.round(height),
    isLandscape,
    isSmallScreen: Math.round(usableWidth) <= SMALL_SCREEN_WIDTH,
    statusBarHeightIncludingNotch: getStatusBarHeightIncludingNotch(),
    safeAreaBottom: getSafeAreaBottom(),
    softMenuBarHeight: getSoftMenuBarHeight(),
  };
}

export function updateDeviceDimensions(width: number, height: number): Operation {
  return async (dispatch) => dispatch({ type: types.ON_DEVICE_DIMENSIONS_CHANGED, width, height });
}

export function updateSafeArea(safeAreaBottom: number, safeAreaTop: number): Operation {
  return async (dispatch) =>
    dispatch({ type: types.ON_SAFE_AREA_CHANGED, safeAreaBottom, safeAreaTop });
}

const initialState = measure(getWindowSize());

export const deviceModule: StateModule<DeviceState> = {
  actions: { updateDeviceDimensions, updateSafeArea },
  actionTypes: types,
  initialState,
  reducer: createReducer(initialState, {
    [types.ON_DEVICE_DIMENSIONS_CHANGED]: (_, { width, height }) => measure({ width, height }),
    [types.ON_SAFE_AREA_CHANGED]: (_, { safeAreaBottom, safeAreaTop }) => ({
      safeAreaBottom: getSafeAreaBottom() || safeAreaBottom,
      statusBarHeightIncludingNotch: getStatusBarHeightIncludingNotch() || safeAreaTop,
    }),
  }),
  selectors: {},
};
