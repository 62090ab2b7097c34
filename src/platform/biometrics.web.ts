/*
 * Stands in for a sensor with the pretended answer, asked for at each call.
 */
import type { BiometricSensor } from './biometric_types';
import { pretended } from './pretend';

/** A page has no sensor but a pretended one. */
export const getBiometricSensor = async (): Promise<BiometricSensor | undefined> =>
  pretended('biometrics')?.sensor;

export async function promptForBiometrics(_promptMessage: string): Promise<boolean> {
  // Nothing pretended counts as an error and rejects; 'cancelled' only gives false.
  const outcome = pretended('biometrics')?.outcome ?? 'error';
  if (outcome === 'error') throw new Error('not_available');
  return outcome === 'success';
}
