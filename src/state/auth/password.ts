/*
 * Changes a password for the current session, by a code alone, or by a code together with its
 * contact. All requests go through serverOperation. The updatePassword actions drive the password
 * form in the auth reducer, which has no case for the reset ones.
 */
import { serverOperation, storeAction } from '@/core/store';
import {
  changePasswordRequest,
  requestPasswordResetRequest,
  resetPasswordRequest,
  resetPasswordWithCodeRequest,
} from './requests';

/**
 * Puts an empty form in place of the held one, which clears the errors of an earlier attempt.
 */
export const updatePasswordInit = () => storeAction({ type: 'auth/UPDATE_PASSWORD_INIT' });

/**
 * The old password may be left out: the account test gives a new account its first password this
 * way.
 */
export const updatePassword = (password: string, oldPassword?: string) =>
  serverOperation({
    start: { type: 'auth/UPDATE_PASSWORD' },
    request: () => changePasswordRequest({ password, old_password: oldPassword }),
    completed: () => ({ type: 'auth/UPDATE_PASSWORD_COMPLETED' }),
    failed: { type: 'auth/UPDATE_PASSWORD_ERROR' },
  });

/**
 * Takes a username too, as the account test does with ben.
 */
export const requestPasswordReset = (
  emailOrPhone: string,
  { captcha }: { captcha?: string } = {},
) =>
  serverOperation({
    start: { type: 'auth/REQUEST_PASSWORD_RESET', emailOrPhone },
    request: () => requestPasswordResetRequest({ email_or_phone: emailOrPhone, captcha }),
    completed: () => ({ type: 'auth/REQUEST_PASSWORD_RESET_COMPLETED', emailOrPhone }),
    failed: { type: 'auth/REQUEST_PASSWORD_RESET_ERROR', emailOrPhone },
  });

/**
 * Sends neither name nor contact, so the code has to identify the account.
 */
export const resetPassword = (code: string, password: string) =>
  serverOperation({
    start: { type: 'auth/RESET_PASSWORD' },
    request: () => resetPasswordRequest({ code, password }),
    completed: () => ({ type: 'auth/RESET_PASSWORD_COMPLETED' }),
    failed: { type: 'auth/RESET_PASSWORD_ERROR' },
  });

export const resetPasswordWithCode = (code: string, emailOrPhone: string, password: string) =>
  serverOperation({
    request: () => resetPasswordWithCodeRequest({ email_or_phone: emailOrPhone, password, code }),
    completed: (success) => ({ type: 'auth/RESET_PASSWORD_WITH_CODE_COMPLETED', success }),
    failed: { type: 'auth/RESET_PASSWORD_WITH_CODE_ERROR' },
  });
