import { VerticalTabBarWidth } from '@/constants/layout';
import { createReducer } from '@/core/store';
import {
  getSafeAreaBottom,
  getSoftMenuBarHeight,
  getStatusBarHeightIfAndroid,
  getStatusBarHeightIncludingNotch,
  getWindowSize,
} from '@/platform/screen_insets';

export interface DeviceState {
  height: number;
  isLandscape: boolean;
  /** Two panels of tabs share the window, as on a tablet that lies lengthwise. */
  isSplit: boolean;
  isSmallScreen: boolean;
  statusBarHeightIncludingNotch: number;
  safeAreaBottom: number;
  softMenuBarHeight: number;
}

interface WindowSize {
  width: number;
  height: number;
  /** With what a keyboard covers: typing turns no device, and moves no panel. */
  fullHeight?: number;
}

declare module '@/core/store/types' {
  interface RootState {
    device: DeviceState;
  }
  interface ActionPayloads {
    'device/ON_DEVICE_DIMENSIONS_CHANGED': WindowSize;
    'device/ON_SAFE_AREA_CHANGED': { safeAreaBottom: number; safeAreaTop: number };
  }
}

const SMALL_SCREEN_WIDTH = 360;
/**
 * The smallest tablets are 600 high, and before Android 15 the system counts its bars off that. A phone
 * that lies lengthwise is too low for two panels.
 */
const LEAST_SPLIT_HEIGHT = 520;
/** That of the narrowest phones: a window that is nearly square has room for one panel only. */
const LEAST_PANEL_WIDTH = 320;

function measure({ width, height, fullHeight = height }: WindowSize) {
  const isLandscape = width >= fullHeight;
  // Each panel has a tab bar beside it.
  const panelWidth = width / 2 - VerticalTabBarWidth;
  const isSplit =
    isLandscape && fullHeight >= LEAST_SPLIT_HEIGHT && panelWidth >= LEAST_PANEL_WIDTH;
  const usableWidth = isSplit ? panelWidth : width;
  return {
    height: Math.round(height),
    isLandscape,
    isSplit,
    isSmallScreen: Math.round(usableWidth) <= SMALL_SCREEN_WIDTH,
  };
}

export const initialState: DeviceState = {
  ...measure(getWindowSize()),
  statusBarHeightIncludingNotch: getStatusBarHeightIncludingNotch(),
  safeAreaBottom: getSafeAreaBottom(),
  softMenuBarHeight: getSoftMenuBarHeight(),
};

export const reducer = createReducer(initialState, {
  'device/ON_DEVICE_DIMENSIONS_CHANGED': (_, size) => measure(size),
  // A turned device tells new ones, before its new size or after it.
  'device/ON_SAFE_AREA_CHANGED': (_, { safeAreaBottom, safeAreaTop }) => ({
    safeAreaBottom,
    softMenuBarHeight: getSoftMenuBarHeight(safeAreaBottom),
    // Android's bar is away while the splash shows: what lies behind that would move when it is back.
    statusBarHeightIncludingNotch: safeAreaTop || getStatusBarHeightIfAndroid(),
  }),
});
