import { launchImageLibraryAsync, VideoExportPreset } from 'expo-image-picker';
import { occupyDuring } from '@/utils/occupations';

/** A photo or a video on the device. */
export interface PickedMedia {
  uri: string;
  mimeType: string;
  width: number;
  height: number;
  fileName?: string | null;
  /** In bytes. */
  fileSize?: number;
  /** In seconds. */
  duration?: number;
}

export type MediaType = 'images' | 'videos';

/** Gives nothing when the user picks none, and rejects when the library can't be opened. */
export async function pickMedia(
  mediaTypes: MediaType[] = ['images', 'videos'],
): Promise<PickedMedia | undefined> {
  const { assets } = await occupyDuring(
    launchImageLibraryAsync({
      mediaTypes,
      quality: 1,
      videoExportPreset: VideoExportPreset.LowQuality,
    }),
  );
  if (!assets?.[0]) return undefined;
  const { uri, type, mimeType, width, height, fileName, fileSize, duration, file } = assets[0];
  return {
    uri,
    mimeType: mimeType ?? (type === 'video' ? 'video/mp4' : 'image/jpeg'),
    width,
    height,
    fileName,
    fileSize,
    // Only browsers hand over a `file`, and they count in seconds already.
    duration: duration ? duration / (file ? 1 : 1000) : undefined,
  };
}
