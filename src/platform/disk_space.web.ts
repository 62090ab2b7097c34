/** In bytes: what the browser would still let this page keep. */
export async function getFreeDiskStorage(): Promise<number> {
  const { quota = 0, usage = 0 } = await navigator.storage.estimate();
  return quota - usage;
}
