import { domainActionTypes, type Operation, type StoreAction } from '@/core/store';
import type { NativePopupState } from './types';

export const nativePopupActionTypes = domainActionTypes('native_popup', ['SET_FIELDS']);

/** Remembers new values, worked out from the present ones. */
export const change =
  (toFields: (state: NativePopupState) => Partial<NativePopupState>): Operation<StoreAction> =>
  (dispatch, getState) =>
    dispatch({
      type: nativePopupActionTypes.SET_FIELDS,
      fields: toFields(getState().nativePopup),
    });
