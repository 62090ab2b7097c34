import { reloadAppAsync } from 'expo';
import * as Updates from 'expo-updates';
import { getAppVersion } from '../device_info';
import type { UpdateMetadata, UpdateService } from './types';

/** A release says what it is in its configuration's `extra.update` (see `app.config.ts`). */
interface Release {
  extra?: { expoClient?: { version?: string; extra?: { update?: Partial<UpdateMetadata> } } };
}

function describe(manifest: object | undefined): UpdateMetadata | undefined {
  if (!manifest) return undefined;
  const { version = getAppVersion(), extra } = (manifest as Release).extra?.expoClient ?? {};
  const { label = 'v0', isMandatory = false } = extra?.update ?? {};
  return { label, isMandatory, appVersion: version };
}

/** After an update that was taken back, the code that came from the store runs again. */
const getOriginal = (): UpdateMetadata => ({
  label: 'v0',
  appVersion: getAppVersion(),
  isMandatory: false,
});

/** The library is off in development, and in builds that name no update service. */
export const updateService: UpdateService = {
  getRunning: async () =>
    Updates.isEnabled && !Updates.isEmbeddedLaunch ? describe(Updates.manifest) : undefined,

  async getPending() {
    const { isUpdatePending, rollback, downloadedManifest } = Updates.latestContext;
    if (!Updates.isEnabled || !isUpdatePending) return undefined;
    return rollback ? getOriginal() : describe(downloadedManifest);
  },

  async check(deploymentKey) {
    if (!Updates.isEnabled || __DEV__) return undefined;
    if (deploymentKey) {
      Updates.setUpdateRequestHeadersOverride({ 'expo-channel-name': deploymentKey });
    }
    const { manifest, isRollBackToEmbedded } = await Updates.checkForUpdateAsync();
    return isRollBackToEmbedded ? getOriginal() : describe(manifest);
  },

  async download(onProgress) {
    const subscription = Updates.addUpdatesStateChangeListener(({ context }) => {
      if (context.isDownloading) onProgress(context.downloadProgress * 100);
    });
    await Updates.fetchUpdateAsync().finally(() => subscription.remove());
  },

  restart: () => (Updates.isEnabled && !__DEV__ ? Updates.reloadAsync() : reloadAppAsync()),
};
