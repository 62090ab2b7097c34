/*
 * Starts a 30-second timer while the start is undecided and, if it runs out, logs the trail's
 * steps with the last known network state. A decision or an unmount stops the timer.
 */
import { useEffect } from 'react';
import { logWarning } from '@/core/crash';
import { type NetworkState, subscribeToNetwork } from '@/platform/network';
import { Duration } from '@/utils/duration';
import type { StepTrail } from './step_trail';

const LONGEST_START = Duration.seconds(30);

/** Reports a start that has not come to a decision in time. Nothing changes on the screen. */
export function useStartUpWatchdog(trail: StepTrail, isDecided: boolean): void {
  useEffect(() => {
    // The steps have served their purpose; clear returns nothing, so no cleanup is registered.
    if (isDecided) return trail.clear();
    let network: NetworkState | undefined;
    const unsubscribe = subscribeToNetwork((state) => {
      network = state;
    });
    // Steps and network are read when the timer fires, so they include what came after the effect
    // began.
    const report = () =>
      logWarning('Presumed failed app initialization', {
        steps: trail.steps,
        network_type: network?.type ?? 'unknown',
        network_generation: network?.cellularGeneration ?? 'unknown',
        network_connected: Boolean(network?.isConnected),
      });
    const timer = setTimeout(report, LONGEST_START);
    return () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }, [trail, isDecided]);
}
