/*
 * Keeps whether a screen reader is on, and declares the payloads of the misc actions. Only the
 * accessibility action has a handler in this reducer; the other three are declared so that
 * dispatching them is type-checked.
 */
import type { Failure } from '@/core/api';
import { createReducer } from '@/core/store';

export interface MiscState {
  screenReaderEnabled: boolean;
}

declare module '@/core/store/types' {
  interface RootState {
    misc: MiscState;
  }
  interface ActionPayloads {
    'misc/ACCESSIBILITY_SCREEN_READER': { enabled: boolean };
    'misc/SEND_SMS_DOWNLOAD_LINK_COMPLETED': object;
    'misc/SYNC_USER_APP_INSTANCE_INFO': { syncAppInfo: boolean | undefined };
    'misc/SYNC_USER_APP_INSTANCE_INFO_ERROR': Failure;
  }
}

export const initialState: MiscState = { screenReaderEnabled: false };

export const reducer = createReducer(initialState, {
  'misc/ACCESSIBILITY_SCREEN_READER': (_, { enabled }) => ({ screenReaderEnabled: enabled }),
});
