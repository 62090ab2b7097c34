import { get } from '@/core/api';
import { buildSettings } from '@/core/config';
import { getBundleId, getPlatformName } from '@/platform/device_info';

interface Lookup {
  results?: { version?: string }[];
}

/** Google Play has no look-up of its own; a build for it names a service that answers alike. */
const APP_STORE_LOOKUP = 'https://itunes.apple.com/lookup';

/** The version that the store publishes; nothing where it cannot be asked. Rejects on a failure. */
export async function getStoreVersion(): Promise<string | undefined> {
  const address =
    buildSettings.storeLookupUrl ?? (getPlatformName() === 'ios' ? APP_STORE_LOOKUP : undefined);
  if (!address) return undefined;
  const { results, errors } = await get<Lookup>(address, { bundleId: getBundleId() });
  if (errors) throw new Error(errors[0]);
  return results?.[0]?.version;
}
