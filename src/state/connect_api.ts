/*
 * Gives the API layer callbacks that read the session from the store and turn refusals into
 * dispatched actions, and gives the realtime layer the same token reader.
 */
import { setApiHooks } from '@/core/api';
import { KEYS, localize } from '@/core/localisation';
import { showToast } from '@/core/message_bus';
import { setRealtimeToken } from '@/core/realtime';
import { appStore } from '@/core/store';
import { apiError401, apiError500 } from './error';
import { notifyError } from './ui';

/** Lets requests and sockets speak for the signed-in user, and the store hear of their refusals. */
export function connectApiToSession(): void {
  // Read anew at each call: a token copied here would go stale after the next sign-in or sign-out.
  const readSession = () => appStore.getState().auth;
  const getToken = () => readSession().token;
  setApiHooks({
    getToken,
    getDeviceId: () => readSession().device?.deviceUniqueId,
    onUnauthorized: (answer) => appStore.dispatch(apiError401(answer)),
    onServerError: (answer) => appStore.dispatch(apiError500(answer)),
    onForbidden: (message) => appStore.dispatch(notifyError(message)),
    onLongWait: () => showToast({ text: localize(KEYS.feedback.longWait) }),
  });
  setRealtimeToken(getToken);
}
