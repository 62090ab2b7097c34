/*
 * Builds the store operations for getting into an account: signing in, signing up, looking up a
 * name and verifying a contact. Signing in and up are written out by hand, because a session has
 * to begin between the server's answer and the completed action. The others hand serverOperation a
 * request and the actions for its outcome. Apart from the username lookup, each operation also
 * announces its start.
 */
import { AnalyticsTracker } from '@/core/analytics';
import { buildFailedAction, type Operation, serverOperation } from '@/core/store';
import { beginSession } from '@/state/session';
import {
  createVerificationCodeRequest,
  loginContextRequest,
  loginRequest,
  requestVerificationRequest,
  signUpRequest,
  verifyVerificationCodeRequest,
} from './requests';

/** Signs in with a password, or with the one-time code that the user received in its place. */
export function login(name: string, passwordOrCode = '', captcha?: string): Operation {
  return async (dispatch) => {
    // Carries neither the name nor the password, so reducers learn only that an attempt has begun.
    dispatch({ type: 'auth/LOGIN' });
    const answer = await loginRequest({
      email_or_phone_or_username: name,
      password: passwordOrCode,
      captcha,
    });
    // Only missing data counts as failure here: an answer with both data and errors still signs
    // in. signUp is stricter and fails on the same answer.
    if (!answer.data) return dispatch(buildFailedAction({ type: 'auth/LOGIN_ERROR' }, answer));
    // Splits the token off, so the user record in the completed action does not contain it.
    const { token, ...user } = answer.data;
    // Awaited before the completed action: if this rejects, neither the tracking nor
    // LOGIN_COMPLETED happens.
    await beginSession(dispatch, user.user_id);
    AnalyticsTracker.trackLoginComplete();
    return dispatch({ type: 'auth/LOGIN_COMPLETED', token, user });
  };
}

export interface SignUpForm {
  username: string;
  email_or_phone?: string;
  code?: string;
  password?: string;
  avatar_url?: string;
  captcha?: string;
}

/**
 * Taking username out of the form keeps it from being sent under that name: { username: 'ann',
 * code: '12' } becomes { display_name: 'ann', code: '12' }.
 */
export function signUp({ username, ...form }: SignUpForm): Operation {
  return async (dispatch) => {
    const { email_or_phone, avatar_url } = form;
    // Lists its fields one by one to leave the password, code and captcha out of the action.
    // Spreading the form here would put them in.
    dispatch({ type: 'auth/SIGN_UP', username, email_or_phone, avatar_url });
    const answer = await signUpRequest({ display_name: username, ...form });
    if (answer.errors || !answer.data) {
      return dispatch(buildFailedAction({ type: 'auth/SIGN_UP_ERROR' }, answer));
    }
    const { token, ...user } = answer.data;
    await beginSession(dispatch, user.user_id);
    AnalyticsTracker.trackRegisterComplete();
    AnalyticsTracker.branch_trackCompleteRegistration();
    AnalyticsTracker.fb_trackCompleteRegistration();
    AnalyticsTracker.trackOnboarding({ onboardingType: 'signup', step: 'account_created' });
    return dispatch({ type: 'auth/SIGN_UP_COMPLETED', token, user });
  };
}

/** Tells whether an account exists under that name, and how it can sign in. */
export const loginContext = (name: string) =>
  serverOperation({
    start: { type: 'auth/LOGIN_CONTEXT' },
    request: () => loginContextRequest({ email_or_phone_or_username: name }),
    // An empty answer is passed on as it is, without building an action from it; reading its
    // fields would throw.
    completed: (context) =>
      context && {
        type: 'auth/LOGIN_CONTEXT_COMPLETED',
        hasPassword: context.has_password,
        hasEmail: context.has_email,
        hasPhone: context.has_phone,
        userId: context.user_id,
        displayName: context.display_name,
        summonerName: context.summoner_name,
        summonerRegion: context.summoner_region,
        avatar: context.avatar,
        realName: context.real_name,
        maskedEmail: context.masked_email,
        maskedPhone: context.masked_phone,
        async_bundles: context.async_bundles,
      },
    failed: { type: 'auth/LOGIN_CONTEXT_ERROR' },
  });

/**
 * Sends the same request as loginContext but reports under its own action types, so a lookup does
 * not pass for a sign-in attempt. It keeps four of the fields and drops the password flag and the
 * masked contacts.
 */
export const lookUpUsername = (name: string) =>
  serverOperation({
    request: () => loginContextRequest({ email_or_phone_or_username: name }),
    completed: (context) =>
      context && {
        type: 'auth/LOOK_UP_USERNAME_COMPLETED',
        userId: context.user_id,
        displayName: context.display_name,
        avatar: context.avatar,
        realName: context.real_name,
      },
    failed: { type: 'auth/LOOK_UP_USERNAME_ERROR' },
  });

interface CaptchaOption {
  captcha?: string;
}

/**
 * The `= {}` default lets callers omit the options; destructuring undefined would throw.
 */
export const requestVerification = (emailOrPhone: string, { captcha }: CaptchaOption = {}) =>
  serverOperation({
    start: { type: 'auth/REQUEST_VERIFICATION' },
    request: () => requestVerificationRequest({ email_or_phone: emailOrPhone, captcha }),
    completed: () => ({ type: 'auth/REQUEST_VERIFICATION_COMPLETED' }),
    failed: { type: 'auth/REQUEST_VERIFICATION_ERROR' },
  });

/**
 * Uses a different server operation from requestVerification, and its start action records the
 * contact that the code was requested for.
 */
export const requestVerificationCode = (emailOrPhone: string, { captcha }: CaptchaOption = {}) =>
  serverOperation({
    start: { type: 'auth/REQUEST_VERIFICATION_CODE', emailOrPhone },
    request: () => createVerificationCodeRequest({ email_or_phone: emailOrPhone, captcha }),
    // Despite its name, `success` is the request's answer, typed as an object with an optional
    // value, not a boolean.
    completed: (success) => ({ type: 'auth/REQUEST_VERIFICATION_CODE_COMPLETED', success }),
    failed: { type: 'auth/REQUEST_VERIFICATION_CODE_ERROR' },
  });

export const verifyVerificationCode = (emailOrPhone: string, code: string) =>
  serverOperation({
    start: { type: 'auth/VERIFY_VERIFICATION_CODE' },
    request: () => verifyVerificationCodeRequest({ email_or_phone: emailOrPhone, code }),
    // The answer's type is unknown here, so whoever reads `success` has to check its shape first.
    completed: (success) => ({ type: 'auth/VERIFY_VERIFICATION_CODE_COMPLETED', success }),
    failed: { type: 'auth/VERIFY_VERIFICATION_CODE_ERROR' },
  });
