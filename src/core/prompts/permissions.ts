import { messageStream, openGlobalModalUntilGone, showToast } from '@/core/message_bus';
import {
  checkPermission,
  getAndroidVersion,
  openAppSettings,
  type Permission,
  type PermissionStatus,
  type PermissionStatuses,
  requestPermission,
} from '@/platform/permissions';

declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    app_permission_handler: {
      '': {
        uiStates: unknown;
        resolve: (answer?: unknown) => void;
        reject: (why?: unknown) => void;
      };
    };
  }
}

export interface PermissionRequest {
  permission: Permission;
  /** Shown when the user has blocked it. */
  neverAskAgainMessage: string;
  /** API levels, both included. */
  minAndroidVersion?: number;
  maxAndroidVersion?: number;
}

const appliesTo = (version: number, request: PermissionRequest) =>
  version >= (request.minAndroidVersion || 0) && version <= (request.maxAndroidVersion || Infinity);

const explainBlocked = (messages: string[]) =>
  openGlobalModalUntilGone({ modal: 'android_permission_rejected', modalParams: { messages } });

/**
 * Asks for those of the permissions that this Android version knows, and explains the blocked ones.
 * iOS asks by itself when a thing is first used: there `onAllGranted` runs at once.
 */
export async function requestPermissionsAndroid(
  requests: readonly PermissionRequest[] = [],
  onAllGranted?: () => void,
): Promise<PermissionStatuses> {
  const version = getAndroidVersion();
  const asked = version ? requests.filter((request) => appliesTo(version, request)) : [];
  const statuses: PermissionStatuses = {};
  // The system shows one question at a time.
  for (const { permission } of asked) statuses[permission] = await requestPermission(permission);

  const blocked = asked.filter(({ permission }) => statuses[permission] === 'blocked');
  if (blocked.length) await explainBlocked(blocked.map((request) => request.neverAskAgainMessage));
  else if (Object.values(statuses).every((status) => status === 'granted')) onAllGranted?.();
  return statuses;
}

/** Asks for the microphone. Once that is blocked, iOS would only record silence. */
export async function requestMicrophone(
  neverAskAgainMessage: string,
): Promise<PermissionStatus | undefined> {
  const permission = 'RECORD_AUDIO';
  if (getAndroidVersion()) {
    return (await requestPermissionsAndroid([{ permission, neverAskAgainMessage }]))[permission];
  }
  // Whoever refuses only now knows why.
  if ((await checkPermission(permission)) !== 'blocked') return requestPermission(permission);
  await explainBlocked([neverAskAgainMessage]);
  return 'blocked';
}

/** Leads to the app's own settings, where the system has a page for them. Browsers have none. */
export async function leadToSettings(): Promise<void> {
  if (!(await openAppSettings())) showToast({ text: 'Please enable in settings.' });
}

/** Offers a question to whoever listens on the bus; the listener settles the caller's promise. */
export const triggerRequest = (
  uiStates: unknown,
  resolve: (answer?: unknown) => void,
  reject: (reason?: unknown) => void,
): void => messageStream.onNext({ type: 'app_permission_handler', uiStates, resolve, reject });
