import { getRecordingPermissionsAsync, requestRecordingPermissionsAsync } from 'expo-audio';
import * as Contacts from 'expo-contacts/legacy';
import { getCameraPermissionsAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { Linking, Platform } from 'react-native';
import type { Permission, PermissionStatus } from './permission_types';

export type * from './permission_types';

type Question = () => Promise<{ granted: boolean; canAskAgain: boolean }>;

/** Pictures and videos come through the system's own picker, which needs no permission. */
const QUESTIONS: Partial<Record<Permission, () => [check: Question, request: Question]>> = {
  CAMERA: () => [getCameraPermissionsAsync, requestCameraPermissionsAsync],
  RECORD_AUDIO: () => [getRecordingPermissionsAsync, requestRecordingPermissionsAsync],
  READ_CONTACTS: () => [Contacts.getPermissionsAsync, Contacts.requestPermissionsAsync],
  LOCATION: () => [getForegroundPermissionsAsync, requestForegroundPermissionsAsync],
};

async function ask(question?: Question): Promise<PermissionStatus> {
  const answer = await question?.();
  if (!answer || answer.granted) return 'granted';
  return answer.canAskAgain ? 'denied' : 'blocked';
}

/** How it stands, without asking the user. */
export const checkPermission = (permission: Permission) => ask(QUESTIONS[permission]?.()[0]);

export const requestPermission = (permission: Permission) => ask(QUESTIONS[permission]?.()[1]);

/** The API level; nothing on iOS. */
export const getAndroidVersion = (): number | undefined =>
  Platform.OS === 'android' ? Platform.Version : undefined;

/** Opens this app's page of the system's settings, and answers whether it could. */
export const openAppSettings = (): Promise<boolean> =>
  Linking.openSettings().then(
    () => true,
    () => false,
  );
