import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';

/** Offers a text as a file in the share sheet. The file is gone once the sheet has closed. */
export async function shareTextFile(name: string, text: string): Promise<void> {
  const file = new File(Paths.document, `${name}.txt`);
  try {
    file.create({ overwrite: true });
    file.write(text);
    await shareAsync(file.uri, { dialogTitle: name, mimeType: 'text/plain' });
  } finally {
    if (file.exists) file.delete();
  }
}

/** Offers a picture file in the share sheet, as a copy beside it with the name that others see. */
export async function sharePictureFile(uri: string, name: string): Promise<void> {
  const original = new File(uri.startsWith('/') ? `file://${uri}` : uri);
  const copy = new File(original.parentDirectory, name);
  await original.copy(copy);
  await shareAsync(copy.uri, { mimeType: 'image/png' });
}
