import type { Operation } from '@/core/store';
import { toFullHeight } from '@/platform/full_height';

export function updateDeviceDimensions(width: number, height: number): Operation {
  const fullHeight = toFullHeight(height);
  return async (dispatch) =>
    dispatch({ type: 'device/ON_DEVICE_DIMENSIONS_CHANGED', width, height, fullHeight });
}

export function updateSafeArea(safeAreaBottom: number, safeAreaTop: number): Operation {
  return async (dispatch) =>
    dispatch({ type: 'device/ON_SAFE_AREA_CHANGED', safeAreaBottom, safeAreaTop });
}
