import { File } from 'expo-file-system';
import { launchCameraAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { Platform } from 'react-native';
import { occupyDuring } from '@/utils/occupations';

const KEPT = 'interrupted_document';

/**
 * A photo of a document, in base64; nothing when the user takes none. Android may end the app while
 * its camera is open: `progress` is kept, encrypted, until `forgetInterruptedProgress`.
 */
export async function photographDocument(progress: string): Promise<string | undefined> {
  // On iOS the camera doesn't ask by itself.
  await requestCameraPermissionsAsync();
  if (Platform.OS === 'android') await setItemAsync(KEPT, progress);
  const { assets } = await occupyDuring(
    launchCameraAsync({ mediaTypes: 'images', base64: true, quality: 0.8 }),
  );
  if (!assets?.[0]) return undefined;
  const { uri, base64 } = assets[0];
  // The picker leaves a copy among the app's temporary files.
  const copy = new File(uri);
  if (copy.exists) copy.delete();
  return base64 ?? undefined;
}

/** The progress at which the system ended the app, or its window, if it did. */
export const readInterruptedProgress = async (): Promise<string | undefined> =>
  (Platform.OS === 'android' && (await getItemAsync(KEPT))) || undefined;

export const forgetInterruptedProgress = () => deleteItemAsync(KEPT);
