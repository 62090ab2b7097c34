/*
 * Holds back the app's children until an UpdateGate lets them through. The gate is queried on
 * mounting, once hasPassedFTUE turns true, and on each return from the background while the
 * children are shown; its state then decides what is drawn.
 */
import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import { appStore, useAppSelector } from '@/core/store';
import { getRootNavigatorState } from '@/state/native_ui';
import { AppStateHandler } from '@/ui/conditions';
import { CodePushDownloadView } from './code_push_download_view';
import { ForceUpdateAppView } from './force_update_app_view';
import { UpdateGate } from './update_gate';
import { useStartUpWatchdog } from './use_start_up_watchdog';

/** Nothing below it exists until it is known that the app need not be updated first. */
export function CodePushView({ children }: { children: ReactNode }) {
  const [gate] = useState(() => new UpdateGate(appStore));
  // React subscribes anew whenever it is given another subscribe function, so the gate is kept in
  // state and stays the same between renders.
  const { isShowForceUpdateApp, isShowForceUpdateCodePush, codePushDownloadProgress, isReady } =
    useSyncExternalStore(gate.subscribe, gate.getState);
  const hasPassedFTUE = useAppSelector(
    (state) => getRootNavigatorState(state).isShowMainNavigatorScreens,
  );
  useStartUpWatchdog(gate.trail, isReady || isShowForceUpdateApp || isShowForceUpdateCodePush);

  useEffect(() => {
    gate.query('initial-load');
  }, [gate]);

  // If the flag is already true on mounting, both queries go out, initial-load first, since
  // effects run in the order they are written.
  useEffect(() => {
    if (hasPassedFTUE) gate.query('post-ftue');
  }, [gate, hasPassedFTUE]);

  // The app update wins when both flags are set. Either one also takes away children that are
  // already shown.
  if (isShowForceUpdateApp) return <ForceUpdateAppView />;
  if (isShowForceUpdateCodePush) {
    return (
      <CodePushDownloadView
        codePushDownloadProgress={codePushDownloadProgress}
        onPressSkip={gate.skip}
      />
    );
  }
  // Until then the splash covers the window.
  if (!isReady) return null;
  return (
    <>
      {children}
      <AppStateHandler onComingBackFromBackground={() => gate.query('background')} />
    </>
  );
}
