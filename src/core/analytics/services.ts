import config, { buildSettings } from '@/core/config';
import { logException } from '@/core/crash';
import { type AnalyticsDestination, record, type ServiceConnection } from '@/platform/analytics';

export type Properties = Record<string, unknown>;

/** Some keys change with the environment, so each is read when it is needed. */
const KEYS: Record<AnalyticsDestination, () => string> = {
  amplitude: () => config.amplitude.key,
  firebase: () => buildSettings.firebaseKey,
  facebook: () => buildSettings.facebookKey,
  branch: () => config.branch.key,
  singular: () => config.singular.key,
  braze: () => buildSettings.brazeKey,
  logRocket: () => config.logRocket.key,
  intercom: () => config.intercom.appId,
};

export function getConnection(service: AnalyticsDestination): ServiceConnection | undefined {
  const address = buildSettings.serviceAddresses[service];
  const key = KEYS[service]();
  return address && key ? { address, key } : undefined;
}

/** Everything for an outside service goes through here. Its failure never reaches the caller. */
export function tell(
  destination: AnalyticsDestination,
  event: string,
  properties: Properties = {},
): void {
  try {
    record({ destination, event, properties }, getConnection(destination));
  } catch (error) {
    logException(error);
  }
}
