import { Image } from 'expo-image';

/** Forgets every fetched picture, in memory and on the disk. */
export async function clearImageCache(): Promise<void> {
  await Image.clearMemoryCache();
  await Image.clearDiskCache();
}

export const CAN_CLEAR_IMAGE_CACHE: boolean = true;

/** Fetches pictures before they are shown. One that can't be had is fetched again when it is. */
export function preloadPictures(addresses: string[]): void {
  Image.prefetch(addresses, 'memory-disk').catch(() => undefined);
}
