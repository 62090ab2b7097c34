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
  }
}

export const initialState: MiscState = { screenReaderEnabled: false };

export const reducer = createReducer(initialState, {
  'misc/ACCESSIBILITY_SCREEN_READER': (_, { enabled }) => ({ screenReaderEnabled: enabled }),
});
