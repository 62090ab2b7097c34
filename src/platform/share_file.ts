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
