/**
 * Names the known sensors and types the pretended answer about them.
 */
export type BiometricSensor = 'touchid' | 'faceid' | 'fingerprint';

declare module './pretend' {
  interface DeviceAnswers {
    biometrics: { sensor: BiometricSensor; outcome: 'success' | 'cancelled' | 'error' };
  }
}
