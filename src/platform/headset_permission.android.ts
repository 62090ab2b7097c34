import { PermissionsAndroid, Platform } from 'react-native';

/** From Android 12 on, voices reach a wireless headset only if the user permits it. */
export async function askForHeadset(): Promise<void> {
  if (Number(Platform.Version) < 31) return;
  await PermissionsAndroid.request('android.permission.BLUETOOTH_CONNECT');
}
