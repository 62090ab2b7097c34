import config, { overrideEnvironment, VALID_HOSTS } from '@/core/config';
import { showToast } from '@/core/message_bus';
import { ChunkedStorage } from '@/core/storage';
import {
  appStore,
  decryptValue,
  encryptValue,
  getStorageKey,
  stopPersistanceAndPurge,
} from '@/core/store';
import { localDatabase } from '@/platform/local_database';
import { restartApp } from '@/platform/updates';
import type { AuthSession } from '@/state/auth';
import { beginSession } from '@/state/session';
import { Duration } from '@/utils/duration';

const ENVIRONMENT = 'dev_environment';
/** The sign-in that each environment was left with. It holds tokens: never written in the clear. */
const SIGN_INS = 'dev_auth_data';
const GREETING_DELAY = Duration.seconds(2);

type SignIns = Record<string, string | undefined>;

const getRunningKey = () => config.app.environment.replaceAll('.', '');

async function readSignIns(): Promise<SignIns> {
  const text = await ChunkedStorage.getItem(SIGN_INS);
  try {
    return text ? (decryptValue(await getStorageKey(), text) as SignIns) : {};
  } catch {
    return {};
  }
}

const writeSignIns = async (signIns: SignIns) =>
  ChunkedStorage.setItem(SIGN_INS, encryptValue(await getStorageKey(), signIns));

/** Moves the app to the environment that was chosen on this device, if any. */
export async function hotswapToSavedEnvironment(): Promise<void> {
  const host = await ChunkedStorage.getItem(ENVIRONMENT);
  // Whatever host is named here is given passwords.
  if (host && VALID_HOSTS.has(host)) overrideEnvironment(host);
}

/** Starts the app afresh in another environment; of this one only the sign-in is kept. */
export async function switchToEnvironment(host: string): Promise<void> {
  const signIns = await readSignIns();
  await stopPersistanceAndPurge();
  try {
    await Promise.all([ChunkedStorage.clear(), localDatabase.write({ clear: '' })]);
    await ChunkedStorage.setItem(ENVIRONMENT, host);
    await writeSignIns({ ...signIns, [getRunningKey()]: JSON.stringify(appStore.getState().auth) });
  } finally {
    // Also after a failure: the store is no longer written, and must not go on as if it were.
    await restartApp();
  }
}

/** Signs in as the one who last left this environment. */
export async function autologinToDevEnvironment(): Promise<void> {
  const host = await ChunkedStorage.getItem(ENVIRONMENT);
  if (!host) return;
  if (host !== config.app.environment) {
    console.error(
      'Dev environment is not the same as the current environment. Skipping autologin.',
    );
    return;
  }
  const { [getRunningKey()]: kept, ...others } = await readSignIns();
  const data: AuthSession = JSON.parse(kept ?? '{}');
  if (!data.token || !data.user) return;
  // Used once: a session that the server has ended would otherwise come back at every start.
  await writeSignIns(others);
  await beginSession(appStore.dispatch, data.user.user_id);
  appStore.dispatch({ type: 'DEV_AUTH_SET', data });

  const text = `Autologin successful. \n Welcome to ${host} `;
  setTimeout(() => showToast({ icon: 'success', text, slideTop: true }), GREETING_DELAY);
}

/** Forgets the sign-ins of all environments; the chosen environment stays. */
export const clearAutoLoginData = (): Promise<void> => ChunkedStorage.removeItem(SIGN_INS);
