import * as Authentication from 'expo-local-authentication';
import { Platform } from 'react-native';
import type { BiometricSensor } from './biometric_types';

/** The user's own ways out of the prompt; any other end without success is the sensor's failure. */
const LEFT_BY_USER = ['user_cancel', 'user_fallback', 'system_cancel', 'app_cancel'];

/** Nothing without a sensor, or while it knows nobody. */
export async function getBiometricSensor(): Promise<BiometricSensor | undefined> {
  const isReady =
    (await Authentication.hasHardwareAsync()) && (await Authentication.isEnrolledAsync());
  if (!isReady) return undefined;
  if (Platform.OS !== 'ios') return 'fingerprint';
  const kinds = await Authentication.supportedAuthenticationTypesAsync();
  return kinds.includes(Authentication.AuthenticationType.FACIAL_RECOGNITION)
    ? 'faceid'
    : 'touchid';
}

/** Whether the user was recognised. Rejects when the sensor fails. */
export async function promptForBiometrics(promptMessage: string): Promise<boolean> {
  const result = await Authentication.authenticateAsync({ promptMessage });
  if (result.success || LEFT_BY_USER.includes(result.error)) return result.success;
  throw new Error(result.error);
}
