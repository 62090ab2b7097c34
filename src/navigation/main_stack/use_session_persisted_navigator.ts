import type { NavigationState } from '@react-navigation/native';
import { useSyncedRef } from '@/ui/hooks';
import { navigateFromOutside } from '../navigation_service';
import type { RouteName } from '../routes/route_names';
import { usePlaceKeeper } from './remembered_place';

/** Keeps the screens of a stack for each key, such as a league's id, so that it reopens as it was left. */
export function useSessionPersistedNavigator(
  name: RouteName,
  getKey: (state: NavigationState) => string | undefined,
) {
  const states = usePlaceKeeper()?.navigatorStates;
  const getKeyRef = useSyncedRef(getKey);
  const getCachedNavigationStateByKey = (key: string) => states?.get(`${name}-${key}`);

  return {
    getCachedNavigationStateByKey,
    screenListeners: {
      state({ data: { state } }: { data: { state: NavigationState } }) {
        const key = getKeyRef.current(state);
        if (key) states?.set(`${name}-${key}`, state);
      },
    },
    navigateToNavigatorWithState(key: string, fallback: () => void) {
      const state = getCachedNavigationStateByKey(key);
      if (state) navigateFromOutside<string>(name, { state });
      else fallback();
    },
  };
}
