import { useAppSelector } from '@/core/store';
import { findProxiedLocation } from '@/state/dfs';
import { useLoadWhenMissing } from '@/ui/hooks';

/** Draws nothing: finds the region of the device's network, where it isn't known yet. */
export function LocationEligibilityLoader() {
  const isKnown = useAppSelector(({ location }) => !!location.proxiedLocation);
  useLoadWhenMissing('region', (dispatch) => dispatch(findProxiedLocation()), !isKnown);
  return null;
}
