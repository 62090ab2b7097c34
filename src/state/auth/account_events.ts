/*
 * Turns news about the account into store actions, most of which just wrap their argument for the
 * auth reducer. Counters take a longer way: they are gathered for a moment, merged, stored as one
 * live change and then shown on the badge.
 */
import { AnalyticsTracker } from '@/core/analytics';
import { type ActionOf, noteLiveChange, type Operation, storeAction } from '@/core/store';
import { updateBadgeNumber } from '@/state/notification';
import { gatherFor } from '@/utils/time_windows';
import type { NotificationCounters, User, UserMetadata } from './types';

/**
 * Tracking happens when this is called, not when its result is dispatched, so call it once for an
 * event.
 */
export function accountVerifiedReceived(user: Partial<User>) {
  AnalyticsTracker.trackAccountVerified();
  return storeAction({ type: 'auth/ACCOUNT_VERIFIED_RECEIVED', user });
}

/**
 * One window for the whole module. It runs from the first counter of a burst, and later ones do
 * not extend it.
 */
const gatherCounters = gatherFor<NotificationCounters>(500);

/** Counters come in bursts; the store hears of each burst once, with the last value of each. */
export function accountNotificationUpdateReceived(counters: NotificationCounters): Operation<void> {
  return (dispatch, getState) =>
    gatherCounters(counters, (burst) => {
      // Later counters win: unread_dms 1, then unread_dms 2 with unread_mentions 1, gives 2 and 1.
      const notification: NotificationCounters = Object.assign({}, ...burst);
      dispatch(
        noteLiveChange(
          storeAction({ type: 'auth/ACCOUNT_NOTIFICATION_UPDATE_RECEIVED', notification }),
        ),
      );
      // Read after the dispatch, so that the badge counts the new values. The user may have signed
      // out within the window.
      const { user } = getState().auth;
      if (user) dispatch(updateBadgeNumber(user.notifications));
    });
}

/** The user's own record has changed, on this device or another. */
export const onUserUpdated = (user: Partial<User>) =>
  storeAction({ type: 'auth/USER_UPDATED_RECEIVED', user });

/**
 * Carries the new total and not the difference, so hearing it twice changes nothing.
 */
export const onCookiesUpdatedReceived = (totalAmount: number) =>
  storeAction({
    type: 'auth/ON_COOKIES_UPDATED_RECEIVED',
    totalAmount,
  });

export const onUserMetadataUpdated = (metadata: UserMetadata) =>
  storeAction({
    type: 'auth/ON_USER_METADATA_UPDATED',
    metadata,
  });

/** A read through dispatch, for callers that hold no state. */
export function getUserNotifications(): Operation<ActionOf<'auth/GET_USER_NOTIFICATIONS'>> {
  return (dispatch, getState) =>
    dispatch({
      type: 'auth/GET_USER_NOTIFICATIONS',
      userNotifications: getState().auth.user?.notifications ?? {},
    });
}

export const setUserAgeRange = (userAgeRange: string) =>
  storeAction({
    type: 'auth/SET_USER_AGE_RANGE',
    userAgeRange,
  });

export const setUserBirthdate = (birthdate: string) =>
  storeAction({
    type: 'auth/SET_USER_BIRTHDATE',
    birthdate,
  });
