/*
 * Connects the push services to the running app through a component that draws nothing. Pushes
 * that arrive in front are shown if they suit the user and the screen, and their message is
 * offered to the chat cache. An opened notification either follows its link or goes out on the
 * message stream for others to route. Each effect returns its own unsubscribe function, so
 * unmounting ends it all.
 */
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { DEEP_LINK_SCHEME_PREFIX } from '@/constants/links';
import { logException } from '@/core/crash';
import { messageStream } from '@/core/message_bus';
import { openExternalLink } from '@/core/prompts';
import { appStore } from '@/core/store';
import { getPlatformName } from '@/platform/device_info';
import { openOwnLink } from '@/platform/links';
import { localNotifications, type PushNotification, pushMessaging } from '@/platform/push';
import { extractAndCacheComment } from './carried_comment';
import { displayNotification, isNotificationForUser, shouldDisplayInApp } from './display';
import { normalizeNotificationData } from './payload';

declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    background_notification: { '': { value: ReturnType<typeof normalizeNotificationData> } };
  }
}

/** The first opened notification may have started the app, which must stand before it is left. */
const FIRST_LINK_DELAY = 3000;

const cacheComment = (push: PushNotification) =>
  extractAndCacheComment(push, AppState.currentState).catch(logException);

function receive(message: PushNotification): void {
  const userId = appStore.getState().auth.user?.user_id;
  if (isNotificationForUser(message, userId) && shouldDisplayInApp(message)) {
    displayNotification(message);
  }
  // Outside the condition: a push about the draft on screen is not shown, yet its message can
  // still be cached.
  cacheComment(message);
}

const openLink = (link: string) =>
  link.startsWith(DEEP_LINK_SCHEME_PREFIX) ? openOwnLink(link) : openExternalLink(link);

/** Hands on each notification that the user opens, until the returned function is called. */
function followOpenedNotifications(): () => void {
  // Checked on opening and again when the timer fires, so a link that is still waiting is dropped
  // after unmounting.
  let isFollowing = true;
  let isFirst = true;

  function open(opened?: PushNotification) {
    if (!opened || !isFollowing) return;
    const link = opened.data.ab_uri;
    if (link) setTimeout(() => isFollowing && openLink(link), isFirst ? FIRST_LINK_DELAY : 0);
    else {
      const value = normalizeNotificationData(opened);
      messageStream.onNext({ type: 'background_notification', value });
      cacheComment(opened);
    }
    // Set after any opened notification, with or without a link, so only the very first can wait.
    isFirst = false;
  }

  const askWhatOpenedApp = () =>
    localNotifications.getInitialNotification().then(open, logException);
  askWhatOpenedApp();
  const stopPresses = localNotifications.onPress(open);
  const returns = AppState.addEventListener('change', (state) => {
    // On Android the question is asked anew at each return to the front; an empty answer is
    // ignored by `open`.
    if (state === 'active' && getPlatformName() === 'android') askWhatOpenedApp();
  });

  return () => {
    isFollowing = false;
    stopPresses();
    returns.remove();
  };
}

/** For the app's whole life: shows the pushes that come while it is in front, and hears presses. */
export function NotificationManager(props: { onTokenRefresh?: (token: string) => void }) {
  // Calls the newest callback without subscribing again when the parent passes another one.
  const tellToken = useEffectEvent((token: string) => props.onTokenRefresh?.(token));
  useEffect(() => pushMessaging.onTokenRefresh((token) => tellToken(token)), []);
  useEffect(() => pushMessaging.onMessage(receive), []);
  useEffect(followOpenedNotifications, []);
  return null;
}
