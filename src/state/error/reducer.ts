import type { HttpAnswer } from '@/core/api';
import { createReducer } from '@/core/store';

declare module '@/core/store/types' {
  interface RootState {
    error: Record<string, never>;
  }
  interface ActionPayloads {
    'error/API_ERROR_401': { error: HttpAnswer };
    'error/API_ERROR_401_REFRESH': { error: HttpAnswer };
    'error/API_ERROR_500': { error: HttpAnswer };
  }
}

export const initialState = {};

export const reducer = createReducer(initialState, {});
