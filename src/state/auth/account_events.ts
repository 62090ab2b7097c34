import { AnalyticsTracker } from '@/core/analytics';
import type { Operation, StoreAction } from '@/core/store';
import { gatherFor } from '@/utils/gather_for';
import { authActionTypes as types } from './action_types';
import type { NotificationCounters, User, UserMetadata } from './types';

export function accountVerifiedReceived(user: Partial<User>): StoreAction {
  AnalyticsTracker.trackAccountVerified();
  return { type: types.ACCOUNT_VERIFIED_RECEIVED, user };
}

const gatherCounters = gatherFor<NotificationCounters>(500);

/** Counters come in bursts; the store hears of each burst once, with the last value of each. */
export function accountNotificationUpdateReceived(counters: NotificationCounters): Operation<void> {
  return (dispatch) =>
    gatherCounters(counters, (burst) =>
      dispatch({
        type: types.ACCOUNT_NOTIFICATION_UPDATE_RECEIVED,
        notification: Object.assign({}, ...burst),
      }),
    );
}

export const onCookiesUpdatedReceived = (totalAmount: number) => ({
  type: types.ON_COOKIES_UPDATED_RECEIVED,
  totalAmount,
});

export const onUserMetadataUpdated = (metadata: UserMetadata) => ({
  type: types.ON_USER_METADATA_UPDATED,
  metadata,
});

/** A read through dispatch, for callers that hold no state. */
export function getUserNotifications(): Operation<StoreAction> {
  return (dispatch, getState) =>
    dispatch({
      type: types.GET_USER_NOTIFICATIONS,
      userNotifications: getState().auth.user?.notifications ?? {},
    });
}

export const setUserAgeRange = (userAgeRange: string) => ({
  type: types.SET_USER_AGE_RANGE,
  userAgeRange,
});

export const setUserBirthdate = (birthdate: string) => ({
  type: types.SET_USER_BIRTHDATE,
  birthdate,
});
