/*
 * Asks the user to prove himself at the biometric sensor and boils the outcome down to success,
 * cancelled or failed. Both ways in look for a sensor first, then share one prompt that shows an
 * error toast unless it succeeds. Without a sensor, openBiometricsAuthPrompt gives 'failed' with
 * no toast, while the variant with callbacks shows one.
 */
import { showToast } from '@/core/message_bus';
import { getBiometricSensor, promptForBiometrics } from '@/platform/biometrics';

export const BIOMETRICS_SUPPORT_TYPE = {
  TOUCH_ID: 'touchid',
  FACE_ID: 'faceid',
  FINGERPRINT: 'fingerprint',
  NOT_SUPPORTED: 'notsupported',
} as const;

export const BIOMETRICS_AUTH_RESULT = {
  SUCCESS: 'success',
  CANCELLED: 'cancelled',
  FAILED: 'failed',
} as const;

type AuthResult = (typeof BIOMETRICS_AUTH_RESULT)[keyof typeof BIOMETRICS_AUTH_RESULT];

export const getBiometricsSupportType = async () =>
  (await getBiometricSensor()) ?? BIOMETRICS_SUPPORT_TYPE.NOT_SUPPORTED;

function refuse(result: AuthResult): AuthResult {
  showToast({ icon: 'error', text: 'Authentication Failed' });
  return result;
}

const prompt = (message: string): Promise<AuthResult> =>
  promptForBiometrics(message).then(
    (isRecognised) => (isRecognised ? 'success' : refuse('cancelled')),
    () => refuse('failed'),
  );

export async function openBiometricsAuthPrompt(): Promise<AuthResult> {
  const sensor = await getBiometricSensor();
  if (!sensor) return 'failed';
  return prompt(sensor === 'faceid' ? 'Confirm face id' : 'Confirm fingerprint');
}

export async function openBiometricsAuthPromptWithCallbacks(
  onSuccess?: () => void,
  onFailure?: () => void,
  onUnavailable?: () => void,
): Promise<void> {
  const result = (await getBiometricSensor())
    ? await prompt('Unlock to proceed')
    : refuse('failed');
  // 'failed' stands for a missing sensor and for a prompt that rejects, so onUnavailable runs in
  // both cases. onFailure hears only of a prompt that resolves without recognising the user.
  const callbacks = { success: onSuccess, cancelled: onFailure, failed: onUnavailable };
  callbacks[result]?.();
}
