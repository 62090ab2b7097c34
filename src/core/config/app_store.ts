import { getBundleId, getPlatformName } from '@/platform/device_info';
import { buildSettings } from './build_settings';

/** The app's page in the store that this device gets its apps from. */
export function getAppStoreUrl(): string {
  return getPlatformName() === 'ios'
    ? `https://apps.apple.com/app/id${buildSettings.appStoreId}`
    : `https://play.google.com/store/apps/details?id=${getBundleId()}`;
}
