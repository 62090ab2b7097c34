import type { Operation, StoreAction } from '@/core/store';
import type { NativePopupState } from './types';

/** Remembers new values, worked out from the present ones. */
export const change =
  (toFields: (state: NativePopupState) => Partial<NativePopupState>): Operation<StoreAction> =>
  (dispatch, getState) =>
    dispatch({
      type: 'native_popup/SET_FIELDS',
      fields: toFields(getState().nativePopup),
    });
