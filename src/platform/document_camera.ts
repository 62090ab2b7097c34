import { launchCameraAsync } from 'expo-image-picker';
import { occupyDuring } from '@/utils/occupations';

/** A photo of a document, in base64; nothing when the user takes none. */
export async function photographDocument(): Promise<string | undefined> {
  const { assets } = await occupyDuring(
    launchCameraAsync({ mediaTypes: 'images', base64: true, quality: 0.8 }),
  );
  return assets?.[0]?.base64 ?? undefined;
}
