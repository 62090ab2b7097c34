/*
 * Decodes a data address, base64 or percent-encoded, into a blob; one that doesn't match gives an
 * empty blob.
 */
import { base64ToBytes } from '@/utils/base64';

export function dataUriToBlob(uri: string): Blob {
  const [, type, encoding, data = ''] = uri.match(/^data:([^;,]*)([^,]*),([\s\S]*)/) ?? [];
  const isBinary = encoding?.endsWith(';base64');
  return new Blob([isBinary ? new Uint8Array(base64ToBytes(data)) : decodeURIComponent(data)], {
    type,
  });
}
