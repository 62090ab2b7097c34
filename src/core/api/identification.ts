import { getSessionId } from '@/platform/analytics';
import { getAppVersion, getBundleId, getPlatformName } from '@/platform/device_info';
import { apiHooks } from './hooks';

let updateLabel = '0';

/** Names the running over-the-air update in every request from now on. */
export function setApiDistHeader(label: string): void {
  updateLabel = label;
}

/** Says to the platform who asks, and from which app. Never for other hosts. */
export function getIdentificationHeaders(): Record<string, string> {
  const headers = {
    Authorization: apiHooks.getToken(),
    'X-Device-ID': apiHooks.getDeviceId(),
    'X-Build': `${getAppVersion()}.${updateLabel}`,
    'X-Bundle': getBundleId(),
    'X-Platform': getPlatformName(),
    'X-Amp-Session': getSessionId(),
  };
  return Object.fromEntries(
    Object.entries(headers).filter((entry): entry is [string, string] => Boolean(entry[1])),
  );
}
