/*
 * Finds out whether the store or the update service has a newer version, and starts the one to
 * take. checkUpdateStatus fills the status that updateToLatestAppVersion later acts on, so before
 * a check there is nothing to update to. The store goes first; otherwise a new package is
 * downloaded, or a waiting one used, and the app restarts. Checking and downloading have their own
 * state, apart from the status, for the views to show progress.
 */
import { useRef, useState } from 'react';
import { getAppStoreUrl } from '@/core/config';
import { logException } from '@/core/crash';
import { openExternalLink } from '@/core/prompts';
import { useAppSelector } from '@/core/store';
import { getAppVersion } from '@/platform/device_info';
import { restartApp, type UpdateMetadata, updateService } from '@/platform/updates';
import { isFastlaneFirebaseBuild } from '@/state/debug';
import { compareVersionNumbers } from '@/utils/versions';
import { getDeploymentKey } from './deployment_key';
import { getStoreVersion } from './store_version';

interface UpdateStatus {
  isCodepushUpdateAvailable: boolean;
  isAppStoreUpdateAvailable: boolean;
  /** The update to offer, the one to download, the downloaded one and the running one. */
  packages: Partial<Record<'target' | 'update' | 'pending' | 'installed', UpdateMetadata>>;
  currentVersion: string;
  targetAppStoreVersion?: string;
  targetCodepushVersion?: string;
}

const getUncheckedStatus = (): UpdateStatus => ({
  isCodepushUpdateAvailable: false,
  isAppStoreUpdateAvailable: false,
  packages: {},
  currentVersion: getAppVersion(),
});

/**
 * Turns a failure into a missing answer.
 */
const nothing = () => undefined;

async function findStatus(isStaging: boolean): Promise<UpdateStatus> {
  // A failure of the three service questions just leaves its answer out, but a failed store
  // look-up rejects the whole, and the caller then keeps the status it had.
  const [update, pending, installed, storeVersion] = await Promise.all([
    updateService.check(await getDeploymentKey()).catch(nothing),
    updateService.getPending().catch(nothing),
    updateService.getRunning().catch(nothing),
    getStoreVersion(),
  ]);
  const version = getAppVersion();
  // A package still to be downloaded goes before one that is already waiting.
  const target = update ?? pending;
  // Test and staging builds are not sent to the store, whatever version it has.
  const comesFromStore = !isFastlaneFirebaseBuild() && !isStaging;
  return {
    isCodepushUpdateAvailable: Boolean(target),
    isAppStoreUpdateAvailable:
      comesFromStore && !!storeVersion && compareVersionNumbers(storeVersion, version) === 1,
    packages: { target, update, pending, installed },
    currentVersion: installed ? `${version}.${installed.label}` : version,
    targetAppStoreVersion: storeVersion,
    targetCodepushVersion: target && `${target.appVersion}.${target.label}`,
  };
}

/** Whether the store or the update service has something newer, and the way to get it. */
export function useAppUpdates() {
  const isStaging = useAppSelector((state) => state.debug.useCodePushStagingEnvironment);
  const [status, setStatus] = useState(getUncheckedStatus);
  const [isCheckingUpdateStatus, setIsChecking] = useState(false);
  const [percent, setPercent] = useState<number>();
  const isCheckRunning = useRef(false);

  async function checkUpdateStatus(): Promise<boolean> {
    // A ref, since two calls from the same render would both read the old state and both start a
    // check.
    if (isCheckRunning.current) return false;
    isCheckRunning.current = true;
    setIsChecking(true);
    // A failed check leaves the last status in place and still answers true: the result tells that
    // a check ran, not that it succeeded.
    await findStatus(isStaging).then(setStatus, nothing);
    isCheckRunning.current = false;
    setIsChecking(false);
    return true;
  }

  async function download(): Promise<boolean> {
    setPercent(0);
    // After a failure the value comes from logException, which has to be falsy for this to answer
    // false.
    const hasArrived = await updateService
      .download((share) => setPercent(Math.round(share)))
      .then(() => true, logException);
    // Undefined means that no download is running; 0 would still count as one.
    setPercent(undefined);
    return Boolean(hasArrived);
  }

  /** Answers whether an update was started; not so after a download that failed. */
  async function updateToLatestAppVersion(): Promise<boolean> {
    if (status.isAppStoreUpdateAvailable) {
      await openExternalLink(getAppStoreUrl(), { useClipboardOnFailure: true });
      return true;
    }
    const { update, pending } = status.packages;
    // A new package must arrive first, whereas a pending one is already on the device. Without
    // either, or after a failed download, there is no restart.
    const isThere = update ? await download() : Boolean(pending);
    if (isThere) await restartApp();
    return isThere;
  }

  return {
    ...status,
    isCheckingUpdateStatus,
    isCodepushUpdateDownloading: percent !== undefined,
    codepushUpdateDownloadPercent: percent,
    checkUpdateStatus,
    updateToLatestAppVersion,
  };
}
