import { useIsFocused } from '@react-navigation/native';
import { createContext, use } from 'react';
import { useSyncedRef } from '../hooks/use_synced_ref';
import type { TabSceneProps } from './types';

export const TabViewContext = createContext<TabSceneProps | undefined>(undefined);

/** Of the tab that the caller stands in, if any. */
export const useTabViewContext = () => use(TabViewContext);

/** Whether the caller's screen is in front and, if it stands in a tab, that tab is selected. */
export function useIsScreenAndTabFocused() {
  const isScreenFocused = useIsFocused();
  const isTabFocused = useTabViewContext()?.isFocused ?? true;
  const isScreenAndTabFocused = isScreenFocused && isTabFocused;
  return { isScreenAndTabFocused, isScreenAndTabFocusedRef: useSyncedRef(isScreenAndTabFocused) };
}
