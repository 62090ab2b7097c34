import type { HttpAnswer } from '@/core/api';
import { createReducer } from '@/core/store';

export interface ErrorState {
  /** The server has ended the session: whoever finds himself signed out is told so. */
  hasSessionEnded?: boolean;
}

declare module '@/core/store/types' {
  interface RootState {
    error: ErrorState;
  }
  interface ActionPayloads {
    'error/API_ERROR_401': { error: HttpAnswer };
    'error/API_ERROR_401_REFRESH': { error: HttpAnswer };
    'error/SESSION_ENDED': object;
    'error/API_ERROR_500': { error: HttpAnswer };
  }
}

export const initialState: ErrorState = {};

export const reducer = createReducer(initialState, {
  'error/SESSION_ENDED': () => ({ hasSessionEnded: true }),
  'auth/LOGIN_COMPLETED': () => ({ hasSessionEnded: false }),
  'auth/SIGN_UP_COMPLETED': () => ({ hasSessionEnded: false }),
});
