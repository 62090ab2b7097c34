import { createReducer } from '@/core/store';

export interface SignUpState {
  /** The avatar chosen for an account that does not exist yet. */
  avatarUrl: string | null;
}

declare module '@/core/store/types' {
  interface RootState {
    signUp: SignUpState;
  }
  interface ActionPayloads {
    'sign_up/SET_AVATAR': SignUpState;
  }
}

export const initialState: SignUpState = { avatarUrl: null };

export const reducer = createReducer(initialState, {
  'sign_up/SET_AVATAR': (_, { avatarUrl }) => ({ avatarUrl }),
});
