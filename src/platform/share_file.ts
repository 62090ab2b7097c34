import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';

/**
 * What is shared lies here until the next time, or the next start: Android closes the sheet before the
 * other app has read the file, and hands on only what lies in a folder of the app's own.
 */
const getFolder = () => new Directory(Paths.cache, 'shared');

export function deleteSharedFiles(): void {
  const folder = getFolder();
  if (folder.exists) folder.delete();
}

function emptyFolder(): Directory {
  deleteSharedFiles();
  const folder = getFolder();
  folder.create();
  return folder;
}

/** Offers a text as a file in the share sheet. */
export async function shareTextFile(name: string, text: string): Promise<void> {
  const file = new File(emptyFolder(), `${name}.txt`);
  file.write(text);
  await shareAsync(file.uri, { dialogTitle: name, mimeType: 'text/plain' });
}

/** Offers a copy of a picture file in the share sheet, with the name that others see. */
export async function sharePictureFile(uri: string, name: string): Promise<void> {
  const copy = new File(emptyFolder(), name);
  await new File(uri.startsWith('/') ? `file://${uri}` : uri).copy(copy);
  await shareAsync(copy.uri, { mimeType: 'image/png' });
}
