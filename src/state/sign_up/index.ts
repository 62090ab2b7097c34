/*
 * Makes the action that sets the avatar's address during sign-up, or null for none.
 */
import { storeAction } from '@/core/store';

export type { SignUpState } from './reducer';

export const setAvatar = (avatarUrl: string | null) =>
  storeAction({ type: 'sign_up/SET_AVATAR', avatarUrl });
