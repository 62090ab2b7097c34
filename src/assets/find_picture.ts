import type { Catalogue, PackagedPicture } from './art/types';

/** Looks up a name that is put together at run time or comes from the server. */
export function findPicture(
  catalogue: Catalogue,
  name: string | null | undefined,
): PackagedPicture | undefined {
  return name && Object.hasOwn(catalogue, name) ? catalogue[name] : undefined;
}
