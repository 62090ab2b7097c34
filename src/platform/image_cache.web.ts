/** A browser lets no page empty its cache of pictures; there the host's headers decide. */
export async function clearImageCache(): Promise<void> {}

export const CAN_CLEAR_IMAGE_CACHE = false;

export function preloadPictures(addresses: string[]): void {
  for (const address of addresses) new Image().src = address;
}
