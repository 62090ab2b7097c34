import { useEffect } from 'react';
import { Platform, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useFullHeight } from '@/platform/full_height';
import { updateDeviceDimensions, updateSafeArea } from '@/state/device';

/** Keeps the store informed about the window's size and the edges that the device covers. */
export function DeviceListener() {
  const dispatch = useAppDispatch();
  const { width, height } = useWindowDimensions();
  const fullHeight = useFullHeight();
  const { top, bottom } = useSafeAreaInsets();
  const isKnown = useAppSelector(
    ({ device }) => !!device.safeAreaBottom && !!device.statusBarHeightIncludingNotch,
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: the operation reads the full height itself
  useEffect(() => {
    dispatch(updateDeviceDimensions(width, height));
  }, [dispatch, width, height, fullHeight]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new size has the store forget the edges
  useEffect(() => {
    // iOS tells its final values at the start.
    if (Platform.OS !== 'ios' || !isKnown) dispatch(updateSafeArea(bottom, top));
  }, [dispatch, top, bottom, width, height, fullHeight]);

  return null;
}
