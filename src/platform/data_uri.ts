/** A picture's data address as a file to upload. Phones build no blobs, but send from an address. */
export function dataUriToBlob(uri: string): Blob | { uri: string; type: string; name: string } {
  const [, type = 'image/png'] = uri.match(/^data:([^;,]+)/) ?? [];
  return { uri, type, name: `picture.${type.split('/')[1]}` };
}
