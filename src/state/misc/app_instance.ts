/*
 * Reports the app's bundle id and the analytics id of this installation to the server, and
 * dispatches the outcome. Both ids must be at hand before anything is sent.
 */
import { mutation } from '@/core/api';
import type { Operation } from '@/core/store';
import { getAppInstanceId } from '@/platform/analytics';
import { getBundleId } from '@/platform/device_info';

declare module '@/core/store/types' {
  interface ActionPayloads {
    'misc/SYNC_USER_APP_INSTANCE_INFO': { syncAppInfo?: boolean };
    'misc/SYNC_USER_APP_INSTANCE_INFO_ERROR': { errors: string[] };
  }
}

/**
 * The texts are GraphQL types; the exclamation mark means that the server accepts no null.
 */
export const syncAppInformationRequest = mutation<
  { app_type: string; app_instance_id: string },
  boolean
>('sync_app_information', { app_type: 'String!', app_instance_id: 'String!' });

/** Tells the server which app this is, and under which name analytics know this installation. */
export const syncUserAppInstanceInfo = (): Operation => async (dispatch) => {
  const fail = (errors: string[]) =>
    dispatch({ type: 'misc/SYNC_USER_APP_INSTANCE_INFO_ERROR', errors });
  const app_type = getBundleId();
  // A failed lookup becomes an empty text, so the check below handles it like a missing id instead
  // of the operation rejecting.
  const app_instance_id = await getAppInstanceId().catch(() => '');
  if (!app_type || !app_instance_id) return fail(['Invalid parameters']);
  const { data, errors } = await syncAppInformationRequest({ app_type, app_instance_id });
  // Errors are looked at first, so the completed action is dispatched only for an answer without
  // any.
  if (errors) return fail(errors);
  return dispatch({ type: 'misc/SYNC_USER_APP_INSTANCE_INFO', syncAppInfo: data });
};
