/*
 * Offers the actions for the screen reader flag, the download link by text message and the report
 * of this installation. The latter two hand serverOperation a request along with the actions for
 * success and failure.
 */
import type { Answered } from '@/core/api';
import { serverOperation, storeAction } from '@/core/store';
import { getAppInstanceId } from '@/platform/app_instance_id';
import { getBundleId } from '@/platform/device_info';
import { appInformationRequest, downloadLinkRequest } from './requests';

export const setAccessibilityScreenReaderEnabled = (enabled: boolean) =>
  storeAction({ type: 'misc/ACCESSIBILITY_SCREEN_READER', enabled });

export const sendSmsDownloadLink = (phone: string) =>
  serverOperation({
    request: () => downloadLinkRequest({ phone }),
    // The answer's content is ignored; that it came without errors is enough.
    completed: () => ({ type: 'misc/SEND_SMS_DOWNLOAD_LINK_COMPLETED' }),
    failed: { type: 'misc/SEND_SMS_DOWNLOAD_LINK_ERROR' },
  });

/**
 * Answers in the same shape as a request, so a missing id takes the same failure path as a refusal
 * by the server, and nothing is sent.
 */
async function sendAppInformation(): Promise<Answered<boolean>> {
  const bundleId = getBundleId();
  const instanceId = await getAppInstanceId().catch(() => '');
  if (!bundleId || !instanceId) return { errors: ['Invalid parameters'] };
  return appInformationRequest({ app_type: bundleId, app_instance_id: instanceId });
}

/** Tells the server which build this device runs, and under which name analytics know it. */
export const syncUserAppInstanceInfo = () =>
  serverOperation({
    request: sendAppInformation,
    completed: (syncAppInfo) => ({ type: 'misc/SYNC_USER_APP_INSTANCE_INFO', syncAppInfo }),
    failed: { type: 'misc/SYNC_USER_APP_INSTANCE_INFO_ERROR' },
  });
