import type { Operation } from '@/core/store';

export function updateDeviceDimensions(width: number, height: number): Operation {
  return async (dispatch) =>
    dispatch({ type: 'device/ON_DEVICE_DIMENSIONS_CHANGED', width, height });
}

export function updateSafeArea(safeAreaBottom: number, safeAreaTop: number): Operation {
  return async (dispatch) =>
    dispatch({ type: 'device/ON_SAFE_AREA_CHANGED', safeAreaBottom, safeAreaTop });
}
