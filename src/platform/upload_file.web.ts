import type { LocalFile } from './upload_file';

export async function openForUpload({ uri, type, name }: LocalFile): Promise<LocalFile | Blob> {
  return new File([await (await fetch(uri)).blob()], name, { type });
}
