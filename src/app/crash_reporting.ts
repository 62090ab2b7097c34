import { setApiDistHeader } from '@/core/api';
import { buildSettings } from '@/core/config';
import { addAppExtrasCrumbs, logException } from '@/core/crash';
import { setDist, start } from '@/platform/crash_reports';
import { getAppVersion, getBundleId, getPlatformName } from '@/platform/device_info';
import { onUncaughtError } from '@/platform/uncaught_errors';
import { updateService } from '@/platform/updates';
import { isFastlaneFirebaseBuild } from '@/state/debug';

/** Android's store versions have a third part that says nothing about the code. */
export function getReleaseName(bundleId: string, version: string, platform: string): string {
  const [storeVersion] = platform === 'android' ? (/^\d+\.\d+(?=\.\d+$)/.exec(version) ?? []) : [];
  return `${bundleId}@${storeVersion ?? version}`;
}

export function startCrashReporting(): void {
  start({
    address: buildSettings.crashReports[isFastlaneFirebaseBuild() ? 'test' : 'release'],
    release: getReleaseName(getBundleId(), getAppVersion(), getPlatformName()),
    dist: '0',
    ignoredMessages: ['Network request failed', 'Non-Error exception captured'],
    tracesSampleRate: 0.01,
    beforeSend: addAppExtrasCrumbs,
  });
  onUncaughtError(logException);
}

/** Reports and requests tell which update they come from. */
export async function nameRunningUpdate(): Promise<void> {
  const update = await updateService.getRunning().catch(logException);
  if (!update) return;
  setDist(update.label);
  setApiDistHeader(update.label);
}
