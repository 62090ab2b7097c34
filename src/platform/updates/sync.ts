import { pretended } from '../pretend';
import { restartIfUpdatePending, restartOnNextResume } from './restart';
import { updateService } from './service';
import type { ProgressListener, SyncStatus } from './types';

export type InstallMode = 'immediate' | 'onNextResume';

interface SyncOptions {
  deploymentKey?: string;
  installMode: InstallMode;
  mandatoryInstallMode?: InstallMode;
  /** In seconds. */
  minimumBackgroundDuration?: number;
  onStatus: (status: SyncStatus) => void;
  onProgress?: ProgressListener;
}

let underWay: Promise<void> | undefined;
/** Also those who wait for their turn: it is their update too that arrives. */
const progressListeners = new Set<ProgressListener>();

async function fetchAndInstall(options: SyncOptions): Promise<void> {
  const { installMode, mandatoryInstallMode = 'immediate', onStatus } = options;
  onStatus('checking');
  const update = await updateService.check(options.deploymentKey);
  const answer = pretended('updateService')?.answers;
  if (answer || !update) return onStatus(answer ?? 'upToDate');

  if (update.label !== (await updateService.getPending())?.label) {
    onStatus('downloading');
    await updateService.download((percent) => {
      for (const listener of progressListeners) listener(percent);
    });
  }
  onStatus('installing');
  const mode = update.isMandatory ? mandatoryInstallMode : installMode;
  if (mode === 'immediate') await restartIfUpdatePending();
  else restartOnNextResume(options.minimumBackgroundDuration ?? 0);
  onStatus('updateInstalled');
}

/** Looks for an update, downloads and installs it, after any sync before it. It never rejects. */
export async function syncUpdates(options: SyncOptions): Promise<void> {
  const { onStatus, onProgress } = options;
  if (onProgress) progressListeners.add(onProgress);
  if (underWay) onStatus('syncInProgress');
  const turn = Promise.resolve(underWay)
    .then(() => fetchAndInstall(options))
    .catch(() => onStatus('unknownError'));
  underWay = turn;
  await turn;
  if (underWay === turn) underWay = undefined;
  if (onProgress) progressListeners.delete(onProgress);
}
