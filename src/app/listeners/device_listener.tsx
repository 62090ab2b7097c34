import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppDispatch } from '@/core/store';
import { useFullHeight } from '@/platform/full_height';
import { updateDeviceDimensions, updateSafeArea } from '@/state/device';

/** Keeps the store informed about the window's size and the edges that the device covers. */
export function DeviceListener() {
  const dispatch = useAppDispatch();
  const { width, height } = useWindowDimensions();
  const fullHeight = useFullHeight();
  const { top, bottom } = useSafeAreaInsets();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the operation reads the full height itself
  useEffect(() => {
    dispatch(updateDeviceDimensions(width, height));
  }, [dispatch, width, height, fullHeight]);

  useEffect(() => {
    dispatch(updateSafeArea(bottom, top));
  }, [dispatch, top, bottom]);

  return null;
}
