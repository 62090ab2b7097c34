/*
 * Holds the state that tells whether the app, a store notice or a download screen shows, and works
 * out which it is to be. A query gathers the facts and takes the first rule that applies: a build
 * below the minimum, a required update, a crash, and otherwise the app, with a quiet update beside
 * it. Forced and quiet updates share runUpdate, but a forced one must end in a restart or in skip,
 * or its screen would stay. Views follow the state through subscribe and getState, and the trail
 * records the steps.
 */
import { logException } from '@/core/crash';
import { ChunkedStorage } from '@/core/storage';
import type { AppStore } from '@/core/store';
import { getAppVersion } from '@/platform/device_info';
import {
  restartIfUpdatePending,
  type SyncStatus,
  syncUpdates,
  type UpdateMetadata,
  updateService,
} from '@/platform/updates';
import { isCodepushEnabled, isForceUpdateEnabled } from '@/state/debug';
import { getRootNavigatorState, showSplashScreen } from '@/state/native_ui';
import { Duration } from '@/utils/duration';
import { whenUnoccupied } from '@/utils/occupations';
import { getDeploymentKey } from './deployment_key';
import { StepTrail } from './step_trail';
import { gatherFacts, isBelowMinimumVersion, isUpdateRequired, QUERY } from './update_facts';

export interface GateState {
  /**
   * Once true it stays true, as no step of the gate clears it.
   */
  isShowForceUpdateApp: boolean;
  isShowForceUpdateCodePush: boolean;
  codePushDownloadProgress: number;
  isReady: boolean;
}

type Flow = 'initial-load' | 'post-ftue' | 'background';

const LAST_SYNC = 'lastCodepushSync';
const QUIET_SYNC_INTERVAL = Duration.seconds(45);
/**
 * A plain number of seconds, unlike the Duration values around it.
 */
const LEAST_SECONDS_AWAY = 45;
/** Long enough to see why the app starts again. */
const RESTART_DELAY = Duration.seconds(1);

/** Decides whether the app may show, or must be updated first. */
export class UpdateGate {
  readonly trail = new StepTrail();
  private readonly listeners = new Set<() => void>();
  private state: GateState = {
    isShowForceUpdateApp: false,
    isShowForceUpdateCodePush: false,
    codePushDownloadProgress: 0,
    isReady: false,
  };

  constructor(private readonly store: Pick<AppStore, 'dispatch' | 'getState'>) {}

  /**
   * An arrow property, like subscribe and skip, so it can be handed over as a bare function
   * without losing the gate.
   */
  readonly getState = (): GateState => this.state;

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  readonly skip = (): void => {
    this.trail.note('_onPressSkipCodepush');
    this.change({ isShowForceUpdateCodePush: false, isReady: true });
  };

  /** Whatever goes wrong here must not keep the app from showing. */
  query(flow: Flow): Promise<void> {
    return this.decide(flow).catch((error) => {
      logException(error);
      this.skip();
    });
  }

  private async decide(flow: Flow): Promise<void> {
    const note = (step: string) => this.trail.note(`${QUERY}:${step}`);
    note(`start:${flow}`);
    // The facts are gathered before the wait, so a long wait does not delay the question to the
    // server.
    const facts = await gatherFacts(this.store.dispatch, this.trail);
    // What is decided here may take the whole app off the screen. At a start nothing is there yet.
    if (flow !== 'initial-load') await whenUnoccupied();

    if ((await isForceUpdateEnabled()) && getAppVersion()) {
      note('checkMinRequiredVersion');
      if (isBelowMinimumVersion(facts)) {
        note('finish:needsUpdateApp');
        return this.showInstead({ isShowForceUpdateApp: true });
      }
    }
    if (this.hasPassedFTUE()) {
      note('hasPassedFTUE');
      if (isUpdateRequired(facts)) {
        note('finish:hasMandatoryUpdate');
        return this.forceUpdate(facts.pending);
      }
    }
    // A crash forces an update only while the app has not been let in. Once isReady is true, a
    // later query passes on to the quiet update.
    if (facts.didCrash && !this.state.isReady) {
      note('finish:didCrash');
      return this.forceUpdate();
    }
    // Not awaited: the app shows while the download goes on, and a failure is merely logged.
    if (flow !== 'post-ftue') {
      note('defaultUpdate');
      this.runUpdate({ isForced: false }).catch(logException);
    }
    note('finish');
    this.change({ isReady: true });
  }

  private async forceUpdate(pending?: UpdateMetadata): Promise<void> {
    // Asked first: a download screen that is skipped at once would only cost people their place.
    if (await isCodepushEnabled()) {
      this.showInstead({ isShowForceUpdateCodePush: true, codePushDownloadProgress: 0 });
    }
    // Awaited, so that a rejection reaches the catch in query, which skips the download screen and
    // lets the app in.
    await this.runUpdate({ isForced: true, pending });
  }

  private async runUpdate({ isForced, pending }: { isForced: boolean; pending?: UpdateMetadata }) {
    const note = (step: string) => this.trail.note(`_runUpdate:${step}`);
    // A quiet run leaves alone the download screen of a forced one.
    const giveWay = () => void (isForced && this.skip());
    note('start');
    // Without an entry the result is no small positive number, so the sync goes ahead; so it does
    // when the clock was set back and the difference is negative. An entry 20 seconds old stops a
    // quiet run, but not a forced one.
    const sinceLastSync = Date.now() - Number(await ChunkedStorage.getItem(LAST_SYNC));
    if (!isForced && sinceLastSync > 0 && sinceLastSync < QUIET_SYNC_INTERVAL) return;
    await ChunkedStorage.setItem(LAST_SYNC, String(Date.now())).catch(logException);

    if (!(await isCodepushEnabled())) {
      // No download screen was shown in this case, but a forced run still needs skip, as that is
      // what sets isReady.
      giveWay();
      return note('finish:codepushDisabled');
    }
    // Already downloaded, so a restart is enough and the service is not asked again.
    if (pending) {
      setTimeout(restartIfUpdatePending, RESTART_DELAY);
      return note('finish:pendingUpdate');
    }

    const onStatus = async (status: SyncStatus) => {
      note(`codepushSync:${status}`);
      if (status === 'unknownError' || status === 'upToDate') giveWay();
      if (status !== 'updateInstalled') return;
      // A forced run restarts at once. A quiet one does so just for a mandatory update; others
      // wait for the install mode given below.
      if (isForced || (await updateService.getPending())?.isMandatory) restartIfUpdatePending();
    };
    const showProgress = (percent: number) =>
      this.change({ codePushDownloadProgress: Math.floor(percent) });
    await syncUpdates({
      deploymentKey: await getDeploymentKey(),
      installMode: isForced ? 'immediate' : 'onNextResume',
      mandatoryInstallMode: this.hasPassedFTUE() ? 'immediate' : 'onNextResume',
      minimumBackgroundDuration: LEAST_SECONDS_AWAY,
      onStatus,
      onProgress: isForced ? showProgress : undefined,
    });
  }

  private hasPassedFTUE(): boolean {
    return getRootNavigatorState(this.store.getState()).isShowMainNavigatorScreens;
  }

  /**
   * The state changes before the splash screen goes, so the replacing screen is already chosen
   * when it is uncovered.
   */
  private showInstead(fields: Partial<GateState>): void {
    this.change(fields);
    this.store.dispatch(showSplashScreen(false));
  }

  private change(fields: Partial<GateState>): void {
    // A new object replaces the old one, so a reader that compares references notices the change.
    // Listeners run synchronously and find the new state.
    this.state = { ...this.state, ...fields };
    for (const listener of this.listeners) listener();
  }
}
