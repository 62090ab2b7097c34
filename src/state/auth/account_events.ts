import { AnalyticsTracker } from '@/core/analytics';
import type { Operation, StoreAction } from '@/core/store';
import { gatherFor } from '@/utils/time_windows';
import type { NotificationCounters, User, UserMetadata } from './types';

export function accountVerifiedReceived(user: Partial<User>): StoreAction {
  AnalyticsTracker.trackAccountVerified();
  return { type: 'auth/ACCOUNT_VERIFIED_RECEIVED', user };
}

const gatherCounters = gatherFor<NotificationCounters>(500);

/** Counters come in bursts; the store hears of each burst once, with the last value of each. */
export function accountNotificationUpdateReceived(counters: NotificationCounters): Operation<void> {
  return (dispatch) =>
    gatherCounters(counters, (burst) =>
      dispatch({
        type: 'auth/ACCOUNT_NOTIFICATION_UPDATE_RECEIVED',
        notification: Object.assign({}, ...burst),
      }),
    );
}

export const onCookiesUpdatedReceived = (totalAmount: number): StoreAction => ({
  type: 'auth/ON_COOKIES_UPDATED_RECEIVED',
  totalAmount,
});

export const onUserMetadataUpdated = (metadata: UserMetadata): StoreAction => ({
  type: 'auth/ON_USER_METADATA_UPDATED',
  metadata,
});

/** A read through dispatch, for callers that hold no state. */
export function getUserNotifications(): Operation<StoreAction<'auth/GET_USER_NOTIFICATIONS'>> {
  return (dispatch, getState) =>
    dispatch({
      type: 'auth/GET_USER_NOTIFICATIONS',
      userNotifications: getState().auth.user?.notifications ?? {},
    });
}

export const setUserAgeRange = (userAgeRange: string): StoreAction => ({
  type: 'auth/SET_USER_AGE_RANGE',
  userAgeRange,
});

export const setUserBirthdate = (birthdate: string): StoreAction => ({
  type: 'auth/SET_USER_BIRTHDATE',
  birthdate,
});
