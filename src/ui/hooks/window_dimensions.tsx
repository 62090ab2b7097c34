import { createContext, memo, type ReactNode, use } from 'react';
import { type ScaledSize, useWindowDimensions } from 'react-native';
import { useAppSelector } from '@/core/store';
import { useFullHeight } from '@/platform/full_height';
import { withHookProperty } from './with_hook_property';

interface AppWindow extends ScaledSize {
  /** It is one of two panels that meet in the window's middle. */
  isPanel?: boolean;
}

const Context = createContext<AppWindow | undefined>(undefined);

interface ProviderProps {
  width?: number;
  height?: number;
  isPanel?: boolean;
  children?: ReactNode;
}

function Provider({ width, height, isPanel, children }: ProviderProps) {
  const real = useWindowDimensions();
  const isLandscape = useAppSelector((state) => state.device.isLandscape);
  const size = isLandscape
    ? { ...real, width: width || real.width, height: height || real.height, isPanel }
    : real;
  return <Context value={size}>{children}</Context>;
}

/**
 * Lets what is inside lay itself out for a part of the window, such as one of a tablet's two
 * panels. In portrait the whole window is always the measure.
 */
export const AppWindowDimensions = { Provider: memo(Provider), Context };

/** The size of the window, or of the part of it that this view stands in. */
export function useAppWindowDimensions(): AppWindow {
  const real = useWindowDimensions();
  return use(Context) ?? real;
}

/** Lines that run across a whole tablet are hard to follow. */
export const READING_WIDTH = 760;

/** For what scrolls on a page, in the middle of a wider window. */
export const READING_COLUMN = {
  width: '100%',
  maxWidth: READING_WIDTH,
  alignSelf: 'center',
} as const;

/** For a column that ends at that width: what is inside lays itself out for it, not for the window. */
export function ReadingWidth({ children }: { children: ReactNode }) {
  const { width, ...size } = useAppWindowDimensions();
  return <Context value={{ ...size, width: Math.min(width, READING_WIDTH) }}>{children}</Context>;
}

export const LOW_WINDOW = 480;

/** A phone that lies lengthwise: what usually stands above or below a sheet's list has to scroll with it. */
export const useIsWindowLow = () => useFullHeight() < LOW_WINDOW;

export const useAppFullWindowDimensions = useWindowDimensions;

/** Hands a component the size that it may fill, as `window`. */
export const withAppWindowDimensions = withHookProperty('window', useAppWindowDimensions);

/** Hands a component the size of the whole window, as `fullWindow`. */
export const withAppFullWindowDimensions = withHookProperty('fullWindow', useWindowDimensions);
